// A level as it is fought, apart from what is seen of it. A step is a sixtieth of a second; lengths are pixels of the map,
// and everybody is where his feet are.
import { clock } from '../../../engine/clock';
import { kinds } from './foes';
import { bonds, type HeroRow, MOST_LEVEL, TowerDefenceHeroTable } from './heroes';
import type { Level } from './levels';
import { type Field, fields } from './maps';
import { placeOn, type Road, type Spot } from './roads';

export const PRICE = 15;
/** Heroes wait in so many places, which come before those of the field. */
export const POOL = 4;
/** What a start needs. Whoever comes with less is given as much. */
export const START = 60;
/** Around a hero's chest: he strikes when somebody is there ... */
const SIGHT = 150;
const CHEST = 65;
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
  /** Blows that he has begun. */
  blows: number;
}

export interface Foe extends Spot {
  x: number;
  y: number;
  /** By its number. */
  readonly kind: number;
  readonly road: Road;
  /** How many came before him in this level. */
  readonly order: number;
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
  foes: Foe[];
  /** The wave that comes, or will come next, from 0 on. */
  batchCount: number;
  /** How many of it are still to come, and in how many steps the next one does. */
  coming: number;
  pause: number;
  /** Nobody comes before somebody stands on the field. */
  waits: boolean;
  arrived: number;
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
    batchCount: 0,
    coming: level.dogface[0][1],
    pause: FIRST_PAUSE,
    waits,
    arrived: 0,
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
  if (siege.copper < PRICE) return 'tooPoor';
  const free = siege.places.indexOf(undefined);
  const weights = TowerDefenceHeroTable.map((row) => {
    const hero = heroOf(siege, row.id);
    if (hero ? hero.curLevel >= MOST_LEVEL : free < 0 || free >= POOL) return 0;
    const equals = TowerDefenceHeroTable.filter(({ quality }) => quality === row.quality).length;
    return siege.level.probability[row.quality] / equals;
  });
  const drawn = RandomIndex(weights);
  if (drawn < 0) return 'nobody';
  siege.copper -= PRICE;
  const row = TowerDefenceHeroTable[drawn];
  const hero = heroOf(siege, row.id);
  if (hero) hero.curLevel++;
  else siege.places[free] = { row, curLevel: 1, attack_interval_timed: 0, landing: 0, blows: 0 };
  return hero ? 'raised' : 'recruited';
}

const heroOf = ({ places }: Siege, id: number) => places.find((hero) => hero?.row.id === id);

// Dragging

export function take(siege: Siege, hero: Hero) {
  siege.held = hero;
  hero.landing = 0;
}

/**
 * Sets the held one down: in the nearest place that is free, or where he stood. `pool` is where the waiting ones stand, on the
 * map as it is seen now; without a place he goes back.
 */
export function drop(siege: Siege, place?: Spot, pool: readonly Spot[] = []) {
  const { held, places, field } = siege;
  if (!held) return;
  siege.held = undefined;
  if (!place) return;
  let [nearest, best] = [-1, CATCH];
  for (let i = 0; i < places.length; i++) {
    const spot = i < POOL ? pool[i] : field.points[i - POOL];
    const far = spot ? Math.hypot(spot.x - place.x, spot.y - place.y) : CATCH;
    if (far < best && (!places[i] || places[i] === held)) [nearest, best] = [i, far];
  }
  if (nearest < 0) return;
  places[places.indexOf(held)] = undefined;
  places[nearest] = held;
  if (nearest >= POOL) siege.waits = false;
}

// Fighting

export function step(siege: Siege) {
  if (siege.isWon !== undefined || siege.waits) return;
  siege.step++;
  bring(siege);
  for (let i = 0; i < siege.foes.length; i++) {
    const foe = siege.foes[i];
    foe.way += kinds[foe.kind - 1].speed / 60;
    placeOn(foe.road, foe.way, foe);
  }
  for (let i = POOL; i < siege.places.length; i++) {
    const hero = siege.places[i];
    if (hero && hero !== siege.held) fight(siege, hero, siege.field.points[i - POOL]);
  }
  leave(siege);
}

function bring(siege: Siege) {
  const { level, foes, batchCount } = siege;
  const isOver = !siege.coming;
  if (isOver && batchCount === level.dogface.length - 1) return;
  // Whoever is done with a wave need not wait long for the next one.
  if (isOver && !foes.length) siege.pause = Math.min(siege.pause, PAUSE);
  if (siege.pause-- > 0) return;
  if (isOver) {
    siege.batchCount++;
    siege.coming = level.dogface[siege.batchCount][1];
  }
  const kind = level.dogface[siege.batchCount][0];
  const road = roadOf(siege, siege.batchCount);
  const foe: Foe = { kind, road, order: siege.arrived++, way: 0, hp: kinds[kind - 1].hp * level.vigour, x: 0, y: 0 };
  placeOn(road, 0, foe);
  foes.push(foe);
  siege.coming--;
  siege.pause = siege.coming ? Math.round(kinds[kind - 1].gap * 60) : LONGEST_PAUSE;
}

/** The wave that is still coming, or comes next. */
export const nextWave = ({ coming, batchCount, level }: Siege) =>
  coming ? batchCount : Math.min(batchCount + 1, level.dogface.length - 1);

/** Waves take the roads in turn. */
export const roadOf = ({ field }: Siege, wave: number) => field.roads[wave % field.roads.length];

function fight(siege: Siege, hero: Hero, { x, y }: Spot) {
  hero.attack_interval_timed++;
  if (hero.landing) {
    hero.landing--;
    if (!hero.landing) strike(siege, hero, x, y);
  }
  const { attack, speed } = bonusOf(siege, hero);
  void attack;
  if (hero.attack_interval_timed < (hero.row.attackSpeed[hero.curLevel - 1] * 60) / speed) return;
  for (let i = 0; i < siege.foes.length; i++) {
    if (!isNear(siege.foes[i], x, y - CHEST, SIGHT)) continue;
    hero.attack_interval_timed = 0;
    hero.landing = SWING;
    hero.blows++;
    return;
  }
}

const isNear = (foe: Foe, x: number, y: number, far: number) => (foe.x - x) ** 2 + (foe.y - y) ** 2 < far ** 2;

function strike(siege: Siege, hero: Hero, x: number, y: number) {
  const force = hero.row.attackValue[hero.curLevel - 1] * bonusOf(siege, hero).attack;
  for (let i = 0; i < siege.foes.length; i++) if (isNear(siege.foes[i], x, y, REACH)) siege.foes[i].hp -= force;
}

function bonusOf(siege: Siege, hero: Hero) {
  for (const { gains } of bonds) {
    const gain = gains.find(({ id }) => id === hero.row.id);
    if (gain && gains.every(({ id }) => isOnField(siege, id)))
      return { attack: 1 + (gain.attack ?? 0), speed: 1 + (gain.speed ?? 0) };
  }
  return { attack: 1, speed: 1 };
}
const isOnField = ({ places }: Siege, id: number) => places.findIndex((hero) => hero?.row.id === id) >= POOL;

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
