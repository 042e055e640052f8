// For tests: how somebody who knows what he does defends a city, and how others do.
import { clock } from '../../../engine/clock';
import { kinds } from './foes';
import { TowerDefenceHeroTable } from './heroes';
import { type Level, TowerDefenceLevelTable } from './levels';
import type { Road, Spot } from './roads';
import { besiege, drop, type Hero, nextWave, POOL, PRICE, recruit, roadOf, type Siege, step, take } from './siege';

/** How often somebody who stands there strikes each of ten who come up the road. */
export function worthOf(map: number, road: number, point: number) {
  const level: Level = { ...TowerDefenceLevelTable[0], map, hp: 10, vigour: 1e6, dogface: Array(road + 1).fill([1, 10]) };
  const siege = besiege(level, 0);
  siege.batchCount = road;
  siege.coming = 10;
  siege.places[POOL + point] = { row: TowerDefenceHeroTable[0], curLevel: 1, attack_interval_timed: 0, landing: 0, blows: 0 };
  let blows = 0;
  let before = 0;
  while (siege.isWon === undefined) {
    step(siege);
    const lost = siege.foes.reduce((sum, { hp }) => sum + kinds[0].hp * level.vigour - hp, 0);
    blows += Math.max(0, lost - before);
    before = lost;
  }
  return blows / 300;
}

const fieldOf = ({ places }: Siege) => places.flatMap((hero, i) => (hero && i >= POOL ? [hero] : []));
const poolOf = ({ places }: Siege) => places.slice(0, POOL).filter((hero) => !!hero);

function put(siege: Siege, hero: Hero, point: Spot) {
  take(siege, hero);
  drop(siege, point);
}

const recruitAll = (siege: Siege) => {
  while (siege.copper >= PRICE && recruit(siege) !== 'nobody');
};

export type Player = (siege: Siege) => void;

const worths = new Map<string, number>();
const known = ({ level: { map }, field }: Siege, point: Spot, road: Road) => {
  const where = [map, field.roads.indexOf(road), field.points.indexOf(point)] as const;
  const worth = worths.get(String(where)) ?? worthOf(...where);
  worths.set(String(where), worth);
  return worth;
};

/** The strongest stand where they reach most of the road that is used; between two waves they go to the next one. */
export const sensible: Player = (siege) => {
  recruitAll(siege);
  const { points } = siege.field;
  const road = roadOf(siege, nextWave(siege));
  const best = [...points].sort((a, b) => known(siege, b, road) - known(siege, a, road));
  const isQuiet = !siege.foes.length;
  const heroes = [...fieldOf(siege), ...poolOf(siege)].sort((a, b) => forceOf(b) - forceOf(a));
  if (isQuiet) {
    heroes.forEach((hero, i) => {
      if (!best[i]) return;
      const at = siege.places.indexOf(hero);
      const target = POOL + points.indexOf(best[i]);
      if (at === target) return;
      const other = siege.places[target];
      siege.places[at] = other;
      siege.places[target] = hero;
    });
    siege.waits = false;
  } else {
    for (const hero of heroes) {
      if (siege.places.indexOf(hero) >= POOL) continue;
      const free = best.find((point) => !siege.places[POOL + points.indexOf(point)]);
      if (free) put(siege, hero, free);
    }
  }
};
const forceOf = ({ row, curLevel }: Hero) => row.attackValue[curLevel - 1];

/** Each stands where most of the roads can be reached, and stays there. */
export const steady: Player = (siege) => {
  recruitAll(siege);
  const { points, roads } = siege.field;
  const worth = (point: Spot) => roads.reduce((sum, road) => sum + known(siege, point, road), 0);
  const best = [...points].sort((a, b) => worth(b) - worth(a));
  for (const hero of poolOf(siege)) {
    const free = best.find((point) => !siege.places[POOL + points.indexOf(point)]);
    if (free) put(siege, hero, free);
  }
};

/** Whoever comes is set down anywhere. */
export const careless: Player = (siege) => {
  recruitAll(siege);
  for (const hero of poolOf(siege)) {
    const free = siege.field.points.filter((_, i) => !siege.places[POOL + i]);
    if (free.length) put(siege, hero, free[Math.floor(clock.random() * free.length)]);
  }
};

/** They stay in the pool. */
export const idle: Player = recruitAll;
