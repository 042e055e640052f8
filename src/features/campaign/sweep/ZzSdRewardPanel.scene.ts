import { at, cells, cellsOf, grid, piece, scene } from '../../../gamekit/kit';
import { gainBoard } from '../income/gainBoard';

export const ZzSdRewardPanelScene = scene(
  'zhengzhan/ZzSdRewardPanel',
  gainBoard(
    '扫荡收益',
    700,
    '已获得来自VIP的收益加成',
    piece('common/inset_dark.png', at(10, 190, 640, 370)),
    cells(
      'list',
      { ...at(12, 206, 636, 340), ...cellsOf(110, 110, 5), paddingTop: 8, spacingX: 20, spacingY: 20 },
      grid({ name: 'grid' }),
    ),
  ),
);
