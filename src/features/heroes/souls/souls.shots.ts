import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { Msg } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { EquipSoulPanel } from './EquipSoulPanel';
import { EquipSoulPreviewPanel } from './EquipSoulPreviewPanel';
import { EquipSoulSuccess } from './EquipSoulSuccess';

/** The dialog of the greatest hero, whose weapon has so many levels. */
async function cast(place = 1, levels = 0) {
  const hero = HeroBag.getActiveHeros().find(({ star }) => star === 12)!;
  await opened(HeroMainPanel.instance, (one) => one.show(hero), 500);
  for (let i = 0; i < levels; i++) Msg.CG_HERO_EQUIP_ZHUHUN_UP(hero.id, hero.index, place, 0, 0);
  await opened(EquipSoulPanel.instance, (one) => one.show(hero, place), 800);
  return { hero, place };
}

shots({
  soulAsleep: () => cast(),
  soulAwake: () => cast(1, 1),
  soulOfHeroes: () => cast(2, 2),
  soulImpossible: () => cast(3),
  async soulLevels() {
    const place = await cast();
    await opened(EquipSoulPreviewPanel.instance, (one) => one.show(place), 500);
  },
  async soulSkill() {
    const { hero, place } = await cast();
    const send = () => Msg.CG_HERO_EQUIP_ZHUHUN_UP(hero.id, hero.index, place, 0, 0);
    await opened(EquipSoulSuccess.instance, send, 1500);
  },
});
