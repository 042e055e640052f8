// In the city the server can open it as well.
import { SmallGame } from '../../../data/SmallGame';
import { receive } from '../../../uikit/panel';
import { openSmallGame } from '../SmallGameLauncher';

receive({ GC_MINI_ARROW_QUERY: () => openSmallGame(SmallGame.ARROW_GAME) });
