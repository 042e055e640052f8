import { eventDialog, eventPage, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { FundPanel, GodFundPanel } from './levelFunds';
import { SaodangFundPanel } from './SaodangFundPanel';
import { SuperfundRewardPanel } from './SuperfundRewardPanel';
import { Superfund1Panel, Superfund2Panel } from './superFunds';

eventPage(FundPanel, { ids: [Panel.INGOT_FUND] });
eventPage(GodFundPanel, { ids: [Panel.GOD_FUND] });

const about = {
  GC_SUPER_FUND_QUERY: ({ fund }: ReceivedFields['GC_SUPER_FUND_QUERY']) => ({ panelId: fund.panelID }),
};
eventPage(Superfund1Panel, { ids: [Panel.SUPER_FUND], about });
eventPage(Superfund2Panel, { ids: [Panel.SUPER_FUND_68], about });
eventDialog(SuperfundRewardPanel);

eventPage(SaodangFundPanel, {
  ids: [Panel.SWEEP_FUND, Panel.SWEEP_FUND_228],
  about: { GC_SAODANG_FUND_QUERY: ({ fund }) => ({ panelId: fund.panelID }) },
});
