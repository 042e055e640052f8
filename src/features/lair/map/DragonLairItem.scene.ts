/*
 * Lays out one city of the map: a pressable body with a spot for effects, the town's picture, and
 * boxes for title, count and guild head. The heights of title and count are only starting values,
 * as DragonLairItem moves both boxes by the type of the city.
 */
import { at, box, image, mark, middle, piece, press, scene } from '../../../gamekit/kit';
import { MARK } from './veins';

/**
 * The mark's x is the middle of the box, so the picture, anchored at 0.5, is centred on it.
 */
const WIDTH = 2 * MARK.x;

/** Measured from its upper left corner. */
export const DragonLairItemScene = scene(
  'dragonlair/DragonLairItem',
  box(
    { name: 'body', width: WIDTH, height: 190, solid: true },
    press(),
    box({ name: 'sp', ...MARK, ghost: true }),
    image({ name: 'iconCity', skin: 'dragonlair/town.png', x: MARK.x, width: WIDTH, height: 150, anchorX: 0.5 }),
    box(
      { name: 'boxTop', width: WIDTH, height: 36 },
      piece('common/plate.png', { name: 'ground', height: 36 }),
      mark({ name: 'txtTitle', width: WIDTH, height: 34, ...middle }),
    ),
    box(
      { name: 'boxCnt', x: 56, width: 88, height: 30 },
      piece('common/plate.png', { width: 88, height: 30 }),
      mark({ name: 'txtCnt', width: 88, height: 28, ...middle, fontSize: 20 }),
    ),
    box(
      { name: 'boxHead', ...at(-6, 12, 52, 76) },
      image({ name: 'head', width: 52, height: 58 }),
      mark({ name: 'txtTeam', text: '公会', ...at(-8, 50, 68, 26), ...middle, fontSize: 18, even: true }),
    ),
  ),
);
