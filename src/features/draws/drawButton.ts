import type { Image } from '../../engine/Image';
import { group, type Props } from '../../engine/scene';
import { image, largeButton, mark } from '../../gamekit/kit';

/** Draws, with the price above its words: `showDrawPrice(ui.ten, skin, 10)`, `this.press(ui.ten.press, ...)`. 300 by 100. */
export const drawButton = <const N extends string>(
  name: N,
  { label, tone, ...props }: Props<Image> & { label: string; tone: 'red' | 'gold' },
) =>
  group(
    name,
    { width: 300, height: 100, ...props },
    largeButton({ name: 'press', tone, label, labelSize: 28, labelY: 13 }),
    image({ name: 'icon', y: 10, width: 38, height: 38 }),
    mark({ name: 'price', y: 9, height: 38, valign: 'middle', fontSize: 26 }),
  );
