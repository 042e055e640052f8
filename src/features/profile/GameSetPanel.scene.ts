import { checkBox, dialog, group, heading, middle, note, press, scene, text } from '../../gamekit/kit';

const ROW = 64;

/** The whole line can be pressed, not only the box. */
const choice = <const N extends string>(name: N, label: string, place: { x: number; y: number }) =>
  group(
    name,
    { ...place, width: 230, height: ROW },
    press(),
    checkBox({ name: 'tick', y: 8, through: true }),
    text({ text: label, x: 60, width: 170, height: ROW, valign: 'middle' }),
  );

export const GameSetPanelScene = scene(
  'roleInfo/GameSetPanel',
  dialog(
    '系统设置',
    580,
    508,
    heading({ label: '声音设置', x: 50, y: 66 }),
    choice('ckbMusic', '关闭音乐', { x: 52, y: 116 }),
    choice('ckbSound', '关闭音效', { x: 300, y: 116 }),
    heading({ label: '其他设置', x: 50, y: 196 }),
    choice('ckbVip', '隐藏VIP', { x: 52, y: 246 }),
    choice('ckbWorldChat', '屏蔽世界聊天', { x: 300, y: 246 }),
    choice('ckbGuildChat', '屏蔽公会聊天', { x: 52, y: 314 }),
    choice('ckbTeamInfo', '屏蔽招募信息', { x: 300, y: 314 }),
    note({
      text: '图标来自game-icons.net（CC BY 3.0），作者Lorc、Delapouite等',
      x: 40,
      y: 396,
      width: 500,
      height: 56,
      fontSize: 18,
      ...middle,
      wrap: true,
    }),
  ),
);
