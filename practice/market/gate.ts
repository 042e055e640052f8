// Twelve cards that are six pairs. Who spends ingots gets kerchiefs, and each card costs one.
import { heroes } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { deeds } from '../frame/deeds';
import { answer, Deed, day, itemInfo, type Player, reward, state, switches } from '../kit';
import { sendUnclaimed } from '../mail';
import { holds } from '../privileges/held';

const PAIRS = 6;
/** So many ingots bring a kerchief. */
const RATE = 100;
const FIRST = 14;
/** Nobody has them in the bag. */
const kerchiefs = (cnt: number) => ({ id: 536, icon: 536, name: '红丝帕', rare: 4, cnt });
const ALL_AT_ONCE = 8;

const hasCard = (player: Player) => holds(player, Panel.HONOUR_CARD);

const Card = { HIDDEN: 0, WAITING: 1, MATCHED: 2 } as const;
const Reward = { OPEN: 0, READY: 1, TAKEN: 2 } as const;

const rewards = [
  { need: 2, item: ItemConst.ITEM_GOLD, count: 60_000 },
  { need: 4, item: ItemConst.ITEM_ZHAOJINLIN, count: 3 },
  { need: 6, item: ItemConst.ITEM_ZUANSHI, count: 200 },
] as const;

/** Ingots, ever. */
const spentBy = (player: Player) => deeds(player, Deed.SPENDING, ItemConst.ITEM_ZUANSHI);
const gate = state('gate', (player) => ({
  kerchiefs: FIRST,
  /** Up to here the ingots have brought their kerchiefs. */
  counted: spentBy(player),
}));

export const gates = switches('gate', {
  closed: { about: 'The memorial gate is closed', value: false },
  left: { about: 'Seconds until the memorial gate has new cards, or 0 for midnight', value: 0 },
});

function shuffled<T>(player: Player, all: readonly T[]) {
  const rest = [...all];
  return all.map(() => rest.splice(Math.floor(player.random() * rest.length), 1)[0]);
}

/** New cards lie there each day. */
const gameOf = day.state('gateCards', (player) => {
  const chosen = shuffled(player, heroes.slice(0, 60)).slice(0, PAIRS);
  const pairs = shuffled(player, [...chosen, ...chosen]);
  const cards = pairs.map(({ body }) => ({ hero: body, state: Card.HIDDEN as number }));
  return { cards, taken: [] as number[] };
});
type Game = ReturnType<typeof gameOf>;

/** With those for all that was spent since the last time. */
function withNew(player: Player) {
  const mine = gate(player);
  const fresh = Math.floor((spentBy(player) - mine.counted) / RATE);
  mine.kerchiefs += fresh;
  mine.counted += fresh * RATE;
  return mine;
}

const matched = ({ cards }: Game) => cards.filter(({ state }) => state === Card.MATCHED).length / 2;
const isReady = (game: Game, i: number) => !!rewards[i] && !game.taken.includes(i) && matched(game) >= rewards[i].need;
day.ends((player) => {
  const game = gameOf(player);
  const left = rewards.filter((_, i) => isReady(game, i));
  sendUnclaimed(
    player,
    '红袖牌坊',
    left.map(({ item, count }) => ({ [item]: count })),
  );
});

function tell(player: Player, places: readonly number[], game: Game) {
  player.send.GC_PAIFANG_SELECT({
    cardIds: places.map((place) => place + 1),
    state: game.cards[places[0]].state,
    tokens: gate(player).kerchiefs,
    matchCnt: matched(game),
  });
}

answer({
  CG_JIESHI_ENTER_QUERY(player) {
    player.send.GC_JIESHI_ENTER_QUERY({ isOpen: gates.closed ? 0 : 1 });
  },
  CG_PAIFANG_QUERY(player) {
    const { kerchiefs: tokens } = withNew(player);
    const game = gameOf(player);
    const pairs = matched(game);
    player.send.GC_PAIFANG_QUERY({
      leftTime: gates.left || day(player).left,
      spentDiamonds: day.deeds(player, Deed.SPENDING, ItemConst.ITEM_ZUANSHI),
      tokens,
      cards: game.cards.map(({ hero, state }, i) => ({
        id: i + 1,
        show: hero,
        camp: Math.floor(hero / 100_000),
        grade: 1 + (hero % 3),
        state,
      })),
      rewards: rewards.map(({ need, item, count }, i) => ({
        id: i + 1,
        item: itemInfo(item, count),
        need,
        state: game.taken.includes(i) ? Reward.TAKEN : isReady(game, i) ? Reward.READY : Reward.OPEN,
      })),
      matchCnt: pairs,
      oneKeyCost: kerchiefs(ALL_AT_ONCE),
      hasMonthCard: Number(hasCard(player)),
      exchangeRate: [RATE, 1],
    });
  },
  CG_PAIFANG_SELECT(player, cardId) {
    const mine = withNew(player);
    const game = gameOf(player);
    const place = cardId - 1;
    const card = game.cards[place];
    if (!card || card.state !== Card.HIDDEN) return;
    if (!mine.kerchiefs) {
      player.refuse('红丝帕不足');
      return;
    }
    mine.kerchiefs--;
    const other = game.cards.findIndex(({ state }) => state === Card.WAITING);
    if (other < 0) {
      card.state = Card.WAITING;
      tell(player, [place], game);
      return;
    }
    const isPair = game.cards[other].hero === card.hero;
    card.state = game.cards[other].state = isPair ? Card.MATCHED : Card.HIDDEN;
    tell(player, [other, place], game);
  },
  CG_PAIFANG_SELECT_YJ(player) {
    const mine = withNew(player);
    const game = gameOf(player);
    if (!hasCard(player) || mine.kerchiefs < ALL_AT_ONCE) {
      player.refuse('红丝帕不足');
      return;
    }
    mine.kerchiefs -= ALL_AT_ONCE;
    const places = game.cards.flatMap(({ state }, i) => (state === Card.MATCHED ? [] : [i]));
    for (const card of game.cards) card.state = Card.MATCHED;
    if (places.length) tell(player, places, game);
  },
  CG_PAIFANG_GET(player, rewardId) {
    const game = gameOf(player);
    const i = rewardId - 1;
    if (!isReady(game, i)) return;
    game.taken.push(i);
    reward(player, { [rewards[i].item]: rewards[i].count });
    player.send.GC_PAIFANG_GET({ rewardId });
  },
});
