import { dialog, inset, raceBoard, scene, tabRow } from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1060;
const LIST = 136;

export const HappyFishRankDialogScene = scene(
  'happyFish/HappyFishRankDialog',
  dialog(
    '积分排行',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 42, y: 66 }, '积分排行', '排行奖励'),
    inset(32, LIST, WIDTH - 64, HEIGHT - LIST - 44),
    raceBoard('race', 624, { x: 40, y: LIST + 8, height: HEIGHT - LIST - 60 }),
  ),
);
