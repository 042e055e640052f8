import { skeletonFiles } from '../base/SkeletonResource';
import { whenStageSeen } from '../boot/stageSeen';
import { after } from '../engine/timers';
import { playMagicOnce } from '../uikit/figures/playMagic';
import { type BasePanel, Global } from '../uikit/panel';

const CLOUDS = 'fx_yun';
/** They can't be late: `override res = cloudFiles`. */
export const cloudFiles = skeletonFiles(`res/spine/${CLOUDS}`).map(({ url }) => url);
/** They close over the page, and part again. */
const PASS = 1200;

/** Clouds open before whoever comes to a page. What he shall see there begins when they have passed. */
export function openClouds({ shown, ui }: BasePanel, begin: () => void) {
  whenStageSeen(shown, () => {
    playMagicOnce(ui, Global.STAGE_WIGTH / 2, Global.SIGHT_HEIGHT / 2, CLOUDS);
    after(shown, 'clouds', PASS, begin);
  });
}
