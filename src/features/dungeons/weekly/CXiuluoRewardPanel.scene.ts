import { at, dialog, inset, rewardStrip, rows, scene, tabRow, text } from '../../../gamekit/kit';
import { difficulties } from './difficulties';

export const CXiuluoRewardPanelScene = scene(
  'copy/xiuluo/CXiuluoRewardPanel',
  dialog(
    '通关奖励',
    670,
    860,
    tabRow('tabs', { x: 45, y: 72, width: 580 }, ...difficulties.map(({ title }) => title)),
    inset(36, 134, 598, 680),
    rows(
      'list',
      { x: 44, y: 142, width: 582, height: 664, rowHeight: 150 },
      text({ name: 'txtStage', ...at(20, 6, 500, 38), valign: 'middle', fontSize: 22 }),
      rewardStrip('rewards', at(18, 48, 546, 92)),
    ),
  ),
);
