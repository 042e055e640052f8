import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { drawMore } from '../drawSources';
import { DrawcardPanel } from './DrawcardPanel';
import { Pool, TOKEN } from './pools';

panels({ [Panel.RECRUITING]: () => DrawcardPanel.instance });
opens({ [Panel.RECRUITING]: () => DrawcardPanel.instance.open() });
drawMore.fill({ [Panel.RECRUITING]: () => DrawcardPanel.instance.onBuyAgain() });

receive({
  ...receiver(() => DrawcardPanel.instance, 'GC_DRAWCARD_QUERY'),
  GC_DRAWCARD_OP(message) {
    if (message.result.id !== Pool.LIMITED) DrawcardPanel.instance.GC_DRAWCARD_OP(message);
  },
  GC_ITEM_BUY({ itemId }) {
    if (itemId === TOKEN) DrawcardPanel.instance.refresh();
  },
});
