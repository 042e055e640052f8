// The heroes that fight for other players.
import { heroes as everybody } from '../../art/people';
import type { HeroBriefInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { draw, seedOf } from '../frame/random';
import type { Given } from '../frame/wire';
import { briefOf } from '../heroes/heroes';

/** Warriors in front, then whoever needs protection. */
const places = [1, 1, 3, 2, 5, 4];

/** Levels of the weakest players, who have just begun, and of the strongest ones. */
export const LEVELS = [5, 66] as const;

type Teams = readonly (readonly Given<HeroBriefInfo>[])[];
const known = new Map<string, Teams>();

/** Team by team, each hero in the place that suits him. Nobody fights in two of them. They stay who they are. */
export function teamsFor(player: Player, uuid: string, lv: number, count = 1): Teams {
  const key = [uuid, lv, count].join();
  const teams = known.get(key) ?? choose(player, uuid, lv, count);
  known.set(key, teams);
  return teams;
}
function choose(player: Player, uuid: string, lv: number, count: number): Teams {
  const [least, most] = LEVELS;
  const strength = (lv - least) / (most - least);
  const grown = { lv, star: Math.round(3 + 5 * strength), quality: Math.round(4 * strength), isLock: 0 };
  const dice = seedOf(uuid);
  const left = [...everybody];
  return Array.from({ length: count }, (_, team) =>
    places.map((job, i) => {
      const fitting = left.filter((hero) => hero.job === job);
      const { body: id } = fitting[Math.floor(draw(dice) * fitting.length)];
      left.splice(
        left.findIndex(({ body }) => body === id),
        1,
      );
      return { ...briefOf(player, { ...grown, index: i + 1, id }), uuid: `${uuid}.${team}.${i}` };
    }),
  );
}
