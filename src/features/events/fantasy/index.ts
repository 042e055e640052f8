import { Combat } from '../../../data/Combat';
import { fights } from '../../lineup/fights';

fights({ [Combat.FANTASY_TOWER]: { outcome: ({ isWon }) => ({ isPlain: isWon }) } });
