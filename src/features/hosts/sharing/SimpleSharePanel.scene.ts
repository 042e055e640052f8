import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, heading, image, inset, lineGrids, middle, scene, stamp, text } from '../../../gamekit/kit';

export const SimpleSharePanelScene = scene(
  'platform/wx/SimpleSharePanel',
  dialog(
    '每日分享',
    620,
    660,
    image({ skin: 'wxshare/bg_fenxiang.png', ...at(36, 60, 548, 220) }),
    heading({ label: '奖励预览', x: 70, y: 296 }),
    inset(50, 344, 520, 136),
    lineGrids({ name: 'rewards', y: 358, type: GridPreset.ITEM1 }),
    stamp({ name: 'taken', label: '已领取', x: 310, y: 412, visible: false }),
    text({ name: 'txtCount', ...at(50, 492, 520, 40), ...middle }),
    button({ name: 'btnShare', label: '分享', x: 210, y: 544 }),
  ),
);
