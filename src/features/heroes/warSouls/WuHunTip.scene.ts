import { dialog, image, inset, middle, piece, scene, story, text } from '../../../gamekit/kit';
import { starLines } from './starLines';

export const WuHunTipScene = scene(
  'heroSystem/wuhun/WuHunTip',
  dialog(
    '武魂',
    520,
    600,
    piece('common/glow.png', { x: 150, y: 40, width: 220, height: 220 }),
    image({ name: 'frame', x: 192, y: 80, width: 136, height: 136 }),
    image({ name: 'icon', x: 226, y: 114, width: 68, height: 68 }),
    text({ name: 'txtFate', text: '天命', x: 340, y: 96, width: 140, height: 40, fontSize: 26, color: '#c8402f' }),
    text({ name: 'txtName', x: 40, y: 218, width: 440, height: 44, ...middle, fontSize: 28 }),
    inset(70, 268, 380, 226),
    starLines('lines', { x: 110, y: 276 }),
    story({ name: 'txtSkill', x: 40, y: 506, width: 440, height: 56, ...middle, overflow: 'shrink' }),
  ),
);
