import { HeroBriefInfo, HeroHeadInfo, ItemInfo, PetInfo, QiLingInfo, ShenbingInfo } from '../../net/records';
import {
  DataEquip,
  DataFuwen,
  DataHero,
  DataItem,
  DataMonsterSimple,
  DataPet,
  DataQiling,
  DataShenbing,
  DataSuiPian,
  DataYuPei,
  type GridData,
} from './GridData';

export type ItemData = DataEquip | DataSuiPian | DataFuwen | DataYuPei | DataItem;
/** Records that cells and tips can show. */
export type Thing = ItemInfo | HeroBriefInfo | HeroHeadInfo | PetInfo | ShenbingInfo | QiLingInfo;

type DataOf<T> = T extends ItemInfo
  ? ItemData
  : T extends HeroBriefInfo
    ? DataHero
    : T extends HeroHeadInfo
      ? DataMonsterSimple
      : T extends PetInfo
        ? DataPet
        : T extends ShenbingInfo
          ? DataShenbing
          : DataQiling;

/** The details that an item carries say what it is; most have none. */
function itemData(item: ItemInfo): ItemData {
  if (item.equip.length) return new DataEquip(item);
  if (item.suipian.length) return new DataSuiPian(item);
  if (item.fuwen.length) return new DataFuwen(item);
  if (item.yupei.length) return new DataYuPei(item);
  return new DataItem(item);
}

export const GridDataFactory = {
  /** New display data for a record, of the class that fits it. */
  getGridData<T extends Thing>(thing: T): DataOf<T> {
    return dataFor(thing) as unknown as DataOf<T>;
  },
  isThing: (value: unknown): value is Thing => kinds.some((kind) => value instanceof kind),
};

const kinds = [ItemInfo, HeroBriefInfo, HeroHeadInfo, PetInfo, ShenbingInfo, QiLingInfo];

function dataFor(thing: Thing): GridData {
  if (thing instanceof ItemInfo) return itemData(thing);
  if (thing instanceof HeroBriefInfo) return new DataHero(thing);
  if (thing instanceof HeroHeadInfo) return new DataMonsterSimple(thing);
  if (thing instanceof PetInfo) return new DataPet(thing);
  if (thing instanceof ShenbingInfo) return new DataShenbing(thing);
  return new DataQiling(thing);
}
