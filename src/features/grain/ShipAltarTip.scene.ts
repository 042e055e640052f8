import { scene } from '../../engine/scene';
import { tip } from '../../uikit/kit/frames';
import { story } from '../../uikit/kit/texts';

export const ShipAltarTipScene = scene(
  'ship/ShipAltarTip',
  tip(500, 200, story({ name: 'txtDesc', x: 44, y: 44, width: 412, align: 'center' })),
);
