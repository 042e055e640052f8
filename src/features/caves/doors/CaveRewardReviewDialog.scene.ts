/*
 * Lays out the preview of a chest as a framed list of item grids. Four cells fit side by side, as
 * 6 + 4 * 110 + 3 * 21 = 509 stays within 532, while a fifth would need 640.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, cells, dialog, grid, inset, scene } from '../../../gamekit/kit';

export const CaveRewardReviewDialogScene = scene(
  'cave/CaveRewardReviewDialog',
  dialog(
    '奖励预览',
    620,
    560,
    inset(38, 78, 544, 440),
    cells(
      'list',
      {
        ...at(44, 84, 532, 428),
        paddingLeft: 6,
        paddingTop: 6,
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 21,
        spacingY: 21,
        elastic: 100,
      },
      grid({ name: 'grid', type: GridPreset.ITEM1, scale: 0.9 }),
    ),
  ),
);
