import { at, dialog, image, inset, podium, ranking, scene } from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1080;
const TOP = 372;

export const ShilianRankPanelScene = scene(
  'shilian/ShilianRankPanel',
  dialog(
    '试炼塔排行',
    WIDTH,
    HEIGHT,
    image({ skin: 'shilian/ranks.jpg', ...at(36, 62, WIDTH - 72, 300) }),
    podium('podium', { x: 40, y: 84 }),
    inset(32, TOP, WIDTH - 64, HEIGHT - TOP - 40),
    ranking('ranks', 624, { x: 40, y: TOP + 8, height: HEIGHT - TOP - 58 }),
  ),
);
