// Who is out on the sea before the fief.
import { HOUR } from '../../src/base/durations';
import type { HeroBriefInfo } from '../../src/net/records';
import type { Team } from '../fight';
import { bossBy, measureOf } from '../fight/measured';
import { briefsIn, rivals } from '../fight/rivals';
import { day, type Given, type Player, role, seconds, state } from '../kit';
import { estate } from './state';

const PLACES = 20;
/** Chests drift by at these. */
const CHESTS = [4, 10, 18];
/** The first boats lie near the harbour, in the middle of the sea. */
const order = [13, 8, 12, 18, 9, 14, 4, 7, 3, 17, 10, 2, 15, 19, 6, 1, 11, 16, 5, 20];
export const FALLS_A_DAY = 2;

/** What is left of each of them; nothing while they are whole. */
type Wounds = readonly { hp: number; hpMax: number }[];
interface Foes {
  wounds: Wounds;
  /** When others take their place. */
  backAt: number;
  /** How often that has happened. */
  times: number;
}
const fresh = (times = 0): Foes => ({ wounds: [], backAt: 0, times });

const waters = state('fiefWaters', () => ({
  groups: {} as Record<number, Foes>,
  king: fresh(),
  chests: {} as Record<number, number>,
}));
export const falls = day.state('kingFalls', () => ({ count: 0, helps: 0 }));

/** As they are now: who was beaten long enough ago is whole again. */
const now = (foes: Foes | undefined) =>
  foes?.backAt && foes.backAt <= seconds() ? fresh(foes.times + 1) : (foes ?? fresh());

export function groupAt(player: Player, index: number) {
  const { groups } = waters(player);
  groups[index] = now(groups[index]);
  return groups[index];
}
export function kingOf(player: Player) {
  const mine = waters(player);
  mine.king = now(mine.king);
  return mine.king;
}

/** More of them come as the fief grows. */
export const placesOf = (player: Player) =>
  order.slice(0, Math.min(PLACES, 4 + 2 * estate(player).lv)).toSorted((a, b) => a - b);
export const isChest = (index: number) => CHESTS.includes(index);
export const hasChest = (player: Player, index: number) => (waters(player).chests[index] ?? 0) <= seconds();
export const takeChest = (player: Player, index: number) => {
  waters(player).chests[index] = seconds() + 4 * HOUR;
};

const wounded = (team: Team, { wounds }: Foes): Team => ({
  ...team,
  heros: team.heros.map((hero, i) => ({ ...hero, ...wounds[i] })),
});
export const groupTeam = (player: Player, index: number) => {
  const foes = groupAt(player, index);
  const lv = Math.max(1, role(player).lv - 8 + (index % 5));
  return wounded(
    rivals('流寇', 40 + index + PLACES * foes.times, { lv, star: 3, quality: 1, count: 3 + (index % 4) }),
    foes,
  );
};
/** He takes two fights or three. */
const LIVES = 20;
export const kingTeam = (player: Player) => {
  const foes = kingOf(player);
  const [{ id }] = rivals('流寇大王', 7 + foes.times, { lv: 1, count: 1 }).heros;
  return wounded(bossBy(measureOf(player), '流寇大王', id!, LIVES), foes);
};

export const isBeaten = ({ backAt }: Foes) => backAt > seconds();
/** Of all of them together. */
export function lifeOf({ wounds, backAt }: Foes) {
  const sum = (key: 'hp' | 'hpMax') => wounds.reduce((all, one) => all + one[key], 0);
  if (backAt) return { hp: 0, maxHp: 100 };
  return wounds.length ? { hp: sum('hp'), maxHp: sum('hpMax') } : { hp: 100, maxHp: 100 };
}

/** A fight has left this of them. True when nobody is left. */
export function wound(player: Player, foes: Foes, left: Wounds) {
  foes.wounds = left.map(({ hp, hpMax }) => ({ hp, hpMax }));
  if (left.some(({ hp }) => hp > 0)) return false;
  foes.backAt = seconds() + HOUR;
  if (foes === waters(player).king) {
    falls(player).count++;
    foes.backAt = falls(player).count < FALLS_A_DAY ? seconds() + 2 * HOUR : seconds() + day(player).left;
  }
  return true;
}

/** Nobody has to wait. */
export function bringBack(player: Player) {
  const mine = waters(player);
  for (const foes of [mine.king, ...Object.values(mine.groups)]) if (foes.backAt) foes.backAt = seconds();
  mine.chests = {};
}

/** Beaten ones have nothing left, whoever will come next. */
export const seen = (team: Team, isOver: boolean): Given<HeroBriefInfo>[] =>
  briefsIn(team).map((one) => (isOver ? { ...one, hp: 0 } : one));
export const hasExpeditions = (player: Player) => !isBeaten(kingOf(player));
