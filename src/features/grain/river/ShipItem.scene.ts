import { at, box, image, press, scene } from '../../../gamekit/kit';

/** Measured from the middle of its waterline. */
export const ShipItemScene = scene(
  'ship/ShipItem',
  box({ name: 'hull', ghost: true }),
  box({ name: 'fire', ghost: true }),
  box(
    { name: 'btnClick', x: -50, width: 100, solid: true },
    press(),
    box(
      { name: 'boxHead', width: 58, height: 66 },
      image({ name: 'head', ...at(5, 5, 48, 48) }),
      image({ skin: 'ship/face.png', width: 58, height: 66 }),
    ),
  ),
);
