import { image, mark, piece, rect, scene } from '../../uikit/kit';

// Whatever grows out of a frame stays within the head's own 110 by 110, but for a leaf's tip.
export const HeadScene = scene(
  'grid/Head',
  image({ name: 'ring', skin: 'common/ring.png', x: -7, y: -7, width: 124, height: 124, visible: false }),
  piece('common/head_empty.png', { name: 'imgBg', x: 7, y: 7, width: 96, height: 96 }),
  rect({ name: 'disc', x: 14, y: 14, width: 82, height: 82, radius: 41 }),
  // A little lower than the disc: what is highest would lie under the ring.
  image({ name: 'head', x: 16, y: 18, width: 78, height: 78 }),
  image({ name: 'flag', centerX: 0, width: 96, height: 112, visible: false }),
  image({ name: 'border', x: -5, y: -5, width: 120, height: 120 }),
  image({ name: 'imgLight', skin: 'grid/head_on.png', x: -10, y: -10, width: 130, height: 130, visible: false }),
  piece('common/level.png', { name: 'badge', x: -3, y: -3, width: 44, height: 44, visible: false }),
  mark({ name: 'txtBadge', x: -1, y: -3, width: 40, height: 44, align: 'center', valign: 'middle', fontSize: 20 }),
  mark({ name: 'txtLv', x: 15, y: 78, width: 80, height: 28, align: 'center', valign: 'middle', fontSize: 21 }),
);
