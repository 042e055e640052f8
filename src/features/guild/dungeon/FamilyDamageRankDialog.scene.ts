import { GridPreset } from '../../../data/GridPreset';
import { dialog, head, inset, lineGrids, ranks, scene } from '../../../gamekit/kit';

export const FamilyDamageRankDialogScene = scene(
  'family/familyMj/FamilyDamageRankDialog',
  dialog(
    '伤害排行',
    680,
    1040,
    inset(28, 70, 624, 930),
    ranks(
      'ranks',
      608,
      { x: 36, y: 78, height: 914, faceWidth: 98 },
      head({ name: 'head', x: 108, y: 10, scale: 0.76 }),
      lineGrids({ name: 'rewards', x: 416, y: 10, scale: 0.76, room: 184, spaceX: -4, type: GridPreset.ITEM1 }),
    ),
  ),
);
