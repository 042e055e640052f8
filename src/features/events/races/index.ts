import { eventDialog, eventPage, eventPanel, Panel } from '../../../gamekit/events/page';
import { OpenActChargeEverydayPanel } from './OpenActChargeEverydayPanel';
import { OpenActRankRewardPanel } from './OpenActRankRewardPanel';
import { OpenActZLBPPanel } from './OpenActZLBPPanel';
import { OpenActZLBPPanel1 } from './OpenActZLBPPanel1';
import { QunXiongRank, QXRankRewardPanel } from './QunXiongRank';
import { YDRankPanel } from './YDRankPanel';

eventPage(QunXiongRank, { ids: [Panel.OPENING_RANKING] });
eventPage(YDRankPanel, { ids: [Panel.FLOWER_RANKING] });
eventDialog(QXRankRewardPanel);
eventPage(OpenActZLBPPanel, {
  ids: [Panel.FESTIVAL_RANKING, Panel.FESTIVAL_RANKING_3773, Panel.FESTIVAL_RANKING_3776, Panel.FESTIVAL_RANKING_3783],
  // The panel id that it names is that of an offer.
  about: { GC_OPENACT_CHONGBANG_QUERY: () => ({}) },
});
eventPage(OpenActZLBPPanel1, { ids: [Panel.POINTS_RANKING] });
eventDialog(OpenActRankRewardPanel);

const recharge = { panelId: Panel.RECHARGE_RANKING };
eventPanel(OpenActChargeEverydayPanel, {
  ids: [Panel.RECHARGE_RANKING],
  about: { GC_DAILY_TOPUP_BOARD_QUERY: () => recharge, GC_DAILY_TOPUP_BOARD_RANK_QUERY: () => recharge },
});
