import { disconnected } from '../../../base/moments';
import { set } from '../../../engine/set';
import { store } from '../../../engine/store';
import { DataYuPei } from '../../../gamekit/cells/GridData';
import type { ItemInfo } from '../../../net/records';
import { comparePendants } from './pendants';

/** The pendants that no hero wears, by their places in this bag. */
export const PendantBag = store(
  class {
    datas = new Map<number, DataYuPei>();

    getDatas() {
      return [...this.datas.values()].sort(comparePendants);
    }
    getDatasByType(type: number) {
      return this.getDatas().filter(({ yupeiType }) => yupeiType === type);
    }

    GC_YUPEI_BAG_LIST(items: readonly ItemInfo[]) {
      for (const item of items) this.put(item);
    }
    GC_YUPEI_BAG_CHANGE(index: number, [item]: readonly ItemInfo[]) {
      const pendant = this.datas.get(index);
      if (!item) this.datas.delete(index);
      // Panels that show the pendant see what has become of it.
      else if (pendant) set(pendant, new DataYuPei(item));
      else this.put(item);
    }
    private put(item: ItemInfo) {
      const pendant = new DataYuPei(item);
      this.datas.set(pendant.index, pendant);
    }

    clear() {
      this.datas.clear();
    }
  },
);

// The server tells of all pendants at the next login, but not of those that are gone by then.
disconnected.add(() => PendantBag.clear());
