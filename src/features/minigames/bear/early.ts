/*
 * Ties the bear game's id to a dynamic import, so its code loads on demand.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.BEAR_GAME]: () => import('./begin') });
