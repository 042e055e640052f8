/*
 * Ties the tower's panels to their panel ids and to the messages they receive, and sets how a
 * tower fight ends.
 */
import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { Panel, panel, receive } from '../../../uikit/panel';
import { FLClimbtowerPanel } from './FLClimbtowerPanel';
import { FLCtRewardPanel } from './FLCtRewardPanel';
import { FLRankChargePanel } from './FLRankChargePanel';
import { FLRankPanel } from './FLRankPanel';

// A victory gets the plain outcome, a defeat does not.
fights({ [Combat.FANTASY_TOWER]: { outcome: ({ isWon }) => ({ isPlain: isWon }) } });
// Both ids lead to the same panel and open it alike.
panel(FLClimbtowerPanel, {
  [Panel.FANTASY_LAND]: (tower) => tower.open(),
  [Panel.FANTASY_TOWER]: (tower) => tower.open(),
});
panel(FLRankPanel, { [Panel.FANTASY_RANKING]: (ranks) => ranks.show() });
receive(FLCtRewardPanel);
receive(FLRankChargePanel);
