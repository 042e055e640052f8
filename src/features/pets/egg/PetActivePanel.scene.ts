/*
 * Lays out the full-screen hatching scene. Picture and inner box are both centred vertically, so
 * the figures keep their place over the picture at any screen height.
 */
import { at, box, button, figure, freesPicture, image, mark, middle, rays, scene } from '../../../gamekit/kit';

/** Where the altar is in the picture, from its middle. */
const ALTAR = 84;

/**
 * `spEgg` and `pet` stand at almost the same spot, so the pet appears where the egg is. `btnGuide`
 * is a bare touch area around them.
 */
export const PetActivePanelScene = scene('pet/PetActivePanel', {
  ...box(
    { name: 'box', left: 0, right: 0, top: 0, bottom: 0 },
    image({ skin: 'moshou/egg_bg.jpg', width: 720, height: 1575, centerY: 0 }, freesPicture()),
    box(
      { width: 720, height: 900, centerY: ALTAR, through: true },
      rays(900, { name: 'rays', x: 360, y: 300, alpha: 0.5 }),
      figure({ name: 'spEgg', x: 360, y: 456, type: 1 }),
      figure({ name: 'pet', x: 360, y: 440 }),
      box({ name: 'btnGuide', ...at(180, 100, 360, 380) }),
      mark({ name: 'txtTip', ...at(60, 600, 600, 60), ...middle, fontSize: 34, wrap: true }),
      button({ name: 'btnClose', label: '确定', x: 260, y: 670 }),
    ),
  ),
  kind: 'dialog',
});
