import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { itemPicture } from '../../../uikit/pictures';

/** The server tells what a minute brings; players see what comes of it in a few seconds. */
export const perFiveSeconds = (rate: number) => `${Math.ceil(rate / 12)}/5s`;

/** Items with what they bring. */
export function showRates(
  rows: readonly (Node & { icon: Image; rate: Label })[],
  rates: readonly (readonly [item: number, rate: number])[],
) {
  rows.forEach(({ icon, rate }, i) => {
    icon.skin = itemPicture(rates[i][0]);
    rate.rawText = perFiveSeconds(rates[i][1]);
  });
}
