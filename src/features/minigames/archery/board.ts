import { store } from '../../../engine/store';
import type { Series } from './shooting';

export interface Ranked {
  name: string;
  head: number;
  level: number;
  score: number;
  /** In seconds. */
  usetime: number;
  isOwn?: boolean;
}

const OWN_HEAD = 105002;

/** Generals who have shot here before. */
const others: readonly Ranked[] = (
  [
    ['吴国太', 405011, 99, 100, 45],
    ['纪灵', 205012, 98, 99, 50],
    ['曹彰', 305008, 97, 98, 67],
    ['马云禄', 205010, 96, 97, 60],
    ['黄舞蝶', 605011, 95, 96, 52],
    ['鲍三娘', 205034, 94, 95, 53],
    ['沙摩柯', 205033, 93, 94, 45],
    ['张春华', 305007, 92, 93, 50],
    ['蒋钦', 105032, 91, 92, 43],
    ['大乔', 105002, 90, 91, 47],
    ['步练师', 105035, 89, 90, 45],
  ] as const
).map(([name, head, level, score, usetime]) => ({ name, head, level, score, usetime }));

/** Those that nobody else has. */
export const faces = others.map(({ head }) => head).filter((head) => head !== OWN_HEAD);

/** The player's best series, as long as the client runs. */
const best = store(
  class {
    score = 0;
    time = 0;
  },
);

/** Of two series with as many rings the quicker one is better. */
export function remember({ score, useTime }: Series) {
  if (score < best.score || (score === best.score && useTime / 10 >= best.time)) return;
  best.score = score;
  best.time = useTime / 10;
}

/** Everybody in their places, the player among them. */
export const ranking = (): readonly Ranked[] =>
  [...others, { name: '我', head: OWN_HEAD, level: 1, score: best.score, usetime: best.time, isOwn: true }].sort(
    (a, b) => b.score - a.score || a.usetime - b.usetime,
  );

/** What stands beside a place, twice. */
export const worthOf = (place: number) => 105 - 5 * place;
