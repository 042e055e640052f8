// For tests: how somebody who knows what he does defends a city, and how others do.
import { clock } from '../../../../engine/clock';
import { kinds } from './foes';
import { TowerDefenceHeroTable } from './heroes';
import { type Level, TowerDefenceLevelTable } from './levels';
import { fields } from './maps';
import { besiege, drop, type Hero, heroFrom, POOL, PRICE, recruit, type Siege, step, take } from './siege';

/** Does what a player would do now. */
export type Player = (siege: Siege) => void;
/** He looks at the field so often, in steps. */
const GLANCE = 30;

export function play(level: Level, copper: number, player: Player): Siege {
  const siege = besiege(level, copper);
  while (siege.isWon === undefined) {
    if (siege.step % GLANCE === 0) player(siege);
    step(siege);
  }
  return siege;
}

/** How much those who come up a road lose to somebody who stands there. */
function worthOf(map: number, road: number, point: number) {
  const level = { ...TowerDefenceLevelTable[0], map, hp: 10, vigour: 1e6, dogface: Array(road + 1).fill([1, 10]) };
  const siege = besiege(level, 0);
  siege.batchCount = road;
  siege.places[POOL + point] = heroFrom(TowerDefenceHeroTable[0]);
  let worth = 0;
  while (siege.isWon === undefined) {
    step(siege);
    worth = Math.max(
      worth,
      siege.foes.reduce((lost, { hp }) => lost + kinds[0].hp * level.vigour - hp, 0),
    );
  }
  return worth;
}

const orders = new Map<number, readonly number[]>();

/** The places of a map, those first from which most of its roads can be reached. */
export function bestPlaces(map: number) {
  const known = orders.get(map);
  if (known) return known;
  const { points, roads } = fields[map - 1];
  const worth = points.map((_, point) => roads.reduce((sum, _road, road) => sum + worthOf(map, road, point), 0));
  const order = points.map((_, i) => i).sort((a, b) => worth[b] - worth[a]);
  orders.set(map, order);
  return order;
}

const recruitAll: Player = (siege) => {
  while (siege.copper >= PRICE && recruit(siege) !== 'nobody');
};

function place(siege: Siege, choose: (free: readonly number[]) => number) {
  recruitAll(siege);
  for (const hero of siege.places.slice(0, POOL)) {
    const free = bestPlaces(siege.level.map).filter((i) => !siege.places[POOL + i]);
    if (!hero || !free.length) continue;
    take(siege, hero as Hero);
    drop(siege, POOL + choose(free));
  }
}

/** Everybody stands where he is of most use. */
export const sensible: Player = (siege) => place(siege, ([best]) => best);
/** Everybody stands anywhere. */
export const careless: Player = (siege) => place(siege, (free) => free[Math.floor(clock.random() * free.length)]);
/** They stay in the pool. */
export const idle: Player = recruitAll;
