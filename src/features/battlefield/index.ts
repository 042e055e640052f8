import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { fights } from '../../gamekit/fights/fights';

fights({
  [Combat.BATTLEFIELD_MONSTER]: {
    heroes: (helpers) => [...helpers, ...HeroBag.getActiveHeros()],
    staysOpen: true,
  },
});
