import { box, longText, middle, piece, rect, scene, signButton, storyTitle } from '../../uikit/kit';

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
    storyTitle({ text: '公告', y: 66, width: 680, height: 60, ...middle, fontSize: 44, color: '#8b2d1c', stroke: 0 }),
    piece('common/divider.png', { x: 120, y: 126, width: 440 }),
    longText(86, 160, 508, 670),
    signButton('close', { name: 'btnClose', x: 612, y: -26 }),
  ),
  kind: 'dialog',
} as const);
