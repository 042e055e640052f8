/*
 * This import of ./begin starts only when the registered function is called.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.HANGUP_GAME]: () => import('./begin') });
