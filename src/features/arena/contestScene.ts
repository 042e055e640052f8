import {
  at,
  BEYOND,
  box,
  entryButton,
  freesPicture,
  image,
  largeButton,
  mark,
  middle,
  moneyItem,
  piece,
  plate,
  podium,
  ranking,
  scene,
  signButton,
  type storyTitle,
} from '../../gamekit/kit';

const HEAD = 92;
const FOOT = 124;
const PODIUM = 276;
const BOARD = HEAD + 44 + PODIUM;

/** Where a contest is fought: its best on their steps before the crowd, everybody who has a place, and the ways into it. */
export const contestScene = (path: string, ground: string, title: ReturnType<typeof storyTitle>) =>
  scene(
    path,
    box(
      { left: 0, right: 0, top: 0, bottom: 0, solid: true },
      image({ skin: ground, y: -BEYOND, width: 720, height: 1575 }, freesPicture()),
      piece('common/title_page.png', { width: 720, y: -BEYOND, height: HEAD + BEYOND }),
      title,
      signButton('help', { name: 'btnHelp', x: 18, y: 12 }),
      moneyItem({ name: 'daoju', x: 540, y: 14 }),
      mark({ name: 'txtTime', ...at(60, HEAD + 4, 600, 34), ...middle, fontSize: 20, color: '#fff283' }),
      podium('podium', { x: 48, y: HEAD + 44 }),
      piece('common/panel_slim.png', { left: 16, right: 16, top: BOARD, bottom: FOOT + 8 }),
      ranking('ranks', 644, { x: 38, top: BOARD + 20, bottom: FOOT + 28 }),
      plate({ name: 'txtRise', tone: 'jade', width: 300, height: 54, labelSize: 26, centerX: 0, visible: false }),
      piece('common/bar_bottom.png', { left: 0, right: 0, bottom: -BEYOND, height: FOOT + BEYOND }),
      signButton('back', { name: 'btnClose', x: 20, bottom: 22 }),
      box(
        { bottom: 14, height: 92, width: 720, through: true },
        entryButton('btnReward', 'gift', '奖励', { x: 122 }),
        entryButton('btnRecord', 'report', '记录', { x: 216 }),
        entryButton('btnDefind', 'shield', '防守阵容', { x: 310 }),
      ),
      largeButton({ name: 'btnCombat', label: '挑战', x: 408, bottom: 14 }),
    ),
  );
