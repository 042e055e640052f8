// A level of the plane war as it is flown, apart from what is seen of it. A step is a sixtieth of a second; lengths are
// pixels of the stage, and places are upper left corners.
import { Buff, type PlaneLevel, PlaneWarConfig } from './PlaneWarConfig';

/** How far everything comes down in a step. */
export const SPEED = 4;
/** The middle of each lane. */
export const LANES = [220, 500] as const;
export const HERO = { width: 80, height: 104 };
/** Wide enough that nobody passes between the lanes. */
export const ENEMY = { width: 216, height: 110 };
export const FIND = { width: 128, height: 128 };
export const END = { width: 298, height: 190 };
const BULLET = { width: 18, height: 44 };
/** From one placement to the next. */
const STRETCH = 300;
/** Steps in which the hero rises into view. */
export const ENTRY = 30;
const ENTRY_DEPTH = 100;
/** Steps in which he hears no other tap. */
const GUARD = 24;
/** Above the stage, and not to be met. */
export const HIDDEN = { enemy: -150, find: -180 };
/** Screens go on so far below the stage. */
const BELOW = 200;
/** Between the volleys' arrows. */
const SPREAD = 40;
/** Where beginners are shown how to fly: after so many pixels, and to which lane. */
const LESSONS = [
  { at: 300, lane: 1 },
  { at: 900, lane: 0 },
] as const;

interface Placed {
  x: number;
  y: number;
}
export interface Enemy extends Placed {
  readonly body: string;
  hp: number;
}
export interface Find extends Placed {
  readonly buff: Buff;
  isTaken: boolean;
}
export interface Bullet extends Placed {
  speed: number;
  attack: number;
  /** How far it still flies. */
  left: number;
}
export const Outcome = { CLEARED: 1, FAILED: 2 } as const;
export type Outcome = (typeof Outcome)[keyof typeof Outcome];

export interface Flight {
  readonly height: number;
  /** Where the hero flies once he has come. */
  readonly line: number;
  hero: Placed & { to: number };
  powers: Record<Buff, number>;
  enemies: Enemy[];
  finds: Find[];
  bullets: Bullet[];
  end: Placed;
  step: number;
  /** When he last set out for another lane. */
  moved: number;
  /** Steps until the next volley. */
  reload: number;
  volleys: number;
  /** Finds. */
  taken: number;
  /** For beginners: how far they have come, and the lane that they are shown. */
  lesson?: { way: number; lane?: 0 | 1 };
  outcome?: Outcome;
}

const { getAttribute } = PlaneWarConfig;
const heroAt = (lane: 0 | 1) => LANES[lane] - HERO.width / 2;

export function takeOff({ placements }: PlaneLevel, height: number, isBeginner = false): Flight {
  const line = height / 2 + STRETCH;
  const placed = (lane: 0 | 1, distance: number, width: number) => ({
    x: LANES[lane] - width / 2,
    y: line - distance * STRETCH,
  });
  const last = placements.at(-1)!;
  return {
    height,
    line,
    hero: {
      x: (LANES[0] + LANES[1] - HERO.width) / 2,
      y: height + ENTRY_DEPTH,
      to: (LANES[0] + LANES[1] - HERO.width) / 2,
    },
    powers: { [Buff.DISTANCE]: 1, [Buff.ATTACK]: 1, [Buff.BULLETS]: 1, [Buff.SPEED]: 1 },
    enemies: placements.flatMap(({ lane, distance, enemy }) =>
      enemy ? [{ ...placed(lane, distance, ENEMY.width), ...enemy }] : [],
    ),
    finds: placements.flatMap(({ lane, distance, buff }) =>
      buff ? [{ ...placed(lane, distance, FIND.width), buff, isTaken: false }] : [],
    ),
    bullets: [],
    end: { x: 211, y: line - last.distance * STRETCH },
    step: 0,
    moved: -GUARD,
    reload: 0,
    volleys: 0,
    taken: 0,
    lesson: isBeginner ? { way: 0 } : undefined,
  };
}

/** A beginner is shown where to tap, and everything waits for that. */
export const isPaused = ({ lesson }: Flight) => lesson?.lane !== undefined;

/** The player has tapped one half of the stage. */
export function steer(flight: Flight, lane: 0 | 1) {
  const { hero, lesson } = flight;
  if (flight.outcome) return;
  if (lesson?.lane !== undefined) {
    if (lane !== lesson.lane) return;
    lesson.lane = undefined;
    fire(flight);
  } else if (flight.step - flight.moved < GUARD) return;
  hero.to = heroAt(lane);
  if (hero.x !== hero.to) flight.moved = flight.step;
}

