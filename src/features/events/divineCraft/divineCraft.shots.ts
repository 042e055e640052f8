/*
 * Registers screenshot scenes for the forge's pages under short names. Each scene waits on
 * `opened`, which gets the page instance, a way to open it and a number, 600 for the palace and
 * the wheel and 400 for the shop and the goals.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { SGDraw } from './SGDraw';
import { SGdabiaoPanel } from './SGdabiaoPanel';
import { SGSelectReward } from './SGSelectReward';
import { SGShopPanel } from './SGShopPanel';
import { ShenGongPanel } from './ShenGongPanel';

const palace = () => opened(ShenGongPanel.instance, () => PanelManager.open(Panel.EVENTS_289), 600);

/**
 * Three goal panels share one page, so the id alone decides which goals are shown.
 */
const goals = (id: Panel) => () => opened(SGdabiaoPanel.instance, () => PanelManager.open(id), 400);

shots({
  craftShop: () => opened(SGShopPanel.instance, () => PanelManager.open(Panel.DIVINE_CRAFT_SHOP), 400),
  exchangeGoals: goals(Panel.DIVINE_CRAFT_GOALS),
  dungeonGoals: goals(Panel.DIVINE_CRAFT_GOALS_297),
  spinGoals: goals(Panel.DIVINE_CRAFT_GOALS_298),
  craftWheel: () => opened(SGDraw.instance, () => PanelManager.open(Panel.DIVINE_CRAFT_DRAW), 600),
  palace,
  async palacePrizes() {
    // The prize dialog is shown over the palace page, so that has to be open first.
    await palace();
    await opened(SGSelectReward.instance, (dialog) => dialog.showOver(ShenGongPanel.instance));
  },
});
