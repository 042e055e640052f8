// What comes of turning a cell.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { RelicCell } from '../../src/data/RelicCell';
import { beginBattle } from '../fight/kinds';
import { answerMembers } from '../guild/guild';
import { countOf, give, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { board } from './boards';
import { cellAt } from './fights';
import { type Cell, clear, forFloor, forMonsters, LAST_FLOOR, reveal, unlock } from './floors';
import { areAllDead, enterFloor, heal, isExplored, rest, run, seenAs } from './run';
import { sendStatue } from './statues';
import { sendChanges, sendFloor } from './tell';

/**
 * Answers a member who taps a cell of the relic or buys supplies for it. A tap is looked up by
 * cell id, and the status of the cell picks the handler in finds: some change the cell and send
 * the changes, others start a battle, show a statue or lead down a floor. Purchases are paid
 * first, then go to the stamina of the relic or to the player's goods.
 */
const { ITEM_TILI, ITEM_DIAOXIANGZHILING, ITEM_ZUANSHI } = ItemConst;
const BUNS = 2;
const HEALED = 0.4;

/**
 * The refusal comes before anything changes, so a tap without stamina costs nothing and counts for
 * no board. Otherwise one stamina is spent, and reveal returns the turned cell together with those
 * newly lit around it.
 */
function turn(player: Player, cell: Cell) {
  const mine = rest(player);
  if (!mine.stamina) {
    player.refuse('体力不足');
    return;
  }
  mine.stamina--;
  board(player).cells++;
  sendChanges(player, reveal(mine.cells, cell));
}

const sendMonsters = (player: Player, { team = [] }: Cell) =>
  player.send.GC_UNION_TERR_RELIC_MONSTER({
    heros: team.map(seenAs),
    rewards: listOf(forMonsters(run(player).floor)),
    state: Number(areAllDead(player)),
  });

/** The first floor of a day also fills the treasure of the guild. */
function goDown(player: Player) {
  const mine = run(player);
  if (mine.isDone) {
    player.refuse('今日已完成全部的遗迹探索！');
    return;
  }
  // Goods and energy are worked out before enterFloor, since they belong to the floor being left.
  // Leaving floor 2 gives 20 × 2 = 40 of ITEM_ZUANSHI and 50 × 2 = 100 of ITEM_UNION_COIN.
  const goods = forFloor(mine.floor);
  const energy = Number(mine.floor === 1);
  mine.isDone = mine.floor === LAST_FLOOR;
  give(player, goods);
  // After the last floor there is nothing to enter; isDone stays set and turns away the next tap
  // on the door.
  if (!mine.isDone) enterFloor(player, mine.floor + 1);
  sendFloor(player);
  player.send.GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD({ energy, state: Number(mine.isDone), rewards: listOf(goods) });
}

const finds: Partial<Record<RelicCell, (player: Player, cell: Cell) => void>> = {
  [RelicCell.BRIGHT]: turn,
  [RelicCell.STAMINA](player, cell) {
    rest(player).stamina += BUNS;
    sendChanges(player, clear(run(player).cells, cell));
  },
  [RelicCell.HEALING](player, cell) {
    heal(player, HEALED);
    sendChanges(player, clear(run(player).cells, cell), true);
  },
  [RelicCell.ITEM](player, cell) {
    // clear resets the status and the team but leaves goods alone, so they can still be read on
    // the next line.
    sendChanges(player, clear(run(player).cells, cell));
    reward(player, cell.goods ?? {});
  },
  [RelicCell.CHEST](player, { goods = {}, ...cell }) {
    give(player, goods);
    // The pattern in the parameters makes a copy of the cell. Clearing that copy would leave the
    // stored chest closed and ready to pay out again, so the real one is fetched by its id.
    sendChanges(player, clear(run(player).cells, cellAt(player, cell.id)!));
    player.send.GC_UNION_TERR_RELIC_REWARD_TIPS({ kind: 1, items: listOf(goods) });
  },
  [RelicCell.KEY]: (player, cell) => sendChanges(player, unlock(run(player).cells, cell)),
  [RelicCell.MONSTER]: sendMonsters,
  // The id travels as text because it is the target of the battle, which is turned back into a
  // number when the guards are looked up.
  [RelicCell.WEAK_GUARDS]: (player, { id }) => beginBattle(player, Combat.RELIC_TREASURE, String(id), true),
  [RelicCell.STATUE]: (player, { id }) => sendStatue(player, id),
  [RelicCell.HERO_STATUE]: (player, { id }) => sendStatue(player, id),
  [RelicCell.OPEN_DOOR]: goDown,
};

const Buying = { STAMINA: 1, TOKENS: 2 } as const;
const wares: Readonly<Record<number, readonly [item: number, price: number]>> = {
  [Buying.STAMINA]: [ITEM_TILI, 30],
  [Buying.TOKENS]: [ITEM_DIAOXIANGZHILING, 80],
};

answerMembers({
  CG_UNION_TERR_RELIC_TURN(player, id) {
    const cell = cellAt(player, id);
    if (!isExplored(player)) player.refuse('遗迹探索活动已结束！');
    else {
      const find = cell && finds[cell.status];
      // Nothing comes of it, but whoever waits hears so.
      if (!find) sendChanges(player);
      else if (cell.isFar) player.refuse('前路未通，先翻开旁边的格子');
      else find(player, cell);
    }
  },
  CG_UNION_TERR_BUY_TICKET_QUERY(player, kind) {
    const [item, price] = wares[kind] ?? [];
    if (item) player.send.GC_UNION_TERR_BUY_TICKET_QUERY({ kind, item: itemInfo(item, 1), price });
  },
  CG_UNION_TERR_BUY_TICKET(player, kind, count) {
    const [item, price] = wares[kind] ?? [];
    // take stands last, so an unknown kind or a count below 1 ends the purchase before anything is
    // paid. Three of STAMINA cost 30 × 3 = 90 of ITEM_ZUANSHI.
    if (!item || !price || count < 1 || !take(player, { [ITEM_ZUANSHI]: price * count })) return;
    if (kind === Buying.STAMINA) {
      // Bought stamina goes straight to the relic's own counter and never through give.
      rest(player).stamina += count;
      sendChanges(player);
    } else {
      give(player, { [item]: count });
      player.send.GC_UNION_TERR_BUY_TICKET({ cnt: countOf(player, item) });
    }
  },
});
