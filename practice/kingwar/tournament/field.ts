// Who takes part in the tournament: the first of the ladder, as it stood when that closed.
import { type Player, switches } from '../../kit';
import { ladder, ladderSeason } from '../ladder';
import { nowIn, Stage, tournament, whenReached } from './stages';

const PLACES = 128;

export const taking = switches('tournament', {
  part: {
    about: 'Who takes part in the next tournament: the best of the ladder, everybody, or everybody as its champion',
    value: 'earned',
    choices: ['earned', 'everybody', 'champion'],
  },
});

const kept = tournament.state('tournamentField', () => ({
  /** By their places on the ladder, the first one first. */
  ranked: [] as string[],
  /** The player is so strong that nobody can stop him. */
  isChampion: false,
}));

function field(player: Player) {
  // Whoever comes back late closes the ladder by that, and it is looked at while all still stands there.
  ladderSeason(player);
  const mine = kept(player);
  if (mine.ranked.length) return mine;
  const best = ladder
    .board(player)
    .places.slice(0, PLACES)
    .map(({ uuid }) => uuid);
  if (taking.part !== 'earned' && !best.includes(player.account)) best.splice(-1, 1, player.account);
  const now = { ranked: best, isChampion: taking.part === 'champion' };
  // Until the ladder closes, others may still get past them.
  return nowIn(player).stage === Stage.BEFORE ? now : Object.assign(mine, now);
}
whenReached((player, { stage }) => {
  if (stage === Stage.CHEERS) field(player);
});
ladderSeason.ends((player) => {
  if (nowIn(player).stage === Stage.CHEERS) field(player);
}, 'fights');

export const contestants = (player: Player): readonly string[] => field(player).ranked;
export const isUnbeatable = (player: Player) => field(player).isChampion;

/** The first and the second can only meet in the end: 1 128, 64 65, 32 97 ... */
function spreadOut(count: number) {
  let places = [1];
  while (places.length < count) {
    const sum = 2 * places.length + 1;
    places = places.flatMap((place) => [place, sum - place]);
  }
  return places;
}
const tree = spreadOut(PLACES);

/** In the order of the tree: each meets the one beside him. */
export const drawn = (player: Player) => tree.map((place) => contestants(player)[place - 1]);
