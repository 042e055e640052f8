import { Combat } from '../../data/Combat';
import { fights } from '../lineup/fights';

fights({ [Combat.CAVE_MONSTER]: { showsLife: 'percent', staysOpen: true } });
