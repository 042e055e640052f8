import {
  at,
  box,
  button,
  cells,
  cellsOf,
  costLine,
  gain,
  group,
  heading,
  image,
  mark,
  middle,
  note,
  piece,
  press,
  scene,
  several,
  smallButton,
  stamp,
  text,
} from '../../../gamekit/kit';

const JOB = { width: 112, height: 150 };
const BONUS = { width: 290, height: 44 };

export const UnionDunJiaPanelScene = scene(
  'union/UnionDunJiaPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    cells(
      'jobs',
      { width: 608, height: JOB.height, ...cellsOf(JOB.width, JOB.height, 5), spacingX: 12, pullsWhenFits: false },
      press(),
      piece('common/row.png', JOB),
      piece('common/row_on.png', { name: 'chosen', ...JOB }),
      image({ name: 'icon', ...at(27, 12, 58, 58) }),
      several('steps', 8, (i) => image(at(16 + (i % 4) * 20, 74 + Math.floor(i / 4) * 20, 20, 20))),
      mark({ name: 'txtLv', ...at(0, 117, JOB.width, 28), ...middle, fontSize: 20 }),
    ),
    image({ skin: 'unionTec/ghkj_BG2.png', ...at(0, 162, 608, 310) }),
    image({ name: 'imgJob', ...at(189, 178, 230, 290) }),
    smallButton({ name: 'btnReset', label: '重置', tone: 'blue', x: 462, y: 178 }),
    piece('common/row.png', { ...at(0, 482, 608, 294) }),
    heading({ name: 'txtTitle', x: 24, y: 494, width: 560 }),
    cells(
      'attrs',
      { x: 14, y: 544, width: 588, height: 184, ...cellsOf(BONUS.width, BONUS.height, 2), pullsWhenFits: false },
      image({ name: 'icon', ...at(4, 4, 36, 36) }),
      note({ name: 'txtKey', ...at(44, 0, 110, BONUS.height), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtValue', ...at(162, 0, 58, BONUS.height), valign: 'middle', fontSize: 21 }),
      text({ name: 'txtNext', ...at(222, 0, 68, BONUS.height), valign: 'middle', fontSize: 19, color: gain }),
    ),
    group(
      'prices',
      { ...at(0, 728, 608, 44) },
      costLine({ name: 'first', x: 90, y: 0, showsHeld: true }),
      costLine({ name: 'second', x: 350, y: 0, showsHeld: true }),
    ),
    stamp({ name: 'done', label: '等级已达上限', x: 304, y: 744, width: 240 }),
    button({ name: 'btnDo', label: '激活', tone: 'jade', x: 194, y: 792, width: 220 }),
  ),
);
