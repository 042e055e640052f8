/*
 * Lays out the dialog for a solved board: the boss, a place for the verdict banner, and one
 * button. The button has no label and the strip no condition here, as both depend on whether the
 * board was the last.
 */
import { at, box, button, figure, image, mark, middle, piece, scene } from '../../../gamekit/kit';

export const HRDResultPanelScene = scene(
  'hrdGame/HRDResultPanel',
  box(
    { name: 'box', width: 720, height: 760, centerX: 0, centerY: 0, solid: true },
    image({ name: 'bgResult2', skin: 'planeWar/bgResult1_1.png', x: 60, y: 250 }),
    figure({ name: 'boss', x: 360, y: 592, through: true }),
    box({ name: 'effect', x: 360, y: 320 }),
    button({ name: 'btnGame', x: 230, y: 600, width: 260, tone: 'gold' }),
    box(
      { name: 'all', x: 150, y: 704, ghost: true },
      piece('common/plate_jade.png', { width: 420, height: 56 }),
      mark({ ...at(16, 0, 388, 54), text: '所有关卡都解开了！', fontSize: 28, ...middle }),
    ),
  ),
);
