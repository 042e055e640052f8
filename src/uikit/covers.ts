import { Global } from '../base/Global';
import { afterimage, isDrawn } from '../engine/afterimage';
import { clock } from '../engine/clock';
import { loader } from '../engine/loader';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { set } from '../engine/set';
import { stage } from '../engine/stage';
import { onReset } from '../engine/store';
import { eachFrame, stop } from '../engine/timers';
import { LoadingOverlay } from './LoadingOverlay';
import { isAnythingAwaited } from './waiting';

/** What covers the stage goes then, whatever is still missing. */
export const LONGEST = 4000;
/** Nobody waits longer for the pictures of a page. */
const LONGEST_FOR_PAGE = 1000;

let isCovered = false;
onReset(() => {
  isCovered = false;
});

/** What is covered as a whole need not be drawn. */
export function drawLayers(isDrawn: boolean) {
  isCovered = !isDrawn;
  draw(isDrawn);
}

function draw(isDrawn: boolean) {
  const { shakeLayer, unitTopLayer, uiBottomLayer, uiLayer, topuiLayer, dialogLayer } = Global;
  for (const { view } of [shakeLayer, unitTopLayer, uiBottomLayer, uiLayer, topuiLayer, dialogLayer]) {
    view.renderable = isDrawn;
  }
}

/** Runs as soon as all that lies below a cover can be seen whole. Views may take some frames until they are there. */
export function whenWhole(cover: Owner, building: number, done: () => void) {
  draw(true);
  awaitWhole(cover, building, LONGEST, () => {
    isCovered = false;
    done();
  });
}

const areAnswersComing = () => isAnythingAwaited() || LoadingOverlay.instance.isAwaited;

function awaitWhole(cover: Owner, building: number, longest: number, done: () => void, hasPages = true) {
  const begun = clock.time;
  let frames = 0;
  eachFrame(cover, 'whole', () => {
    const isComing = loader.isStageIncomplete || (hasPages && areAnswersComing());
    if ((++frames <= building || isComing) && clock.time - begun <= longest) return;
    stop(cover, 'whole');
    done();
  });
}

/** How the stage looks, to be laid on it, without the veil under which the player waits. */
export function stageImage() {
  const { x, y, width, height } = stage;
  const { veil } = LoadingOverlay.instance;
  veil.visible = false;
  const image = afterimage(stage, { x: -x, y: -y, width, height });
  veil.visible = true;
  return image && set<Node>(image, { x: 0, y: 0 });
}

/**
 * A page is about to come where another one is seen. That one stays in sight until the new one is whole, with all that it fills
 * in and the first page in its box, but not for long.
 */
export function keepLastView(longest = LONGEST_FOR_PAGE) {
  const overlay = LoadingOverlay.instance;
  if (isCovered) return;
  const last = overlay.keepsLast ? undefined : stageImage();
  if (last) overlay.keep(last);
  if (overlay.keepsLast) awaitWhole(overlay, 0, longest, () => overlay.letGo());
}

/** Runs when a dialog that has just come is whole. False when nothing is missing, and nobody need wait. */
export function awaitDialog(dialog: Owner, hasPages: boolean, done: () => void) {
  if (!isDrawn() || !(loader.isStageIncomplete || (hasPages && areAnswersComing()))) return false;
  awaitWhole(dialog, 0, LONGEST_FOR_PAGE, done, hasPages);
  return true;
}
