import { CAMPS } from '../../data/camps';
import {
  allButton,
  campFilter,
  dialog,
  emptyState,
  grid,
  group,
  image,
  piece,
  podium,
  ranking,
  ranks,
  scene,
  tabStrip,
  teamRanking,
} from '../../gamekit/kit';
import { LIST } from './sizes';

const X = 38;
const WIDTH = 624;
const list = { x: X + 10, y: LIST.top + 8, height: LIST.bottom - LIST.top - 16 };

export const BillboardMainPanelScene = scene(
  'billboard/BillboardMainPanel',
  dialog(
    '排行榜',
    700,
    1164,
    tabStrip('mainList', { x: X, y: 60, width: WIDTH, cellWidth: 136 }),
    image({ skin: 'billboard/terrace.jpg', x: X, y: 130, width: WIDTH, height: 290 }),
    podium('podium', { x: X, y: 138 }),
    group(
      'tab',
      { x: X, y: 428, width: WIDTH, height: 60 },
      allButton('item0', { x: 34 }),
      campFilter('camps', { x: 104 }, ...CAMPS),
    ),
    piece('common/inset.png', { name: 'ground', x: X, y: LIST.top, width: WIDTH, height: LIST.bottom - LIST.top }),
    ranking('ranks', WIDTH - 20, list),
    teamRanking('teams', WIDTH - 20, list),
    ranks('heroes', WIDTH - 20, { ...list, faceWidth: 106 }, grid({ name: 'hero', x: 107, y: 5, scale: 0.86 })),
    emptyState('empty', '虚位以待', { centerX: 0, y: 700 }),
  ),
);
