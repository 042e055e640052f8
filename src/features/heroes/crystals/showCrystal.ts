import { Attr, type Attribute } from '../../../data/Attr';
import type { List } from '../../../engine/controls/List';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { ItemInfo } from '../../../net/records';
import { rarityInk } from '../../../uikit/kit/colours';
import { attributePicture } from '../../../uikit/pictures';
import { LINE } from './sizes';

interface Card {
  cell: Grid;
  txtName: Label;
  attributes: List<Node & { icon: Image; txtKey: Label; txtValue: Label; txtHidden: Label }>;
}

const MOST = 4;
/** `args` of a crystal: it can rise no further. */
const AT_TOP = 0;

export const attributesOf = (crystal: ItemInfo): readonly Attribute[] => crystal.equip[0]?.attr.slice(0, MOST) ?? [];
export const isAtTop = (crystal: ItemInfo) => !!crystal.equip[0]?.args[AT_TOP];

/** How much less room there is below crystals than for four attributes. */
export const roomLeft = (...crystals: readonly (ItemInfo | undefined)[]) =>
  LINE * (MOST - Math.max(...crystals.map((crystal) => (crystal ? attributesOf(crystal).length : 0))));

/** Until it is decided which attributes it will have, they are `hidden`. */
export function showCrystal({ cell, txtName, attributes }: Card, crystal: ItemInfo, isHidden = false) {
  cell.setItemData(crystal);
  txtName.text = crystal.name;
  txtName.color = rarityInk[crystal.rare] ?? rarityInk[0];
  const shown = attributesOf(crystal);
  attributes.height = shown.length * attributes.cellHeight;
  attributes.show(shown, (row, attribute) => {
    const value = Attr.getListValue(attribute);
    row.icon.visible = row.txtKey.visible = row.txtValue.visible = !isHidden;
    row.txtHidden.visible = isHidden;
    row.icon.skin = attributePicture(attribute.key);
    row.txtKey.rawText = Attr.getKeyName(attribute.key);
    row.txtValue.rawText = value && `+${value}`;
  });
}
