import { GridType } from '../../../data/GridPreset';
import { ItemConst } from '../../../data/ItemConst';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { Lang } from '../../../uikit/panel';
import { betterGear } from '../equip/betterGear';
import { carriedBy, hasWeapons, isWeaponPlaceShown } from './carriedWeapon';
import { CRYSTAL_STARS, canHaveCrystal } from './crystalPlace';

export const CRYSTAL = ItemConst.EQUIP_SUBTYPE_SHUIJIN;
/** `args` of equipment: a light that plays on it. */
const LIGHT = 3;
const grid = (name: string) => `res/image/com/grid/${name}.png`;

/** An empty place shows what belongs there. */
export function showEmptySlot(cell: Grid, slot: number, isLocked = false) {
  cell.setData(undefined);
  cell.setGridBg(grid('image_gridBgGray'));
  cell.setCenter(true, grid(isLocked ? 'image_lock1' : `image_equip${slot}`));
}

/** Something can be put there. */
export function showOpenSlot(cell: Grid) {
  cell.setData(undefined);
  cell.setGridBg(grid('image_gridBgKong'));
  cell.setCenter(true, grid('cm_icon_jia'));
}

export function showGear({ txtLv }: { txtLv: Node }, slots: readonly Grid[], hero: DataHero) {
  const gear = HeroGear.of(hero);
  const better = betterGear(hero);
  slots.forEach((cell, i) => {
    const slot = i + 1;
    const worn = gear?.equips.get(slot);
    const level = gear?.strengthenLvs[i] ?? 0;
    if (worn) cell.setItemData(worn);
    else showEmptySlot(cell, slot, slot === CRYSTAL && hero.star < CRYSTAL_STARS);
    const light = worn?.equip[0]?.args[LIGHT];
    if (light) cell.playMagic(light);
    if (level > 0) cell.setBottomText(`+${level}`);
    cell.showCountBg(level > 0);
    cell.showRedPoint(slot === CRYSTAL ? canHaveCrystal(hero) : better.has(slot));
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
