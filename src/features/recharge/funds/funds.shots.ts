import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, passed, shots } from '../../../uikit/shots';
import { FundPanel } from './levelFunds';
import { SaodangFundPanel } from './SaodangFundPanel';
import { SuperfundRewardPanel } from './SuperfundRewardPanel';
import { Superfund1Panel } from './superFunds';

const superFund = () => opened(Superfund1Panel.instance, () => PanelManager.open(Panel.SUPER_FUND), 300);

shots({
  ingotFund: () => opened(FundPanel.instance, () => PanelManager.open(Panel.INGOT_FUND), 300),
  sweepFund: () => opened(SaodangFundPanel.instance, () => PanelManager.open(Panel.SWEEP_FUND), 300),
  superFund,
  superFundLadder: async () => {
    await superFund();
    await opened(SuperfundRewardPanel.instance, (panel) => panel.showOver(Superfund1Panel.instance));
    await passed(300);
  },
});
