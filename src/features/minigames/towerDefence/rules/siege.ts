// A level as it is fought, apart from what is seen of it. A step is a sixtieth of a second; lengths are pixels of the map,
// and everybody is where his feet are.
import { clock } from '../../../../engine/clock';
import { kinds } from './foes';
import { bonds, type Gain, type HeroRow, MOST_LEVEL, TowerDefenceHeroTable } from './heroes';
import type { Level } from './levels';
import { type Field, fields } from './maps';
import { placeOn, type Road, type Spot } from './roads';

export const PRICE = 15;
/** Heroes wait in so many places, which come before those of the field. */
export const POOL = 4;
/** What a start needs. Whoever comes with less is given as much. */
export const START = 60;
/** Around a hero's chest: he strikes when somebody is there ... */
export const SIGHT = 150;
export const CHEST = 65;
/** ... and around his feet: everybody there is struck. */
export const REACH = 200;
/** From the moment he lifts his weapon to the blow, in steps. */
export const SWING = 18;
/** Whoever is set down so near to a place stands there. */
const CATCH = 95;
/** Steps before the first wave, between two of them, and after the last one of a wave if he still walks. */
const FIRST_PAUSE = 600;
const PAUSE = 300;
const LONGEST_PAUSE = 1500;

export interface Hero {
  readonly row: HeroRow;
  curLevel: number;
  /** Steps since his last blow began. */
  attack_interval_timed: number;
  /** Steps until it lands, if he is about to strike. */
  landing: number;
  /** Blows that he has begun, and where the last one went. */
  blows: number;
  looksLeft: boolean;
}

export interface Foe {
  /** By its number. */
  readonly kind: number;
  readonly road: Road;
  readonly strength: number;
  x: number;
  y: number;
  way: number;
  hp: number;
}

export interface Siege {
  readonly level: Level;
  readonly field: Field;
  copper: number;
  /** How many more enemies the city bears. */
  hp: number;
  /** In the pool, and then on the field. */
  readonly places: (Hero | undefined)[];
  /** On the player's finger. He keeps his place until he has another one, and rests. */
  held?: Hero;
  readonly foes: Foe[];
  /** Everybody who has come so far. New ones stand last in `foes`. */
  arrived: number;
  /** The last wave that has begun, or will be the first, from 0 on. */
  batchCount: number;
  /** How many of it are still to come, and in how many steps the next one does. */
  coming: number;
  pause: number;
  /** Nobody comes before somebody stands on the field. */
  waits: boolean;
  step: number;
  isWon?: boolean;
}

export function besiege(level: Level, copper: number, waits = false): Siege {
  const field = fields[level.map - 1];
  return {
    level,
    field,
    copper: Math.max(copper, START),
    hp: level.hp,
    places: Array.from({ length: POOL + field.points.length }, () => undefined),
    foes: [],
    arrived: 0,
    batchCount: 0,
    coming: level.dogface[0][1],
    pause: FIRST_PAUSE,
    waits,
    step: 0,
  };
}

// Recruiting

/** The number of one of them, as often as its weight says. -1 where none has any. */
export function RandomIndex(weights: readonly number[]): number {
  let chance = clock.random() * weights.reduce((sum, weight) => sum + weight, 0);
  const last = weights.findLastIndex((weight) => weight > 0);
  return weights.findIndex((weight, i) => {
    chance -= weight;
    return weight > 0 && (chance < 0 || i === last);
  });
}

export type Recruited = 'recruited' | 'raised' | 'tooPoor' | 'nobody';

/** Somebody new comes into the pool, or one who is there already is raised. Whoever can't be either is not drawn. */
export function recruit(siege: Siege): Recruited {
  const { places, level } = siege;
  if (siege.copper < PRICE) return 'tooPoor';
  const free = places.indexOf(undefined);
  const drawn = RandomIndex(
    TowerDefenceHeroTable.map(({ id, quality }) => {
      const hero = heroOf(siege, id);
      if (hero ? hero.curLevel >= MOST_LEVEL : free < 0 || free >= POOL) return 0;
      return level.probability[quality] / TowerDefenceHeroTable.filter((other) => other.quality === quality).length;
    }),
  );
  if (drawn < 0) return 'nobody';
  siege.copper -= PRICE;
  const row = TowerDefenceHeroTable[drawn];
  const hero = heroOf(siege, row.id);
  if (hero) hero.curLevel++;
  else places[free] = heroFrom(row);
  return hero ? 'raised' : 'recruited';
}

export const heroFrom = (row: HeroRow, curLevel = 1): Hero => ({
  row,
  curLevel,
  attack_interval_timed: 0,
  landing: 0,
  blows: 0,
  looksLeft: false,
});

const heroOf = ({ places }: Siege, id: number) => places.find((hero) => hero?.row.id === id);

// Dragging

export function take(siege: Siege, hero: Hero) {
  siege.held = hero;
  hero.landing = 0;
}

/**
 * Where the held one would stand if he were set down here: the number of the nearest place that is free or his own, if one is
 * near. `pool` is where the waiting ones stand, in pixels of the map.
 */
