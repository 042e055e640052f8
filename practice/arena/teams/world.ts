// Who else fights in teams of three: some have been together for long, others still look for comrades.
import { crowdOf } from '../../people/crowd';

export const WHOLE = 3;

export interface Team {
  id: number;
  /** In Chinese and in English. */
  name: readonly [string, string];
  /** The power that its leader wants of whoever joins. */
  needed: number;
  /** In the order in which they fight. */
  members: readonly string[];
  leader: string;
}

const firsts = [
  ['虎啸', 'Roaring'],
  ['青龙', 'Azure'],
  ['赤焰', 'Burning'],
  ['破军', 'Iron'],
  ['天狼', 'Wild'],
  ['惊鸿', 'Swift'],
  ['听雨', 'Rainy'],
  ['断金', 'Golden'],
  ['踏雪', 'Snowy'],
  ['望月', 'Moonlit'],
] as const;
const lasts = [
  ['三杰', 'Trio'],
  ['兄弟', 'Band'],
  ['小队', 'Squad'],
  ['义社', 'Pals'],
  ['先锋', 'Van'],
  ['酒友', 'Crew'],
] as const;

const FIRST_ID = 3001;
const STEP = 7;
const needs = [1, 20_000, 50_000, 1, 90_000, 300_000];

/** The next one that somebody founds, by its number. */
export function teamBy(number: number, members: readonly string[], [leader] = members): Team {
  const [first, firstEnglish] = firsts[number % firsts.length];
  const [last, lastEnglish] = lasts[(number + Math.floor(number / firsts.length)) % lasts.length];
  return {
    id: FIRST_ID + STEP * number,
    name: [first + last, `${firstEnglish} ${lastEnglish}`],
    needed: needs[number % needs.length],
    members,
    leader,
  };
}

/** Every other one of all servers belongs to a team that fights, the strongest first. */
const everybody = crowdOf(1);
const fighters = everybody.filter((_, i) => i % 2 === 0);
const CHAMPIONS = Math.floor(fighters.length / WHOLE);
export const champions: readonly Team[] = Array.from({ length: CHAMPIONS }, (_, i) =>
  teamBy(
    i,
    Array.from({ length: WHOLE }, (_, k) => fighters[i + CHAMPIONS * ((i + k) % WHOLE)]),
    [fighters[i]],
  ),
);

/** All others, strong and weak in turn. */
const alone = everybody.filter((_, i) => i % 2 === 1);
const STRIDE = 17;
export const seekers: readonly string[] = alone.map((_, i) => alone[(i * STRIDE) % alone.length]);

const sizes = [1, 2, 1, 2, 3, 2, 1, 1, 2, 1, 2, 1];
/** Those that still look for comrades when a player comes for the first time. */
export const firstTeams = (): Team[] => {
  const left = [...seekers];
  return sizes.map((size, i) => teamBy(CHAMPIONS + i, left.splice(0, size)));
};
export const FIRST_FREE = CHAMPIONS + sizes.length;
