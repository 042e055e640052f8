/*
 * Lays out the large target with the mark of the hit, the rings and the time. The pivot 269, 256
 * is the middle by which the rules count rings, so the target grows around it and the mark takes
 * the reckoned point as it is.
 */
import { at, box, image, mark, middle, scene } from '../../../gamekit/kit';

export const shejianresultPanelScene = scene(
  'shejian/shejianresultPanel',
  box(
    { name: 'box', width: 720, height: 900, centerX: 0, centerY: 0 },
    box(
      { name: 'target', x: 360, y: 400, width: 538, height: 512, pivotX: 269, pivotY: 256 },
      image({ skin: 'shejian/target.png' }),
      image({ name: 'hit', skin: 'shejian/hit.png', anchorX: 0.5, anchorY: 0.5 }),
    ),
    mark({ name: 'scoreText', ...at(60, 20, 600, 100), fontSize: 76, stroke: 12, color: '#ffe08a', ...middle }),
    mark({ name: 'timeText', ...at(60, 690, 600, 44), fontSize: 28, ...middle }),
    mark({ text: '点击任意位置关闭', ...at(60, 760, 600, 40), fontSize: 22, ...middle }),
  ),
);
