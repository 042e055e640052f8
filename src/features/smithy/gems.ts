import { Attr } from '../../data/Attr';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { BagTab } from '../../gamekit/bags/itemOrder';
import type { ItemData } from '../../gamekit/cells/GridDataFactory';
import type { ItemInfo } from '../../net/records';

/** Triangle, square, circle: from 1. */
export const shapeOf = ({ gem: [gem] }: Pick<ItemInfo, 'gem'>) => gem?.gemType ?? 0;

/** The rarest first. */
export const gemsInBag = (): ItemData[] => ItemBag.getDatasByBagMainIndex(BagTab.GEMS);

/** What could lie in a hole instead of what lies there. */
export const gemsFor = (shape: number, present?: ItemInfo) =>
  gemsInBag().filter((gem) => shapeOf(gem.source) === shape && gem.id !== present?.id);

/** What a gem gives: "攻击+120". */
export function bonusOf({ gem: [gem] }: Pick<ItemInfo, 'gem'>) {
  const [bonus] = gem?.attrs ?? [];
  return bonus ? `${Attr.getAttrName(bonus)}+${Attr.getAttrValue(bonus)}` : '';
}
