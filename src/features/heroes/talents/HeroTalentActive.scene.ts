import {
  button,
  dialog,
  heading,
  materialSlot,
  middle,
  scene,
  skillCard,
  smallButton,
  text,
} from '../../../gamekit/kit';

const WIDTH = 568;

export const HeroTalentActiveScene = scene(
  'heroSystem/HeroTalentActive',
  dialog(
    '天赋激活',
    640,
    590,
    text({ name: 'txtQuestion', x: 40, y: 66, width: 560, height: 44, ...middle, fontSize: 24 }),
    skillCard(
      'talent',
      { x: 36, y: 116, width: WIDTH, room: 132 },
      smallButton({ name: 'btnView', label: '查看', tone: 'blue', x: WIDTH - 144, y: 32 }),
    ),
    heading({ label: '所需材料', x: 80, y: 256 }),
    materialSlot('cost', { x: 265, y: 312 }),
    button({ name: 'btnDo', label: '激活', tone: 'jade', x: 220, y: 474 }),
  ),
);
