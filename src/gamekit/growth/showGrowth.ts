import { Attr, type Attribute, valueIn } from '../../data/Attr';
import type { List } from '../../engine/controls/List';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Wording } from '../../engine/text/written';
import { attributePicture } from '../../uikit/pictures';

/** Without `next`, or with the same, it stays as it is. */
export interface Growth {
  name: Wording;
  now: string | number;
  next?: string | number;
  icon?: string;
}

type Row = Node & { icon: Image; txtKey: Label; txtNow: Label; arrow: Node; txtNext: Label };

/** `showGrowth(ui.growth, [{ name: '等级上限', now: 60, next: 80 }, ...attributeGrowth(hero.attrs, preview.attr)])` */
export function showGrowth<R extends Row>(list: List<R>, lines: readonly Growth[]) {
  list.height = lines.length * list.cellHeight;
  list.show(lines, (row, { name, now, next, icon = '' }) => {
    row.icon.skin = icon;
    row.txtKey.text = name;
    row.txtNow.rawText = now;
    row.arrow.visible = row.txtNext.visible = next !== undefined && next !== now;
    row.txtNext.rawText = next ?? '';
  });
}

/** Attributes before and after, whatever their order. What is new grows from nothing. */
export const attributeGrowth = (now: readonly Attribute[], next: readonly Attribute[] = []): Growth[] =>
  (next.length ? next : now).map(({ key, value }) => ({
    name: Attr.getKeyName(key),
    icon: attributePicture(key),
    now: Attr.formatAttrValue(key, valueIn(now, key)),
    next: next.length ? Attr.formatAttrValue(key, value) : undefined,
  }));

/** One attribute in whole numbers, under a name of its own. */
export const growthOf = (
  name: Wording,
  key: number,
  now: readonly Attribute[],
  next: readonly Attribute[],
): Growth => ({
  name,
  icon: attributePicture(key),
  now: Math.round(valueIn(now, key)),
  next: Math.round(valueIn(next, key)),
});
