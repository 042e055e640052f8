import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Wording } from '../../engine/text/written';
import { cream } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import { centerRow } from '../../uikit/places';

interface Parts extends Node {
  icon: Image;
  price: Label;
}

/** What another draw costs, on a `drawButton`. */
export function showDrawPrice({ icon, price, width }: Parts, skin: string, count: number, color: string = cream) {
  icon.visible = true;
  icon.skin = skin;
  price.rawText = `×${numberFix(count)}`;
  price.color = color;
  centerRow([icon, price], width, 6);
}

/** Nothing at all. */
export function showFreeDraw({ icon, price, width }: Parts, words: Wording) {
  icon.visible = false;
  price.text = words;
  price.color = '#9dffc4';
  centerRow([price], width);
}
