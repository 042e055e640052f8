/*
 * Lays out the film button: three icons in one place, with a line of text below them.
 */
import { at, box, group, image, mark, middle, press, scene, several } from '../../../gamekit/kit';

/**
 * The order has to match START, STOP and SHARE in `GameMaskPanel`, which shows the icon whose
 * index equals its state.
 */
const pictures = ['video/luzhi.png', 'video/luzhi1.png', 'video/luzhi2.png'] as const;

export const GameMaskPanelScene = scene(
  'commonpanel/GameMaskPanel',
  box(
    { through: true },
    group(
      'btnVideo',
      { x: 560, width: 72, height: 100 },
      press(),
      several('imgIcon', 3, (i) => image({ skin: pictures[i], width: 72, height: 72 })),
      mark({ name: 'txtDesc', ...at(-24, 68, 120, 32), ...middle, fontSize: 20 }),
    ),
  ),
);
