import {
  at,
  BEYOND,
  box,
  cream,
  group,
  image,
  label,
  mark,
  middle,
  piece,
  plainButton,
  press,
  progress,
  resultMark,
  scene,
  several,
  strokeDark,
} from '../../gamekit/kit';

const name = { y: 54, width: 170, height: 32, fontSize: 22 } as const;

/** The sign of a line-up. */
const sign = { x: 14, y: 12, width: 60, height: 60 };

export const BattleTopScene = scene(
  'battle/BattleTop',
  box(
    { width: 720, height: 96 },
    piece('common/bar_top.png', { y: -BEYOND, width: 720, height: 92 + BEYOND }),
    plainButton(
      { name: 'btnMy', skin: 'common/btn_round_jade.png', x: 2, y: 4, width: 88, height: 88 },
      image({ name: 'signMy', ...sign }),
      press(),
    ),
    progress({ name: 'lifeMy', x: 92, y: 20, width: 186, height: 28 }),
    mark({ name: 'txtMy', x: 96, ...name }),
    plainButton(
      { name: 'btnEnemy', skin: 'common/btn_round.png', x: 630, y: 4, width: 88, height: 88 },
      image({ name: 'signEnemy', ...sign }),
      press(),
    ),
    progress({ name: 'lifeEnemy', x: 442, y: 20, width: 186, height: 28, tone: 'red' }),
    mark({ name: 'txtEnemy', x: 454, align: 'right', ...name }),
    piece('common/plate_red.png', { x: 282, y: 8, width: 156, height: 78 }),
    label({
      name: 'fontHuihe',
      ...at(290, 12, 140, 66),
      ...middle,
      fontSize: 28,
      color: cream,
      stroke: 5,
      strokeColor: strokeDark,
    }),
    // A match of several teams: how the fights before have ended, and which one is on.
    group(
      'match',
      { x: 360, y: 92, visible: false },
      several('teams', 3, () =>
        box(
          { width: 56, height: 66 },
          group(
            'fight',
            { width: 56, height: 60 },
            piece('common/level.png', { y: 4, width: 56, height: 56 }),
            piece('common/icon_arena.png', { x: 10, y: 14, width: 36, height: 36 }),
          ),
          resultMark('result', { x: 0, y: 0 }),
        ),
      ),
    ),
    box({ name: 'number', x: 360, y: 400 }),
  ),
);
