/*
 * Registers the game; its pages load only when it is called for.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.THREE_GAME]: () => import('./begin') });
