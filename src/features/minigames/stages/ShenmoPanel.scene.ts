import {
  at,
  box,
  image,
  mark,
  middle,
  plainButton,
  press,
  scene,
  several,
  signButton,
  tabRow,
} from '../../../gamekit/kit';

/** The way from stage to stage, upwards. */
const spots = [
  [150, 1040],
  [360, 985],
  [560, 900],
  [390, 810],
  [180, 745],
  [330, 640],
  [560, 590],
  [400, 480],
  [190, 420],
  [400, 300],
] as const;

export const ShenmoPanelScene = scene(
  'shenmo/ShenmoPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'bg', centerX: 0, centerY: 0 }),
    box({ name: 'birds', centerX: 0, centerY: 0, width: 720, height: 1280, ghost: true }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      several('sign', spots.length, (i) =>
        plainButton(
          { x: spots[i][0] - 60, y: spots[i][1] - 110, width: 120, height: 130 },
          image({ name: 'sight', width: 120, height: 130 }),
          box({ name: 'hand', x: 60, y: 60, ghost: true }),
          mark({ name: 'txtStage', ...at(0, 92, 120, 34), fontSize: 24, ...middle }),
          press(),
        ),
      ),
      tabRow('tabs', { x: 50, y: 120, width: 620 }, '', '', ''),
      signButton('back', { name: 'btnBack', x: 30, y: 1160 }),
    ),
  ),
);
