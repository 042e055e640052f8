import { CAMPS } from '../../../data/camps';
import { GridType } from '../../../data/GridPreset';
import {
  allButton,
  at,
  BEYOND,
  box,
  campFilter,
  cells,
  freesPicture,
  grid,
  image,
  largeButton,
  mark,
  middle,
  piece,
  scene,
  signButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';

const { GRID_TYPE2, GRID_TYPE3 } = GridType;
const PAPER = 560;

export const DiLaoTeamPanelScene = scene(
  'copy/dilao/DiLaoTeamPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'dilao/yingxiongchuzhan_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    titleBar(),
    storyTitle({ text: '出阵武将', fontSize: 40, ...at(160, 14, 400, 60), ...middle }),
    signButton('info', { name: 'btnInfo', x: 640, y: 14 }),
    mark({ text: '本副本只能上阵5个单独出战的武将', ...at(60, 104, 600, 34), ...middle }),
    box({ name: 'field', width: 720, height: 480, bottom: PAPER, through: true }),
    box(
      { left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: -20, right: -20, top: 0, bottom: -BEYOND }),
      allButton('btnAll', { x: 84, y: 22 }),
      campFilter('camps', { x: 154, y: 22 }, ...CAMPS),
      cells(
        'list',
        {
          left: 34,
          right: 34,
          top: 96,
          bottom: 136,
          cellWidth: 118,
          cellHeight: 118,
          columns: 5,
          spacingX: 15,
          spacingY: 10,
        },
        grid({ name: 'cell', x: 4, y: 4, type: GRID_TYPE2 | GRID_TYPE3 }),
      ),
      signButton('back', { name: 'btnBack', x: 34, bottom: 30 }),
      largeButton({ name: 'btnSave', label: '保存', x: 210, bottom: 20 }),
    ),
  ),
);
