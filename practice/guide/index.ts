// Shows new players around, one step after another.
import type { GuideStepInfo } from '../../src/net/records';
import { answer, type Given, greet, isNewcomer, type Player, reward, state, whenDone } from '../kit';
import { whenGrown } from '../role';
import { lessons, type Step } from './script';

const TALK = 1;
const BESIDE = 2;
/** They come before the city. */
const FIRST = ['guideLoading'];
/** So often somebody is shown the same. */
const MOST_TRIES = 5;
/** Steps of a lesson have numbers of their own. */
const PER_LESSON = 100;
/** Beyond those of all lessons. */
const ASIDE = 90_000;

const way = state('guide', () => ({
  lesson: 0,
  step: 0,
  tries: 0,
  isWaiting: false,
  /** What is taught in between. */
  aside: [] as readonly Step[],
}));

const idOf = ({ lesson, step }: { lesson: number; step: number }) =>
  lessons[lesson]?.steps[step]?.id ?? (lesson + 1) * PER_LESSON + step;

function infoOf(id: number, { behavior, on, says = '', isTalk }: Step): Given<GuideStepInfo> {
  return {
    id,
    conditions: JSON.stringify(on ? [['inStage', [on]]] : FIRST.includes(behavior[0]) ? [] : [['inCity', 0]]),
    behavior: JSON.stringify(behavior),
    dialog: isTalk ? TALK : says ? BESIDE : 0,
    content: says,
  };
}

/** What the player has to do now; nothing until the next lesson is due. Nobody is taught what he has found out himself. */
function stepFor(player: Player): Step | undefined {
  const mine = way(player);
  while (!mine.step && lessons[mine.lesson]?.isOver?.(player)) mine.lesson++;
  const lesson = lessons[mine.lesson];
  return !mine.step && lesson?.isDue?.(player) === false ? undefined : lesson?.steps[mine.step];
}

function sendStep(player: Player) {
  const mine = way(player);
  const [first] = mine.aside;
  if (first) {
    player.send.GC_GUIDE_STEP({ steps: [infoOf(ASIDE - mine.aside.length, first)] });
    return;
  }
  const step = stepFor(player);
  mine.isWaiting = !step;
  player.send.GC_GUIDE_STEP({ steps: step ? [infoOf(idOf(mine), step)] : [] });
}

/** Teaches a new player something where he is; the lessons go on afterwards. */
export function teachAside(player: Player, steps: readonly Step[]) {
  if (!isNewcomer(player)) return;
  way(player).aside = steps;
  sendStep(player);
}

/** The next lesson may be due: its first step waits until the player is back in the city. */
function goOn(player: Player) {
  if (isNewcomer(player) && way(player).isWaiting && stepFor(player)) sendStep(player);
}
whenGrown(goOn);
whenDone(goOn);

/** Whoever comes anew stands in the city: the lesson begins there as well, unless there is nothing left of it. */
greet((player) => {
  if (!isNewcomer(player)) return;
  const mine = way(player);
  if (mine.step && (lessons[mine.lesson].isOver?.(player) ?? true)) mine.lesson++;
  Object.assign(mine, { step: 0, tries: 0, aside: [] });
  sendStep(player);
});

answer({
  CG_GUIDE_STEP_FINISH(player, id) {
    const mine = way(player);
    if (mine.aside.length) {
      if (id === ASIDE - mine.aside.length) mine.aside = mine.aside.slice(1);
      sendStep(player);
      return;
    }
    const lesson = lessons[mine.lesson];
    const step = lesson?.steps[mine.step];
    if (!step || id !== idOf(mine)) return;
    if (step.done && !step.done(player) && mine.tries < MOST_TRIES) {
      mine.tries++;
      mine.step -= step.back ?? 0;
    } else {
      if (step.gives) reward(player, step.gives);
      mine.tries = 0;
      mine.step++;
      if (mine.step >= lesson.steps.length) Object.assign(mine, { lesson: mine.lesson + 1, step: 0 });
    }
    sendStep(player);
  },
});
