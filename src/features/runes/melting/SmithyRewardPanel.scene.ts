import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, grid, middle, note, rays, scene } from '../../../gamekit/kit';

export const SmithyRewardPanelScene = scene(
  'smithy/SmithyRewardPanel',
  dialog(
    '熔炼奖励',
    520,
    440,
    rays(320, { name: 'rays', x: 260, y: 170, alpha: 0.6 }),
    grid({ name: 'grid', type: GridPreset.ITEM1, scale: 1.3, x: 188, y: 98 }),
    note({ text: '熔炼值达到1000点后可领取', ...at(40, 262, 440, 44), ...middle, fontSize: 20 }),
    button({ name: 'btnGet', label: '领取', x: 150, y: 322, width: 220 }),
  ),
);
