import { at, button, buttonRow, dialog, middle, scene, text } from '../../../gamekit/kit';

export const BattleShareDialogScene = scene(
  'battle/BattleShareDialog',
  dialog(
    '分享',
    560,
    320,
    text({ text: '请选择你要分享的聊天频道', ...at(50, 90, 460, 80), ...middle, fontSize: 26, wrap: true }),
    ...buttonRow(
      196,
      560,
      button({ name: 'btnNo', label: '公会频道', tone: 'jade' }),
      button({ name: 'btnYes', label: '世界频道' }),
    ),
  ),
);
