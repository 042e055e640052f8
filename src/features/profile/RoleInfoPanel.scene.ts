import { heroPlaces } from '../../gamekit/dialogs/heroPlaces';
import {
  at,
  button,
  dialog,
  gold,
  head,
  heading,
  mark,
  middle,
  note,
  piece,
  progress,
  scene,
  signButton,
  text,
} from '../../gamekit/kit';

const line = { x: 184, height: 32, valign: 'middle' } as const;

export const RoleInfoPanelScene = scene(
  'roleInfo/RoleInfoPanel',
  dialog(
    '个人信息',
    600,
    860,
    piece('common/row.png', { x: 34, y: 62, width: 532, height: 254 }),
    head({ name: 'head', x: 54, y: 134 }),
    text({ name: 'txtName', ...line, y: 76, width: 290, height: 40, fontSize: 28 }),
    signButton('edit', { name: 'btnModiName', x: 490, y: 70 }),
    text({ name: 'txtLv', ...line, y: 128, width: 84 }),
    progress({ name: 'exp', x: 270, y: 130, width: 270, height: 28 }),
    mark({ name: 'txtExp', ...at(270, 130, 270, 28), ...middle, fontSize: 18, stroke: 4 }),
    note({ name: 'txtAccount', ...line, y: 172, width: 360, fontSize: 20 }),
    note({ name: 'txtFamily', ...line, y: 208, width: 360, fontSize: 20 }),
    piece('common/icon_power.png', { x: 180, y: 254, width: 38, height: 38 }),
    text({ name: 'txtZhandouli', ...line, x: 226, y: 257, width: 300, fontSize: 28, color: gold }),
    heading({ label: '出战阵容', x: 60, y: 334 }),
    ...heroPlaces(78, 390),
    button({ name: 'btnGameSet', label: '设置', tone: 'blue', x: 200, y: 746 }),
  ),
);
