import { ReceiveOrder } from '../../../net/receive';
import { receive, receiver } from '../../../uikit/panel';
import { inlay } from '../../bag/itemEntries';
import { SmithyPanel } from '../SmithyPanel';
import { SmithyTab, smithyPage } from '../smithyTabs';
import { PeiShiPanel } from './PeiShiPanel';
import { PeiShiSuitActive } from './PeiShiSuitActive';
import { PeiShiSuitPanel } from './PeiShiSuitPanel';
import { PendantBag } from './PendantBag';
import { YuPeiMixPanel } from './YuPeiMixPanel';
import { YuPeiResetPanel } from './YuPeiResetPanel';

smithyPage.fill({ [SmithyTab.PEISHI]: () => PeiShiPanel.instance });
inlay.fill(() => SmithyPanel.instance.show(SmithyTab.PEISHI));

receive(
  {
    GC_YUPEI_BAG_LIST: ({ items }) => PendantBag.GC_YUPEI_BAG_LIST(items),
    GC_YUPEI_BAG_CHANGE: ({ index, items }) => PendantBag.GC_YUPEI_BAG_CHANGE(index, items),
  },
  ReceiveOrder.STORES,
);
receive(receiver(() => PeiShiPanel.instance, 'GC_PEISHI_MAIN_QUERY', 'GC_YUPEI_UP_QUERY', 'GC_YUPEI_UP_DO'));
receive(receiver(() => PeiShiSuitPanel.instance, 'GC_YUPEI_SUIT_QUERY'));
receive({ GC_YUPEI_SUIT_ACTIVE: (suit) => PeiShiSuitActive.instance.show(suit) });
receive(receiver(() => YuPeiMixPanel.instance, 'GC_YUPEI_FENJIE'));
receive(receiver(() => YuPeiResetPanel.instance, 'GC_YUPEI_REMAKE'));
