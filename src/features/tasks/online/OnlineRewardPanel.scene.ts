import { GridPreset } from '../../../data/GridPreset';
import { at, box, cells, dialog, grid, image, inset, mark, middle, scene, text } from '../../../gamekit/kit';

export const OnlineRewardPanelScene = scene(
  'onlineReward/OnlineRewardPanel',
  dialog(
    '在线奖励',
    640,
    684,
    image({ skin: 'onlineReward/imageBg.jpg', ...at(38, 62, 564, 190) }),
    mark({ text: '在线即可获得奖励', ...at(62, 92, 340, 60), valign: 'middle', fontSize: 30, even: true }),
    inset(38, 264, 564, 374),
    cells(
      'list',
      {
        ...at(48, 274, 544, 354),
        cellWidth: 126,
        cellHeight: 160,
        columns: 4,
        spacingX: 13,
        spacingY: 20,
        paddingTop: 12,
      },
      grid({ name: 'cell', x: 8, type: GridPreset.ITEM2 }),
      box({ name: 'shine', x: 63, y: 55 }),
      text({ name: 'txtTime', ...at(0, 116, 126, 32), ...middle, fontSize: 20 }),
    ),
  ),
);
