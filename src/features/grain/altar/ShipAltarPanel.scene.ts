import {
  at,
  box,
  clockLine,
  dialog,
  image,
  mark,
  middle,
  piece,
  press,
  progress,
  scene,
  several,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { BAR, STEP } from './bar';

const WIDTH = 680;
const CARD = { width: 194, height: 300 };

export const ShipAltarPanelScene = scene(
  'ship/ShipAltarPanel',
  dialog(
    '水神之祭',
    WIDTH,
    1020,
    tabRow('tabs', { x: 34, y: 62, width: WIDTH - 68 }, '共工之祭', '大禹之祭'),
    image({ name: 'altar', ...at(34, 130, WIDTH - 68, 290) }),
    piece('common/plate.png', at(WIDTH / 2 - 70, 376, 140, 38)),
    mark({ name: 'txtProgress', ...at(WIDTH / 2 - 70, 376, 140, 38), ...middle, fontSize: 24 }),
    progress({ name: 'bar', tone: 'blue', x: BAR.x, y: 462, width: BAR.width, height: 28 }),
    several('buffs', 3, () =>
      box(
        { ...at(0, 428, STEP, 160), anchorX: 0.5 },
        press(),
        image({ name: 'icon', ...at(STEP / 2 - 42, 6, 84, 84) }),
        text({ name: 'txtName', ...at(0, 92, STEP, 30), ...middle, stroke: 0 }),
        text({ name: 'txtNeed', ...at(0, 120, STEP, 28), ...middle, fontSize: 20 }),
      ),
    ),
    several('offerings', 3, (i) =>
      box(
        { ...at(38 + i * (CARD.width + 11), 602, CARD.width, CARD.height) },
        piece('common/card.png', CARD),
        image({ name: 'picture', ...at(27, 16, 140, 120) }),
        image({ name: 'icon', ...at(24, 142, 34, 34) }),
        text({ name: 'txtCost', ...at(64, 142, 118, 34), valign: 'middle' }),
        image({ name: 'backIcon', ...at(24, 180, 34, 34) }),
        text({ name: 'txtBack', ...at(64, 180, 118, 34), valign: 'middle', color: '#24774b' }),
        smallButton({ name: 'btnOffer', label: '祭祀', x: 31, y: 224 }),
      ),
    ),
    clockLine({ name: 'txtLeft', ...at(40, 918, 600, 40), fontSize: 22, align: 'center' }),
  ),
);
