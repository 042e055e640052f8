import { cells, cellsOf, dialog, insetDown, middle, scene, text } from '../../uikit/kit';
import { grid } from '../cells/parts';

export const RewardPanelScene = scene(
  'commonpanel/RewardPanel',
  dialog(
    '奖励预览',
    680,
    430,
    insetDown(30, 76, 30, 92),
    cells(
      'gridPanel',
      {
        x: 34,
        width: 613,
        top: 102,
        bottom: 99,
        ...cellsOf(110, 110, 5),
        spacingX: 14,
        spacingY: 22,
        pullsWhenFits: false,
      },
      grid({ name: 'grid' }),
    ),
    text({ name: 'txtDesc', left: 44, right: 44, bottom: 40, height: 44, ...middle, wrap: true }),
  ),
);
