import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';
import { goalsOf, readGoals } from '../../gamekit/fights/goals';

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
