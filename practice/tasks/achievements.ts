// What players reach for good.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { campaign } from '../campaign';
import { heroBag } from '../heroes';
import { answer, follow, type Player, reward, role, state } from '../kit';
import { dotAt } from '../notices';
import { listOf } from '../role';
import type { Duty } from './duties';

const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;

interface Aim extends Pick<Duty, 'desc' | 'of' | 'jump' | 'goods'> {
  /**
   * The plain count, which may go beyond the aim.
   */
  reached(player: Player): number;
}
const level = (player: Player) => role(player).lv;
/**
 * The position is the id by which a taken achievement is remembered, so new ones belong at the
 * end.
 */
const achievements: readonly Aim[] = [
  { desc: '主公等级达到30级', of: 30, jump: 0, goods: { [ITEM_ZUANSHI]: 100 }, reached: level },
  {
    desc: '通关征战第50关',
    of: 50,
    jump: Panel.CAMPAIGN,
    goods: { [ITEM_ZUANSHI]: 100, [ITEM_ZHAOJINLIN]: 1 },
    // Being at stage 51 counts as 50 cleared.
    reached: (player) => campaign(player).stage - 1,
  },
  { desc: '主公等级达到60级', of: 60, jump: 0, goods: { [ITEM_ZUANSHI]: 300 }, reached: level },
  {
    desc: '拥有武将',
    of: 10,
    jump: Panel.HEROES,
    goods: { [ITEM_YINGHUN]: 3000 },
    reached: (player) => heroBag(player).owned.length,
  },
];

const achieved = state('achievements', () => ({ taken: [] as number[] }));

/**
 * canGet is 0 while the count falls short, 1 when the goods can be taken and 2 once they were. The
 * count shown stops at the aim, so level 37 reads 30 of 30.
 */
function achievementOf(player: Player, groupID: number) {
  const { desc, reached, of, jump, goods } = achievements[groupID];
  const curCnt = Math.min(of, reached(player));
  const canGet = achieved(player).taken.includes(groupID) ? 2 : Number(curCnt >= of);
  return { groupID, desc, curCnt, maxCnt: of, canGet, order: groupID, items: listOf(goods), link: jump };
}
const achievementsOf = (player: Player) => achievements.map((_, groupID) => achievementOf(player, groupID));

dotAt(System.ACHIEVEMENTS, (player) => achievementsOf(player).some(({ canGet }) => canGet === 1));

const stepsOf = (player: Player) => achievements.map(({ reached }) => reached(player));
/** Clients never ask for it. */
follow(stepsOf, (player, steps, before) => {
  // The first time there is nothing to compare with, so the whole list goes out; later just those
  // whose count changed.
  if (!before) player.send.GC_CHENGJIU_QUERY({ groups: achievementsOf(player) });
  else
    steps.forEach((step, groupID) => {
      if (step !== before[groupID]) player.send.GC_CHENGJIU_UPDATE({ group: achievementOf(player, groupID) });
    });
});

answer({
  CG_CHENGJIU_GET(player, groupId) {
    // Turns down unknown ids, unfinished aims and those already taken.
    if (!achievements[groupId] || achievementOf(player, groupId).canGet !== 1) {
      player.refuse('任务尚未完成');
      return;
    }
    // Noted before the update below is built, which then shows 2 and no longer 1.
    achieved(player).taken.push(groupId);
    reward(player, achievements[groupId].goods);
    player.send.GC_CHENGJIU_UPDATE({ group: achievementOf(player, groupId) });
  },
});
