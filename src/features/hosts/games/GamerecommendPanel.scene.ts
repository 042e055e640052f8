import {
  at,
  box,
  cells,
  entryButton,
  HEAD_ROOM,
  heading,
  image,
  piece,
  press,
  rect,
  scene,
  signButton,
} from '../../../gamekit/kit';

const WIDTH = 350;
const CELL = 142;

export const GamerecommendPanelScene = scene(
  'platform/pardomel/GamerecommendPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    rect({ name: 'shade', left: 0, right: 0, top: -200, bottom: -200, fill: '#000000', alpha: 0.6, solid: true }),
    entryButton('btnShow', 'thumb', '好游推荐', { x: 10, y: 590 }),
    box(
      { name: 'drawer', width: WIDTH, top: HEAD_ROOM + 50, height: 620, solid: true },
      piece('common/panel.png', { left: -40, right: 0, top: 0, bottom: 0 }),
      heading({ label: '好游推荐', x: 20, y: 40, width: WIDTH - 70 }),
      cells(
        'games',
        {
          x: 20,
          top: 96,
          bottom: 44,
          width: WIDTH - 56,
          cellWidth: CELL,
          cellHeight: CELL,
          spacingX: 10,
          spacingY: 10,
        },
        piece('common/row.png', { width: CELL, height: CELL }),
        image({ name: 'icon', ...at(14, 14, CELL - 28, CELL - 28) }),
        press(),
      ),
      signButton('close', { name: 'btnHide', x: WIDTH - 34, y: -12 }),
    ),
  ),
);
