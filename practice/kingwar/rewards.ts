// What the ladder brings besides its shop and the war order: every day, for each new rank, and when a season ends.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { PEAK_COIN } from '../items/money';
import { filled } from '../items/template';
import { answer, Deed, day, type Goods, gives, type Player, reward } from '../kit';
import { sendUnclaimed } from '../mail';
import { listOf } from '../role';
import { duties } from '../tasks/duties';
import { bestNameOf, ladder, ladderSeason, rewards, standingOf } from './ladder';
import { rankNames } from './ranks';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_ZHAOJINLIN } = ItemConst;
const DAILY = 1;
const RANKS = 2;

/**
 * The coins grow with the place in the list, the gold with the number of matches: the third duty,
 * 5 matches, brings 120 PEAK_COIN and 50,000 ITEM_GOLD.
 */
const daily = duties(
  'kingwarDaily',
  day,
  '巅峰之战',
  [1, 3, 5, 10].map((of, i) => ({
    desc: filled('进行{1}场巅峰对决', of),
    deed: Deed.FIGHT,
    kind: Combat.LADDER,
    of,
    jump: Panel.KING_WAR,
    goods: { [PEAK_COIN]: 40 * (i + 1), [ITEM_GOLD]: 10_000 * of },
  })),
);

/**
 * Holds ranks counted from 0, as in `rankNames`, while the ids that clients send start at 1.
 */
const taken = ladderSeason.state('kingwarRanksTaken', () => ({ ranks: [] as number[] }));
/**
 * The lowest rank, 0, brings 60, 100 and 1; the highest, 6, brings 420, 700 and 7.
 */
const goodsOf = (rank: number): Goods => ({
  [ITEM_ZUANSHI]: 60 * (rank + 1),
  [PEAK_COIN]: 100 * (rank + 1),
  [ITEM_ZHAOJINLIN]: rank + 1,
});

const IN_PROGRESS = 0;
const READY = 1;
const TAKEN = 2;
/**
 * Taken goes before reached, so a rank once taken can't become ready again, whatever the standing
 * does.
 */
const stateOf = (isReached: boolean, isTaken: boolean) => (isTaken ? TAKEN : isReached ? READY : IN_PROGRESS);

const stateOfRank = (player: Player, rank: number) =>
  stateOf(standingOf(player).rank >= rank, taken(player).ranks.includes(rank));

const dailyList = (player: Player) =>
  daily.listOf(player).map(({ desc, goods, done, of, state }, i) => ({
    id: i + 1,
    desc,
    nowValue: done,
    maxValue: of,
    state,
    items: listOf(goods),
  }));
const rankList = (player: Player) =>
  rankNames.map((name, rank) => ({
    id: rank + 1,
    desc: filled('达到{1}', name),
    state: stateOfRank(player, rank),
    items: listOf(goodsOf(rank)),
  }));

// Sends what was reached but not taken. Rank 0 counts as reached from the start, so without the
// look at `isIn` even somebody with no place on the ladder would get its goods.
ladderSeason.ends((player) => {
  const isIn = ladder.rankOf(player) > 0;
  const ready = rankList(player).flatMap(({ state }, rank) => (isIn && state === READY ? [goodsOf(rank)] : []));
  sendUnclaimed(player, '巅峰之战', ready);
});

const hasRankReady = (player: Player) => rankNames.some((_, rank) => stateOfRank(player, rank) === READY);
/** The bits that clients know. */
export const rewardDots = (player: Player) => 2 * Number(daily.isReady(player)) + 4 * Number(hasRankReady(player));

/**
 * DAILY picks the list of duties, and whatever else arrives here gets the list of ranks.
 */
function send(player: Player, type: number) {
  const { name } = standingOf(player);
  player.send.GC_KINGBATTLE_REWARD_QUERY({
    type,
    score: ladder.stateOf(player).jifen,
    lvName: name,
    maxLvName: bestNameOf(player),
    rewards: (type === DAILY ? dailyList : rankList)(player),
    dots: rewardDots(player),
  });
}

answer({
  // A type other than DAILY and RANKS is answered with the tiers for places on the ladder, in a
  // message of its own.
  CG_KINGBATTLE_REWARD_QUERY(player, type) {
    if (type === DAILY || type === RANKS) send(player, type);
    else
      player.send.GC_KINGBATTLE_REWARD_RANK({
        rank: ladder.rankOf(player),
        rewards: rewards.tiers,
        dots: rewardDots(player),
      });
  },
  CG_KINGBATTLE_REWARD_GET(player, type, id) {
    // Ids start at 1 in both lists, hence the `id - 1` for the duty as well as for the rank.
    if (type === DAILY) daily.take(player, id - 1);
    else if (rankList(player)[id - 1]?.state === READY) {
      // An id outside the list has no state and ends in the refusal below. The rank is noted
      // before the goods go out, so asking again finds it TAKEN.
      taken(player).ranks.push(id - 1);
      reward(player, goodsOf(id - 1));
    } else player.refuse('不能领取');
    send(player, type);
  },
});

gives(Panel.KING_WAR, () => [goodsOf(1)]);
