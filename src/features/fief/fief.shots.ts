/*
 * Names the pictures of the fief, each with a function that brings the game to what is to be seen.
 * Two pages, the estate and the sea, are the ground for all of them; `over` waits for one of the
 * pages and then opens a dialog on it. Pages are given 1500 to arrive, dialogs 500.
 */
import { Panel } from '../../data/Panel';
import { RoleData } from '../../data/RoleData';
import { Msg } from '../../net/Msg';
import type { BasePanel } from '../../uikit/BasePanel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { FiefAttributeTips } from './estate/FiefAttributeTips';
import { FiefCreatePanel } from './estate/FiefCreatePanel';
import { FiefPanel } from './estate/FiefPanel';
import { FiefUpgradePanel } from './estate/FiefUpgradePanel';
import { Fief } from './Fief';
import { Plot } from './kinds';
import { FiefBossPanel } from './sea/FiefBossPanel';
import { FiefEnemyPanel } from './sea/FiefEnemyPanel';
import { FiefExpeditionPanel } from './sea/FiefExpeditionPanel';
import { FiefHelpPanel } from './sea/FiefHelpPanel';
import { FiefBattlePanel } from './ships/FiefBattlePanel';
import { FiefChallengePanel } from './ships/FiefChallengePanel';
import { FiefSearchPanel } from './ships/FiefSearchPanel';

const estate = () => opened(FiefPanel.instance, () => PanelManager.open(Panel.FIEF), 1500);
const sea = () => opened(FiefExpeditionPanel.instance, () => PanelManager.open(Panel.FIEF_EXPEDITIONS), 1500);
/** A dialog above its page. */
const over =
  <P extends BasePanel>(
    page: () => Promise<unknown>,
    panel: () => P,
    open: (panel: P) => unknown = (one) => one.open(),
  ) =>
  async () => {
    // The page must have come before `panel()` is called, since the dialog is looked up and filled
    // with what the page's game has by then.
    await page();
    await opened(panel(), open, 500);
  };

// Values such as `Fief.mines[0]` stand inside the callbacks, so they are read when the dialog
// opens. Written outside, they would be read while this module loads, before any page is open.
shots({
  fief: estate,
  fiefBuild: over(
    estate,
    () => FiefCreatePanel.instance,
    (dialog) => dialog.show(Fief.mines[0], Plot.GARDEN_MINE),
  ),
  fiefOffice: over(
    estate,
    () => FiefUpgradePanel.instance,
    (dialog) => dialog.show(Fief.mainCity!, Plot.GARDEN_CITY),
  ),
  // The upgrade dialog needs a workshop to show, so one is ordered on the estate first. That step
  // passes the page that is already open to `opened`, only to send the order and wait.
  async fiefWorkshop() {
    await estate();
    await opened(FiefPanel.instance, () => Msg.CG_GARDEN_BUILD(2, Plot.GARDEN_MINE, 1), 500);
    await opened(FiefUpgradePanel.instance, (dialog) => dialog.show(Fief.mines[0], Plot.GARDEN_MINE), 500);
  },
  fiefAttributes: over(estate, () => FiefAttributeTips.instance),
  fiefSea: sea,
  fiefKing: over(sea, () => FiefBossPanel.instance),
  fiefBandits: over(
    sea,
    () => FiefEnemyPanel.instance,
    (dialog) => dialog.show(8),
  ),
  fiefHelp: over(sea, () => FiefHelpPanel.instance),
  fiefSearch: over(sea, () => FiefSearchPanel.instance),
  fiefShips: over(
    sea,
    () => FiefChallengePanel.instance,
    (dialog) => dialog.show(RoleData.friendList[2].roleBase),
  ),
  fiefShip: over(
    sea,
    () => FiefBattlePanel.instance,
    (dialog) => dialog.show(RoleData.uuid, 1, false),
  ),
});
