/*
 * Builds small pieces of interface for the pages of the game: boards to press, counters and
 * falling petals. A board's size picks its measures and its picture together, so each size in
 * `wood` needs a plank picture of the same measures in the art.
 */
import type { Button } from '../../../engine/controls/Button';
import { box, image, mark, middle, type Named, plainButton, press, several } from '../../../gamekit/kit';
import { FOLDER } from './tables';

const wood = {
  start: [340, 116, 44],
  large: [240, 88, 30],
  small: [150, 68, 26],
} as const;

/** A painted board to press on: there are three sizes. */
export const plank = <const N extends string>({
  size = 'large',
  ...props
}: Named<Button, N> & { size?: keyof typeof wood }) => {
  const [width, height, labelSize] = wood[size];
  const look = {
    labelSize,
    labelColor: '#fffbe8',
    labelStroke: 6,
    labelStrokeColor: '#7a2a3c',
    labelMargin: 14,
    labelY: -4,
  };
  // `props` comes last, so a caller's own label, width or skin wins over what the size brings.
  // With 'small' and nothing else it is plank_small.png, 150 by 68, lettered in 26.
  return plainButton(
    { skin: `${FOLDER}/Public/plank_${size}.png`, width, height, ...look, ...props } as Named<Button, N>,
    press(),
  );
};

/** How much gold or stamina there is. */
export const purse = <const N extends string>(
  name: N,
  picture: string,
  props: { left?: number; x?: number; top?: number },
) =>
  box(
    { width: 180, height: 56, ...props },
    image({ skin: `${FOLDER}/Public/purse.png` }),
    image({ skin: `${FOLDER}/Public/${picture}.png`, x: 2, y: 2, width: 52, height: 52 }),
    mark({ name, x: 56, width: 112, height: 54, fontSize: 26, stroke: 0, color: '#6b3a2c', ...middle }),
  );

/** They fall as long as the page is there: `fallingPetals(this.shown, ui.petals)` */
export const petals = (count: number) =>
  several('petals', count, (i) => image({ skin: `${FOLDER}/Public/petal${i % 3}.png`, y: -60, ghost: true }));
