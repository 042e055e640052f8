import type { Image } from '../../engine/Image';
import * as engine from '../../engine/parts';
import { group, type Props } from '../../engine/scene';
import { button, smallButton, type Tone } from './buttons';
import { lack } from './colours';
import { stamp } from './plates';
import { mark, note } from './texts';

/** Takes a reward: `showClaim(row.claim, state)`, `this.ask(row.claim.take, ...)`. 132 by 60. */
export const claim = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 132, height: 60, ...props },
    smallButton({ name: 'take', label: '领取' }),
    stamp({ name: 'taken', label: '已领取', x: 66, y: 30, visible: false }),
  );

/** What something has cost before, struck out: `showOldPrice(row.old, 300, skin)`. */
export const oldPrice = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 132, height: 30, ...props },
    engine.image({ name: 'icon', y: 3, width: 24, height: 24 }),
    note({ name: 'price', height: 30, valign: 'middle', fontSize: 20 }),
    engine.rect({ name: 'line', y: 15, height: 2, fill: lack }),
  );

/** Buys something: `showPrice(row.buy, 300, skin)`, `this.ask(row.buy.press, ...)`. 200 by 76, or small: 132 by 60. */
export const priceButton = <const N extends string>(
  name: N,
  { tone = 'gold', small = false, ...props }: Props<Image> & { tone?: Tone; small?: boolean },
) => {
  const [width, height, icon] = small ? [132, 60, 32] : [200, 76, 40];
  return group(
    name,
    { width, height, ...props },
    (small ? smallButton : button)({ name: 'press', tone, width }),
    engine.image({ name: 'icon', y: (height - 6 - icon) / 2, width: icon, height: icon }),
    mark({ name: 'price', height: height - 6, valign: 'middle', fontSize: small ? 22 : 26 }),
  );
};
