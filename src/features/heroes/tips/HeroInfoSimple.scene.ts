import { GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  grid,
  heroAttributes,
  heroSkills,
  image,
  inset,
  note,
  piece,
  scene,
  starRow,
  text,
  tip,
} from '../../../gamekit/kit';

const HEAD = GridType.GRID_TYPE2 | GridType.GRID_TYPE3 | GridType.GRID_TYPE9;

/** Who a hero is, at the top of a tip: 560 wide. */
export const tipHead = () =>
  [
    grid({ name: 'head', x: 36, y: 38, type: HEAD }),
    text({ name: 'txtName', x: 164, y: 36, height: 40, valign: 'middle', fontSize: 30 }),
    image({ name: 'weightLv', y: 38, width: 68, height: 38 }),
    image({ name: 'imgJob', y: 36, width: 42, height: 42 }),
    note({ name: 'txtGrade', text: '品阶', ...at(164, 80, 60, 34), valign: 'middle', fontSize: 20 }),
    starRow({ name: 'pinjie', x: 228, y: 83 }),
    piece('common/icon_power.png', { name: 'iconPower', x: 164, y: 114, width: 36, height: 36 }),
    text({ name: 'txtZdl', ...at(206, 114, 240, 36), valign: 'middle', fontSize: 28, color: '#b8661b' }),
  ] as const;

export const HeroInfoSimpleScene = scene(
  'heroSystem/HeroInfoSimple',
  tip(
    600,
    420,
    ...tipHead(),
    box(
      { name: 'more', width: 600, height: 420, through: true },
      heroAttributes('attributes', { x: 36, y: 174, width: 540 }),
      inset(30, 228, 540, 156),
      box({ x: 30, y: 246 }, heroSkills('skills', { width: 540 })),
    ),
  ),
);
