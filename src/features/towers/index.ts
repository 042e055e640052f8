import { Combat } from '../../data/Combat';
import { fights } from '../lineup/fights';
import { goalsOf, readGoals } from '../lineup/goals';

fights({
  [Combat.ILLUSION_TOWER]: { outcome: () => ({ canShare: true }) },
  [Combat.TRIAL_TOWER]: {
    hasGoals: true,
    outcome({ isWon, record }) {
      const goals = isWon ? readGoals(record.param) : undefined;
      return { goals: goals && goalsOf(goals), firstRewards: goals?.firstRewardIdx };
    },
  },
});
