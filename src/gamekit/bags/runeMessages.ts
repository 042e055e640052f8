import { ReceiveOrder } from '../../net/receive';
import { receive } from '../../uikit/panel';
import { RuneBag } from './RuneBag';

receive(
  {
    GC_ZZ_HUMAN_INFO: () => RuneBag.clear(),
    GC_FUWEN_BAG_LIST: ({ items }) => RuneBag.GC_FUWEN_BAG_LIST(items),
    GC_FUWEN_BAG_CHANGE: ({ cnt, index, items }) => RuneBag.GC_FUWEN_BAG_CHANGE(cnt, index, items),
    GC_FUWEN_LV_UP_QUERY: (level) => RuneBag.GC_FUWEN_LV_UP_QUERY(level),
  },
  ReceiveOrder.STORES,
);
