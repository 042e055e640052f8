import type { Node } from '../../engine/Node';
import { box } from '../../engine/parts';
import type { Held, Part } from '../../engine/scene';
import { piece, rays } from '../../uikit/kit/frames';
import { middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';

const TOP = 110;
const BOTTOM = 64;

/**
 * Something has succeeded: a golden title between rays of light, over a dark board. Its content stands from the board's top
 * left corner, 660 wide; leave 70 at the top. `celebrate` brings it to life. It has the names box, rays and board.
 */
export const triumph = <const C extends Part[]>(
  title: string,
  height: number,
  ...content: C
): Part<Held<C> & { box: Node; rays: Node; board: Node }> =>
  ({
    ...box(
      { name: 'box', width: 720, height: height + TOP + BOTTOM, centerX: 0, centerY: -30 },
      rays(760, { name: 'rays', x: 360, y: TOP, alpha: 0.6 }),
      box(
        { name: 'board', x: 30, y: TOP, width: 660, height },
        piece('common/panel_dark.png', { left: 0, right: 0, top: 0, bottom: 0 }),
        ...content,
      ),
      mark({
        text: title,
        y: TOP - 56,
        width: 720,
        height: 100,
        ...middle,
        fontSize: 66,
        color: '#ffe07a',
        stroke: 14,
        strokeColor: '#8b2113',
      }),
      mark({ text: '点击任意位置关闭', bottom: 0, width: 720, height: 40, ...middle, fontSize: 20 }),
    ),
    kind: 'dialog',
  }) as unknown as Part<Held<C> & { box: Node; rays: Node; board: Node }>;
