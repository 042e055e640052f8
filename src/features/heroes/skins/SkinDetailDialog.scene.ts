import { at, bonuses, box, dialog, heroStand, mark, middle, scene, text } from '../../../gamekit/kit';

export const SkinDetailDialogScene = scene(
  'skin/SkinDetailDialog',
  dialog(
    '时装',
    620,
    880,
    heroStand({ name: 'stand', x: 26, y: 56, width: 568, height: 560, headroom: 90 }),
    mark({ name: 'txtName', ...at(110, 74, 400, 56), ...middle, fontSize: 36, color: '#ffe9b8' }),
    text({ name: 'txtSkinDes', ...at(60, 632, 500, 64), align: 'center', valign: 'middle', wrap: true, fontSize: 24 }),
    box({ name: 'boxDes', x: 30, y: 710, width: 560, height: 110 }, bonuses('attrs', { x: 24, height: 92 })),
  ),
);
