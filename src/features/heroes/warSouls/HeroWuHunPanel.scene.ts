import {
  box,
  button,
  entryButton,
  image,
  largeButton,
  materialSlot,
  middle,
  note,
  piece,
  scene,
  several,
  signButton,
  story,
  storyTitle,
  text,
} from '../../../gamekit/kit';
import { PAGE_HEIGHT } from '../window/sizes';
import { constellation } from './constellation';
import { SKY } from './sizes';
import { starLines } from './starLines';

export const HeroWuHunPanelScene = scene(
  'heroSystem/wuhun/HeroWuHunPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    image({ name: 'bg', bottom: PAGE_HEIGHT + 10, width: 720, height: 1120 }),
    constellation('stars', { bottom: SKY }),
    box(
      { name: 'boxName', x: 20, top: 14, width: 276, height: 80, through: true },
      image({ name: 'emblem', width: 80, height: 80 }),
      storyTitle({ name: 'txtName', x: 90, width: 186, height: 80, valign: 'middle', fontSize: 38 }),
    ),
    signButton('help', { name: 'btnHelp', right: 16, top: 20 }),
    entryButton('btnRefine', 'fire', '炼魂', { x: 616, y: 110 }),
    box({ name: 'effects', x: 0, bottom: SKY, width: 720, height: 600, through: true }),
    box({ name: 'gains', centerX: 0, bottom: SKY + 240, width: 0, height: 0 }),
    box(
      { name: 'boxOpen', bottom: 0, width: 720, height: PAGE_HEIGHT, through: true },
      text({ text: '觉醒激活加成', x: 40, y: 22, width: 300, height: 32, ...middle }),
      starLines('lines', { x: 40, y: 54 }),
      piece('common/divider.png', { x: 40, y: 270, width: 640 }),
      box(
        { name: 'boxAwaken', x: 356, width: 330, height: 270, through: true },
        text({ text: '升星材料', y: 22, width: 330, height: 32, ...middle }),
        box(
          { name: 'needs', y: 50, width: 330, height: 144, through: true },
          several('slots', 3, (_, name) => materialSlot(name, {})),
        ),
        button({ name: 'btnAwaken', label: '觉醒', tone: 'jade', x: 65, y: 194 }),
      ),
      text({ name: 'txtStatus', x: 366, y: 60, width: 310, height: 180, ...middle, wrap: true, fontSize: 24 }),
      story({ name: 'txtSkill', x: 150, y: 304, width: 540, height: 60, ...middle, overflow: 'shrink' }),
    ),
    box(
      { name: 'boxLocked', bottom: 0, width: 720, height: PAGE_HEIGHT, through: true },
      note({
        text: '武魂沉睡于星河之中，觉醒后可依次点亮五颗命星。',
        x: 60,
        y: 70,
        width: 600,
        height: 80,
        ...middle,
        wrap: true,
        fontSize: 24,
      }),
      largeButton({ name: 'btnUnlock', label: '武魂觉醒', x: 210, y: 176 }),
    ),
  ),
);
