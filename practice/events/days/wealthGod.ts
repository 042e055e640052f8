// The god of wealth takes an offering today, and sends it back doubled tomorrow.
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { answer, day, eachDay, itemInfo, type Player, rounds, state, take } from '../../kit';
import { sendGift } from '../../mail';
import { dayOf, events, showAgain, showNews, withEventOn } from '../frame';
import { cityIcons } from '../icons';

const PAGE = Panel.WEALTH_GOD;
const round = rounds(7);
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
/** By the days of the event, from 0. */
const wantedOn = (date: number) => [...always, rare[date % rare.length]];
const shownOn = (date: number) => wantedOn(date).map(([item, count]) => itemInfo(item, count));

interface Offering {
  /** How many days had passed. */
  day: number;
  item: number;
  count: number;
}
/** It comes back also when the event is over. */
const prayers = state('wealthGod', () => ({ waiting: undefined as Offering | undefined }));
const offered = round.state('wealthGodOfferings', () => ({ by: {} as Record<number, [item: number, count: number]> }));

/** What the player has offered on a day of the event, once it has been sent back. */
function sentOn(player: Player, date: number) {
  const thing = offered(player).by[date];
  return thing && date < round(player).today ? [itemInfo(...thing)] : [];
}

/** What was offered on an earlier day comes doubled. */
function sendBack(player: Player) {
  const mine = prayers(player);
  const { waiting } = mine;
  if (!waiting || waiting.day >= dayOf(player)) return;
  mine.waiting = undefined;
  sendGift(player, '财神赐福', '心诚则灵，您的供奉已双倍奉还！', { [waiting.item]: 2 * waiting.count });
  showNews(player, PAGE);
}
eachDay(sendBack);

cityIcons({ [Panel.EVENTS_409]: { name: '财神', order: 9, hasTime: true } });
events({
  [PAGE]: {
    name: '财神祈福',
    round,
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

const withGod = withEventOn(PAGE);
answer({
  CG_ABS_ACT_CAISHEN_ADD_QUERY(player, activityId) {
    withGod(player, activityId, () =>
      player.send.GC_ABS_ACT_CAISHEN_ADD_QUERY({ items: shownOn(round(player).today) }),
    );
  },
  CG_ABS_ACT_CAISHEN_ADD(player, activityId, item) {
    withGod(player, activityId, (event) => {
      const [, count] = wantedOn(round(player).today).find(([id]) => id === item) ?? [];
      if (!count) return player.refuse('财神今日不收此物');
      if (prayers(player).waiting) return player.refuse('今日已祈福');
      if (!take(player, { [item]: count })) return;
      prayers(player).waiting = { day: dayOf(player), item, count };
      offered(player).by[round(player).today] = [item, count];
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_CAISHEN_VIEW(player, activityId) {
    withGod(player, activityId, () => {
      player.send.GC_ABS_ACT_CAISHEN_VIEW({
        days: Array.from({ length: round.days }, (_, date) => ({
          day: date + 1,
          items: shownOn(date),
          addItem: sentOn(player, date),
        })),
      });
    });
  },
});
