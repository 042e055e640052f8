import { ItemConst } from '../../data/ItemConst';
import type { ItemInfo } from '../../net/records';
import { DataEquip, type DataHero } from '../cells/GridData';
import { HeroGear } from './HeroGear';
import { ItemBag } from './ItemBag';

const { EQUIP_SUBTYPE_WEAPON, EQUIP_SUBTYPE_CLOTH, EQUIP_SUBTYPE_SHOES, EQUIP_SUBTYPE_SHIPIN, EQUIP_SUBTYPE_SHENQI } =
  ItemConst;

/** What can be taken from the bag and put back. Crystals belong to their hero. */
export const changeable = [
  EQUIP_SUBTYPE_WEAPON,
  EQUIP_SUBTYPE_CLOTH,
  EQUIP_SUBTYPE_SHOES,
  EQUIP_SUBTYPE_SHIPIN,
  EQUIP_SUBTYPE_SHENQI,
] as const;

type Piece = Pick<DataEquip, 'rare' | 'level' | 'camp' | 'job'>;
type Wearer = Pick<DataHero, 'camp' | 'job'>;

/** The best for a hero first: what is rarer, of a higher level, made for the camp, made for the job. */
const bestFor = (hero: Wearer) => (a: Piece, b: Piece) =>
  b.rare - a.rare ||
  b.level - a.level ||
  Number(b.camp === hero.camp) - Number(a.camp === hero.camp) ||
  Number(b.job === hero.job) - Number(a.job === hero.job);

/** The best piece, if it is better than what is worn. */
export function betterOf<P extends Piece>(hero: Wearer, pieces: readonly P[], worn?: Piece): P | undefined {
  const [best] = pieces.toSorted(bestFor(hero));
  return best && (!worn || bestFor(hero)(best, worn) < 0) ? best : undefined;
}

/** What is in the bag and better than what the hero wears, by places. */
export function betterThan(hero: Wearer, worn: ReadonlyMap<number, ItemInfo>, places: readonly number[]) {
  const better = new Map<number, DataEquip>();
  for (const place of places) {
    const item = worn.get(place);
    const found = betterOf(hero, ItemBag.getEquipsByPos(place), item && new DataEquip(item));
    if (found) better.set(place, found);
  }
  return better;
}

/** What the hero should put on. Nothing is known of it before the server has told what he wears. */
export function betterGear(hero: DataHero): ReadonlyMap<number, DataEquip> {
  const gear = HeroGear.of(hero);
  return gear ? betterThan(hero, gear.equips, changeable) : new Map();
}
