// A chapter as it is run, apart from what is seen of it. A step is a sixtieth of a second; lengths are pixels of the stage,
// and places are upper left corners.
import { clock, randomInt } from '../../../engine/clock';
import { overlap } from '../../../engine/overlap';
import type { Area } from '../../../engine/Place';
import { ParkourConfig } from './ParkourConfig';

/** What comes down the road, and how fast the road itself goes by. */
export const SPEED = 6;
export const ROAD_SPEED = 5;
const ARROW_SPEED = 20;
export const LANES = [ParkourConfig.roleMoveLimitLeft, ParkourConfig.roleMoveLimitRight] as const;
export type Lane = 0 | 1;
/** On every screen in the same place: whoever stood lower would have more time than others. */
export const HERO = { width: 90, height: 80, y: 1020 };
export const MONSTER = { width: 160, height: 150 };
export const FIND = { width: 130, height: 130 };
export const ARROW = { width: 18, height: 54 };
/** As wide as the road: nobody runs past it. */
export const FINISH = { x: 60, y: -200, width: 600, height: 200 };
/** Between two rows a monster can be shot at for so many steps, however far arrows fly; and so many of a volley meet it. */
const IN_REACH = { steps: 66, arrows: 4 };
/** Screens go on so far below the stage. */
const BELOW = 200;

export const Buff = { ATTACK: 0, SPEED: 1, RANGE: 2, BOWS: 3 } as const;
export type Buff = (typeof Buff)[keyof typeof Buff];

/** How well the hero shoots. It counts for one chapter. */
export interface ParkourBulletPower {
  curBulletAttack: number;
  curBulletSpeed: number;
  /** Arrows fly up to here. */
  curBulletHeight: number;
  curBulletWidth: number;
}

interface Piece extends Area {
  /** Counts everything that has come so far. */
  readonly order: number;
}
export interface Monster extends Piece {
  hp: number;
  readonly look: 0 | 1;
}
export interface Find extends Piece {
  readonly kind: Buff;
  isTaken: boolean;
}

export interface Run {
  /** Of the stage. */
  readonly height: number;
  readonly chapter: number;
  readonly power: ParkourBulletPower;
  readonly hero: Area;
  /** Where he stands, or where he is going. */
  lane: Lane;
  monsters: Monster[];
  finds: Find[];
  arrows: Area[];
  finish?: Area;
  step: number;
  /** Steps since the last volley and the last row. */
  reload: number;
  row: number;
  /** The last row has come after so many steps. */
  end?: number;
  volleys: number;
  pieces: number;
  isWon?: boolean;
  /** Who has stopped the hero. */
  stoppedBy?: Monster;
}

const isOver = (steps: number, time: number) => steps * 1000 > time * 60;

/** On an empty road. The hero begins in a lane: between them nothing would meet him. */
export function setOut(chapter: number, height: number, lane: Lane = 0): Run {
  return {
    height,
    chapter,
    power: { curBulletAttack: 1, curBulletSpeed: 2, curBulletHeight: 600, curBulletWidth: 1 },
    hero: { ...HERO, x: LANES[lane] - HERO.width / 2 },
    lane,
    monsters: [],
    finds: [],
    arrows: [],
    step: 0,
    reload: 0,
    row: 0,
    volleys: 0,
    pieces: 0,
  };
}

export function strengthen(power: ParkourBulletPower, kind: Buff) {
  if (kind === Buff.ATTACK) power.curBulletAttack++;
  else if (kind === Buff.SPEED) power.curBulletSpeed++;
  else if (kind === Buff.RANGE) power.curBulletHeight -= ParkourConfig.bulletHeight;
  else power.curBulletWidth++;
}

export function step(run: Run) {
  if (run.isWon !== undefined) return;
  run.step++;
  const { hero } = run;
  const way = LANES[run.lane] - hero.width / 2 - hero.x;
  hero.x += Math.sign(way) * Math.min(Math.abs(way), ParkourConfig.roleSpeed);
  if (isOver(++run.reload, ParkourConfig.bulletSpeedRate / run.power.curBulletSpeed)) fire(run);
  bring(run);
  move(run);
  meet(run);
}

