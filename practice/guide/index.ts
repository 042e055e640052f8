// Shows new players around, one step after another.
import { Panel } from '../../src/data/Panel';
import type { GuideStepInfo } from '../../src/net/records';
import { answer, type Given, greet, isNewcomer, type Player, reward, role, state } from '../kit';
import { whenGrown } from '../role';
import { type Lesson, lessons, openings, type Step } from './script';

const TALK = 1;
const BESIDE = 2;
/** They come before the city. */
const FIRST = ['guideLoading'];
/** So often somebody is shown the same. */
const MOST_TRIES = 5;
/** Steps of a lesson have numbers of their own. */
const PER_LESSON = 100;
/** Announcements have numbers above those of all lessons. */
const ANNOUNCED = 10_000;

const way = state('guide', () => ({ lesson: 0, step: 0, tries: 0, announced: 0 }));

const idOf = ({ lesson, step }: { lesson: number; step: number }) =>
  lessons[lesson].steps[step].id ?? (lesson + 1) * PER_LESSON + step;

/** What the player learns now; nothing while the next lesson has to wait. */
function lessonOf(player: Player): Lesson | undefined {
  const mine = way(player);
  const lesson = lessons[mine.lesson];
  const opening = openings.findIndex(({ lv }) => lv === lesson?.after);
  return mine.announced > opening ? lesson : undefined;
}

function infoOf(id: number, { behavior, on, says = '', isTalk }: Step): Given<GuideStepInfo> {
  return {
    id,
    conditions: JSON.stringify(on ? [['inStage', [on]]] : FIRST.includes(behavior[0]) ? [] : [['inCity', 0]]),
    behavior: JSON.stringify(behavior),
    dialog: isTalk ? TALK : says ? BESIDE : 0,
    content: says,
  };
}

/** What the player has to do now; nothing when all has been shown. */
function sendStep(player: Player) {
  const mine = way(player);
  const step = lessonOf(player)?.steps[mine.step];
  const news = step ? undefined : openings[mine.announced];
  const steps = step ? [infoOf(idOf(mine), step)] : [];
  if (news && role(player).lv >= news.lv) steps.push(announce(mine.announced, news));
  player.send.GC_GUIDE_STEP({ steps });
}

/** Something has opened: the player reads it when he is back in the city. */
const announce = (index: number, { icon, says }: (typeof openings)[number]) =>
  infoOf(ANNOUNCED + index, { behavior: ['openPanel', [Panel.SYSTEM_OPENED, icon]], says });

whenGrown((player) => {
  if (isNewcomer(player) && !lessonOf(player)) sendStep(player);
});

/** Whoever comes anew stands in the city: the lesson begins there as well, unless there is nothing left of it. */
greet((player) => {
  if (!isNewcomer(player)) return;
  const mine = way(player);
  while (lessons[mine.lesson] && mine.step && lessons[mine.lesson].isOver(player)) {
    Object.assign(mine, { lesson: mine.lesson + 1, step: 0 });
  }
  Object.assign(mine, { step: 0, tries: 0 });
  sendStep(player);
});

answer({
  CG_GUIDE_STEP_FINISH(player, id) {
    const mine = way(player);
    if (id === ANNOUNCED + mine.announced) {
      mine.announced++;
      sendStep(player);
      return;
    }
    const lesson = lessonOf(player);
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
