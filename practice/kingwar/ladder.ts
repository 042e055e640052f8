// The ladder: its seasons, how everybody stands, and what a match changes.
import { DAY } from '../../src/base/durations';
import { BillboardType } from '../../src/data/billboard';
import { ItemConst } from '../../src/data/ItemConst';
import { standings } from '../arena/standings';
import type { Fight } from '../fight';
import { PEAK_COIN } from '../items/money';
import { type Player, playersHere, seasons, state, switches } from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf, serverOf } from '../people/crowd';
import { boards } from '../rankings';
import { endOf, nameAt, standingAt, startOf } from './ranks';

const { ITEM_ZUANSHI, ITEM_GOLD } = ItemConst;

/** A match for the next rank is won with so many victories, and lost with so many defeats. */
const DECIDES = 2;
/** Points that are lost with it. */
const SETBACK = 40;

const others = crowdOf(2);

export const rewards = prizes([1, 2, 3, 10, 50, 128, others.length + 1], (share) => ({
  [ITEM_ZUANSHI]: 300 * share,
  [PEAK_COIN]: 200 * share,
  [ITEM_GOLD]: 100_000 * share,
}));

const climbing = switches('kingwar', {
  gain: { about: 'Points for a victory over an equal on the ladder; 100 lead to the next step', value: 40 },
  promotion: { about: 'Everybody has to prove now that he is worth the next rank', run: fillBars },
});

function endSeason(player: Player) {
  const text = '赛季已经结束，您的最终排名是第{1}，这是您的奖励。';
  rewards.send(player, ladder.rankOf(player), '巅峰之战赛季奖励', text);
}

const hearing: ((player: Player) => void)[] = [];
/** Runs when the ladder opens or closes. */
export const whenTurned = (tell: (player: Player) => void) => {
  hearing.push(tell);
};
const turn = (player: Player) => {
  for (const tell of hearing) tell(player);
};

/** Between two seasons lies the time in which the best of the last one meet. */
export const ladderSeason = seasons('kingwar', {
  about: 'the season of the king war’s ladder',
  phases: [
    { phase: 'fights', lasts: 6 * DAY, ends: endSeason, begins: turn },
    { phase: 'rest', lasts: DAY, begins: turn },
  ],
});

const climb = ladderSeason.state('kingwarClimb', () => ({
  rank: 0,
  /** The fights for the next rank so far: 1 for a victory. */
  bouts: [] as number[],
  /** How many points there were before a defeat; 0 after a victory. */
  before: 0,
}));

const between = (least: number, most: number, value: number) => Math.round(Math.min(most, Math.max(least, value)));

/** Whoever has all points of his rank fights for the next one. Nobody falls back into the rank before. */
function worth(player: Player, isWon: boolean, lead: number): number {
  const mine = climb(player);
  const { jifen } = ladder.stateOf(player);
  const isFull = jifen >= endOf(mine.rank);
  if (isFull) return prove(player, isWon);
  const { gain } = climbing;
  const change = isWon
    ? between(gain / 2, gain * 1.5, gain + lead / 10)
    : -between(gain / 4, gain, (gain - lead / 10) / 2);
  mine.before = isWon ? 0 : jifen;
  return Math.max(startOf(mine.rank), Math.min(endOf(mine.rank), jifen + change)) - jifen;
}

function prove(player: Player, isWon: boolean) {
  const mine = climb(player);
  mine.bouts.push(Number(isWon));
  if (mine.bouts.filter((bout) => bout === Number(isWon)).length < DECIDES) return 0;
  mine.bouts = [];
  if (!isWon) return -SETBACK;
  mine.rank++;
  return 0;
}

export const ladder = standings('kingwar', {
  season: ladderSeason,
  others,
  back: [],
  points: { start: 0, best: 2040, least: 0 },
  worth,
});

/** Everything that there is to say of how the player stands. */
export function standingOf(player: Player) {
  const { rank, bouts, before } = climb(player);
  const { jifen } = ladder.stateOf(player);
  const standing = standingAt(jifen, rank);
  return { ...standing, rank, bouts, before: before && Math.min(standing.most, standing.score + before - jifen) };
}

/** The highest badge in all seasons. */
const best = state('kingwarBest', () => ({ icon: 0 }));
const bestIcon = (player: Player) => Math.max(best(player).icon, standingOf(player).icon);
export const bestNameOf = (player: Player) => nameAt(bestIcon(player));

/** Runs before the player may have another rank. */
export const beforeChange: ((player: Player) => void)[] = [];

/** The player has fought a match of the ladder. */
export function fought(player: Player, uuid: string, fights: readonly Fight[]) {
  for (const run of beforeChange) run(player);
  const result = ladder.fought(player, uuid, fights);
  best(player).icon = bestIcon(player);
  return result;
}

/** Of anybody, the player among them. */
export const placeOf = (player: Player, uuid: string) =>
  uuid === player.account ? standingOf(player) : standingAt(ladder.stateOf(player).points[uuid]);

function fillBars() {
  for (const player of playersHere()) {
    const end = endOf(climb(player).rank);
    if (Number.isFinite(end)) Object.assign(ladder.stateOf(player), { jifen: end, isRanked: true });
    turn(player);
  }
}

boards({
  [BillboardType.DIANFENG_NORMAL]: { of: ladder.board, more: (_, { uuid }) => ({ svrName: serverOf(uuid) }) },
});
