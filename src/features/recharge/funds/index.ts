import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel, type ReceivedFields, receive } from '../../../uikit/panel';
import { FundPanel, GodFundPanel } from './levelFunds';
import { SaodangFundPanel } from './SaodangFundPanel';
import { SuperfundRewardPanel } from './SuperfundRewardPanel';
import { Superfund1Panel, Superfund2Panel } from './superFunds';

eventPage(() => FundPanel.instance, {
  ids: [Panel.INGOT_FUND],
  answers: ['GC_TEQUAN_ZSJIJIN_QUERY'],
  home: Panel.PRIVILEGES,
});
eventPage(() => GodFundPanel.instance, {
  ids: [Panel.GOD_FUND],
  answers: ['GC_TEQUAN_ZSJIJIN_QUERY'],
  home: Panel.FUNDS,
});

const panelOf = ({ fund }: ReceivedFields['GC_SUPER_FUND_QUERY']) => fund.panelID;
eventPage(() => Superfund1Panel.instance, {
  ids: [Panel.SUPER_FUND],
  answers: ['GC_SUPER_FUND_QUERY'],
  panelOf,
  home: Panel.FUNDS,
});
eventPage(() => Superfund2Panel.instance, {
  ids: [Panel.SUPER_FUND_68],
  answers: ['GC_SUPER_FUND_QUERY'],
  panelOf,
  home: Panel.FUNDS,
});
eventPage(() => SaodangFundPanel.instance, {
  ids: [Panel.SWEEP_FUND, Panel.SWEEP_FUND_228],
  answers: ['GC_SAODANG_FUND_QUERY', 'GC_SAODANG_FUND_GET'],
  panelOf: (answer) => ('fund' in answer ? answer.fund.panelID : answer.panelId),
  home: Panel.FUNDS,
});

/** Both funds share it. */
receive({
  GC_SUPER_FUND_FULI_QUERY(ladder) {
    const panel = SuperfundRewardPanel.instance;
    if (panel.isMeant(ladder)) panel.GC_SUPER_FUND_FULI_QUERY(ladder);
  },
  GC_SUPER_FUND_FULI_GET(taken) {
    const panel = SuperfundRewardPanel.instance;
    if (panel.isMeant(taken)) panel.GC_SUPER_FUND_FULI_GET(taken);
  },
});
