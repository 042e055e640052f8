import { GridPreset } from '../../data/GridPreset';
import { at, cells, dialog, grid, heading, inset, middle, scene, text } from '../../gamekit/kit';

const list = <const N extends string>(name: N, y: number) =>
  cells(
    name,
    {
      ...at(40, y, 580, 246),
      cellWidth: 102,
      cellHeight: 102,
      columns: 5,
      spacingX: 12,
      spacingY: 14,
      paddingTop: 14,
      paddingBottom: 14,
      paddingLeft: 11,
    },
    grid({ name: 'cell', type: GridPreset.ITEM1, scale: 0.93 }),
  );

export const OriginRewardPanelScene = scene(
  'origin/OriginRewardPanel',
  dialog(
    '奖励详情',
    660,
    830,
    heading({ label: '五星武将', x: 90, y: 68, width: 480 }),
    text({ name: 'txtRate1', ...at(40, 108, 580, 32), ...middle, fontSize: 20 }),
    inset(32, 144, 596, 254),
    list('list1', 148),
    heading({ label: '四星武将', x: 90, y: 416, width: 480 }),
    text({ name: 'txtRate2', ...at(40, 456, 580, 32), ...middle, fontSize: 20 }),
    inset(32, 492, 596, 254),
    list('list2', 496),
  ),
);
