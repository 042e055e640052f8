/*
 * Describes how to bring each drill page into view for a shot. Every shot but the first opens the
 * map and waits for it before opening its own panel on top, as a player would come to it.
 */
import { Panel } from '../../../data/Panel';
import { Msg } from '../../../net/Msg';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { Aid } from './DrillData';
import { GgLifePanel } from './GgLifePanel';
import { GgRewardPanel } from './GgRewardPanel';
import { GgSsPanel } from './GgSsPanel';
import { GgWishPanel } from './GgWishPanel';
import { GuanqiaInfoPanel } from './GuanqiaInfoPanel';
import { GuoguanPanel } from './GuoguanPanel';

const map = () => opened(GuoguanPanel.instance, () => PanelManager.open(Panel.DRILL), 900);

shots({
  drill: map,
  async drillGate() {
    await map();
    // The request is enough, as its answer opens the dialog; that answer is dropped unless the map
    // is in view, so the map has to come first.
    await opened(GuanqiaInfoPanel.instance, () => Msg.CG_DRILL_INFO(1), 500);
  },
  async drillRewards() {
    await map();
    await opened(GgRewardPanel.instance, (dialog) => dialog.open(), 500);
  },
  async goddesses() {
    await map();
    await opened(GgSsPanel.instance, (page) => page.open(), 900);
  },
  async goddessOfLife() {
    await map();
    // Through show() and not open(), so that the kind of help is set.
    await opened(GgLifePanel.instance, (dialog) => dialog.show(Aid.HEAL), 500);
  },
  async goddessOfBlessings() {
    await map();
    await opened(GgWishPanel.instance, (dialog) => dialog.open(), 500);
  },
});
