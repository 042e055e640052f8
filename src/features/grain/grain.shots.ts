/*
 * Names the screens of the grain river to be pictured, and how to reach each. Most lie over the
 * river, so the river is opened and awaited first, and the panel after it. The two small notices
 * at the end need no river and are simply shown with made-up content.
 */
import { Panel } from '../../data/Panel';
import type { BasePanel } from '../../uikit/BasePanel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { ShipAltarPanel } from './altar/ShipAltarPanel';
import { ShipAltarTip } from './altar/ShipAltarTip';
import { ShipInfoPanel } from './raids/ShipInfoPanel';
import { ShipLogPanel } from './raids/ShipLogPanel';
import { ShipPlayerListPanel } from './raids/ShipPlayerListPanel';
import { ShipRankRewardPanel } from './ranks/ShipRankRewardPanel';
import { ShipTeQuanPanel } from './ranks/ShipTeQuanPanel';
import { ShipPanel } from './river/ShipPanel';
import { ShipData } from './ShipData';
import { ShipLuckyPanel } from './transport/ShipLuckyPanel';
import { TransportListPanel } from './transport/TransportListPanel';
import { TransportSupportPanel } from './transport/TransportSupportPanel';

const river = () => opened(ShipPanel.instance, () => PanelManager.open(Panel.GRAIN_TRANSPORT), 1500);
/**
 * The panel comes as a function, so its instance is looked up when the picture is taken and not
 * while the table is built. Without an opener of its own it is just opened.
 */
const over =
  <P extends BasePanel>(panel: () => P, open: (panel: P) => unknown = (one) => one.open()) =>
  async () => {
    await river();
    await opened(panel(), open, 500);
  };

// The ship for grainShip is the first on river 1, which can only be picked once the river has been
// opened and its ships are known.
shots({
  grain: river,
  grainSend: over(() => TransportListPanel.instance),
  grainFriends: over(() => TransportSupportPanel.instance),
  grainTargets: over(() => ShipPlayerListPanel.instance),
  grainShip: over(
    () => ShipInfoPanel.instance,
    (dialog) => dialog.show(ShipData.on(1)[0].id),
  ),
  grainLog: over(() => ShipLogPanel.instance),
  grainAltar: over(() => ShipAltarPanel.instance),
  grainRanks: over(() => ShipRankRewardPanel.instance),
  grainPrivilege: over(() => ShipTeQuanPanel.instance),
  altarTip: () => ShipAltarTip.instance.show('运输船只玩家伤害减免30%'),
  luckyShip: () => ShipLuckyPanel.instance.show(20),
});
