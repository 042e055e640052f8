import { at, dialog, image, inset, packRows, scene } from '../../../gamekit/kit';

const WIDTH = 700;
const HEIGHT = 960;

export const TimeChargePanelScene = scene(
  'yuying/timecharge/TimeChargePanel',
  dialog(
    '限时直购',
    WIDTH,
    HEIGHT,
    image({ skin: 'timecharge/banner.jpg', ...at(36, 62, WIDTH - 72, 190) }),
    inset(32, 260, WIDTH - 64, HEIGHT - 302),
    packRows('packs', { x: 40, y: 268, width: WIDTH - 80, height: HEIGHT - 318 }),
  ),
);
