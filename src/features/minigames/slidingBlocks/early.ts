import { SmallGame } from '../../../data/SmallGame';
import { smallGame } from '../smallGames';

smallGame({ [SmallGame.HRD_GAME]: () => import('./begin') });
