import { GridPreset } from '../../../data/GridPreset';
import { at, box, grid, image, mark, middle, piece, press, scene, several } from '../../../gamekit/kit';

const CHEST = 190;

export const BattleBoxRewardDialogScene = scene(
  'battle/battlereward/BattleBoxRewardDialog',
  box(
    { name: 'box', width: 720, height: 480, centerX: 0, centerY: 0, solid: true },
    piece('common/panel_dark.png', { left: 14, right: 14, top: 40, bottom: 60 }),
    mark({ name: 'txtTitle', text: '选择一个宝箱', ...at(60, 74, 600, 44), ...middle, fontSize: 32 }),
    box(
      { name: 'boxReward', width: 720, height: 400, anchorX: 0.5, anchorY: 0.5, x: 360, y: 200, through: true },
      // Each with what it holds above it.
      several('chests', 3, (i) =>
        box(
          { x: 136 + i * 224, y: 250, through: true },
          image({ name: 'box', width: CHEST, height: 180, anchorX: 0.5, anchorY: 0.5 }, press()),
          grid({ name: 'grid', x: -55, y: -74, type: GridPreset.ITEM1 }),
        ),
      ),
    ),
    mark({
      name: 'txtClose',
      text: '点击任意位置关闭',
      ...at(160, 434, 400, 34),
      ...middle,
      fontSize: 20,
      solid: true,
    }),
  ),
);
