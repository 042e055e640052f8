import { SmithyTab, smithyPage } from '../../../gamekit/growth/smithyTabs';
import { inlay } from '../../../gamekit/itemInfo/itemEntries';
import { ReceiveOrder } from '../../../net/receive';
import { receive } from '../../../uikit/panel';
import { SmithyPanel } from '../SmithyPanel';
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
receive(PeiShiPanel);
receive(PeiShiSuitPanel);
receive({ GC_YUPEI_SUIT_ACTIVE: (suit) => PeiShiSuitActive.instance.show(suit) });
receive(YuPeiMixPanel);
receive(YuPeiResetPanel);
