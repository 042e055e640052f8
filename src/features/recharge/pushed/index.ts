import { eventPanel, Panel } from '../../../gamekit/events/page';
import { battleShown } from '../../../gamekit/fights/SceneSwitcher';
import { TuisongGiftPanel } from './TuisongGiftPanel';

eventPanel(TuisongGiftPanel, {
  ids: [Panel.PUSHED_GIFTS],
  results: ['GC_PRESENT_TUISONGLIBAO_QUERY', 'GC_PRESENT_TUISONGLIBAO_BUY'],
});

battleShown.add(() => TuisongGiftPanel.instance.close());
