import { scene, story, tip } from '../../../gamekit/kit';

export const ShipAltarTipScene = scene(
  'ship/ShipAltarTip',
  tip(500, 200, story({ name: 'txtDesc', x: 44, y: 44, width: 412, align: 'center' })),
);
