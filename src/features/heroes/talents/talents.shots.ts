import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { HeroTalentActive } from './HeroTalentActive';
import { HeroTalentPanel } from './HeroTalentPanel';
import { HeroTalentPreview } from './HeroTalentPreview';
import { HeroTalentUp } from './HeroTalentUp';
import { HerotalentUnlock } from './HerotalentUnlock';

/** A hero of twelve stars with two slots open, and a talent in the first of them. */
async function talented() {
  const hero = HeroBag.getActiveHeros().find(({ star }) => star === 12)!;
  for (const slot of [1, 2]) Msg.CG_TIANFU_LOCK_DO(hero.index, slot);
  Msg.CG_TIANFU_ON_DO(hero.index, 1, 2);
  await passed(300);
  return hero;
}

shots({
  async talents() {
    const hero = await talented();
    await opened(HeroTalentPanel.instance, (one) => one.show(hero), 500);
  },
  async talentUnlock() {
    const { index } = await talented();
    await opened(HerotalentUnlock.instance, (one) => one.show(index, 3), 500);
  },
  async talentNew() {
    const { index } = await talented();
    await opened(HeroTalentActive.instance, (one) => one.show(index, 2, 1), 500);
  },
  async talentUp() {
    const { index } = await talented();
    await opened(HeroTalentUp.instance, (one) => one.show(index, 1, 2), 500);
  },
  async talentFull() {
    const { index } = await talented();
    for (let i = 0; i < 4; i++) Msg.CG_TIANFU_UP_DO(index, 1, 2);
    await opened(HeroTalentUp.instance, (one) => one.show(index, 1, 2), 500);
  },
  async talentLevels() {
    const { index } = await talented();
    await opened(HeroTalentPreview.instance, (one) => one.show(index, 1, 2), 500);
  },
});
