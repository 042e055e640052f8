// Who has done most in the relic this week, in the player's guild and among all.
import { BillboardType } from '../../src/data/billboard';
import { guildOf } from '../guild/guild';
import { personOf } from '../guild/membership';
import { type Player, week } from '../kit';
import { crowdOf, serverOf } from '../people/crowd';
import { boards } from '../rankings';
import { baseOf } from '../role';

export const board = week.state('relicBoard', () => ({ cells: 0, monsters: 0, helps: 0, kills: 0 }));
type Deeds = Pick<ReturnType<typeof board>, 'cells' | 'monsters' | 'helps' | 'kills'>;

const MOST: Deeds = { cells: 110, monsters: 96, helps: 21, kills: 34 };
const SHOWN = 40;

/** Others have done what their place in a list lets expect. */
const done = (place: number, of: number, what: keyof Deeds) =>
  Math.floor(MOST[what] * (1 - place / of) * (0.7 + ((place * 7) % 10) / 33));

function places(player: Player, uuids: readonly string[], what: keyof Deeds) {
  const others = uuids
    .filter((uuid) => uuid !== player.account)
    .slice(0, SHOWN)
    .map((uuid, i, all) => ({
      roleBase: personOf(player, uuid),
      svrName: serverOf(uuid),
      arg: done(i, all.length, what),
    }));
  const own = { roleBase: baseOf(player), svrName: serverOf(player.account), arg: board(player)[what] };
  return [own, ...others]
    .filter(({ arg }) => arg > 0)
    .sort((a, b) => b.arg - a.arg)
    .map((one) => [one]);
}

const { ROLE_SELF_UNION_GRIDNUM, ROLE_ALL_UNION_GRIDNUM } = BillboardType;
for (const [i, what] of (['cells', 'monsters', 'helps', 'kills'] as const).entries()) {
  boards({
    [ROLE_SELF_UNION_GRIDNUM + i]: (player) =>
      places(
        player,
        guildOf(player).members.map(({ uuid }) => uuid),
        what,
      ),
    [ROLE_ALL_UNION_GRIDNUM + i]: (player) => places(player, crowdOf(1), what),
  });
}
