import { Combat } from '../../../data/Combat';
import { fights } from '../../lineup/fights';
import { heroOnShow } from '../../lineup/result/best';

fights({
  [Combat.HERO_SHOWN_53]: { outcome: ({ record }) => ({ best: heroOnShow(record), hasNoStatistics: true }) },
  [Combat.HERO_SHOWN_57]: {
    outcome({ record }) {
      const best = heroOnShow(record);
      return { best: best && { ...best, isPicture: true }, hasNoStatistics: true };
    },
  },
});
