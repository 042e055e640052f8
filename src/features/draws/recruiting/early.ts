import { drawMore } from '../../../gamekit/draws/drawSources';
import { Panel, panel } from '../../../uikit/panel';
import { DrawcardPanel } from './DrawcardPanel';

panel(DrawcardPanel, { [Panel.RECRUITING]: (pools) => pools.open() });
drawMore.fill({ [Panel.RECRUITING]: () => DrawcardPanel.instance.onBuyAgain() });
