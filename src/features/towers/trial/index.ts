import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { goalsOf, readGoals } from '../../../gamekit/fights/goals';
import { Panel, panel, receive } from '../../../uikit/panel';
import { ShilianBoxPanel } from './ShilianBoxPanel';
import { ShilianInfoPanel } from './ShilianInfoPanel';
import { ShilianRankPanel } from './ShilianRankPanel';
import { ShilianRewardPanel } from './ShilianRewardPanel';
import { ShilianSelectStarPanel } from './ShilianSelectStarPanel';
import { ShilianTowerPanel } from './ShilianTowerPanel';

fights({
  [Combat.TRIAL_TOWER]: {
    hasGoals: true,
    outcome({ isWon, record }) {
      const goals = isWon ? readGoals(record.param) : undefined;
      return { goals: goals && goalsOf(goals), firstRewards: goals?.firstRewardIdx };
    },
  },
});
panel(ShilianTowerPanel, { [Panel.TRIAL_TOWER]: (tower) => tower.open() });
receive(ShilianInfoPanel);
receive(ShilianSelectStarPanel);
receive(ShilianRewardPanel);
receive(ShilianBoxPanel);
receive(ShilianRankPanel);
