import { Attr, type Attribute, valueIn } from '../../data/Attr';
import type { List } from '../../engine/controls/List';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { ink, lack } from '../../uikit/kit/colours';
import { attributePicture } from '../../uikit/pictures';

/** What something gives now, and how much more it would. */
export interface Bonus extends Attribute {
  more: number;
}

/** Whatever the order of the lists. Without the next one, nothing grows. */
export const bonusesOf = (now: readonly Attribute[], next: readonly Attribute[]): Bonus[] =>
  now.map(({ key, value }) => ({ key, value, more: next.length ? valueIn(next, key) - value : 0 }));

/** Before it has begun. */
export const bonusesToCome = (first: readonly Attribute[]): Bonus[] =>
  first.map(({ key, value }) => ({ key, value: 0, more: value }));

type Row = Node & { icon: Image; txtKey: Label; txtValue: Label; txtAdd: Label };

/** In red if they don't count at present. */
export const showBonuses = <R extends Row>(list: List<R>, bonuses: readonly Bonus[], isOff = false) =>
  list.show(bonuses, (row, { key, value, more }) => {
    row.icon.skin = attributePicture(key);
    row.txtKey.rawText = Attr.getKeyName(key);
    row.txtValue.rawText = Attr.getListValue({ key, value });
    row.txtValue.color = isOff ? lack : ink;
    row.txtAdd.rawText = more ? `+${Attr.formatAttrValue(key, more)}` : '';
  });
