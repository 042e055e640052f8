import { at, box, cells, dialog, heading, middle, note, piece, scene, several, text } from '../../../gamekit/kit';

const WIDTH = 660;
const LINE = 36;
const BOX = { width: 288, height: 108 };

const STEP = 166;
const suit = (i: number) =>
  box(
    { x: 300 * (i % 2), y: 46 + STEP * Math.floor(i / 2), ...BOX },
    piece('common/row.png', BOX),
    text({ name: 'txtAttr', ...at(14, 10, 260, 34), ...middle, fontSize: 24 }),
    note({ name: 'txtDes', ...at(14, 46, 260, 54), ...middle, wrap: true, fontSize: 18 }),
  );

export const PeiShiSuitPanelScene = scene(
  'smithy/peishi/PeiShiSuitPanel',
  dialog(
    '佩玉加成',
    WIDTH,
    800,
    piece('common/inset.png', { name: 'ground', ...at(36, 62, 588, 60) }),
    cells(
      'list',
      { x: 56, y: 74, width: 548, height: LINE, cellWidth: 264, cellHeight: LINE, columns: 2, spacingX: 20 },
      note({ name: 'txtKey', ...at(0, 0, 150, LINE), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtValue', ...at(154, 0, 110, LINE), valign: 'middle' }),
    ),
    box(
      { name: 'boxSuits', x: 36, y: 130, width: 588, height: 498 },
      several('headings', 3, (i) => heading({ x: 54, y: STEP * i })),
      several('suits', 6, suit),
    ),
    note({
      name: 'txtEnd',
      text: '镶嵌佩玉时，优先激活高品质的佩玉套装加成',
      ...at(40, 640, WIDTH - 80, 34),
      ...middle,
      fontSize: 20,
    }),
  ),
);
