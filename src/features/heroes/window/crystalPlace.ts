import { ItemConst } from '../../../data/ItemConst';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { entry, type ItemInfo, Lang, Msg, Toast } from '../../../uikit/panel';

/** That open the place for a crystal. */
export const CRYSTAL_STARS = 6;

const crystalOf = (hero: DataHero) => HeroGear.of(hero)?.equips.get(ItemConst.EQUIP_SUBTYPE_SHUIJIN);

/** The first crystal comes as soon as the player touches its place. */
export const canHaveCrystal = (hero: DataHero) => !!HeroGear.of(hero) && !crystalOf(hero) && hero.star >= CRYSTAL_STARS;

/** What can be done with the crystal that a hero wears. */
export const openCrystal = entry<[crystal: ItemInfo, hero: DataHero]>();

export function touchCrystal(hero: DataHero) {
  const crystal = crystalOf(hero);
  if (crystal) openCrystal(crystal, hero);
  else if (canHaveCrystal(hero)) Msg.CG_SHUIJING_JIHUO(hero.id, hero.index);
  else if (HeroGear.of(hero)) Toast.show(Lang.getLangArg('达到{1}星解锁饰品', [CRYSTAL_STARS]));
}
