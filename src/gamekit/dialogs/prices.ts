import type { Image } from '../../engine/Image';
import type { Label } from '../../engine/text/Label';
import { gold, lack } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';

interface PriceView {
  icon: Image;
  count: Label;
}

/** How many somebody can pay who has so much. */
export const mostFor = (held: number, price: number, limit: number) =>
  price > 0 ? Math.min(limit, Math.floor(held / price)) : limit;

/** What the player has, and what it costs; red if that is not enough. */
export function showCost({ count }: PriceView, held: number, cost: number) {
  count.rawText = `${numberFix(held)}/${numberFix(cost)}`;
  count.color = held < cost ? lack : gold;
}
