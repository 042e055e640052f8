import { box, rect, scrollPanel } from '../../engine/parts';
import { scene } from '../../engine/scene';
import { button, buttonRow, signButton } from '../../uikit/kit/buttons';
import { dialog, inset, piece } from '../../uikit/kit/frames';
import { story, storyTitle } from '../../uikit/kit/texts';

/** A text as long as it likes. */
const longText = (x: number, y: number, width: number, height: number) =>
  scrollPanel(
    { name: 'scroll', x, y, width, height, elastic: 100, pullsWhenFits: false },
    story({ name: 'txtContent', width, leading: 14 }),
  );

/** The wooden rod at an end of a scroll. */
const rod = (y: number) => [
  piece('common/plate_red.png', { x: 4, y: y + 3, width: 60, height: 44 }),
  piece('common/plate_red.png', { x: 616, y: y + 3, width: 60, height: 44 }),
  piece('common/plate.png', { x: 26, y, width: 628, height: 50 }),
];

export const ServerNoticePanelScene = scene('server/ServerNoticePanel', {
  ...box(
    { name: 'boxX1', width: 680, height: 900, centerX: 0, centerY: 0, solid: true },
    rect({ x: 48, y: 25, width: 584, height: 850, fill: '#e8d3a4' }),
    rect({ x: 56, y: 25, width: 568, height: 850, fill: '#f9eed6' }),
    piece('common/clouds.png', { x: 330, y: 730, width: 280, height: 100, alpha: 0.35 }),
    ...rod(0),
    ...rod(850),
    storyTitle({
      ...{ text: '公告', y: 66, width: 680, height: 60, align: 'center', valign: 'middle' },
      ...{ fontSize: 44, color: '#8b2d1c', stroke: 0 },
    }),
    piece('common/divider.png', { x: 120, y: 126, width: 440 }),
    longText(86, 160, 508, 670),
    signButton('close', { name: 'btnClose', x: 612, y: -26 }),
  ),
  kind: 'dialog',
} as const);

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

export const ServerYinsiPanelScene = scene(
  'server/ServerYinsiPanel',
  dialog('隐私协议', 680, 980, inset(32, 78, 616, 862), longText(54, 96, 572, 826)),
);

export const ServerAgePanelScene = scene(
  'server/ServerAgePanel',
  dialog('提示', 640, 820, inset(36, 78, 568, 702), longText(58, 96, 524, 666)),
);
