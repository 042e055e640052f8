// Who has done most in the relic this week, in the player's guild and among all.
import { BillboardType } from '../../src/data/billboard';
import { knownPlayer } from '../frame/server';
import { guildOf } from '../guild/guild';
import { type Player, week } from '../kit';
import { crowdOf, serverOf } from '../people/crowd';
import { boards } from '../rankings';
import { type Place, ranked } from '../rankings/places';

/**
 * Counts what a player does in the relic during a week and turns the counts into rankings. Callers
 * raise the fields of the object that board(player) returns; a ranking gathers the uuids of the
 * others, finds a value for each one and lets ranked sort them and give out places. One pair of
 * rankings is registered for each of the four counters, one for the guild and one for the crowd.
 */
export const board = week.state('relicBoard', () => ({ cells: 0, monsters: 0, helps: 0, kills: 0 }));
type Deeds = Pick<ReturnType<typeof board>, 'cells' | 'monsters' | 'helps' | 'kills'>;

const MOST: Deeds = { cells: 110, monsters: 96, helps: 21, kills: 34 };

/** Others have done what their place in a list lets expect. */
const done = (place: number, of: number, what: keyof Deeds) =>
  Math.floor(MOST[what] * (1 - place / of) * (0.7 + ((place * 7) % 10) / 33));

const boardOf = (among: (player: Player) => readonly string[], what: keyof Deeds) => ({
  of(player: Player) {
    const others = among(player).filter((uuid) => uuid !== player.account);
    const scores = others.map((uuid, i) => {
      const other = knownPlayer(uuid);
      // The index runs over the list without the player. With ten others and cells, index 0 gives
      // 110 × 0.7 = 77 and index 1 gives 110 × 0.9 × 0.912, floored to 90, so ranked still has to
      // sort.
      if (!other) return { uuid, value: done(i, others.length, what) };
      // Counts from another week than the player's become 0, and ranked drops zeros.
      return { uuid, value: week.isSame(player, other) ? board(other)[what] : 0 };
    });
    return ranked(player, scores, board(player)[what]);
  },
  more: (_: Player, { uuid }: Place) => ({ svrName: serverOf(uuid) }),
});
const guildmates = (player: Player) => guildOf(player).members.map(({ uuid }) => uuid);

const { ROLE_SELF_UNION_GRIDNUM, ROLE_ALL_UNION_GRIDNUM } = BillboardType;
// The position here is added to both base ids, so reordering these names would show counts under
// the wrong ranking.
for (const [i, what] of (['cells', 'monsters', 'helps', 'kills'] as const).entries()) {
  boards({
    [ROLE_SELF_UNION_GRIDNUM + i]: boardOf(guildmates, what),
    [ROLE_ALL_UNION_GRIDNUM + i]: boardOf(() => crowdOf(1), what),
  });
}
