import type { Image } from '../../engine/Image';
import { image } from '../../engine/parts';
import { group, type Props } from '../../engine/scene';
import { largeButton } from '../../uikit/kit/buttons';
import { mark } from '../../uikit/kit/texts';

/** Draws, with the price above its words: `showDrawPrice(ui.ten, skin, 10)`, `this.press(ui.ten.press, ...)`. 100 high. */
export const drawButton = <const N extends string>(
  name: N,
  { label, tone, width = 300, ...props }: Props<Image> & { label: string; tone: 'red' | 'gold' },
) =>
  group(
    name,
    { width, height: 100, ...props },
    largeButton({ name: 'press', tone, label, width, labelSize: 28, labelY: 13 }),
    image({ name: 'icon', y: 10, width: 38, height: 38 }),
    mark({ name: 'price', y: 9, height: 38, valign: 'middle', fontSize: 26 }),
  );
