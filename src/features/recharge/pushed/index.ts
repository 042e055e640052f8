import { eventPanel } from '../../../gamekit/events/eventPages';
import { panelEvents } from '../../../uikit/BasePanel';
import { Panel, PanelManager } from '../../../uikit/panel';
import { battleShown } from '../../city/SceneSwitcher';
import { TuisongGiftPanel } from './TuisongGiftPanel';

eventPanel(TuisongGiftPanel, {
  ids: [Panel.PUSHED_GIFTS],
  results: ['GC_PRESENT_TUISONGLIBAO_QUERY', 'GC_PRESENT_TUISONGLIBAO_BUY'],
});

battleShown.add(() => TuisongGiftPanel.instance.close());
/** What came during a battle shows with its result. */
panelEvents.on('shown', TuisongGiftPanel, (panel) => {
  if (panel === PanelManager.getPanel(Panel.BATTLE_END)) TuisongGiftPanel.instance.comeUp();
});
