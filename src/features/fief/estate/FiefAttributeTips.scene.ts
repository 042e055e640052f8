import { at, dialog, gain, heading, list, note, piece, scene, text } from '../../../gamekit/kit';

const WIDTH = 560;
const LINE = 54;

const lines = <const N extends string>(name: N, y: number, count: number) =>
  list(
    { name, ...at(44, y, WIDTH - 88, LINE * count), cellWidth: WIDTH - 88, cellHeight: LINE, pullsWhenFits: false },
    piece('common/row.png', { y: 3, width: WIDTH - 88, height: LINE - 6 }),
    note({ name: 'txtKey', ...at(20, 0, 250, LINE), valign: 'middle', fontSize: 22 }),
    text({ name: 'txtVal', ...at(270, 0, 182, LINE), align: 'right', valign: 'middle', color: gain }),
  );

export const FiefAttributeTipsScene = scene(
  'fief/FiefAttributeTips',
  dialog(
    '封地属性',
    WIDTH,
    600,
    heading({ label: '封地产出', x: 40, y: 70 }),
    lines('output', 118, 4),
    heading({ label: '封地加成', x: 40, y: 346 }),
    lines('bonus', 394, 3),
  ),
);
