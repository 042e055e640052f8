// Fifty draws for whoever grows, and comes again.
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { itemInfo, type Player, reward, role, state } from '../../kit';
import { dayOf, events } from '../frame';
import { cityIcons } from '../icons';

/**
 * Offers tasks for levels and login days, each paid once in the same item, with fifty draws in
 * sum. Only the ids of claimed tasks are stored here. Progress is worked out anew whenever it is
 * needed, and the event is over once there are as many stored ids as tasks.
 */
const PAGE = Panel.DRAW_BONUS;
const LEVEL = 1;
const LOGIN = 2;
/**
 * The id of a task is its place here plus one, so another order would change what the stored ids
 * stand for.
 */
const tasks = [
  { type: LEVEL, need: 10, draws: 5 },
  { type: LOGIN, need: 2, draws: 10 },
  { type: LEVEL, need: 20, draws: 5 },
  { type: LEVEL, need: 30, draws: 5 },
  { type: LOGIN, need: 3, draws: 10 },
  { type: LEVEL, need: 40, draws: 5 },
  { type: LEVEL, need: 50, draws: 10 },
];
const taken = state('fiftyDraws', () => ({ tasks: [] as number[] }));

/**
 * When dayOf gives 1, this counts 2 days, which meets the first login task.
 */
const reached = (player: Player, type: number) => (type === LEVEL ? role(player).lv : dayOf(player) + 1);
function stateOf(player: Player, id: number) {
  const { type, need } = tasks[id - 1];
  if (taken(player).tasks.includes(id)) return 2;
  return Number(reached(player, type) >= need);
}

cityIcons({ [PAGE]: { name: '送五十抽', order: 3 } });
events({
  [PAGE]: {
    name: '送五十抽',
    isOver: (player) => taken(player).tasks.length === tasks.length,
    show(player) {
      player.send.GC_HAOQICHOU_QUERY({
        tasks: tasks.map(({ type, need, draws }, i) => ({
          id: i + 1,
          taskType: type,
          panelID: type === LEVEL ? Panel.CAMPAIGN : 0,
          nowCnt: reached(player, type),
          needCnt: need,
          state: stateOf(player, i + 1),
          reward: itemInfo(ItemConst.ITEM_ZHAOJINLIN, draws),
        })),
      });
    },
    claim(player, id) {
      // The task is looked up first because stateOf would throw on an unknown id.
      if (!tasks[id - 1] || stateOf(player, id) !== 1) return player.refuse('不能领取');
      taken(player).tasks.push(id);
      reward(player, { [ItemConst.ITEM_ZHAOJINLIN]: tasks[id - 1].draws });
      player.send.GC_HAOQICHOU_GET({ taskId: id });
    },
    isRed: (player) => tasks.some((_, i) => stateOf(player, i + 1) === 1),
  },
});
