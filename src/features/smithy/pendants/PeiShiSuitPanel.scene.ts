import { at, box, cells, dialog, group, heading, middle, note, piece, scene, text } from '../../../gamekit/kit';

const WIDTH = 660;
const LINE = 36;
const BOX = { width: 288, height: 108 };

const suit = <const N extends string>(name: N, x: number, y: number) =>
  group(
    name,
    { x, y, ...BOX },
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
      heading({ name: 'txtRare1', x: 54, y: 0 }),
      suit('box1', 0, 46),
      suit('box2', 300, 46),
      heading({ name: 'txtRare2', x: 54, y: 166 }),
      suit('box3', 0, 212),
      suit('box4', 300, 212),
      heading({ name: 'txtRare3', x: 54, y: 332 }),
      suit('box5', 0, 378),
      suit('box6', 300, 378),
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
