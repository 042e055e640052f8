import { PopupQueue } from '../../../data/PopupQueue';
import { SmallGame } from '../../../data/SmallGame';
import { receive } from '../../../uikit/panel';
import { openSmallGame } from '../SmallGameLauncher';

/** The server can open it as well, once the player is in the city. */
const archery = {
  open() {
    openSmallGame(SmallGame.ARROW_GAME);
    PopupQueue.closed(archery);
  },
};
receive({ GC_MINI_ARROW_QUERY: () => PopupQueue.push(archery, PopupQueue.INVITATION) });
