import { opened, shots } from '../../uikit/shots';
import { MoneyTree } from './MoneyTree';
import { ResourceLBPanel } from './ResourceLBPanel';

shots({
  moneyTree: () => opened(MoneyTree.instance, (panel) => panel.open()),
  resourcePacks: () => opened(ResourceLBPanel.instance, (panel) => panel.show(5)),
});
