import { GridData } from '../../../gamekit/cells/GridData';
import { Panel, panel } from '../../../uikit/panel';
import { BagExchangePanel } from './BagExchangePanel';

panel(BagExchangePanel, {
  [Panel.BOX_CHOICE]: (choice, [box]) => choice.openFor(box instanceof GridData ? box : undefined),
});
