import { button, dialog, middle, note, scene, several, skillCard, smallButton } from '../../../gamekit/kit';

const WIDTH = 568;
const talent = (i: number, name: string) =>
  skillCard(
    name,
    { x: 36, y: 76 + 134 * i, width: WIDTH, room: 132 },
    smallButton({ name: 'btnView', label: '查看', tone: 'blue', x: WIDTH - 144, y: 32 }),
  );

export const HerotalentUnlockScene = scene(
  'heroSystem/HerotalentUnlock',
  dialog(
    '天赋解锁',
    640,
    640,
    several('talents', 3, talent),
    note({ text: '解锁后可激活其中一种天赋', x: 40, y: 480, width: 560, height: 34, ...middle, fontSize: 20 }),
    button({ name: 'btnUnlock', label: '解锁', tone: 'jade', x: 220, y: 526 }),
  ),
);
