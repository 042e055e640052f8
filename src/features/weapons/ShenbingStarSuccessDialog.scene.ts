import { at, box, group, growth, mark, piece, scene, skillGrid1, starRow, triumph } from '../../gamekit/kit';

export const ShenbingStarSuccessDialogScene = scene(
  'weapons/ShenbingStarSuccessDialog',
  triumph(
    '升星成功',
    560,
    box(
      { name: 'boxStars', y: 84, width: 660, height: 50 },
      box({ x: 212, scale: 1.5 }, starRow({ name: 'starBefore' })),
      piece('common/arrow_right.png', { x: 316, y: 2 }),
      box({ x: 452, scale: 1.5 }, starRow({ name: 'starNow' })),
    ),
    growth('growth', 520, { x: 76, y: 146, isDark: true }),
    group(
      'boxSkill',
      { x: 56, width: 548, height: 130 },
      skillGrid1({ name: 'skill', y: 10 }),
      mark({ name: 'txtName', ...at(112, 6, 430, 36), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
      mark({ name: 'txtDesc', ...at(112, 46, 430, 74), wrap: true, fontSize: 20 }),
    ),
  ),
);
