import { loader } from '../engine/loader';
import { page } from '../engine/page';
import { hideNotice, sayAbove } from '../engine/page/notice';
import { GameWorld } from './GameWorld';
import { LoadingScreen } from './LoadingScreen';

/** Most errors are not the end: it goes on by then. */
const PATIENCE = 10_000;
const PAUSE = 1000;

/** Until the login is there, an error may leave the player with a picture. Then he reads so. */
export function followStart() {
  let isWatched = false;
  const look = () => {
    if (GameWorld.instance.isChoosing) {
      hideNotice();
      return;
    }
    // What still comes may be all that is missing, and the error that of another script in the page.
    if (!LoadingScreen.instance.hasFailed && !loader.busy)
      sayAbove(['游戏无法启动，请更新浏览器后重试', 'The game does not start. A newer browser may help']);
    setTimeout(look, PAUSE);
  };
  page.followFaults(() => {
    if (!isWatched) setTimeout(look, PATIENCE);
    isWatched = true;
  });
}
