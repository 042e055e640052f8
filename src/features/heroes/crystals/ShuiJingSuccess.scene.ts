import { GridPreset } from '../../../data/GridPreset';
import { at, button, grid, growth, mark, middle, scene, triumph } from '../../../gamekit/kit';
import { SUCCESS_HEIGHT } from './sizes';

export const ShuiJingSuccessScene = scene(
  'heroSystem/ShuiJingSuccess',
  triumph(
    '进阶成功',
    SUCCESS_HEIGHT,
    grid({ name: 'cell', x: 275, y: 70, type: GridPreset.ITEM2 }),
    mark({ name: 'txtName', ...at(60, 186, 540, 40), ...middle, fontSize: 28 }),
    mark({ text: '基础属性', ...at(60, 230, 540, 34), ...middle, fontSize: 20, color: '#e8cf9a' }),
    growth('growth', 500, { x: 80, y: 268, isDark: true }),
    button({ name: 'btnSure', label: '确定', x: 230, bottom: 34 }),
  ),
);
