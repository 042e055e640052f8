import { image, mark, piece, rect, scene } from '../../uikit/kit';

export const HeadScene = scene(
  'grid/Head',
  image({ name: 'ring', skin: 'common/ring.png', x: -15, y: -15, width: 140, height: 140, visible: false }),
  piece('common/head_empty.png', { name: 'imgBg', width: 110, height: 110 }),
  rect({ name: 'disc', x: 8, y: 8, width: 94, height: 94, radius: 47 }),
  // A little lower than the disc: what is highest would lie under the ring.
  image({ name: 'head', x: 10, y: 12, width: 90, height: 90 }),
  image({ name: 'flag', centerX: 0, width: 96, height: 112, visible: false }),
  image({ name: 'border', x: -15, y: -15, width: 140, height: 140 }),
  image({ name: 'imgLight', skin: 'grid/head_on.png', x: -20, y: -20, width: 150, height: 150, visible: false }),
  piece('common/level.png', { name: 'badge', x: -6, y: -6, width: 46, height: 46, visible: false }),
  mark({ name: 'txtBadge', x: -3, y: -6, width: 40, height: 46, align: 'center', valign: 'middle', fontSize: 20 }),
  mark({ name: 'txtLv', x: 15, y: 80, width: 80, height: 28, align: 'center', valign: 'middle', fontSize: 22 }),
);
