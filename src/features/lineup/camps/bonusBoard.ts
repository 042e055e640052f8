import { at, campSign, dialog, heading, inkSoft, middle, note, piece, rows, text } from '../../../gamekit/kit';

const WIDTH = 660;
const total = <const N extends string>(name: N, i: number) =>
  text({ name, ...at(46 + (i % 2) * 290, 246 + Math.floor(i / 2) * 36, 280, 34), valign: 'middle', color: inkSoft });
const place = <const N extends string>(name: N, i: number) =>
  [
    piece('common/cell_empty.png', { x: 44 + i * 98, y: 74, width: 84, height: 84 }),
    campSign(name, { x: 56 + i * 98, y: 82 }),
  ] as const;

/** What the camps of a line-up are good for: in all, under a condition, and by their numbers. */
export const bonusBoard = (condition: string, byNumber: string) =>
  dialog(
    '阵法',
    WIDTH,
    960,
    ...place('camp1', 0),
    ...place('camp2', 1),
    ...place('camp3', 2),
    ...place('camp4', 3),
    ...place('camp5', 4),
    ...place('camp6', 5),
    heading({ label: '阵法光环', x: 90, y: 172 }),
    note({ text: condition, ...at(60, 212, 540, 28), ...middle }),
    total('txtAttr0', 0),
    total('txtAttr1', 1),
    total('txtAttr2', 2),
    total('txtAttr3', 3),
    total('txtAttr4', 4),
    total('txtAttr5', 5),
    text({ name: 'txtByNumber', text: byNumber, ...at(40, 366, 580, 40), ...middle, fontSize: 24 }),
    rows(
      'bonuses',
      { x: 40, top: 418, bottom: 46, width: 580, rowHeight: 56, spacingY: 6 },
      piece('common/tick.png', { name: 'dian', x: 14, y: 14, width: 32, height: 28 }),
      text({ name: 'at', ...at(56, 0, 200, 56), valign: 'middle', fontSize: 20 }),
      text({ name: 'attrs', ...at(262, 0, 306, 56), valign: 'middle', fontSize: 20 }),
    ),
  );
