import { GridPreset } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import {
  allButton,
  at,
  box,
  button,
  campFilter,
  campSign,
  cells,
  costLine,
  dialog,
  emptyState,
  figure,
  image,
  inset,
  mark,
  middle,
  piece,
  press,
  scene,
  several,
  signButton,
  starRow,
} from '../../gamekit/kit';

const SIDES = [4, 308];

export const OriginZhihuanPanelScene = scene(
  'origin/OriginZhihuanPanel',
  dialog(
    '武将置换',
    680,
    1080,
    box(
      { x: 38, y: 62, width: 604, height: 420, clip: true },
      image({ skin: 'origin/zhihuan_bg.jpg', width: 604, height: 420 }),
      piece('common/btn_swap.png', { x: 268, y: 200, width: 68, height: 68 }),
      several('sides', 2, (i) =>
        box(
          { x: SIDES[i], width: 292, height: 420, solid: true },
          press(),
          box({ name: 'light', x: 146, y: 330 }),
          figure({ name: 'hero', x: 146, y: 352 }),
          mark({
            name: 'unknown',
            text: '?',
            ...at(76, 150, 140, 180),
            ...middle,
            fontSize: 150,
            color: '#ffe07a',
            stroke: 14,
          }),
          campSign('camp', { x: 12, y: 10, scale: 0.8 }),
          mark({ name: 'txtName', ...at(62, 12, 222, 40), ...middle, fontSize: 28 }),
          mark({ name: 'txtLv', ...at(62, 50, 222, 32), ...middle, fontSize: 24 }),
          box({ x: 146, y: 368, scale: 1.2 }, starRow({ name: 'stars' })),
        ),
      ),
    ),
    signButton('help', { name: 'btnHelp', x: 42, y: 502 }),
    signButton('info', { name: 'btnAttributes', x: 578, y: 502 }),
    box(
      { name: 'boxSwap', ...at(120, 490, 440, 92), through: true },
      costLine({ name: 'cost', showsHeld: true, x: 10, y: 26 }),
      button({ name: 'btnZhihuan', label: '置换', tone: 'gold', x: 220, y: 10 }),
    ),
    box(
      { name: 'boxKeep', ...at(120, 490, 440, 92), through: true },
      button({ name: 'btnCancel', label: '取消', tone: 'blue', y: 10 }),
      button({ name: 'btnSave', label: '保存', tone: 'jade', x: 230, y: 10 }),
    ),
    allButton('btnAll', { x: 165, y: 590 }),
    campFilter('camps', { x: 235, y: 590 }, 1, 2, 3, 4),
    inset(32, 660, 616, 374),
    cells(
      'list',
      {
        ...at(40, 666, 600, 362),
        cellWidth: 110,
        cellHeight: 110,
        columns: 5,
        spacingX: 9,
        spacingY: 15,
        paddingTop: 14,
        paddingBottom: 14,
        paddingLeft: 7,
      },
      ...cellLayers(GridPreset.HERO2),
    ),
    emptyState('empty', '没有合适的武将', { x: 140, y: 760 }),
  ),
);
