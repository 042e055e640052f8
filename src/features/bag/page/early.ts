import { ItemChangeOrder } from '../../../gamekit/bags/ItemChangeOrder';
import { Panel, panel, receive } from '../../../uikit/panel';
import { BagPanel } from './BagPanel';
import { BagTujianPanel } from './BagTujianPanel';

panel(BagPanel, {
  [Panel.BAG]: (bag) => bag.show(BagPanel.MAIN_TYPE_1),
  [Panel.BAG_RUNES]: (bag) => bag.show(BagPanel.MAIN_TYPE_5),
});
receive(BagTujianPanel);

// The bag follows before cells do.
receive(
  {
    GC_BAG_LIST: () => BagPanel.instance.follow(),
    GC_ITEM_BAG_CHANGE: () => BagPanel.instance.follow(),
    GC_FUWEN_BAG_CHANGE: () => BagPanel.instance.followRunes(),
  },
  ItemChangeOrder.BAG,
);
