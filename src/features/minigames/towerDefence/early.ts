/*
 * Registers a loader that imports `./begin` only when it is called.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.SGTF_GAME]: () => import('./begin') });
