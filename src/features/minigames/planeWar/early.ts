/*
 * Registers the game with a loader that imports its code when called.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.PLANE_WAR_GAME]: () => import('./begin') });
