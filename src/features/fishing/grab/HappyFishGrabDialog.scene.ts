import { targetsScene } from '../../../gamekit/contests/targetsScene';
import { at, note } from '../../../gamekit/kit';
import { basket } from '../basket';

export const HappyFishGrabDialogScene = targetsScene(
  'happyFish/HappyFishGrabDialog',
  { none: '湖边只有你一个人', fight: '抢鱼' },
  note({ name: 'txtPoints', ...at(426, 8, 156, 32), align: 'right', valign: 'middle', fontSize: 20 }),
  basket('fish', { x: 130, y: 42, width: 410 }),
);
