import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroTab } from '../../../gamekit/heroes/heroWindow';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { GraspSuccessPanel } from './GraspSuccessPanel';
import { TacticsGraspPanel } from './TacticsGraspPanel';
import { TacticsUnlockPanel } from './TacticsUnlockPanel';
import { TacticsUnlockSuccess } from './TacticsUnlockSuccess';
import { TacticsUpPanel } from './TacticsUpPanel';
import { TouchedSlot } from './tactics';

/** The greatest hero, with one slot unlocked, and a tactic in it if that is wanted. */
async function tactician(tactic = 0) {
  const hero = HeroBag.getActiveHeros().find(({ star }) => star === 12)!;
  const given = HeroBag.getActiveHeros().findLast(
    ({ star, camp, isLock }) => star === 5 && camp === hero.camp && !isLock,
  )!;
  await opened(HeroMainPanel.instance, (one) => one.show(hero, [], HeroTab.ZHANFA), 500);
  Msg.CG_ZHANFA_LOCK_DO(hero.index, 1, [given.id], [given.index]);
  if (tactic) Msg.CG_ZHANFA_JIHUO_DO(hero.index, 1, tactic);
  await passed(400);
  return hero.index;
}

shots({
  heroTactics: () => tactician(9304),
  async tacticsUnlock() {
    const heroIndex = await tactician();
    await opened(TacticsUnlockPanel.instance, () => TouchedSlot.ask({ heroIndex, pos: 3 }), 500);
  },
  async tacticsUnlocked() {
    const heroIndex = await tactician();
    await opened(TacticsUnlockSuccess.instance, (one) => one.show({ heroIndex, pos: 1 }), 1500);
  },
  async tacticsLearning() {
    const heroIndex = await tactician();
    await opened(TacticsGraspPanel.instance, () => TouchedSlot.ask({ heroIndex, pos: 1 }), 500);
  },
  async tacticsLearned() {
    const heroIndex = await tactician();
    await opened(TacticsGraspPanel.instance, () => TouchedSlot.ask({ heroIndex, pos: 1 }), 500);
    await opened(GraspSuccessPanel.instance, () => Msg.CG_ZHANFA_JIHUO_DO(heroIndex, 1, 9304), 1500);
  },
  async tacticsUp() {
    const heroIndex = await tactician(9304);
    await opened(TacticsUpPanel.instance, () => TouchedSlot.ask({ heroIndex, pos: 1 }), 500);
  },
});