export function step(flight: Flight) {
  if (flight.outcome || isPaused(flight)) return;
  flight.step++;
  const isHere = flight.step > ENTRY;
  const { hero, enemies, finds, end } = flight;
  const way = hero.to - hero.x;
  hero.x += Math.sign(way) * Math.min(Math.abs(way), 2 * SPEED);
  if (!isHere) {
    const share = flight.step / ENTRY;
    hero.y =
      flight.height + ENTRY_DEPTH - (flight.height + ENTRY_DEPTH - flight.line) * Math.sqrt(1 - (share - 1) ** 2);
  }
  for (let i = 0; i < enemies.length; i++) enemies[i].y += SPEED;
  for (let i = 0; i < finds.length; i++) finds[i].y += SPEED;
  if (isHere) {
    end.y += SPEED;
    teach(flight);
    meet(flight);
    if (flight.step === ENTRY + 1)
      flight.reload = getAttribute(PlaneWarConfig.HERO_BULLET_SPEED, flight.powers[Buff.SPEED]);
    else if (--flight.reload <= 0 && !isPaused(flight)) fire(flight);
  }
  moveBullets(flight);
  leave(enemies, flight.height);
  leave(finds, flight.height);
}

function teach({ lesson }: Flight) {
  if (!lesson) return;
  lesson.way += SPEED;
  lesson.lane = LESSONS.find(({ at }) => at === lesson.way)?.lane;
}

/** Edges that touch have met. */
const touches = (a: Placed, aSize: Size, b: Placed, bSize: Size) =>
  a.x <= b.x + bSize.width && b.x <= a.x + aSize.width && a.y <= b.y + bSize.height && b.y <= a.y + aSize.height;
type Size = Readonly<{ width: number; height: number }>;

const isMet = (enemy: Enemy) => enemy.hp > 0 && enemy.y >= HIDDEN.enemy;

function meet(flight: Flight) {
  const { hero, enemies, finds, end, powers } = flight;
  for (let i = 0; i < enemies.length; i++) {
    if (!isMet(enemies[i]) || !touches(hero, HERO, enemies[i], ENEMY)) continue;
    enemies[i].hp = 0;
    flight.outcome = Outcome.FAILED;
    return;
  }
  for (let i = 0; i < finds.length; i++) {
    const find = finds[i];
    if (find.isTaken || find.y < HIDDEN.find || !touches(hero, HERO, find, FIND)) continue;
    find.isTaken = true;
    powers[find.buff]++;
    flight.taken++;
  }
  if (hero.y + HERO.height < end.y + END.height) flight.outcome = Outcome.CLEARED;
}

function fire(flight: Flight) {
  const { hero, powers, bullets } = flight;
  const speed = powers[Buff.SPEED];
  flight.volleys++;
  flight.reload = getAttribute(PlaneWarConfig.HERO_BULLET_SPEED, speed);
  const first = hero.x + (HERO.width - BULLET.width) / 2 - (SPREAD / 2) * (powers[Buff.BULLETS] - 1);
  for (let i = 0; i < getAttribute(PlaneWarConfig.BULLET_NUM_LIST, powers[Buff.BULLETS]); i++) {
    bullets.push({
      x: first + i * SPREAD,
      y: hero.y,
      speed: getAttribute(PlaneWarConfig.BULLET_SPEED_LIST, speed),
      attack: getAttribute(PlaneWarConfig.BULLET_ATTACK_LIST, powers[Buff.ATTACK]),
      left: getAttribute(PlaneWarConfig.BULLET_DISTANCE_LIST, powers[Buff.DISTANCE]),
    });
  }
}

function moveBullets({ bullets, enemies }: Flight) {
  let kept = 0;
  for (let i = 0; i < bullets.length; i++) {
    const bullet = bullets[i];
    bullet.y -= bullet.speed;
    bullet.left -= bullet.speed;
    const enemy = firstHit(bullet, enemies);
    if (enemy) enemy.hp = Math.max(0, enemy.hp - bullet.attack);
    else if (bullet.left > 0) bullets[kept++] = bullet;
  }
  bullets.length = kept;
}

function firstHit(bullet: Bullet, enemies: readonly Enemy[]) {
  let first: Enemy | undefined;
  for (let i = 0; i < enemies.length; i++) {
    const enemy = enemies[i];
    if (isMet(enemy) && touches(bullet, BULLET, enemy, ENEMY) && (!first || enemy.y > first.y)) first = enemy;
  }
  return first;
}

/** What has passed the lower edge of the largest screen is gone. */
function leave(things: Placed[], height: number) {
  let kept = 0;
  for (let i = 0; i < things.length; i++) if (things[i].y < height + BELOW) things[kept++] = things[i];
  things.length = kept;
}
