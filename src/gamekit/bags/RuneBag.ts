import { set } from '../../engine/set';
import { store } from '../../engine/store';
import type { ItemInfo } from '../../net/records';
import { DataFuwen } from '../cells/GridData';
import { compareRunes } from './runeOrder';

/** The runes that no hero wears, by their places in this bag. */
export const RuneBag = store(
  class {
    datas = new Map<number, DataFuwen>();

    getGridDataByIndex(index: number) {
      return this.datas.get(index);
    }

    /** The best first. */
    getDatasByType(subType = -1) {
      return [...this.datas.values()].filter((rune) => subType === -1 || rune.subType === subType).sort(compareRunes);
    }

    /** The bag may come in pieces, which don't say which is the first. */
    GC_FUWEN_BAG_LIST(items: readonly ItemInfo[]) {
      for (const item of items) this.put(item);
    }

    GC_FUWEN_BAG_CHANGE(cnt: number, index: number, [item]: readonly ItemInfo[]) {
      const rune = this.datas.get(index);
      if (!cnt && index > 0) this.datas.delete(index);
      // Panels that show the rune see what has become of it.
      else if (rune && item) set(rune, new DataFuwen(item));
      else if (item) this.put(item);
    }

    private put(item: ItemInfo) {
      const rune = new DataFuwen(item);
      this.datas.set(rune.index, rune);
    }
  },
);
