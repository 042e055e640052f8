import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';

fights({
  [Combat.FIEF_BOSS]: { outcome: () => ({ shows: 'rewards' }) },
  [Combat.FIEF_HELP]: { outcome: () => ({ shows: 'rewards' }) },
});
