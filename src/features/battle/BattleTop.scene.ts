import {
  at,
  BEYOND,
  box,
  cream,
  image,
  label,
  mark,
  middle,
  piece,
  plainButton,
  press,
  progress,
  scene,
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
  ),
);
