// The god of wealth takes an offering today, and sends it back doubled tomorrow.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { answer, day, eachDay, itemInfo, type Player, state, take } from '../kit';
import { sendGift } from '../mail';
import { dayOf, events, showAgain, showNews, withEvent } from './frame';
import { cityIcons } from './icons';

const PAGE = Panel.WEALTH_GOD;
const DAYS = 7;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN, ITEM_SHENJIANGLING } =
  ItemConst;

/** What he takes: the same on each day, and one thing more. */
const always = [
  [ITEM_GOLD, 100_000],
  [ITEM_YINGHUN, 5000],
  [ITEM_JINJIEGUO, 300],
  [ITEM_SHOULINGDAN, 200],
] as const;
const rare = [
  [ITEM_ZHAOJINLIN, 5],
  [ITEM_ZUANSHI, 200],
  [ITEM_SHENJIANGLING, 2],
] as const;
const wantedOn = (passed: number) => [...always, rare[passed % rare.length]];
const shownOn = (passed: number) => wantedOn(passed).map(([item, count]) => itemInfo(item, count));

interface Offering {
  /** How many days had passed. */
  day: number;
  item: number;
  count: number;
}
const prayers = state('wealthGod', () => ({ waiting: undefined as Offering | undefined, sent: [] as Offering[] }));

/** What was offered on an earlier day comes doubled. */
function sendBack(player: Player) {
  const mine = prayers(player);
  const { waiting } = mine;
  if (!waiting || waiting.day >= dayOf(player)) return;
  mine.waiting = undefined;
  mine.sent.push(waiting);
  sendGift(player, '财神赐福', '心诚则灵，您的供奉已双倍奉还！', { [waiting.item]: 2 * waiting.count });
  showNews(player, PAGE);
}
eachDay(sendBack);

cityIcons({ [Panel.EVENTS_409]: { name: '财神', order: 9, hasTime: true } });
events({
  [PAGE]: {
    name: '财神祈福',
    days: DAYS,
    show(player) {
      const { waiting } = prayers(player);
      player.send.GC_ABS_ACT_CAISHEN_QUERY({
        leftTime: waiting ? day(player).left : 0,
        addItem: waiting ? [itemInfo(waiting.item, waiting.count)] : [],
      });
    },
    isRed: (player) => !prayers(player).waiting,
  },
});

answer({
  CG_ABS_ACT_CAISHEN_ADD_QUERY(player, activityId) {
    withEvent(player, activityId, () => player.send.GC_ABS_ACT_CAISHEN_ADD_QUERY({ items: shownOn(dayOf(player)) }));
  },
  CG_ABS_ACT_CAISHEN_ADD(player, activityId, item) {
    withEvent(player, activityId, (event) => {
      const [, count] = wantedOn(dayOf(player)).find(([id]) => id === item) ?? [];
      if (!count) return player.refuse('财神今日不收此物');
      if (prayers(player).waiting) return player.refuse('今日已祈福');
      if (!take(player, { [item]: count })) return;
      prayers(player).waiting = { day: dayOf(player), item, count };
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_CAISHEN_VIEW(player, activityId) {
    withEvent(player, activityId, () => {
      const { sent } = prayers(player);
      player.send.GC_ABS_ACT_CAISHEN_VIEW({
        days: Array.from({ length: DAYS }, (_, passed) => ({
          day: passed + 1,
          items: shownOn(passed),
          addItem: sent.flatMap((one) => (one.day === passed ? itemInfo(one.item, one.count) : [])),
        })),
      });
    });
  },
});
