import { box, cells, image, mark, type Part, piece, rays } from '../../uikit/kit';
import { grid } from '../cells/parts';

/** A dark board on which rewards burst open under a golden title. */
export const popup = <const C extends Part[]>(...more: C) =>
  box(
    { name: 'box', width: 720, height: 640, centerX: 0, centerY: 0 },
    rays(600, { name: 'rays', x: 360, y: 118, alpha: 0.5 }),
    piece('common/panel_dark.png', { name: 'bg', left: 14, right: 14, top: 118, bottom: 60 }),
    image({ name: 'imgTitle', x: 360, y: 110, anchorX: 0.5, anchorY: 0.5 }),
    mark({ name: 'txtDesc', x: 60, y: 170, width: 600, height: 32, align: 'center', valign: 'middle' }),
    piece('common/glow.png', { name: 'iconOne', centerX: 0, width: 260, height: 260 }),
    cells(
      'panel',
      { x: 32, width: 656, columns: 5, paddingTop: 6, elastic: 60, pullsWhenFits: false, through: true },
      grid({ name: 'grid' }),
    ),
    box(
      { name: 'btnGuide', centerX: 0, bottom: 0, width: 360, height: 60 },
      mark({ text: '点击任意位置关闭', width: 360, height: 60, align: 'center', valign: 'middle', fontSize: 20 }),
    ),
    ...more,
  );