function fire(run: Run) {
  const { hero, power, arrows } = run;
  run.reload = 0;
  run.volleys++;
  const bows = power.curBulletWidth;
  // A single arrow flies straight ahead.
  const first = bows === 1 ? 0 : (-bows * ParkourConfig.bulletWidth) / 2;
  for (let i = 0; i < bows; i++) {
    const x = hero.x + (hero.width - ARROW.width) / 2 + first + i * ParkourConfig.bulletWidth;
    arrows.push({ ...ARROW, x, y: hero.y });
  }
}

/** Rows for as long as the chapter lasts, and then the finish. */
function bring(run: Run) {
  if (run.end === undefined) {
    if (isOver(++run.row, ParkourConfig.allItemCreateInterval)) {
      run.row = 0;
      const first = run.pieces;
      bringTo(run, 0);
      bringTo(run, 1);
      leaveWay(run, first);
    }
    if (isOver(run.step, (run.chapter + 1) * ParkourConfig.chapterTimeBase)) run.end = run.step;
  } else if (!run.finish && isOver(run.step - run.end, ParkourConfig.createFinishItemTime)) run.finish = { ...FINISH };
}

function bringTo(run: Run, lane: Lane) {
  const chance = randomInt(0, 4);
  const place = (size: typeof FIND) => ({
    ...size,
    x: LANES[lane] - size.width / 2,
    y: -size.height / 2,
    order: run.pieces++,
  });
  if (chance === 1) {
    const { curBulletAttack, curBulletWidth } = run.power;
    const hp = 5 + Math.floor(clock.random() * 10 * curBulletAttack * curBulletWidth);
    run.monsters.push({ ...place(MONSTER), hp, look: randomInt(0, 1) as 0 | 1 });
  } else if (chance === 2) run.finds.push({ ...place(FIND), kind: randomInt(0, 3) as Buff, isTaken: false });
}

/** Where monsters come in both lanes, one of them can be beaten in time; otherwise the second stays away. */
function leaveWay({ monsters, power }: Run, first: number) {
  const row = monsters.filter(({ order }) => order >= first);
  const { curBulletAttack, curBulletSpeed, curBulletWidth } = power;
  const volleys = Math.floor((IN_REACH.steps * 1000 * curBulletSpeed) / (60 * ParkourConfig.bulletSpeedRate));
  const most = volleys * curBulletAttack * Math.min(curBulletWidth, IN_REACH.arrows);
  if (row.length === LANES.length && row.every(({ hp }) => hp > most)) monsters.pop();
}

function move({ monsters, finds, arrows, finish }: Run) {
  for (let i = 0; i < monsters.length; i++) monsters[i].y += SPEED;
  for (let i = 0; i < finds.length; i++) finds[i].y += SPEED;
  for (let i = 0; i < arrows.length; i++) arrows[i].y -= ARROW_SPEED;
  if (finish) finish.y += SPEED;
}

/** Arrows meet monsters only: they would fetch what helps from afar. */
function meet(run: Run) {
  const { hero, monsters, finds, arrows, finish, power } = run;
  const lowest = run.height + BELOW;
  keep(arrows, (arrow) => arrow.y >= power.curBulletHeight && !hits(arrow, monsters, power.curBulletAttack));
  for (let i = 0; i < finds.length; i++) {
    if (!overlap(hero, finds[i])) continue;
    finds[i].isTaken = true;
    strengthen(power, finds[i].kind);
  }
  for (let i = 0; i < monsters.length && !run.stoppedBy; i++) {
    if (monsters[i].hp > 0 && overlap(hero, monsters[i])) run.stoppedBy = monsters[i];
  }
  keep(finds, ({ isTaken, y }) => !isTaken && y <= lowest);
  keep(monsters, ({ hp, y }) => hp > 0 && y <= lowest);
  if (run.stoppedBy) run.isWon = false;
  else if (finish && overlap(hero, finish)) run.isWon = true;
}

/** The nearest one, if any. */
function hits(arrow: Area, monsters: readonly Monster[], attack: number) {
  let met: Monster | undefined;
  for (let i = 0; i < monsters.length; i++) {
    const monster = monsters[i];
    if (monster.hp > 0 && overlap(arrow, monster) && (!met || monster.y > met.y)) met = monster;
  }
  if (met) met.hp = Math.max(0, met.hp - attack);
  return !!met;
}

function keep<T>(list: T[], isKept: (one: T) => boolean) {
  let kept = 0;
  for (let i = 0; i < list.length; i++) if (isKept(list[i])) list[kept++] = list[i];
  list.length = kept;
}
