// The shop of the trial tower. The higher somebody has come, the more of it is open.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { answer, gives, inPieces, itemInfo, type Player, reward, take, week } from '../kit';
import { COIN, trialFloor } from './trial';

/**
 * Sells wares for the coins of the trial tower, each up to a limit a week. A ware is known by its
 * place in `wares`: clients send it back as `order`, and `counts` uses it as index. Buying checks
 * the floor, then the limit, then takes the coins, and only after that counts and hands out.
 */
const { ITEM_ZHAOJINLIN, ITEM_JINJIEGUO, ITEM_YINGHUN, ITEM_FUWENLV, ITEM_SHENJIANGLING, ITEM_GOLD } = ItemConst;

interface Ware {
  item: number;
  count: number;
  /**
   * Coins for one purchase, charged as they stand; `off` is only shown and lowers nothing.
   */
  price: number;
  /**
   * Counts purchases, not pieces: 20 purchases of 20,000 gold make 400,000 a week.
   */
  limit: number;
  /** From this floor on. */
  floor: number;
  /** Percent of the full price. */
  off?: number;
}
/**
 * Moving a row hands the counts already kept to another ware.
 */
const wares: readonly Ware[] = [
  { item: ITEM_GOLD, count: 20_000, price: 20, limit: 20, floor: 1 },
  { item: ITEM_YINGHUN, count: 2000, price: 40, limit: 20, floor: 1, off: 80 },
  { item: ITEM_JINJIEGUO, count: 100, price: 60, limit: 10, floor: 1 },
  { item: ITEM_ZHAOJINLIN, count: 1, price: 90, limit: 10, floor: 5, off: 85 },
  { item: ITEM_FUWENLV, count: 30, price: 120, limit: 5, floor: 10 },
  { item: iconOf('weapon', 24), count: 1, price: 400, limit: 1, floor: 15 },
  { item: iconOf('clothes', 24), count: 1, price: 400, limit: 1, floor: 20 },
  { item: iconOf('weapon', 40), count: 1, price: 1200, limit: 1, floor: 30 },
  { item: ITEM_SHENJIANGLING, count: 1, price: 1500, limit: 3, floor: 50 },
];

const sold = week.state('trialTreasury', () => ({ counts: wares.map(() => 0) }));

function show(player: Player) {
  const { counts } = sold(player);
  const goods = wares.map(({ item, count, price, limit, floor, off }, order) => ({
    order,
    itemData: itemInfo(item, count),
    needItem: itemInfo(COIN, price),
    nowBuyCnt: counts[order],
    maxBuyCnt: limit,
    zhekou: off,
    needLv: floor,
  }));
  inPieces(goods, (piece, isFirst) =>
    player.send.GC_SHILIAN_TOWER_SHOP_QUERY({ nowLv: trialFloor(player) - 1, goods: piece, isFirst }),
  );
}

answer({
  CG_SHILIAN_TOWER_SHOP_QUERY: show,
  CG_SHILIAN_TOWER_SHOP_BUY(player, order, _item, count) {
    const ware = wares[order];
    const { counts } = sold(player);
    // The floor itself must be won: a ware of floor 5 opens once `trialFloor` is 6. An unknown
    // `order` is refused the same way.
    if (!ware || ware.floor >= trialFloor(player)) player.refuse('商品尚未解锁');
    else if (count < 1 || counts[order] + count > ware.limit) player.refuse('已达到购买上限');
    else if (take(player, { [COIN]: ware.price * count })) {
      // Reached only if `take` got the coins, so a failed payment uses up nothing of the limit.
      counts[order] += count;
      reward(player, { [ware.item]: ware.count * count });
      player.send.GC_SHILIAN_TOWER_SHOP_BUY({ item: itemInfo(ware.item, ware.count * count) });
    }
  },
});

gives(Panel.TRIAL_TOWER, () => wares.map(({ item }) => item));
