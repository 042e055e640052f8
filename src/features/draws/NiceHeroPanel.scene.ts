import { box, campSign, image, piece, rays, scene } from '../../gamekit/kit';

export const NiceHeroPanelScene = scene(
  'commonpanel/NiceHeroPanel',
  box(
    { name: 'box', width: 720, height: 1000, centerX: 0, centerY: 0 },
    rays(960, { name: 'rays', x: 360, y: 470 }),
    box({ name: 'boxLight', x: 360, y: 470 }),
    box({ name: 'imgSeat', x: 360, y: 690 }),
    box({ name: 'sssBox', x: 360, y: 470 }),
    piece('common/toast.png', { name: 'band', x: 360, y: 820, width: 640, height: 96, anchorX: 0.5, anchorY: 0.5 }),
    image({ name: 'imgName', x: 360, y: 820, anchorX: 0.5, anchorY: 0.5 }),
    campSign('boxCamp', { x: 190, y: 820, anchorX: 0.5, anchorY: 0.5 }),
  ),
);
