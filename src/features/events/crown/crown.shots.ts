/*
 * Lists states of the crown and fantasy pages under names by which they can be shown. An entry
 * sets up the practice server where needed, opens a panel, and names the page that should appear
 * and a time for it.
 */
import { turn } from '../../../../practice/frame';
import { Panel } from '../../../data/Panel';
import type { BasePanel } from '../../../uikit/BasePanel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { FLClimbtowerPanel } from '../fantasy/FLClimbtowerPanel';
import { FLCtRewardPanel } from '../fantasy/FLCtRewardPanel';
import { FLRankChargePanel } from '../fantasy/FLRankChargePanel';
import { FLRankPanel } from '../fantasy/FLRankPanel';
import { KFCrownBoardPanel, KFCrownTopupBoardPanel } from './crownBoards';
import { KFCrownADFightPanel } from './KFCrownADFightPanel';
import { KFCrownADPrePanel } from './KFCrownADPrePanel';

const tower = () => opened(FLClimbtowerPanel.instance, () => PanelManager.open(Panel.FANTASY_LAND), 1500);

const crown = <P extends BasePanel>(page: P, id: Panel) => {
  // Turned before the panel is opened, since the contest is told in answer to its query.
  turn('contests.kind', 'arena');
  return opened(page, () => PanelManager.open(id), 800);
};

shots({
  crown: () => crown(KFCrownADFightPanel.instance, Panel.CROWN),
  crownRanks: () => crown(KFCrownBoardPanel.instance, Panel.CROWN_RANKING),
  crownPaid: () => crown(KFCrownTopupBoardPanel.instance, Panel.CROWN_RECHARGE_RANKING),
  crownSoon() {
    // With 600 seconds to go, far above the 3 under which nothing covers the page, Panel.CROWN
    // ends in the countdown, so that is the page to wait for.
    turn('contests.start', '600');
    return crown(KFCrownADPrePanel.instance, Panel.CROWN);
  },
  fantasyTower: tower,
  async fantasyRewards() {
    // The dialog opens over the tower, so the tower must stand first.
    await tower();
    await opened(FLCtRewardPanel.instance, (one) => one.open(), 300);
  },
  async fantasyRanks() {
    await tower();
    await opened(FLRankPanel.instance, (one) => one.show(), 300);
  },
  async fantasyPaid() {
    await tower();
    await opened(FLRankChargePanel.instance, (one) => one.open(), 300);
  },
});
