import { heroPlaces, inRows } from '../../gamekit/dialogs/heroPlaces';
import {
  at,
  box,
  chenghao,
  dialog,
  gold,
  group,
  head,
  heading,
  image,
  mark,
  middle,
  note,
  piece,
  press,
  progress,
  rays,
  redDot,
  scene,
  signButton,
  smallButton,
  text,
} from '../../gamekit/kit';

const line = { x: 252, height: 32, valign: 'middle' } as const;

/** A sign and below it what it leads to. */
const way = <const N extends string>(name: N, sign: string, label: string) =>
  group(
    name,
    { width: 110, height: 100 },
    press(),
    image({ skin: `roleInfo/way_${sign}.png`, x: 17, y: -8, width: 76, height: 76 }),
    text({ text: label, y: 68, width: 110, height: 32, ...middle }),
  );

export const RoleInfoPanelScene = scene(
  'roleInfo/RoleInfoPanel',
  dialog(
    '个人信息',
    640,
    1000,
    piece('common/row_gold.png', { x: 34, y: 62, width: 572, height: 290 }),
    rays(280, { name: 'rays', x: 114, y: 168, alpha: 0.5 }),
    head({ name: 'head', x: 60, y: 96, scale: 1.12 }),
    redDot({ name: 'redHead', x: 156, y: 88 }),
    signButton('swap', { name: 'btnChangeHead', x: 184, y: 178 }),
    chenghao({ name: 'title', x: 44, y: 252 }),
    text({ name: 'txtName', ...line, y: 76, width: 268, height: 44, fontSize: 30 }),
    signButton('edit', { name: 'btnModiName', x: 528, y: 70 }),
    text({ name: 'txtLv', ...line, y: 130, width: 88 }),
    progress({ name: 'exp', x: 342, y: 132, width: 240, height: 28 }),
    mark({ name: 'txtExp', ...at(342, 132, 240, 28), ...middle, fontSize: 18, stroke: 4 }),
    note({ name: 'txtAccount', ...line, y: 176, width: 334, fontSize: 20 }),
    smallButton({ name: 'btnSwich', label: '切换区服', tone: 'blue', x: 454, y: 172 }),
    note({ name: 'txtFamily', ...line, y: 212, width: 334, fontSize: 20 }),
    piece('common/icon_power.png', { x: 250, y: 268, width: 54, height: 54 }),
    text({ name: 'txtZhandouli', ...line, x: 314, y: 268, width: 274, height: 54, fontSize: 40, color: gold }),
    heading({ label: '前排', x: 80, y: 368 }),
    heading({ label: '后排', x: 80, y: 584 }),
    heroPlaces(64, 416, inRows(216)),
    piece('common/divider.png', { x: 100, y: 800, width: 440 }),
    box(
      { name: 'ways', ...at(34, 832, 572, 100), through: true },
      way('btnGameSet', 'settings', '设置'),
      way('btnNotice', 'notices', '公告'),
      way('btnReport', 'feedback', '反馈'),
      way('btnHelp', 'guide', '攻略'),
    ),
  ),
);
