import { scene } from '../../engine/scene';
import { button, buttonRow } from '../../uikit/kit/buttons';
import { dialog, inset } from '../../uikit/kit/frames';
import { longText } from './textPanels';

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
