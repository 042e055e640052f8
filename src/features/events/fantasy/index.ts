import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';

fights({ [Combat.FANTASY_TOWER]: { outcome: ({ isWon }) => ({ isPlain: isWon }) } });
