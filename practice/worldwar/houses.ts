// Where nobody fights: the treasury, the market and the scholars' pavilion.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { BuildState } from '../../src/features/worldwar/map/states';
import { answer, type Goods, give, gives, type Player, take } from '../kit';
import { listOf } from '../role';
import { cities, cityIds, prizeOf, spoilsOf } from './cities';
import { drawn, drawsLeft, stateAt } from './land';
import { questions } from './questions';
import { tellChanges, won } from './tell';
import { war } from './week';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_WORLDMARKET, ITEM_JINJIEGUO, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_FUWENLV } =
  ItemConst;

/** It can be entered, or the player hears why not. */
function isOpen(player: Player, id: number, type: number) {
  // An unknown id or a building of another kind fails without a message; the player is told only
  // when the right building is still shut. Any other state than SHUT lets the player in.
  if (cities[id]?.type !== type) return false;
  const isShut = stateAt(player, id) === BuildState.SHUT;
  if (isShut) player.refuse('攻下相邻的城池后开放');
  return !isShut;
}

// The treasury

const treasures: readonly Goods[] = [
  { [ITEM_ZUANSHI]: 200 },
  { [ITEM_GOLD]: 100_000 },
  { [ITEM_ZHAOJINLIN]: 3 },
  { [ITEM_YINGHUN]: 5000 },
  { [ITEM_WORLDMARKET]: 200 },
  { [ITEM_JINJIEGUO]: 200 },
];

export function showTreasury(player: Player, buildId: number) {
  if (!isOpen(player, buildId, BuildType.BAOKU)) return;
  player.send.GC_WORLDWAR_BUILD_BAOKU({
    buildId,
    leftCnt: drawsLeft(player),
    items: treasures.map((goods, i) => ({
      index: i + 1,
      item: listOf(goods)[0],
      isGet: Number(drawn(player).slots.includes(i + 1)),
    })),
  });
}

// The market: it sells each thing once.

interface Offer {
  /**
   * Clients are shown just the first item of goods and of price, while buying gives and takes all
   * of them. So each should hold a single item.
   */
  goods: Goods;
  price: Goods;
  /** Percent of the full price. */
  off?: number;
}
/**
 * The prices are what is really taken. The percentage is only shown: the first offer costs 400,
 * not 80 percent of it. Places count as slots from 1, and what is sold is remembered by slot, so
 * the order matters.
 */
const offers: readonly Offer[] = [
  { goods: { [ITEM_ZHAOJINLIN]: 5 }, price: { [ITEM_WORLDMARKET]: 400 }, off: 80 },
  { goods: { [ITEM_JINJIEGUO]: 300 }, price: { [ITEM_WORLDMARKET]: 150 } },
  { goods: { [ITEM_YINGHUN]: 8000 }, price: { [ITEM_WORLDMARKET]: 120 }, off: 75 },
  { goods: { [ITEM_FUWENLV]: 60 }, price: { [ITEM_WORLDMARKET]: 200 } },
  { goods: { [ITEM_GOLD]: 300_000 }, price: { [ITEM_WORLDMARKET]: 90 } },
  { goods: { [ITEM_ZHAOJINLIN]: 10 }, price: { [ITEM_ZUANSHI]: 900 }, off: 60 },
];
const sold = war.state('worldWarMarket', () => ({ slots: [] as number[] }));

export function showMarket(player: Player, buildId: number) {
  if (!isOpen(player, buildId, BuildType.SHOP)) return;
  player.send.GC_WORLDWAR_BUILD_SHOP({
    buildId,
    goods: offers.map(({ goods, price, off = 0 }, i) => ({
      id: i + 1,
      item: listOf(goods)[0],
      costItem: listOf(price)[0],
      buyCnt: Number(sold(player).slots.includes(i + 1)),
      buyCntMax: 1,
      zhe: off,
    })),
  });
}

// The scholars

