import {
  at,
  BEYOND,
  box,
  entryButton,
  footBar,
  freesPicture,
  image,
  largeButton,
  mark,
  middle,
  type Part,
  plate,
  podium,
  scene,
  signButton,
  storyTitle,
  titleBar,
} from '../../gamekit/kit';

const HEAD = 92;
const FOOT = 124;
const PODIUM = 276;
/** Where the board begins on which everybody stands who has a place, and where it ends from below. */
export const BOARD = { top: HEAD + 44 + PODIUM, bottom: FOOT + 8 };

/** Where a contest is fought: its best on their steps before the crowd, and the ways into it. More stands on the board below. */
export const contestScene = <const C extends Part[]>(path: string, ground: string, title: string, ...more: C) =>
  scene(
    path,
    box(
      { left: 0, right: 0, top: 0, bottom: 0, solid: true },
      image({ skin: ground, y: -BEYOND, width: 720, height: 1575 }, freesPicture()),
      titleBar(HEAD),
      storyTitle({ text: title, ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
      signButton('help', { name: 'btnHelp', x: 18, y: 12 }),
      mark({ name: 'txtTime', ...at(60, HEAD + 4, 600, 34), ...middle, fontSize: 20, color: '#fff283' }),
      podium('podium', { x: 48, y: HEAD + 44 }),
      footBar(FOOT),
      signButton('back', { name: 'btnClose', x: 20, bottom: 22 }),
      box(
        { bottom: 14, height: 92, width: 720, through: true },
        entryButton('btnReward', 'gift', '奖励', { x: 122 }),
        entryButton('btnRecord', 'report', '记录', { x: 216 }),
        entryButton('btnDefind', 'shield', '防守阵容', { x: 310 }),
      ),
      largeButton({ name: 'btnCombat', label: '挑战', x: 408, bottom: 14 }),
      ...more,
      plate({ name: 'txtRise', tone: 'jade', width: 300, height: 54, labelSize: 26, centerX: 0, visible: false }),
    ),
  );
