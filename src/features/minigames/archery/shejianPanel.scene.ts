/*
 * Lays out the range: the background, a layer that takes the finger, the field with leaves,
 * target, bow and cross, and over it the counters and buttons. The field keeps a fixed size of 720
 * by 1280 in the middle of the screen, so the panel can reckon with plain numbers in it. The panel
 * moves and swaps the named parts while a shot runs.
 */
import {
  at,
  box,
  entryButton,
  footBar,
  image,
  mark,
  middle,
  piece,
  scene,
  several,
  signButton,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';

const plate = { stroke: 4, fontSize: 24, valign: 'middle' } as const;

/**
 * Target and cross have the same parent, so the aim is simply the difference of their positions.
 * The cross at 360, 560, the player at 216, 34 and the target at x 277 are repeated as constants
 * in the panel, which puts them back there: change both together. The scale of a leaf, from 0.6 to
 * 1.2, is also its share of the falling speed. The drawn bow hangs 40 lower than the resting one.
 */
export const shejianPanelScene = scene(
  'shejian/shejianPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'shejian/bg.jpg', centerX: 0, centerY: 0 }),
    // A finger may go down anywhere, and aims from there.
    box({ name: 'move', left: 0, right: 0, top: 0, bottom: 0, solid: true }),
    box(
      { name: 'range', width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      // They show how the wind blows.
      several('leaves', 12, (i) =>
        image({
          skin: 'shejian/leaf.png',
          x: (i * 277) % 720,
          y: 200 + i * 80,
          scale: 0.6 + (i % 4) * 0.2,
          ghost: true,
        }),
      ),
      box(
        { name: 'bazi', x: 277, y: 318, width: 91, height: 87, ghost: true },
        image({ skin: 'shejian/stand.png', x: -24, y: 20 }),
        image({ skin: 'shejian/bazi.png' }),
      ),
      // Beside the target, where the player looks.
      image({ name: 'fengIcon', skin: 'shejian/wufeng.png', x: 484, y: 292, width: 80, height: 80, ghost: true }),
      mark({
        name: 'fengText',
        ...at(414, 374, 220, 40),
        ...middle,
        fontSize: 28,
        stroke: 6,
        color: '#ffe08a',
        ghost: true,
      }),
      box(
        { name: 'player', x: 216, y: 34, ghost: true },
        image({ name: 'playerArrow', skin: 'shejian/bow.png', x: -86, y: 626 }),
        image({ name: 'playerDrawn', skin: 'shejian/bow_drawn.png', x: -86, y: 666, visible: false }),
      ),
      image({ name: 'flying', skin: 'shejian/arrow.png', anchorX: 0.5, visible: false, ghost: true }),
      image({ name: 'arrow', skin: 'shejian/cross.png', x: 360, y: 560, anchorX: 0.5, anchorY: 0.5, ghost: true }),
    ),
    box(
      { name: 'head', top: 24, x: 24, width: 560, height: 156 },
      piece('common/panel_dark.png', { width: 400, height: 156 }),
      mark({ text: '剩余箭数：', ...at(32, 24, 190, 34), ...plate }),
      mark({ name: 'countText', ...at(222, 24, 160, 34), ...plate }),
      mark({ text: '当前总环数：', ...at(32, 60, 190, 34), ...plate }),
      mark({ name: 'totalScoreText', ...at(222, 60, 160, 34), ...plate }),
      mark({ text: '当前总耗时：', ...at(32, 96, 190, 34), ...plate }),
      mark({ name: 'totalTimeText', ...at(222, 96, 160, 34), ...plate }),
    ),
    entryButton('btnRank', 'rank', '排行', { x: 612, y: 108 }),
    skipButton(),
    mark({
      name: 'hint',
      text: '按住拖动瞄准，松手射箭',
      ...middle,
      left: 40,
      right: 40,
      bottom: 124,
      height: 44,
      fontSize: 28,
    }),
    box(
      { left: 0, right: 0, bottom: 0, height: 104 },
      footBar(104),
      signButton('back', { name: 'btnReturn', x: 20, y: 20 }),
    ),
  ),
);
