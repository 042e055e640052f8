import { Attr } from '../../../data/Attr';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { BagTab } from '../../../gamekit/bags/itemOrder';
import type { ItemData } from '../../../gamekit/cells/GridDataFactory';
import type { ItemInfo } from '../../../net/records';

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
  return bonus ? Attr.getAttrName(bonus) + Attr.getGain(bonus) : '';
}

// Four of them become a better one

const NEEDED = 4;
/** The gems that lie ready, by their ids; 0 for an empty place. */
export type Chosen = readonly number[];
export const NONE: Chosen = Array(NEEDED).fill(0);
export const isComplete = (chosen: Chosen) => chosen.every(Boolean);

/** Without those that have left the bag. */
export const stillThere = (chosen: Chosen): Chosen =>
  chosen.map((id, place) => {
    const before = chosen.slice(0, place).filter((one) => one === id).length;
    return ItemBag.getCountByID(id) > before ? id : 0;
  });

/** What one key combines: the least rare ones first. */
const RARITIES = [3, 4, 5];
const SHAPES = [1, 2, 3];
type Gem = Pick<ItemData, 'id' | 'cnt' | 'rare'> & { source: Pick<ItemInfo, 'gem'> };

/** Four of one shape and rarity. Those of which there are many come first: the same four make a gem that is known. */
export function fourAlike(gems: readonly Gem[]): Chosen | undefined {
  for (const rarity of RARITIES) {
    for (const shape of SHAPES) {
      const alike = gems.filter(({ rare, source }) => rare === rarity && shapeOf(source) === shape);
      const pieces = alike
        .toSorted((a, b) => b.cnt - a.cnt)
        .flatMap(({ id, cnt }) => Array<number>(Math.min(cnt, NEEDED)).fill(id));
      if (pieces.length >= NEEDED) return pieces.slice(0, NEEDED);
    }
  }
  return undefined;
}

/** What is left for a place, and how many. What lies there already can be had again. */
export function leftFor<G extends Gem>(place: number, chosen: Chosen, gems: readonly G[]) {
  const taken = chosen.filter((id) => id !== chosen[place]);
  return gems
    .map((gem) => ({ gem, left: gem.cnt - taken.filter((id) => id === gem.id).length }))
    .filter(({ left }) => left > 0);
}

/** A gem that does not go with those that lie ready before it. */
export function isOdd(gem: Gem, chosen: readonly (Gem | undefined)[]) {
  const lying = chosen.filter((one) => one !== undefined);
  const own = lying.findIndex(({ id }) => id === gem.id);
  const last = (own < 0 ? lying : lying.slice(0, own)).at(-1);
  return !!last && (last.rare !== gem.rare || shapeOf(last.source) !== shapeOf(gem.source));
}
