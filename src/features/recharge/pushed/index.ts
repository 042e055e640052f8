import { eventPanel } from '../../../gamekit/events/eventPages';
import { battleShown } from '../../../gamekit/fights/SceneSwitcher';
import { Panel } from '../../../uikit/panel';
import { TuisongGiftPanel } from './TuisongGiftPanel';

eventPanel(TuisongGiftPanel, {
  ids: [Panel.PUSHED_GIFTS],
  results: ['GC_PRESENT_TUISONGLIBAO_QUERY', 'GC_PRESENT_TUISONGLIBAO_BUY'],
});

battleShown.add(() => TuisongGiftPanel.instance.close());
