import { GridPreset } from '../../../../data/GridPreset';
import { at, box, dialog, grid, image, middle, rows, scene, several, text } from '../../../../gamekit/kit';
import { MOST_ITEMS, roads } from './roads';

export const FamilyMjTreasureRewardScene = scene(
  'family/familyMj/FamilyMjTreasureReward',
  dialog(
    '宝藏一览',
    680,
    1040,
    rows(
      'list',
      { x: 36, y: 76, width: 608, height: 930, rowHeight: 400 },
      several('stars', 4, (i) => image({ skin: 'common/star.png', ...at(20 + i * 42, 12, 40, 40) })),
      several('roads', roads.length, (c) =>
        box(
          at(0, 62 + c * 110, 608, 110),
          text({ text: roads[c].chest, ...at(24, 0, 180, 96), ...middle, fontSize: 24 }),
          several('items', MOST_ITEMS, (r) => grid({ x: 226 + r * 118, scale: 0.86, type: GridPreset.ITEM1 })),
        ),
      ),
    ),
  ),
);
