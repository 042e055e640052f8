// The stars of the trial tower: one for the victory, one for who has fought, one for how.
import type { Fight, Member } from '../fight';
import { personOf } from '../heroes';

const camps = ['吴', '蜀', '魏', '群', '魔', '仙'];
const jobs = ['战士', '法师', '游侠', '刺客', '牧师'];

/** By the numbers that line-ups have for them: so many of a camp or a job at least, or at most. */
const conditions = {
  1: { text: '上阵{1}名{2}武将', of: 'camp' },
  2: { text: '最多上阵{1}名{2}武将', of: 'camp' },
  3: { text: '上阵{1}名{2}', of: 'job' },
} as const;

function condition(kind: keyof typeof conditions, value: number, count: number) {
  const { text, of } = conditions[kind];
  const name = (of === 'camp' ? camps : jobs)[value - 1];
  return {
    /** What fills its {1} and {2} stands behind a "-" each. */
    text: [text, count, name].join('-'),
    param: [kind, value, count],
    isMet(heros: readonly Member[]) {
      const found = heros.filter(({ id = 0 }) => personOf(id)?.[of] === value).length;
      return kind === 2 ? found <= count : found >= count;
    },
  };
}
const lineups = [
  condition(1, 2, 2),
  condition(3, 1, 2),
  condition(2, 3, 1),
  condition(3, 2, 1),
  condition(1, 1, 2),
  condition(2, 2, 1),
  condition(3, 5, 1),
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
const SECOND = 1;
const THIRD = 2;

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
