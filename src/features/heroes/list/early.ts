import { Panel, panel, receive } from '../../../uikit/panel';
import { HeroBagPanel } from './HeroBagPanel';

panel(HeroBagPanel, { [Panel.HEROES]: (heroes) => heroes.show() });

const showAgain = () => HeroBagPanel.instance.refreshSoon();
receive({
  GC_HERO_BAG_ADD: showAgain,
  GC_HERO_BAG_DELETE: showAgain,
  GC_HERO_BOOK_QUERY: showAgain,
  GC_HERO_BOOK_GET_REWARD: showAgain,
});
