import { AttrId } from '../../data/attributes';
import { ItemConst } from '../../data/ItemConst';
import { RoleData } from '../../data/RoleData';
import { store } from '../../engine/store';
import type { ItemInfo } from '../../net/records';
import { DataEquip } from '../cells/GridData';
import { GridDataFactory, type ItemData } from '../cells/GridDataFactory';
import { compareItems, isUnderTab } from './itemOrder';

/** Money is not in the bag, but counts like everything else. */
const money: Readonly<Record<number, number>> = {
  [ItemConst.ITEM_GOLD]: AttrId.JINBI,
  [ItemConst.ITEM_ZUANSHI]: AttrId.ZUANSHI,
};

/** What the player has. An item that is gone is a new object when it comes back, so whoever kept it keeps the old one. */
export const ItemBag = store(
  class {
    datas = new Map<number, ItemData>();

    /** Of an item or of money: `ItemBag.getCountByID(ItemConst.ITEM_ZUANSHI)`. */
    getCountByID(id: number) {
      return money[id] ? RoleData.getAttr(money[id]) : (this.datas.get(id)?.cnt ?? 0);
    }

    getGridDataByID(id: number) {
      return this.datas.get(id);
    }

    /** Sorted, like the next. */
    getDatasByType(mainType: number, subType = -1) {
      return this.sorted((item) => item.mainType === mainType && (subType === -1 || item.subType === subType));
    }

    getDatasByBagMainIndex(index = 0) {
      return this.sorted((item) => isUnderTab(index, item));
    }

    /** Equipment for a place on a hero. */
    getEquipsByPos(pos: number) {
      return [...this.datas.values()].filter((item) => item instanceof DataEquip && item.pos === pos) as DataEquip[];
    }

    cmp(a: ItemData, b: ItemData) {
      return compareItems(a, b, (id) => this.getCountByID(id));
    }

    /** A bag comes in pieces; the first one, or an empty one, replaces what was there. */
    GC_BAG_LIST(items: readonly ItemInfo[], isFirst: number) {
      if (isFirst === 1 || !items.length) this.datas.clear();
      for (const item of items) this.put(item);
    }

    GC_BAG_CHANGE(id: number, cnt: number, items: readonly ItemInfo[]) {
      const item = this.datas.get(id);
      if (items.length) this.put(items[0]);
      else if (item) {
        item.cnt = item.source.cnt = cnt;
        if (!cnt) this.datas.delete(id);
      }
    }

    private put(item: ItemInfo) {
      this.datas.set(item.id, GridDataFactory.getGridData(item));
    }

    private sorted(isWanted: (item: ItemData) => boolean) {
      return [...this.datas.values()].filter(isWanted).sort((a, b) => this.cmp(a, b));
    }
  },
);
