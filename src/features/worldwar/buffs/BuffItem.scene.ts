/*
 * Draws the strip of a buff, 176 by 58, with the icon over its left end and the value above the
 * time left.
 */
import { at, box, image, mark, piece, scene } from '../../../gamekit/kit';

export const BuffItemScene = scene(
  'copy/worldwar/BuffItem',
  box(
    { width: 176, height: 58 },
    piece('common/tip.png', at(24, 4, 152, 50)),
    image({ name: 'imgIcon', ...at(0, 0, 58, 58) }),
    mark({ name: 'txtValue', ...at(62, 4, 110, 28), valign: 'middle', fontSize: 20 }),
    mark({ name: 'txtLeftTime', ...at(62, 28, 110, 24), valign: 'middle', fontSize: 18 }),
  ),
);
