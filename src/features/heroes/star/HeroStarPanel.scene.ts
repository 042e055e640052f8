/*
 * Lays out the raising of a hero's stars in two boxes of the same size: one compares the present
 * stars with the next and holds the materials and buttons, the other is for a hero at the highest
 * star. Both start at the same corner, so one has to be hidden while the other shows. Small
 * builders make the repeated rows and cells.
 */
import {
  at,
  box,
  button,
  costLine,
  group,
  heading,
  inset,
  materialSlot,
  middle,
  note,
  piece,
  scene,
  several,
  skillGrid,
  smallButton,
  starRow,
  storyTitle,
  text,
} from '../../../gamekit/kit';

const line = { height: 38, valign: 'middle' } as const;
/**
 * One row with a label, the present value, an arrow and the next value. txtNow reaches from 118 to
 * 276, beneath arrow and txtNext, so a long value has room only while those two are hidden. The
 * const type parameter keeps the name a literal type.
 */
const grows = <const N extends string>(name: N, label: string, y: number) =>
  group(
    name,
    { x: 46, y, width: 280, height: 38 },
    note({ name: 'txtName', text: label, width: 112, fontSize: 22, ...line }),
    text({ name: 'txtNow', x: 118, width: 158, fontSize: 24, ...line }),
    piece('common/arrow_right.png', { name: 'arrow', x: 174, y: 8, width: 24, height: 22 }),
    text({ name: 'txtNext', x: 208, width: 70, fontSize: 24, color: '#2f8a5b', ...line }),
  );

/**
 * Both the width of a cell and the distance to the next: five take 345, from 336 to 681, just
 * inside the inset that ends at 684.
 */
const STEP = 69;
const empowerment = (i: number) =>
  box(
    { x: i * STEP, width: STEP, height: 90 },
    skillGrid({ name: 'skill', x: 6, scale: 0.64 }),
    note({ name: 'txtLock', y: 60, width: STEP, height: 26, ...middle, fontSize: 16, color: '#c8402f' }),
  );

/**
 * Cells of 70 every 76 leave gaps of 6; the fourth ends at 298, within the 304 of boxSkills.
 */
const upgraded = (i: number) =>
  box(
    { x: i * 76, width: 70, height: 100 },
    skillGrid({ name: 'skill', scale: 0.78 }),
    note({ name: 'txtState', y: 70, width: 70, height: 26, ...middle }),
  );

/**
 * boxOne, boxSkills and boxEmpower share the area of the right inset and overlap, so one of them
 * can be shown at a time. The three material slots stand 122 apart, at 136, 258 and 380.
 */
export const HeroStarPanelScene = scene(
  'heroSystem/star/HeroStarPanel',
  box(
    { name: 'boxStar', width: 720, height: 424, through: true },
    box({ x: 236, y: 36, scale: 1.5 }, starRow({ name: 'starNow' })),
    piece('common/arrow_right.png', { x: 340, y: 34 }),
    box({ x: 486, y: 36, scale: 1.5 }, starRow({ name: 'starNext' })),
    inset(36, 76, 288, 128),
    grows('rowLv', '等级上限：', 82),
    grows('rowAttr', '属性提升：', 121),
    grows('rowGrade', '品阶上限：', 160),
    inset(332, 76, 352, 128),
    note({ name: 'txtSkill', x: 344, y: 82, width: 328, height: 26, fontSize: 20, align: 'center' }),
    group(
      'boxOne',
      { x: 392, y: 110, width: 232, height: 88 },
      skillGrid({ name: 'before' }),
      piece('common/arrow_right.png', { x: 96, y: 28 }),
      skillGrid({ name: 'after', x: 144 }),
    ),
    group('boxSkills', { x: 356, y: 106, width: 304, height: 96 }, several('places', 4, upgraded)),
    group('boxEmpower', { x: 336, y: 112, width: 5 * STEP, height: 90 }, several('places', 5, empowerment)),
    heading({ label: '升星材料', x: 110, y: 212, width: 380 }),
    several('slots', 3, (i, name) => materialSlot(name, { x: 136 + 122 * i, y: 258 })),
    costLine({ name: 'fruit', x: 530, y: 212, showsHeld: true }),
    button({ name: 'btnUp', label: '升星', tone: 'jade', x: 504, y: 256, width: 180 }),
    smallButton({ name: 'btnStand', label: '前往神将阁', tone: 'blue', x: 504, y: 340, width: 180 }),
  ),
  box(
    { name: 'boxMax', width: 720, height: 424, through: true },
    storyTitle({ text: '恭喜您，毕业了！', ...at(0, 60, 720, 64), ...middle, fontSize: 48, color: '#ffe07a' }),
    box({ name: 'boxStars', x: 360, y: 146, scale: 2 }, starRow({ name: 'starMax' })),
    text({ name: 'txtMax', text: '（武将已达到最高星级）', ...at(0, 206, 720, 40), ...middle, fontSize: 24 }),
    group(
      'boxLast',
      { x: 126, y: 226, width: 468, height: 88 },
      several('cells', 5, () => skillGrid({})),
    ),
  ),
);
