import { ItemChangeOrder } from '../../gamekit/bags/ItemChangeOrder';
import { DataFuwen, GridData } from '../../gamekit/cells/GridData';
import { explains } from '../../gamekit/tips/TipRouter';
import { Panel, panel, receive } from '../../uikit/panel';
import { BagExchangePanel } from './BagExchangePanel';
import { BagPanel } from './BagPanel';
import { BagSalePanel } from './BagSalePanel';
import { BagTujianPanel } from './BagTujianPanel';
import { BagFuwenPanel } from './runes/BagFuwenPanel';
import { FuwenAttrSelect } from './runes/FuwenAttrSelect';
import { FuwenCustomizePanel } from './runes/FuwenCustomizePanel';
import { FuwenSkillSelect } from './runes/FuwenSkillSelect';

panel(BagPanel, {
  [Panel.BAG]: (bag) => bag.show(BagPanel.MAIN_TYPE_1),
  [Panel.BAG_RUNES]: (bag) => bag.show(BagPanel.MAIN_TYPE_5),
});
panel(BagSalePanel, { [Panel.SELLING]: (sale) => sale.open() });
panel(BagExchangePanel, {
  [Panel.BOX_CHOICE]: (choice, [box]) => choice.openFor(box instanceof GridData ? box : undefined),
});
receive(BagTujianPanel);
receive(FuwenCustomizePanel);
receive(FuwenAttrSelect);
receive(FuwenSkillSelect);

// The bag follows before cells do.
receive(
  {
    GC_BAG_LIST: () => BagPanel.instance.follow(),
    GC_ITEM_BAG_CHANGE: () => BagPanel.instance.follow(),
    GC_FUWEN_BAG_CHANGE: () => BagPanel.instance.followRunes(),
  },
  ItemChangeOrder.BAG,
);

// Those that no hero wears.
explains(
  DataFuwen,
  (rune) => {
    BagFuwenPanel.instance.show(rune);
    return BagFuwenPanel.instance;
  },
  ({ index }) => index > 0,
);
