// The stars of the trial tower: one for the victory, one for who has fought, one for how.
import type { Fight, Member } from '../fight';
import { personOf } from '../heroes';

/** Kinds of conditions, as line-ups know them. */
const AT_LEAST_OF_CAMP = 1;
const AT_MOST_OF_CAMP = 2;
const AT_LEAST_OF_JOB = 3;

interface Condition {
  /** What fills its {1}, {2} ..., behind a "-" each. */
  text: string;
  param: readonly [kind: number, value: number, count: number];
  isMet(heros: readonly Member[]): boolean;
}

const camps = ['吴', '蜀', '魏', '群', '魔', '仙'];
const jobs = ['战士', '法师', '游侠', '刺客', '牧师'];
const countOf = (heros: readonly Member[], key: 'camp' | 'job', value: number) =>
  heros.filter(({ id = 0 }) => personOf(id)?.[key] === value).length;

const manyOfCamp = (camp: number, count: number): Condition => ({
  text: ['上阵{1}名{2}武将', count, camps[camp - 1]].join('-'),
  param: [AT_LEAST_OF_CAMP, camp, count],
  isMet: (heros) => countOf(heros, 'camp', camp) >= count,
});
const fewOfCamp = (camp: number, count: number): Condition => ({
  text: ['最多上阵{1}名{2}武将', count, camps[camp - 1]].join('-'),
  param: [AT_MOST_OF_CAMP, camp, count],
  isMet: (heros) => countOf(heros, 'camp', camp) <= count,
});
const manyOfJob = (job: number, count: number): Condition => ({
  text: ['上阵{1}名{2}', count, jobs[job - 1]].join('-'),
  param: [AT_LEAST_OF_JOB, job, count],
  isMet: (heros) => countOf(heros, 'job', job) >= count,
});
const lineups = [
  manyOfCamp(2, 2),
  manyOfJob(1, 2),
  fewOfCamp(3, 1),
  manyOfJob(2, 1),
  manyOfCamp(1, 2),
  fewOfCamp(2, 1),
  manyOfJob(5, 1),
];

const courses: readonly { text: string; isMet(fight: Fight): boolean }[] = [
  ...[6, 5, 4].map((rounds) => ({
    text: ['{1}回合内获胜', rounds].join('-'),
    isMet: (fight: Fight) => fight.rounds <= rounds,
  })),
  { text: '无人阵亡', isMet: ({ left }) => left.attackers.heros.every(({ hp }) => hp > 0) },
];

const lineupFor = (floor: number) => lineups[floor % lineups.length];
const courseFor = (floor: number) => courses[floor % courses.length];

/** Bits for what a victory has reached besides itself. */
export const SECOND = 1;
export const THIRD = 2;

export const reachedIn = (fight: Fight, floor: number) =>
  (lineupFor(floor).isMet(fight.order.attackers.heros) ? SECOND : 0) | (courseFor(floor).isMet(fight) ? THIRD : 0);

/** As clients read them. `starState` is what a victory has reached; without one there is none. */
export const goalsText = (floor: number, starState?: number, firstRewardIdx = 0) =>
  JSON.stringify({
    desc1: '战斗胜利',
    desc2: lineupFor(floor).text,
    desc3: courseFor(floor).text,
    param2: lineupFor(floor).param,
    starState: starState ?? null,
    firstRewardIdx,
  });

export const starsIn = (starState: number) => 1 + Number((starState & SECOND) > 0) + Number((starState & THIRD) > 0);
