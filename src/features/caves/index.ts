import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';

fights({ [Combat.CAVE_MONSTER]: { showsLife: 'percent', staysOpen: true } });
