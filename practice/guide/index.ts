// Shows new players around, one step after another.

import { Panel } from '../../src/data/Panel';
import type { GuideStepInfo } from '../../src/net/records';
import {
  answer,
  Deed,
  deeds,
  eachDay,
  type Given,
  greet,
  isNewcomer,
  type Player,
  reward,
  role,
  state,
  whenDone,
} from '../kit';
import { whenGrown } from '../role';
import { lessons } from './script';
import type { Step } from './steps';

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
/** In these the player is on the way through a fight. */
const FIGHTING: readonly unknown[] = [Panel.LINEUP, Panel.BATTLE_END];

const way = state('guide', (player) => ({
  /** By name, what the player has been taught; whoever was here before such names were kept has learnt what he could. */
  taught: lessons.flatMap(({ name, lv = 1 }) => (lv < role(player).lv ? [name] : [])),
  /** The lesson that runs, and its step. */
  current: '',
  step: 0,
  tries: 0,
  /** So many fights were fought when the step was sent. */
  fights: 0,
  isWaiting: false,
  /** What is taught in between. */
  aside: [] as readonly Step[],
}));

const lessonOf = (name: string) => lessons.find((lesson) => lesson.name === name);
const idOf = ({ current, step }: { current: string; step: number }) =>
  lessonOf(current)?.steps[step]?.id ?? (lessons.findIndex(({ name }) => name === current) + 1) * PER_LESSON + step;

function infoOf(id: number, { behavior, on, says = '', isTalk }: Step): Given<GuideStepInfo> {
  return {
    id,
    conditions: JSON.stringify(on ? [['inStage', [on]]] : FIRST.includes(behavior[0]) ? [] : [['inCity', 0]]),
    behavior: JSON.stringify(behavior),
    dialog: isTalk ? TALK : says ? BESIDE : 0,
    content: says,
  };
}

/** What the player has to do now; nothing until a lesson is due. Nobody is taught what he has found out himself. */
function stepFor(player: Player): Step | undefined {
  const mine = way(player);
  if (!mine.step) {
    const next = lessons.find(
      ({ name, isOver, isDue }) => !mine.taught.includes(name) && !isOver?.(player) && (isDue?.(player) ?? true),
    );
    mine.current = next?.name ?? '';
  }
  return lessonOf(mine.current)?.steps[mine.step];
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
  mine.fights = deeds(player, Deed.FIGHT);
  player.send.GC_GUIDE_STEP({ steps: step ? [infoOf(idOf(mine), step)] : [] });
}

function rest(player: Player) {
  way(player).isWaiting = true;
  player.send.GC_GUIDE_STEP({ steps: [] });
}

/** Teaches a new player something where he is; the lessons go on afterwards. */
export function teachAside(player: Player, steps: readonly Step[]) {
  if (!isNewcomer(player)) return;
  way(player).aside = steps;
  sendStep(player);
}

/** Whoever has fought elsewhere in the middle of a lesson has left it. */
function hasLeft(player: Player) {
  const { current, step, fights, aside } = way(player);
  const { on } = lessonOf(current)?.steps[step] ?? {};
  return !aside.length && step > 0 && !FIGHTING.includes(on) && deeds(player, Deed.FIGHT) > fights;
}
/** What has run is over if there is nothing left of it, and otherwise begins anew. */
function beginAnew(player: Player) {
  const mine = way(player);
  if (mine.step && (lessonOf(mine.current)?.isOver?.(player) ?? true)) mine.taught.push(mine.current);
  Object.assign(mine, { step: 0, tries: 0, aside: [] });
  sendStep(player);
}

/** The next lesson may be due: its first step waits until the player is back in the city. */
function goOn(player: Player) {
  if (!isNewcomer(player)) return;
  if (way(player).isWaiting && stepFor(player)) sendStep(player);
  else if (hasLeft(player)) beginAnew(player);
}
whenGrown(goOn);
whenDone(goOn);
eachDay(goOn);

/** Whoever comes anew stands in the city: the lesson begins there as well. */
greet((player) => {
  if (isNewcomer(player)) beginAnew(player);
});

answer({
  CG_GUIDE_STEP_FINISH(player, id) {
    const mine = way(player);
    if (mine.aside.length) {
      if (id === ASIDE - mine.aside.length) mine.aside = mine.aside.slice(1);
      sendStep(player);
      return;
    }
    const steps = lessonOf(mine.current)?.steps ?? [];
    const step = steps[mine.step];
    if (!step || id !== idOf(mine)) return;
    if (step.done && !step.done(player) && mine.tries < MOST_TRIES) {
      mine.tries++;
      mine.step -= step.back ?? 0;
    } else {
      if (step.gives) reward(player, step.gives);
      mine.tries = 0;
      mine.step++;
      if (mine.step >= steps.length) {
        mine.taught.push(mine.current);
        mine.step = 0;
        // Whoever was led to a new place looks around there: what else has opened waits until he has done something.
        if (lessonOf(mine.current)?.lv) {
          rest(player);
          return;
        }
      }
    }
    sendStep(player);
  },
});
