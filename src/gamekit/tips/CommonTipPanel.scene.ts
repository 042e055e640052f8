import { piece, scene, story, text, tip } from '../../uikit/kit';

export const CommonTipPanelScene = scene(
  'tip/CommonTipPanel',
  tip(
    540,
    260,
    text({ name: 'txtTitle', x: 40, y: 36, width: 460, height: 36, align: 'center', valign: 'middle', fontSize: 28 }),
    piece('common/divider.png', { x: 60, y: 80, width: 420 }),
    story({ name: 'txtDesc', x: 44, y: 114, width: 452 }),
  ),
);