const PAVILION = cityIds.find((id) => cities[id].type === BuildType.QA)!;
/**
 * Each player starts at a random question and goes on from there. The number only grows, so it is
 * brought back into range wherever it is used.
 */
const asked = war.state('worldWarQuestions', (player) => ({ next: Math.floor(player.random() * questions.length) }));

answer({
  CG_WORLDWAR_BAOKU_GET(player, buildId) {
    if (!isOpen(player, buildId, BuildType.BAOKU)) return;
    if (drawsLeft(player) <= 0) {
      player.refuse('抽奖次数已用完');
      return;
    }
    const { slots } = drawn(player);
    // Slots not drawn yet, counted from 1: with 2 and 5 gone, it is 1, 3, 4 and 6. Nothing can
    // come twice.
    const left = treasures.flatMap((_, i) => (slots.includes(i + 1) ? [] : [i + 1]));
    // Relies on drawsLeft being 0 once all slots are drawn, for otherwise there would be nothing
    // to pick from.
    const index = player.oneOf(left)!;
    slots.push(index);
    give(player, treasures[index - 1]);
    player.send.GC_WORLDWAR_BAOKU_GET({
      buildId,
      index,
      items: listOf(treasures[index - 1]),
      leftCnt: drawsLeft(player),
    });
    tellChanges(player);
  },
  CG_WORLDWAR_SHOP_BUY(player, buildId, slot) {
    // Slots count from 1, so 0 or 7 finds no offer and is ignored.
    const offer = offers[slot - 1];
    if (!offer || !isOpen(player, buildId, BuildType.SHOP)) return;
    if (sold(player).slots.includes(slot)) player.refuse('已售罄');
    else if (take(player, offer.price)) {
      // Reached only if the price could be taken. A player who cannot pay neither uses up the slot
      // nor gets the goods.
      sold(player).slots.push(slot);
      give(player, offer.goods);
      player.send.GC_WORLDWAR_SHOP_BUY({ buildId, slot, items: listOf(offer.goods) });
    }
  },
  CG_WORLDWAR_QUESTION_QUERY(player, id) {
    if (!isOpen(player, id, BuildType.QA)) return;
    // Asking again gives the same question, since only an answer moves on.
    const questionId = asked(player).next % questions.length;
    const [question, ...answers] = questions[questionId];
    // The right one was written first; it does not always stand there.
    const turn = questionId % answers.length;
    // Numbers are given before the answers are turned, so the right one keeps index 1 wherever it
    // is shown. With four answers and question 6, turn is 2 and they appear as 3, 4, 1, 2.
    const told = answers.map((text, i) => ({ index: i + 1, answer: text }));
    player.send.GC_WORLDWAR_QUESTION_QUERY({
      questionId,
      question,
      answers: [...told.slice(turn), ...told.slice(0, turn)],
    });
  },
  CG_WORLDWAR_QUESTION_ANSWER(player, questionId, index) {
    const mine = asked(player);
    // Only the question that is being asked can be answered, and only while the pavilion is open.
    // A repeated answer to an earlier one is dropped.
    if (questionId !== mine.next % questions.length || stateAt(player, PAVILION) !== BuildState.OPEN) return;
    // Moves on after a wrong answer too, so the same question cannot be tried until it is right.
    mine.next++;
    const isRight = index === 1;
    player.send.GC_WORLDWAR_QUESTION_ANSWER({ result: Number(isRight) });
    // Here refuse simply carries the message, for a right answer as well as for a wrong one.
    player.refuse(isRight ? '回答正确' : '回答错误，再想一想');
    if (isRight) won(player, PAVILION, 1);
  },
});

// Gathers the goods of the treasury and, for each city, what a fight there brings and what its
// fall brings, as separate entries.
gives(Panel.WORLD_WAR, () => [
  ...treasures,
  ...Object.values(cities).flatMap((city) => [spoilsOf(city), prizeOf(city)]),
]);
