import { set } from '../../engine/set';
import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import type { QiLingExpItemInfo, QiLingInfo, QiLingOpenLvInfo } from '../../net/records';
import { Msg } from '../../uikit/panel';
import { DataQiling } from '../cells/GridData';
import type { ItemData } from '../cells/GridDataFactory';
import { ItemBag } from './ItemBag';

type Told<K extends keyof ReceivedFields> = ReceivedFields[K];
type Found = (spirits: ReadonlyMap<number, QiLingInfo>) => void;
/** What weapon spirits can be fed with. */
export type SpiritFood = ItemData | DataQiling;

/** The best first. */
export const sortQiling = (a: DataQiling, b: DataQiling) => b.rare - a.rare || b.lv - a.lv || a.id - b.id;

/** The weapon spirits that no equipment carries, and what is known of all others. */
export const WeaponSpiritBag = store(
  class {
    list: readonly DataQiling[] = [];
    private openLvlist: readonly QiLingOpenLvInfo[] = [];
    private itemExpList: readonly QiLingExpItemInfo[] = [];
    /** Those that somebody has asked for. */
    private readonly dict = new Map<number, QiLingInfo>();
    private questions: { ids: readonly number[]; found: Found }[] = [];

    GC_QILING_LOGIN({ openLvs, expItems }: Told<'GC_QILING_LOGIN'>) {
      this.openLvlist = openLvs;
      this.itemExpList = expItems.toSorted((a, b) => a.item.id - b.item.id);
    }

    GC_QILING_BAG_LIST({ qilings, isFirst }: Told<'GC_QILING_BAG_LIST'>) {
      const added = qilings.map((spirit) => new DataQiling(spirit));
      this.list = [...(isFirst ? [] : this.list), ...added].sort(sortQiling);
    }

    GC_QILING_BAG_CHANGE({ qiling }: Told<'GC_QILING_BAG_CHANGE'>) {
      const known = this.list.find(({ id }) => id === qiling.id);
      if (!qiling.cnt) this.list = this.list.filter((spirit) => spirit !== known);
      // Panels that show the spirit see what has become of it.
      else if (known) set(known, new DataQiling(qiling));
      else this.list = [...this.list, new DataQiling(qiling)].sort(sortQiling);
    }

    /** The hero's level that opens a place, from 1. */
    levelOf(place: number) {
      return this.openLvlist.find(({ pos }) => pos === place)?.lv ?? 0;
    }

    /** Experience that one of them gives. */
    expOf(food: SpiritFood) {
      if (food instanceof DataQiling) return food.addExp;
      return this.itemExpList.find(({ item }) => item.id === food.id)?.addExp ?? 0;
    }

    /** Things made for it come first, then the least of the spirits. */
    get food(): SpiritFood[] {
      const things = this.itemExpList.flatMap(({ item }) => ItemBag.getGridDataByID(item.id) ?? []);
      return [...things, ...this.list.toReversed()];
    }

    /** Calls back when all of them are known: at once, or when the server has told. */
    queryData(places: readonly number[], found: Found) {
      const ids = places.filter((id) => id > 0);
      const unknown = ids.filter((id) => !this.dict.has(id));
      if (!unknown.length) found(this.dict);
      else {
        this.questions.push({ ids, found });
        Msg.CG_QILING_INFO(unknown);
      }
    }
    GC_QILING_INFO({ qilings }: Told<'GC_QILING_INFO'>) {
      for (const spirit of qilings) this.dict.set(spirit.id, spirit);
      const isAnswered = ({ ids }: { ids: readonly number[] }) => ids.every((id) => this.dict.has(id));
      const answered = this.questions.filter(isAnswered);
      this.questions = this.questions.filter((question) => !isAnswered(question));
      for (const { found } of answered) found(this.dict);
    }
  },
);
