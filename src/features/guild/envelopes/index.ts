import { receive, receiver } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { FRedEnvelopePanel } from './FRedEnvelopePanel';
import { NewRedBagPanel } from './NewRedBagPanel';
import { RedEnvelopeDescPanel } from './RedEnvelopeDescPanel';

enterHouse.fill({ btnRedBag: () => FRedEnvelopePanel.instance.show() });

receive({
  ...receiver(
    () => FRedEnvelopePanel.instance,
    'GC_UNION_REDBAG_QUERY',
    'GC_UNION_REDBAG_SEND_QUERY',
    'GC_UNION_REDBAG_SEND_NORMAL_QUERY',
    'GC_UNION_REDBAG_SEND_DO',
  ),
  GC_UNION_REDBAG_GET(grabbed) {
    FRedEnvelopePanel.instance.GC_UNION_REDBAG_GET(grabbed);
    RedEnvelopeDescPanel.instance.GC_UNION_REDBAG_GET(grabbed);
  },
  GC_UNION_REDBAG_CHECK(told) {
    RedEnvelopeDescPanel.instance.GC_UNION_REDBAG_CHECK(told);
    NewRedBagPanel.instance.GC_UNION_REDBAG_CHECK(told.redbag.id);
  },
  GC_UNION_REDBAG_NEW({ redbag }) {
    NewRedBagPanel.instance.GC_UNION_REDBAG_NEW(redbag);
    FRedEnvelopePanel.instance.GC_UNION_REDBAG_NEW();
  },
});
