import { button, dialog, middle, note, scene, skillCard, smallButton } from '../../../gamekit/kit';

const WIDTH = 568;
const talent = <const N extends string>(name: N, y: number) =>
  skillCard(
    name,
    { x: 36, y, width: WIDTH, room: 132 },
    smallButton({ name: 'btnView', label: '查看', tone: 'blue', x: WIDTH - 144, y: 32 }),
  );

export const HerotalentUnlockScene = scene(
  'heroSystem/HerotalentUnlock',
  dialog(
    '天赋解锁',
    640,
    640,
    talent('sub1', 76),
    talent('sub2', 210),
    talent('sub3', 344),
    note({ text: '解锁后可激活其中一种天赋', x: 40, y: 480, width: 560, height: 34, ...middle, fontSize: 20 }),
    button({ name: 'btnUnlock', label: '解锁', tone: 'jade', x: 220, y: 526 }),
  ),
);
