import { ItemConst } from '../../../data/ItemConst';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { ShuiJingChange } from './ShuiJingChange';
import { ShuiJingFinal } from './ShuiJingFinal';
import { ShuiJingSuccess } from './ShuiJingSuccess';
import { ShuiJingTip } from './ShuiJingTip';
import { ShuiJingUpPanel } from './ShuiJingUpPanel';

/** The best hero, and the crystal that he has from now on. */
async function wearer() {
  const [hero] = HeroBag.getActiveHeros();
  Msg.CG_SHUIJING_JIHUO(hero.id, hero.index);
  Msg.CG_HERO_EQUIP_QUERY(hero.id, hero.index);
  await passed(300);
  return { hero, crystal: HeroGear.of(hero)!.equips.get(ItemConst.EQUIP_SUBTYPE_SHUIJIN)! };
}

shots({
  async crystal() {
    const { hero, crystal } = await wearer();
    await opened(ShuiJingTip.instance, (one) => one.show(crystal, hero), 500);
  },
  async crystalChanges() {
    const { hero, crystal } = await wearer();
    await opened(ShuiJingChange.instance, (one) => one.show(crystal, hero), 500);
  },
  async crystalRises() {
    const { hero, crystal } = await wearer();
    await opened(ShuiJingUpPanel.instance, (one) => one.show(crystal, hero), 500);
  },
  async crystalRisen() {
    const { hero, crystal } = await wearer();
    await opened(ShuiJingUpPanel.instance, (one) => one.show(crystal, hero), 500);
    await opened(ShuiJingSuccess.instance, () => Msg.CG_SHUIJING_UPLV_DO(2, hero.id, hero.index), 1500);
  },
  async crystalAtLast() {
    const { hero } = await wearer();
    await opened(ShuiJingFinal.instance, (one) => one.show(hero), 500);
  },
});
