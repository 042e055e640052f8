import {
  at,
  box,
  campSign,
  dialog,
  heading,
  inkSoft,
  middle,
  note,
  piece,
  rows,
  several,
  text,
} from '../../../gamekit/kit';

const WIDTH = 660;

/** What the camps of a line-up are good for: in all, under a condition, and by their numbers. */
export const bonusBoard = (condition: string, byNumber: string) =>
  dialog(
    '阵法',
    WIDTH,
    960,
    several('camps', 6, (i) =>
      box(
        { x: 44 + i * 98, y: 74 },
        piece('common/cell_empty.png', { width: 84, height: 84 }),
        campSign('sign', { x: 12, y: 8 }),
      ),
    ),
    heading({ label: '阵法光环', x: 90, y: 172 }),
    note({ text: condition, ...at(60, 212, 540, 28), ...middle }),
    several('totals', 6, (i) =>
      text({ ...at(46 + (i % 2) * 290, 246 + (i >> 1) * 36, 280, 34), valign: 'middle', color: inkSoft }),
    ),
    text({ name: 'txtByNumber', text: byNumber, ...at(40, 366, 580, 40), ...middle, fontSize: 24 }),
    rows(
      'bonuses',
      { x: 40, top: 418, bottom: 46, width: 580, rowHeight: 56, spacingY: 6 },
      piece('common/tick.png', { name: 'dian', x: 14, y: 14, width: 32, height: 28 }),
      text({ name: 'at', ...at(56, 0, 200, 56), valign: 'middle', fontSize: 20 }),
      text({ name: 'attrs', ...at(262, 0, 306, 56), valign: 'middle', fontSize: 20 }),
    ),
  );
