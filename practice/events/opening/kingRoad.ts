// A short road of tasks for new players, with a hero at its end.
import { Combat } from '../../../src/data/Combat';
import { ItemConst } from '../../../src/data/ItemConst';
import { addHero, briefOf } from '../../heroes';
import { piecesFor } from '../../items/fragments';
import { filled } from '../../items/template';
import { sendUnclaimed } from '../../mail';
import { listOf } from '../../role';
import { events, nameOf, wasOn } from '../frame';
import { cityIcons } from '../icons';
import { Deed, deeds, ever, type Goods, goals, itemInfo, Panel, type Player, role, rounds, state } from '../kit';

const PAGE = Panel.KING_ROAD;
/** Clients ask for the last reward with it, so no task has this number. */
const FINAL = 4;
const HERO = 305001;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;

interface Task {
  id: number;
  desc: string;
  of: number;
  place: Panel;
  count(player: Player): number;
  goods: Goods;
}
const tasks: readonly Task[] = [
  {
    id: 1,
    desc: '挑战征战关卡{1}次',
    of: 10,
    place: Panel.CAMPAIGN,
    count: (player) => deeds(player, Deed.FIGHT, Combat.CAMPAIGN),
    goods: { [ITEM_ZHAOJINLIN]: 5, [ITEM_GOLD]: 50_000 },
  },
  {
    id: 2,
    desc: '招募武将{1}次',
    of: 20,
    place: Panel.RECRUITING,
    count: (player) => deeds(player, Deed.DRAW),
    goods: { [ITEM_YINGHUN]: 5000, [ITEM_ZUANSHI]: 200 },
  },
  {
    id: 3,
    desc: '主公等级达到{1}级',
    of: 30,
    place: Panel.CAMPAIGN,
    count: (player) => role(player).lv,
    goods: { [ITEM_ZHAOJINLIN]: 5, [ITEM_ZUANSHI]: 300 },
  },
];
const steps = goals(PAGE, ever, (player) =>
  tasks.map((task) => ({ ...task, done: Math.min(task.of, task.count(player)) })),
);

const road = state('kingRoad', () => ({ hasHero: false }));
const isAtEnd = (player: Player) => steps.listOf(player).every(({ state }) => state === 2);
const finalState = (player: Player) => (road(player).hasHero ? 2 : Number(isAtEnd(player)));

/** A hero as a whole, not in pieces. */
const hero = () => {
  const { suipian: [of] = [], abbreviation, ...item } = itemInfo(HERO, 1);
  return { ...item, name: abbreviation, suipian: [{ ...of, fullcnt: 1 }] };
};

// The road ends here for everybody, and who has come to its end finds the hero's pieces in a letter.
const round = rounds(7);
round.ends((player) => {
  steps.sendRest(player);
  if (!wasOn(player, PAGE) || finalState(player) !== 1) return;
  road(player).hasHero = true;
  sendUnclaimed(player, nameOf(PAGE), [{ [HERO]: piecesFor(HERO) }]);
});

cityIcons({ [PAGE]: { name: '王者之路', order: 4, hasTime: true } });
events({
  [PAGE]: {
    name: '王者之路',
    round,
    isForFirstDays: true,
    isOver: (player) => road(player).hasHero,
    show(player, { leftTime }) {
      player.send.GC_PRESENT_KING_WORLD_QUERY({
        leftTime,
        tasks: steps.listOf(player).map((goal) => ({
          id: goal.id,
          maxCnt: goal.of,
          nowCnt: goal.done,
          state: goal.state,
          desc: filled(goal.desc, goal.of),
          item: listOf(goal.goods),
          panelID: goal.place,
        })),
        finalRewards: [hero()],
        finalState: finalState(player),
      });
    },
    claim(player, id) {
      if (id !== FINAL) {
        if (steps.take(player, id)) player.send.GC_PRESENT_KING_WORLD_GET({ taskId: id });
        return;
      }
      if (finalState(player) !== 1) return player.refuse('不能领取');
      road(player).hasHero = true;
      const results = [{ heroSimple: [briefOf(player, addHero(player, HERO))] }];
      player.send.GC_ITEM_GET_LIST({ items: [hero()] });
      player.send.GC_PRESENT_KING_WORLD_GET({ taskId: FINAL, results });
    },
    isRed: (player) => finalState(player) === 1 || steps.isReady(player),
  },
});
