import { at, button, dialog, image, middle, scene, text } from '../../../gamekit/kit';

export const AchieveLevelPanelScene = scene(
  'platform/kr/AchieveLevelPanel',
  dialog(
    '更上一层',
    620,
    500,
    image({ skin: 'platform/kr/level.png', ...at(36, 60, 548, 220) }),
    text({ text: '主公的等级又高了，社区里备好了贺礼', ...at(50, 296, 520, 70), ...middle, wrap: true }),
    button({ name: 'btnCancel', tone: 'blue', label: '关闭', x: 76, y: 384 }),
    button({ name: 'btnConfirm', label: '立即前往', x: 344, y: 384 }),
  ),
);
