// For tests: a player who looks up the road.
import { type Lane, type Run, step } from './run';

/** He chooses a lane anew after so many steps. */
export const CHOICE = 12;
/** So many choices on he can see. */
const AHEAD = 14;
/** When he may change the lane, and when he changes it back. */
const plans = [0, 2, 4, 7, 10].flatMap((first) => [2, 4, 7, AHEAD].map((stay) => [first, first + stay]));

const copy = (run: Run): Run => ({
  ...run,
  power: { ...run.power },
  hero: { ...run.hero },
  monsters: run.monsters.map((one) => ({ ...one })),
  finds: run.finds.map((one) => ({ ...one })),
  arrows: run.arrows.map((one) => ({ ...one })),
  // Nobody knows what comes next.
  row: Number.NEGATIVE_INFINITY,
});

/** What comes of changing the lane at these moments. */
function worthOf(run: Run, [first, then]: readonly number[]) {
  const next = copy(run);
  const other = (1 - run.lane) as Lane;
  let worth = first / 100;
  for (let i = 0; i < AHEAD * CHOICE && next.isWon === undefined; i++) {
    next.lane = i >= first * CHOICE && i < then * CHOICE ? other : run.lane;
    step(next);
  }
  const { curBulletAttack, curBulletSpeed, curBulletHeight, curBulletWidth } = next.power;
  worth += curBulletAttack + curBulletWidth + 2 * curBulletSpeed - curBulletHeight / 70;
  if (next.isWon === false) worth += next.step - run.step - 10_000;
  return worth - next.monsters.length / 5;
}

/** The lane to be in now. */
export function laneAhead(run: Run): Lane {
  if (![...run.monsters, ...run.finds].some(({ y }) => y < run.hero.y)) return run.lane;
  let best = worthOf(run, [AHEAD, AHEAD]);
  let isChanged = false;
  for (const plan of plans) {
    const worth = worthOf(run, plan);
    if (worth <= best) continue;
    best = worth;
    isChanged = plan[0] === 0;
  }
  return isChanged ? ((1 - run.lane) as Lane) : run.lane;
}
