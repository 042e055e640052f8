import { button, buttonRow, dialog, inset, longText, scene } from '../../uikit/kit';

export const ReadMePanelScene = scene(
  'server/ReadMePanel',
  dialog(
    '用户协议',
    640,
    760,
    inset(36, 78, 568, 546),
    longText(58, 96, 524, 510),
    ...buttonRow(
      646,
      640,
      button({ name: 'btnRefuse', label: '拒绝', tone: 'blue' }),
      button({ name: 'btnAgree', label: '同意' }),
    ),
  ),
);
