/*
 * Registers both games, whose pages are imported only when one is started.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({
  [SmallGame.PARKOUR_GAME]: async () => (await import('./begin')).maples,
  [SmallGame.PARKOUR_GAME2]: async () => (await import('./begin')).ghosts,
});
