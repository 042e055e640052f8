/*
 * Registers the game under its number and loads its code only when asked.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.ARROW_GAME]: () => import('./begin') });
