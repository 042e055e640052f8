// The war order: points for every match fill its levels, each of which rewards everybody, and once more whoever has bought it.
import { ItemConst } from '../../src/data/ItemConst';
import type { KingBattleWarOrderInfo } from '../../src/net/records';
import { total } from '../heroes/heroes';
import { PEAK_COIN } from '../items/money';
import { answer, type Given, type Goods, type Player, reward } from '../kit';
import { sendUnclaimed } from '../mail';
import { product, sells } from '../purchases';
import { listOf } from '../role';
import { ladderSeason } from './ladder';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;
const LEVELS = 30;
const NEEDED = 100;
const pass = product(2011, 68, '高级战令');
/** Comes with it at once. */
const welcome: Goods = { [ITEM_ZUANSHI]: 680, [PEAK_COIN]: 500, [ITEM_ZHAOJINLIN]: 3 };

/** What has become of a level. */
const State = { AHEAD: 0, REACHED: 1, HALF: 2, TAKEN: 3 } as const;

const order = ladderSeason.state('kingwarOrder', () => ({
  points: 0,
  isBought: false,
  /** `State.HALF` or `State.TAKEN`, by level. */
  taken: {} as Record<number, number>,
}));

/**
 * The first level needs no points: 0 points give level 1, 250 give 1 + 2 = 3, and from 2900 on the
 * result stays at 30.
 */
const levelOf = (player: Player) => Math.min(LEVELS, 1 + Math.floor(order(player).points / NEEDED));
const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);

/**
 * Levels that 5 doesn't divide use `lv % 3` twice, for the item and for its base amount, so both
 * arrays have to keep the same order. Level 7 has remainder 1 and brings 500 * 7 = 3500 of
 * ITEM_YINGHUN; level 10 brings 400 PEAK_COIN.
 */
const freeAt = (lv: number): Goods =>
  lv % 5
    ? { [[ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO][lv % 3]]: [20_000, 500, 60][lv % 3] * lv }
    : { [PEAK_COIN]: 40 * lv };
/**
 * Level 7 brings 130 PEAK_COIN and 68 ITEM_ZUANSHI; level 10 brings 2 ITEM_ZHAOJINLIN and 80
 * ITEM_ZUANSHI.
 */
const boughtAt = (lv: number): Goods => ({
  [lv % 5 ? PEAK_COIN : ITEM_ZHAOJINLIN]: lv % 5 ? 60 + 10 * lv : lv / 5,
  [ITEM_ZUANSHI]: 40 + 4 * lv,
});

/**
 * What `taken` holds goes before what the points say. REACHED and AHEAD are worked out anew at
 * each call and not stored.
 */
function stateOf(player: Player, lv: number) {
  const { taken } = order(player);
  return taken[lv] ?? (lv <= levelOf(player) ? State.REACHED : State.AHEAD);
}
/**
 * A level taken without the pass is HALF, and it becomes ready a second time once the order is
 * bought.
 */
const isReady = (player: Player, lv: number) => {
  const state = stateOf(player, lv);
  return state === State.REACHED || (state === State.HALF && order(player).isBought);
};
/** What it brings whoever takes it now. */
const goodsAt = (player: Player, lv: number) =>
  total([stateOf(player, lv) === State.REACHED ? freeAt(lv) : {}, order(player).isBought ? boughtAt(lv) : {}]);
ladderSeason.ends((player) => {
  // Its first level is there for everybody: it is sent to whoever has fought or paid for it.
  if (!order(player).points && !order(player).isBought) return;
  const ready = levels.filter((lv) => isReady(player, lv));
  sendUnclaimed(
    player,
    '巅峰之战',
    ready.map((lv) => goodsAt(player, lv)),
  );
});

export const hasOrderReward = (player: Player) => levels.some((lv) => isReady(player, lv));

/**
 * Points go on counting at the last level, where `maxJifen` is 0: 3150 points show as 3150 - 2900
 * = 250.
 */
function infoOf(player: Player): Given<KingBattleWarOrderInfo> {
  const { points, isBought } = order(player);
  const lv = levelOf(player);
  return {
    lv,
    jifen: points - (lv - 1) * NEEDED,
    maxJifen: lv < LEVELS ? NEEDED : 0,
    leftTime: ladderSeason(player).left,
    buyItem: isBought ? [] : [pass],
  };
}

function sendOrder(player: Player) {
  player.send.GC_KINGBATTLE_WARORDER_QUERY({
    order: infoOf(player),
    levels: levels.map((lv) => ({
      lv,
      items: listOf(freeAt(lv)),
      itemsKing: listOf(boughtAt(lv)),
      state: stateOf(player, lv),
      isRed: Number(isReady(player, lv)),
    })),
  });
  player.send.GC_KINGBATTLE_WARORDER_RED({ isRed: Number(hasOrderReward(player)) });
}

/** A match was fought. */
export function earnOrder(player: Player, points: number) {
  order(player).points += points;
}

answer({
  CG_KINGBATTLE_WARORDER_QUERY: sendOrder,
  CG_KINGBATTLE_WARORDER_GET(player, lv) {
    const { isBought, taken } = order(player);
    if (isReady(player, lv)) {
      // The goods have to be worked out before the level is marked: `goodsAt` adds the free part
      // only while the state is still REACHED.
      const goods = goodsAt(player, lv);
      taken[lv] = isBought ? State.TAKEN : State.HALF;
      reward(player, goods);
    } else player.refuse('不能领取');
    // Sent after a refusal too, so that the client shows the levels as they stand here.
    sendOrder(player);
  },
  CG_KINGBATTLE_WARORDER_BUY_QUERY(player) {
    player.send.GC_KINGBATTLE_WARORDER_BUY_QUERY({
      items: listOf(welcome),
      kingItems: listOf(total(levels.filter((lv) => lv <= levelOf(player)).map(boughtAt))),
      buyItems: order(player).isBought ? [] : [pass],
    });
  },
});

sells((player) =>
  order(player).isBought
    ? []
    : [
        {
          item: pass,
          bought() {
            // This comes before both messages, which read it: `infoOf` then offers no pass any
            // more, and `sendOrder` shows levels that were HALF as ready again.
            order(player).isBought = true;
            reward(player, welcome);
            player.send.GC_KINGBATTLE_WARORDER_BUY_OK({ order: infoOf(player) });
            sendOrder(player);
          },
        },
      ],
);