export function placeNear({ places, held, field }: Siege, at: Spot, pool: readonly Spot[] = []) {
  let nearest: number | undefined;
  let best = CATCH;
  for (let i = 0; i < places.length; i++) {
    const spot = i < POOL ? pool[i] : field.points[i - POOL];
    if (!spot || (places[i] && places[i] !== held)) continue;
    const far = Math.hypot(spot.x - at.x, spot.y - at.y);
    if (far >= best) continue;
    nearest = i;
    best = far;
  }
  return nearest;
}

/** Without a place he goes back to where he stood. */
export function drop(siege: Siege, place?: number) {
  const { held, places } = siege;
  siege.held = undefined;
  if (!held || place === undefined) return;
  places[places.indexOf(held)] = undefined;
  places[place] = held;
  if (place >= POOL) siege.waits = false;
}

// Fighting

export function step(siege: Siege) {
  const { foes, places, field } = siege;
  if (siege.isWon !== undefined || siege.waits) return;
  siege.step++;
  bring(siege);
  for (let i = 0; i < foes.length; i++) {
    const foe = foes[i];
    foe.way += kinds[foe.kind - 1].speed / 60;
    placeOn(foe.road, foe.way, foe);
  }
  for (let i = POOL; i < places.length; i++) {
    const hero = places[i];
    if (hero && hero !== siege.held) fight(siege, hero, field.points[i - POOL]);
  }
  leave(siege);
}

function bring(siege: Siege) {
  const { level, foes } = siege;
  const isLast = siege.batchCount === level.dogface.length - 1;
  if (!siege.coming && isLast) return;
  // Whoever is done with a wave need not wait long for the next one.
  if (!siege.coming && !foes.length) siege.pause = Math.min(siege.pause, PAUSE);
  if (siege.pause-- > 0) return;
  if (!siege.coming) {
    siege.batchCount++;
    siege.coming = level.dogface[siege.batchCount][1];
  }
  const [kind] = level.dogface[siege.batchCount];
  const { hp, gap } = kinds[kind - 1];
  const road = roadOf(siege, siege.batchCount);
  const strength = hp * level.vigour;
  foes.push({ kind, road, strength, hp: strength, way: 0, ...road.spots[0] });
  siege.arrived++;
  siege.coming--;
  siege.pause = siege.coming ? Math.round(gap * 60) : LONGEST_PAUSE;
}

/** The wave that is still coming, or comes next. */
export const nextWave = ({ coming, batchCount, level }: Siege) =>
  coming ? batchCount : Math.min(batchCount + 1, level.dogface.length - 1);

/** Waves take the roads in turn. */
export const roadOf = ({ field }: Siege, wave: number) => field.roads[wave % field.roads.length];

function fight(siege: Siege, hero: Hero, { x, y }: Spot) {
  const { foes } = siege;
  hero.attack_interval_timed++;
  const gain = gainOf(siege, hero);
  if (hero.landing) {
    hero.landing--;
    if (!hero.landing) strike(siege, hero, x, y, gain?.attack);
  }
  const pause = hero.row.attackSpeed[hero.curLevel - 1] * 60;
  if (hero.attack_interval_timed < pause / (1 + (gain?.speed ?? 0))) return;
  for (let i = 0; i < foes.length; i++) {
    if (!isNear(foes[i], x, y - CHEST, SIGHT)) continue;
    hero.attack_interval_timed = 0;
    hero.landing = SWING;
    hero.blows++;
    hero.looksLeft = foes[i].x < x;
    return;
  }
}

const isNear = (foe: Foe, x: number, y: number, far: number) => (foe.x - x) ** 2 + (foe.y - y) ** 2 < far ** 2;

function strike({ foes }: Siege, { row, curLevel }: Hero, x: number, y: number, more = 0) {
  const force = row.attackValue[curLevel - 1] * (1 + more);
  for (let i = 0; i < foes.length; i++) if (isNear(foes[i], x, y, REACH)) foes[i].hp -= force;
}

/** What a hero gains from the one he is bound to, while both stand on the field. */
function gainOf({ places }: Siege, hero: Hero): Gain | undefined {
  for (let i = 0; i < bonds.length; i++) {
    const [one, other] = bonds[i].gains;
    const isOne = one.id === hero.row.id;
    if (!isOne && other.id !== hero.row.id) continue;
    const friend = isOne ? other.id : one.id;
    for (let k = POOL; k < places.length; k++) if (places[k]?.row.id === friend) return isOne ? one : other;
  }
  return undefined;
}

/** Those who are beaten pay, and those who have arrived are in the city. */
function leave(siege: Siege) {
  const { foes, level } = siege;
  let kept = 0;
  for (let i = 0; i < foes.length; i++) {
    const foe = foes[i];
    if (foe.hp <= 0) siege.copper += kinds[foe.kind - 1].pay;
    else if (foe.way >= foe.road.length) siege.hp--;
    else foes[kept++] = foe;
  }
  foes.length = kept;
  if (siege.hp <= 0) siege.isWon = false;
  else if (!kept && !siege.coming && siege.batchCount === level.dogface.length - 1) siege.isWon = true;
}
