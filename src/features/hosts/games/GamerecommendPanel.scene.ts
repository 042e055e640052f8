import {
  at,
  backdrop,
  box,
  cells,
  group,
  HEAD_ROOM,
  heading,
  image,
  piece,
  press,
  redDot,
  scene,
  signButton,
} from '../../../gamekit/kit';

const WIDTH = 350;
const CELL = 142;

export const GamerecommendPanelScene = scene(
  'platform/pardomel/GamerecommendPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    backdrop('#000000', { name: 'shade', alpha: 0.6, solid: true }),
    // As narrow as what else folds away at this edge.
    group(
      'btnShow',
      { x: -4, y: 506, width: 60, height: 60 },
      press(),
      piece('common/btn_round.png', { width: 60, height: 60 }),
      image({ skin: 'common/icon_thumb.png', ...at(11, 9, 38, 38) }),
      redDot({ name: 'dot', x: 38, y: -6 }),
    ),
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
