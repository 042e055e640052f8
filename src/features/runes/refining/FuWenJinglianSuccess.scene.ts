import { GridPreset } from '../../../data/GridPreset';
import { at, grid, mark, middle, piece, scene, triumph } from '../../../gamekit/kit';
import { stageLights } from './stageLights';

const rune = <const N extends 1 | 2>(n: N, x: number) =>
  [
    grid({ name: `grid${n}`, type: GridPreset.ITEM2, scale: 1.2, x, y: 74 }),
    mark({ name: `txtName${n}`, ...at(x - 50, 214, 232, 40), ...middle, fontSize: 24 }),
  ] as const;

export const FuWenJinglianSuccessScene = scene(
  'fuwen/FuWenJinglianSuccess',
  triumph(
    '精炼成功',
    460,
    ...rune(1, 110),
    piece('common/arrow_right.png', { x: 304, y: 114, width: 52, height: 52 }),
    ...rune(2, 418),
    stageLights('stages', 130, 284, true),
  ),
);
