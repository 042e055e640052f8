import { GridPreset } from '../../../data/GridPreset';
import { grid, scene, triumph } from '../../../gamekit/kit';

export const UnionTaskDoneTipScene = scene(
  'union/UnionTaskDoneTip',
  triumph(
    '订单完成',
    250,
    grid({ name: 'grid1', type: GridPreset.ITEM1, scale: 1.2, x: 170, y: 76 }),
    grid({ name: 'grid2', type: GridPreset.ITEM1, scale: 1.2, x: 358, y: 76 }),
  ),
);
