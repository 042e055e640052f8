import {
  at,
  box,
  cells,
  image,
  lineGrids,
  mark,
  middle,
  piece,
  press,
  scene,
  smallButton,
  storyTitle,
} from '../../../gamekit/kit';

const ROW = { width: 689, height: 248 };

export const CXiuluoDiffPanelScene = scene(
  'copy/xiuluo/CXiuluoDiffPanel',
  box(
    { name: 'box', width: 720, height: 1190, centerX: 0, centerY: 0 },
    piece('common/title.png', { x: 150, y: 0, width: 420 }),
    mark({ text: '难度选择', ...at(235, 8, 250, 50), ...middle, fontSize: 34, stroke: 6 }),
    cells(
      'list',
      {
        x: 15,
        y: 92,
        width: 690,
        height: 1038,
        cellWidth: ROW.width,
        cellHeight: ROW.height,
        columns: 1,
        spacingY: 12,
        elastic: 60,
      },
      image({ name: 'imgBg', ...ROW }),
      storyTitle({ name: 'txtName', ...at(28, 26, 400, 60), valign: 'middle', fontSize: 44 }),
      lineGrids({ name: 'rewards', x: 30, y: 118, scale: 0.76, room: 480 }),
      smallButton({ name: 'btnChoose', label: '选择', x: 524, y: 166 }),
      box(
        { name: 'shade', ...at(3, 3, ROW.width - 6, ROW.height - 6), solid: true },
        press({ downscale: 1 }),
        piece('common/shade.png', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.55 }),
        piece('common/lock.png', { centerX: 0, centerY: 0, scale: 1.4 }),
      ),
    ),
    mark({ text: '选择难度后，本轮无法更改难度', ...at(60, 1142, 600, 40), ...middle, fontSize: 22 }),
  ),
);
