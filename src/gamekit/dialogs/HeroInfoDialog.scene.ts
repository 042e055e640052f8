import { box, dialog, gold, ink, middle, note, piece, scene, smallButton, text } from '../../uikit/kit';
import { head } from '../cells/headPart';
import { heroPlaces } from './heroPlaces';

const line = { x: 174, width: 370, height: 32, valign: 'middle' } as const;
export const HeroInfoDialogScene = scene(
  'commonpanel/HeroInfoDialog',
  dialog(
    '玩家信息',
    600,
    720,
    piece('common/row.png', { x: 34, y: 62, width: 532, height: 156 }),
    head({ name: 'head', x: 48, y: 80 }),
    text({ name: 'txtName', ...line, y: 72, fontSize: 28, color: ink }),
    text({ name: 'txtFamily', ...line, y: 108 }),
    note({ name: 'txtID', ...line, y: 140 }),
    piece('common/icon_power.png', { x: 170, y: 174, width: 34, height: 34 }),
    text({ name: 'txtZhandouli', ...line, x: 210, width: 330, y: 175, fontSize: 26, color: gold }),
    piece('common/heading.png', { centerX: 0, y: 230, width: 480 }),
    text({ text: '防守阵容', centerX: 0, y: 232, width: 200, height: 36, ...middle, fontSize: 24 }),
    heroPlaces(78, 282),
    box(
      { name: 'buttons', y: 618, width: 600, height: 60 },
      smallButton({ name: 'btnAdd', label: '加好友', tone: 'jade' }),
      smallButton({ name: 'btnMail', label: '写信', tone: 'jade' }),
      smallButton({ name: 'btnDel', label: '删除', tone: 'grey' }),
      smallButton({ name: 'btnBan', label: '屏蔽', tone: 'blue' }),
      smallButton({ name: 'btnReport', label: '举报' }),
    ),
  ),
);
