import { Global } from '../base/Global';
import { clock } from '../engine/clock';
import { loader } from '../engine/loader';
import type { Owner } from '../engine/owner';
import { eachFrame, stop } from '../engine/timers';
import { LoadingOverlay } from './LoadingOverlay';
import { isAnythingAwaited } from './waiting';

/** What covers the stage goes then, whatever is still missing. */
const LONGEST = 4000;

/** What is covered as a whole need not be drawn. */
export function drawLayers(isDrawn: boolean) {
  const { shakeLayer, unitTopLayer, uiBottomLayer, uiLayer, topuiLayer, dialogLayer } = Global;
  for (const { view } of [shakeLayer, unitTopLayer, uiBottomLayer, uiLayer, topuiLayer, dialogLayer]) {
    view.renderable = isDrawn;
  }
}

/** Runs as soon as all that lies below a cover can be seen whole. Views may take some frames until they are there. */
export function whenWhole(cover: Owner, building: number, done: () => void) {
  drawLayers(true);
  const begun = clock.time;
  let frames = 0;
  eachFrame(cover, 'whole', () => {
    const isComing = loader.isStageIncomplete || isAnythingAwaited() || !!LoadingOverlay.instance.parent;
    if ((++frames <= building || isComing) && clock.time - begun <= LONGEST) return;
    stop(cover, 'whole');
    done();
  });
}
