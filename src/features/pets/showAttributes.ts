import { Attr, type Attribute } from '../../data/Attr';
import type { AttrItem } from '../../gamekit/widgets/AttrItem';

/** As many as there are places for; `sign` stands before each value. */
export function showAttributes(places: readonly AttrItem[], attributes: readonly Attribute[], sign = '') {
  places.forEach((place, i) => {
    const attribute = attributes[i];
    place.visible = !!attribute;
    if (!attribute) return;
    place.setData(attribute);
    place.ui.txtValue.rawText = sign + Attr.getListValue(attribute);
  });
}
