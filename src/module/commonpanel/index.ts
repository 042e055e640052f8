import { PanelId } from '../../data/panelId';
import { receive } from '../../net/receive';
import { panels } from '../../uikit/panels/registry';
import { BuyTenPanel } from './BuyTenPanel';
import { buyForIngots } from './buyForIngots';
import { CommonBuyPanel } from './CommonBuyPanel';
import { CommonBuyXuyuanPanel } from './CommonBuyXuyuanPanel';
import { RewardCommonPanel } from './RewardCommonPanel';
import { RewardPanel } from './RewardPanel';

panels({
  [PanelId.PANEL_ID_23]: () => CommonBuyPanel.instance,
  [PanelId.PANEL_ID_70]: () => RewardPanel.instance,
  [PanelId.PANEL_ID_123]: () => RewardCommonPanel.instance,
});

receive({
  GC_ITEM_COMMON_BUY_QUERY: buyForIngots,
  GC_ITEM_BUY_QUERY: (_, items, __, one, ten) => BuyTenPanel.instance.GC_ITEM_BUY_QUERY(items, one, ten),
  GC_BUY_ZHUANPAN_CNT: () => CommonBuyXuyuanPanel.instance.GC_BUY_ZHUANPAN_CNT(),
  GC_BARTASK_FINISH_TASK: (item) => RewardCommonPanel.instance.show([item]),
  GC_PEISHI_REMAKE_DO: (_, __, items) => RewardCommonPanel.instance.show(items),
  GC_ITEM_GET_LIST: (items) => RewardCommonPanel.instance.GC_ITEM_GET_LIST(items),
});
