import { Panel } from '../../data/Panel';
import type { BasePanel } from '../../uikit/BasePanel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { HuanjingMainPanel } from './hall/HuanjingMainPanel';
import { HuanjingInfoPanel } from './illusion/HuanjingInfoPanel';
import { HuanjingRewardPanel } from './illusion/HuanjingRewardPanel';
import { HuanjingTowerPanel } from './illusion/HuanjingTowerPanel';
import { HuanjingVideoPanel } from './illusion/HuanjingVideoPanel';
import { ShilianBoxPanel } from './trial/ShilianBoxPanel';
import { ShilianInfoPanel } from './trial/ShilianInfoPanel';
import { ShilianRankPanel } from './trial/ShilianRankPanel';
import { ShilianRewardPanel } from './trial/ShilianRewardPanel';
import { ShilianSelectStarPanel } from './trial/ShilianSelectStarPanel';
import { ShilianTowerPanel } from './trial/ShilianTowerPanel';

const tower = (id = 0) => opened(HuanjingTowerPanel.instance, (page) => page.show(id), 1500);

const trial = () => opened(ShilianTowerPanel.instance, () => PanelManager.open(Panel.TRIAL_TOWER), 2000);
/** A dialog above its tower. */
const inTrial =
  <P extends BasePanel>(panel: () => P, open: (panel: P) => unknown = (one) => one.open()) =>
  async () => {
    await trial();
    await opened(panel(), open, 500);
  };

shots({
  trialTower: trial,
  trialTowerFloor: inTrial(
    () => ShilianInfoPanel.instance,
    (info) => info.show(1, false),
  ),
  trialTowerStars: inTrial(() => ShilianSelectStarPanel.instance),
  trialTowerRewards: inTrial(() => ShilianRewardPanel.instance),
  trialTowerShop: inTrial(() => ShilianBoxPanel.instance),
  trialTowerRanks: inTrial(() => ShilianRankPanel.instance),
  towers: () => opened(HuanjingMainPanel.instance, () => PanelManager.open(Panel.TOWERS), 800),
  skyTower: () => tower(),
  async skyFloor() {
    await tower();
    await opened(HuanjingInfoPanel.instance, (info) => info.show(1), 500);
  },
  async skyRewards() {
    await tower();
    await opened(HuanjingRewardPanel.instance, (dialog) => dialog.show(), 500);
  },
  async skyVideos() {
    await tower();
    await opened(HuanjingVideoPanel.instance, (dialog) => dialog.show(3), 500);
  },
});
