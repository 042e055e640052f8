/*
 * Registers both picture sets with one start, imported on demand.
 */
import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

const bring = () => import('./begin');
smallGame({ [SmallGame.PTYX_GAME]: bring, [SmallGame.PTYX_GAME2]: bring });
