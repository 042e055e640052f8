import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { DataEquip } from '../../../gamekit/cells/GridData';
import type { ItemData } from '../../../gamekit/cells/GridDataFactory';

const { ITEM_SHENQI_EXP_ID1, ITEM_SHENQI_EXP_ID2, EQUIP_SUBTYPE_SHENQI } = ItemConst;

/** Experience that one of them gives. */
const pearls: Readonly<Record<number, number>> = { [ITEM_SHENQI_EXP_ID1]: 100, [ITEM_SHENQI_EXP_ID2]: 10 };

/** What treasures can be fed with: other treasures, and pearls. */
export const findFood = (): ItemData[] => [
  ...ItemBag.getEquipsByPos(EQUIP_SUBTYPE_SHENQI),
  ...Object.keys(pearls).flatMap((id) => ItemBag.getGridDataByID(Number(id)) ?? []),
];

const expOf = (food: ItemData) => (food instanceof DataEquip ? food.exp : (pearls[food.id] ?? 0));

/** So many kinds at a time. */
const MOST_KINDS = 4;

/** What the player has chosen to feed, by ids and never more than he has. */
export class Meal {
  private readonly counts = new Map<number, number>();

  /** In the order in which they were chosen. */
  get foods(): ItemData[] {
    return [...this.counts.keys()].flatMap((id) => ItemBag.getGridDataByID(id) ?? []);
  }
  get isFull() {
    return this.foods.length >= MOST_KINDS;
  }
  countOf(id: number) {
    return Math.min(this.counts.get(id) ?? 0, ItemBag.getCountByID(id));
  }
  put(id: number, count: number) {
    if (count > 0 && !this.isFull) this.counts.set(id, count);
  }
  take(id: number) {
    return this.counts.delete(id);
  }
  clear() {
    this.counts.clear();
  }

  get exp() {
    return this.foods.reduce((sum, food) => sum + expOf(food) * this.countOf(food.id), 0);
  }
  /** As the server wants them: by rising ids. */
  get all() {
    const ids = this.foods.map(({ id }) => id).sort((a, b) => a - b);
    return { ids, counts: ids.map((id) => this.countOf(id)) };
  }
}
