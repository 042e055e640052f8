import { GridPreset } from '../../../data/GridPreset';
import { dialog, heading, inset, lineGrids, place, rows, scene } from '../../../gamekit/kit';

const ROW = { width: 572, height: 104 };

export const FamilyFubenRewardDialogScene = scene(
  'family/familyMj/FamilyFubenRewardDialog',
  dialog(
    '奖励预览',
    660,
    1080,
    inset(36, 70, 588, 600),
    rows(
      'list',
      { x: 44, y: 78, width: ROW.width, height: 584, rowHeight: ROW.height, spacingY: 5 },
      place('place', ROW.width, ROW.height),
      lineGrids({
        name: 'rewards',
        x: 300,
        y: 8,
        scale: 0.8,
        room: ROW.width - 312,
        spaceX: -4,
        type: GridPreset.ITEM1,
      }),
    ),
    heading({ label: '每次战斗奖励', x: 90, y: 684 }),
    lineGrids({ name: 'each', y: 732, scale: 0.9, type: GridPreset.ITEM1 }),
    heading({ label: '最后一击奖励', x: 90, y: 852 }),
    lineGrids({ name: 'last', y: 900, scale: 0.9, type: GridPreset.ITEM1 }),
  ),
);
