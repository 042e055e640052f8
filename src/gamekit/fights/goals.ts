import { Lang } from '../../base/Lang';
import type { DataHero } from '../cells/GridData';
import type { Goal } from './outcome';

/** The three stars of a stage, as the server describes them. */
export interface Goals {
  desc1: string;
  /** Patterns, and after each "-" what fills them. */
  desc2: string;
  desc3: string;
  heroName: string;
  /** What the second star asks of the line-up: a kind, of which camp, job or hero, and how many. */
  param2: readonly number[];
  /** Which of the second and the third are won, if the first is: 1 the second, 2 the third, 3 both. */
  starState?: number;
  /** So many of the first rewards come only once. */
  firstRewardIdx: number;
}

/** Nothing for a text that makes no sense: the stage can be played without. */
export function readGoals(text: string): Goals | undefined {
  let given: unknown;
  try {
    given = JSON.parse(text);
  } catch {}
  if (!(given instanceof Object)) return undefined;
  const { param2, starState, firstRewardIdx, ...texts } = given as Partial<Record<keyof Goals, unknown>>;
  const written = (name: keyof typeof texts) => String(texts[name] ?? '');
  return {
    desc1: written('desc1'),
    desc2: written('desc2'),
    desc3: written('desc3'),
    heroName: written('heroName'),
    param2: Array.isArray(param2) ? param2.map(Number) : [],
    // A stage that was never won has none, in either way of saying so.
    starState: starState === undefined || starState === null ? undefined : Number(starState),
    firstRewardIdx: Number(firstRewardIdx) || 0,
  };
}

const HERO = 13;

function described(text: string, heroName = '') {
  const [pattern, ...fills] = text.split('-');
  return Lang.getLangArg(pattern, heroName ? [heroName] : fills);
}

export function goalsOf({ desc1, desc2, desc3, heroName, param2, starState }: Goals): Goal[] {
  const isWon = starState !== undefined;
  return [
    { text: Lang.getLang(desc1), isReached: isWon },
    { text: described(desc2, param2[0] === HERO ? heroName : ''), isReached: starState === 1 || starState === 3 },
    { text: described(desc3), isReached: starState === 2 || starState === 3 },
  ];
}

/** Kinds of conditions come in pairs: so many at least, and at most. From 9 on they count all teams together. */
const OF_ALL_TEAMS = 9;
const BY_CAMP = [1, 2, 9, 10];
const BY_JOB = [3, 4, 11, 12];

type Team = readonly (DataHero | undefined)[];

/** Whether the second star would be won with this line-up. */
export function isConditionMet({ param2: [kind, value, count] }: Goals, team: Team, teams: readonly Team[]): boolean {
  const heroes = (kind >= OF_ALL_TEAMS ? teams : [team]).flat().filter((hero) => hero !== undefined);
  const counts = (isCounted: (hero: DataHero) => boolean) => heroes.filter(isCounted).length;
  if (kind === HERO) return counts((hero) => hero.fatherID === value) > 0;
  if (!BY_CAMP.includes(kind) && !BY_JOB.includes(kind)) return false;
  const found = counts((hero) => (BY_CAMP.includes(kind) ? hero.camp : hero.job) === value);
  return kind % 2 ? found >= count : found <= count;
}
