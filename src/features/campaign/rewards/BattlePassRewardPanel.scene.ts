import { GridPreset } from '../../../data/GridPreset';
import { at, dialog, image, inset, lineGrids, rows, scene, smallButton, text } from '../../../gamekit/kit';

export const BattlePassRewardPanelScene = scene(
  'battle/battlereward/BattlePassRewardPanel',
  dialog(
    '通关奖励',
    670,
    980,
    image({ skin: 'zhengzhan/banner_tongguan.jpg', x: 38, y: 62, width: 594, height: 150 }),
    inset(36, 226, 598, 712),
    rows(
      'list',
      { x: 44, y: 236, width: 582, height: 692, rowHeight: 150 },
      text({ name: 'txtPass', ...at(20, 8, 380, 40), valign: 'middle', fontSize: 24 }),
      lineGrids({ name: 'linegrids', x: 18, y: 52, scale: 0.8, room: 404, type: GridPreset.ITEM1 }),
      smallButton({ name: 'btnGet', label: '领取', x: 432, y: 62 }),
      smallButton({ name: 'btnGo', label: '前往', tone: 'gold', x: 432, y: 62 }),
    ),
  ),
);
