import { drawMore, Pool } from '../../../gamekit/draws/drawSources';
import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { DrawcardPanel } from './DrawcardPanel';
import { TOKEN } from './pools';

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
