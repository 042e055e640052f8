import { GridType } from '../../../data/GridPreset';
import { ItemConst } from '../../../data/ItemConst';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { betterGear } from '../../../gamekit/bags/betterGear';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { showWornPiece } from '../../../gamekit/cells/gearSlots';
import { carriedBy, hasWeapons, isWeaponPlaceShown } from '../../../gamekit/heroes/carriedWeapon';
import { Lang } from '../../../uikit/panel';
import { CRYSTAL_STARS, canHaveCrystal } from './crystalPlace';

export const CRYSTAL = ItemConst.EQUIP_SUBTYPE_SHUIJIN;

export function showGear({ slots, txtLv }: { slots: readonly Grid[]; txtLv: Node }, hero: DataHero) {
  const gear = HeroGear.of(hero);
  const better = betterGear(hero);
  slots.forEach((cell, i) => {
    const slot = i + 1;
    const level = gear?.strengthenLvs[i] ?? 0;
    showWornPiece(cell, slot, gear?.equips.get(slot), slot === CRYSTAL && hero.star < CRYSTAL_STARS);
    if (level > 0) cell.setBottomText(`+${level}`);
    cell.showCountBg(level > 0);
    cell.showBetter(slot === CRYSTAL ? canHaveCrystal(hero) : better.has(slot));
  });
  txtLv.visible = !!gear && !gear.equips.has(CRYSTAL) && hero.star < CRYSTAL_STARS;
}

type WeaponPlace = Node & { icon: Image; boxShenb: Grid; shenbingLvtxt: Label; redShenb: Node };

export function showWeapon(place: WeaponPlace, hero: DataHero) {
  const { icon, boxShenb, shenbingLvtxt, redShenb } = place;
  const { weapon, isRed } = carriedBy(hero);
  place.visible = isWeaponPlaceShown();
  // The rarest have a picture of their own, and what is less rare than that has theirs, too.
  icon.skin = `heroSystem/icon_shenbing${weapon ? weapon.rare - 4 || 3 : 0}.png`;
  boxShenb.visible = !!weapon && hasWeapons();
  boxShenb.setType(GridType.GRID_TYPE2);
  boxShenb.setItemData(weapon);
  shenbingLvtxt.rawText = weapon?.lv ? Lang.getLangArg('{1}级', [weapon.lv]) : '';
  redShenb.visible = isRed;
}
