import { receive } from '../../net/receive';
import { updateHeldCounts } from '../grid/heldCounts';
import { ItemBag } from './ItemBag';

/**
 * Who hears of a changed item, one after another: `receive({ GC_ITEM_BAG_CHANGE: (id) => ... }, ItemChange.FIEF)`. The bag
 * itself knows of the change before all others.
 */
export const ItemChange = {
  STORE: -100,
  BAG: 10,
  CELLS: 20,
  MONEY: 30,
  FIEF: 40,
  CRYSTALS: 50,
  FIEF_ENEMIES: 60,
  DUNGEONS: 70,
  TREASURE_POINTS: 80,
  SHOPS: 90,
  WORLD_WAR: 100,
} as const;

receive(
  {
    GC_BAG_LIST: (items, isFirst) => ItemBag.GC_BAG_LIST(items, isFirst),
    GC_ITEM_BAG_CHANGE: (id, cnt, items) => ItemBag.GC_BAG_CHANGE(id, cnt, items),
  },
  ItemChange.STORE,
);
receive({ GC_ITEM_BAG_CHANGE: updateHeldCounts, GC_ROLE_ATTR: updateHeldCounts }, ItemChange.CELLS);
