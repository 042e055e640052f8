import { GridType } from '../../../data/GridPreset';
import { box, grid, growth, piece, scene, skillGrid, triumph } from '../../../gamekit/kit';

const HEAD = GridType.GRID_TYPE2 | GridType.GRID_TYPE3;

export const HeroStarSuccessDialogScene = scene(
  'heroSystem/star/HeroStarSuccessDialog',
  triumph(
    '升星成功',
    570,
    box(
      { name: 'boxHeroes', y: 72, width: 660, height: 130 },
      grid({ name: 'before', x: 170, y: 8, type: HEAD }),
      piece('common/arrow_right.png', { x: 308, y: 44 }),
      grid({ name: 'after', x: 380, y: 8, type: HEAD }),
    ),
    growth('growth', 500, { x: 80, y: 216, isDark: true }),
    box(
      { name: 'boxSkill', y: 374, width: 660, height: 170 },
      skillGrid({ name: 'skill1', x: 188, y: 20 }),
      piece('common/arrow_right.png', { name: 'arrow', x: 308, y: 46 }),
      skillGrid({ name: 'skill2', x: 384, y: 20 }),
    ),
  ),
);
