import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  grid,
  group,
  image,
  mark,
  middle,
  piece,
  rays,
  scene,
  story,
  storyTitle,
} from '../../../gamekit/kit';

const caption = (text: string, width: number) => mark({ text, y: 14, width, height: 36, ...middle, fontSize: 24 });

export const RoleLvupPanelScene = scene('role/RoleLvupPanel', {
  ...box(
    { name: 'bg', width: 720, height: 1120, centerX: 0, centerY: 0, solid: true },
    rays(940, { name: 'rays', x: 360, y: 270, alpha: 0.8 }),
    box({ name: 'ani1', x: 360, y: 290, through: true }),
    image({ skin: 'rolelvup/medal.png', x: 180, y: 90, width: 360, height: 360 }),
    image({ skin: 'cn/rolelvup/title.png', x: 140, y: 10, width: 440, height: 96 }),
    mark({
      name: 'txtNowLv',
      x: 360,
      y: 262,
      width: 300,
      height: 150,
      anchorX: 0.5,
      anchorY: 0.5,
      ...middle,
      fontSize: 112,
      color: '#fff3b0',
      stroke: 16,
      strokeColor: '#7a1e10',
      zOrder: 1,
    }),
    group(
      'reward',
      at(90, 470, 540, 190),
      piece('common/panel_dark.png', { width: 540, height: 190 }),
      caption('升级奖励', 540),
      grid({ name: 'grid', x: 215, y: 58, type: GridPreset.ITEM1 }),
    ),
    group(
      'boxOpen',
      at(90, 676, 540, 260),
      piece('common/panel_dark.png', { width: 540, height: 260 }),
      caption('功能预告', 540),
      image({ name: 'icon', x: 30, y: 66, width: 160, height: 160 }),
      storyTitle({ name: 'txtName', ...at(210, 58, 300, 50), valign: 'middle', fontSize: 34 }),
      story({ name: 'txtDesc', ...at(210, 114, 300, 90), fontSize: 22, color: '#fff6dc' }),
      mark({ name: 'txtOpenLv', ...at(210, 206, 300, 36), valign: 'middle', color: '#ffe07a' }),
    ),
    button({ name: 'btnGuide', label: '确定', x: 260, y: 960 }),
    mark({ text: '点击任意位置关闭', y: 1060, width: 720, height: 36, ...middle, fontSize: 20 }),
  ),
  kind: 'dialog',
} as const);
