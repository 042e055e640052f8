import { box, button, figure, image, scene } from '../../../gamekit/kit';

export const HRDResultPanelScene = scene(
  'hrdGame/HRDResultPanel',
  box(
    { name: 'box', width: 720, height: 760, centerX: 0, centerY: 0, solid: true },
    image({ name: 'bgResult2', skin: 'planeWar/bgResult1_1.png', x: 60, y: 250 }),
    figure({ name: 'boss', x: 360, y: 592, through: true }),
    box({ name: 'effect', x: 360, y: 320 }),
    button({ name: 'btnGame', label: '下一关', x: 230, y: 600, width: 260, tone: 'gold' }),
  ),
);
