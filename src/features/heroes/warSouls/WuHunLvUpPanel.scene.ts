import {
  box,
  button,
  costLine,
  dialog,
  growth,
  heading,
  image,
  inset,
  mark,
  materialSlot,
  middle,
  scene,
  text,
} from '../../../gamekit/kit';
import { constellation } from './constellation';

const SKY = { x: 30, y: 66, width: 600, height: 436 };

export const WuHunLvUpPanelScene = scene(
  'heroSystem/wuhun/WuHunLvUpPanel',
  dialog(
    '炼魂',
    660,
    1010,
    box(
      { ...SKY, clip: true },
      image({ name: 'bg', x: -60, y: -420, width: 720, height: 1120 }),
      constellation('stars', { x: 31, y: -26, scale: 0.75 }),
      mark({ name: 'txtLv', x: 20, y: 380, width: 200, height: 44, valign: 'middle', fontSize: 32, color: '#ffe07a' }),
    ),
    inset(SKY.x, 510, SKY.width, 158),
    growth('growth', 460, { x: 100, y: 520 }),
    box({ name: 'gains', x: 330, y: 440, width: 0, height: 0 }),
    box(
      { name: 'boxCost', y: 676, width: 660, height: 220, through: true },
      heading({ label: '炼魂材料', x: 90 }),
      materialSlot('slot1', { x: 200, y: 54 }),
      costLine({ name: 'money', x: 360, y: 88, showsHeld: true }),
    ),
    text({ name: 'txtFull', x: 60, y: 720, width: 540, height: 120, ...middle, wrap: true, fontSize: 26 }),
    button({ name: 'btnUp', label: '炼魂', tone: 'jade', x: 230, bottom: 36 }),
  ),
);
