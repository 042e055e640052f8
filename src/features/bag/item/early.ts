import { DataQiling, GridData } from '../../../gamekit/cells/GridData';
import { explains } from '../../../gamekit/tips/TipRouter';
import { ItemInfo, Panel, panel } from '../../../uikit/panel';
import { BagSalePanel } from './BagSalePanel';
import { ItemInfoPanel } from './ItemInfoPanel';

const isItem = (data: GridData) => data.source instanceof ItemInfo || data instanceof DataQiling;

// Features with a tip of their own for a kind of item go first.
explains(GridData, () => ItemInfoPanel.instance, isItem);

panel(ItemInfoPanel, { [Panel.ITEM_INFO]: (info) => info.open() });
panel(BagSalePanel, { [Panel.SELLING]: (sale) => sale.open() });
