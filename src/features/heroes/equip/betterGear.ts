import { ItemConst } from '../../../data/ItemConst';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { DataEquip, type DataHero } from '../../../gamekit/cells/GridData';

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
export const bestFor = (hero: Wearer) => (a: Piece, b: Piece) =>
  b.rare - a.rare ||
  b.level - a.level ||
  Number(b.camp === hero.camp) - Number(a.camp === hero.camp) ||
  Number(b.job === hero.job) - Number(a.job === hero.job);

/** The best piece, if it is better than what is worn. */
export function betterOf<P extends Piece>(hero: Wearer, pieces: readonly P[], worn?: Piece): P | undefined {
  const [best] = pieces.toSorted(bestFor(hero));
  return best && (!worn || bestFor(hero)(best, worn) < 0) ? best : undefined;
}

/** What the hero should put on, by places. Nothing is known of it before the server has told what he wears. */
export function betterGear(hero: DataHero): ReadonlyMap<number, DataEquip> {
  const gear = HeroGear.of(hero);
  const better = new Map<number, DataEquip>();
  for (const place of gear ? changeable : []) {
    const worn = gear?.equips.get(place);
    const found = betterOf(hero, ItemBag.getEquipsByPos(place), worn && new DataEquip(worn));
    if (found) better.set(place, found);
  }
  return better;
}
