import type { Node } from '../../../engine/Node';
import { box, group, image, mark, middle, type Part, type Props, piece, press, several } from '../../../gamekit/kit';

const NODE = 100;

const line = () => image({ skin: 'wuhun/line_bg.png', height: 14, anchorY: 0.5 });

const star = () =>
  box(
    { width: NODE, height: NODE },
    press(),
    piece('common/glow.png', { name: 'glow', x: -45, y: -45, width: 190, height: 190 }),
    image({ name: 'frame', x: -8, y: -8, width: 116, height: 116 }),
    image({ name: 'icon', x: 21, y: 21, width: 58, height: 58 }),
    mark({ name: 'txtLv', x: 52, y: 66, width: 52, height: 32, align: 'right', fontSize: 24, color: '#ffe07a' }),
    mark({
      name: 'txtFate',
      text: '天命',
      x: -10,
      y: -36,
      width: 120,
      height: 30,
      ...middle,
      fontSize: 26,
      color: '#ffb08a',
    }),
    group(
      'plate',
      { x: -20, y: 102, width: 140, height: 36 },
      piece('common/plate.png', { width: 140, height: 34 }),
      mark({ name: 'txtName', width: 140, height: 34, ...middle, fontSize: 20 }),
    ),
  );

/** The five stars of a war soul with what joins them, 720 by 600. `showConstellation` fills it. */
export const constellation = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 720, height: 600, through: true, ...props },
    several('lines', 4, line),
    several('nodes', 5, star),
  );

type ViewIn<P> = P extends Part<infer C> ? C[keyof C] : never;
export type ConstellationView = ViewIn<ReturnType<typeof constellation<'stars'>>>;
