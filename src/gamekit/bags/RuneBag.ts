import { ItemConst } from '../../data/ItemConst';
import { set } from '../../engine/set';
import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import type { FuwenInfo, ItemInfo } from '../../net/records';
import { DataFuwen } from '../cells/GridData';
import { compareIds, compareRunes } from './runeOrder';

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

    /** Those of which others can be made. */
    getDatasByRare(rare: number) {
      return [...this.datas.values()]
        .filter((rune) => rune.rare === rare && rune.id < ItemConst.ITEM_DRAGON_RUNE)
        .sort(compareIds);
    }
    getDatasByID(id: number) {
      return [...this.datas.values()].filter((rune) => rune.id === id).sort(compareIds);
    }

    /** Whoever logs in hears of all runes anew. */
    clear() {
      this.datas.clear();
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

    /** Also for runes that heroes wear, which have no place here. */
    GC_FUWEN_LV_UP_QUERY({ index, fuwenId, lv, attrs }: ReceivedFields['GC_FUWEN_LV_UP_QUERY']) {
      const rune = this.datas.get(index);
      if (rune?.id === fuwenId) this.learn(rune, { lv, attrs });
    }

    /** Something is new about a rune that stays what it is. */
    learn(rune: DataFuwen, news: Partial<FuwenInfo>) {
      const [record] = rune.source.fuwen;
      if (record) set(rune, new DataFuwen(set(rune.source, { fuwen: [set(record, news)] })));
    }

    private put(item: ItemInfo) {
      const rune = new DataFuwen(item);
      this.datas.set(rune.index, rune);
    }
  },
);
