import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costs,
  dialog,
  emptyState,
  eventGround,
  eventShop,
  gain,
  grid,
  image,
  inset,
  largeButton,
  lineGrids,
  mark,
  middle,
  moneyItem2,
  note,
  piece,
  plate,
  poser,
  press,
  priceButton,
  rows,
  scene,
  several,
  signButton,
  smallButton,
  text,
} from '../../../gamekit/kit';

const ALTAR = 520;
/** Of the two plates before the dragon, from the middle. */
const ASIDE = 190;
const SLOT = 132;

const slot = (side: number) =>
  box(
    { x: 360 + side * ASIDE - SLOT / 2, y: ALTAR + 6, width: SLOT, height: SLOT },
    press(),
    image({ name: 'ring', skin: 'longyu/ring.png', ...at(66, 66, 212, 212), anchorX: 0.5, anchorY: 0.5 }),
    piece('common/cell_empty.png', { name: 'empty', width: SLOT, height: SLOT }),
    grid({ name: 'cell', type: GridPreset.ITEM2, scale: SLOT / 110 }),
    image({ name: 'sign', skin: `common/btn_${side < 0 ? 'plus' : 'help'}.png`, ...at(36, 36, 60, 60) }),
  );

export const LongYuExchangeScene = scene(
  'yuying/longyu/LongYuExchange',
  eventGround(
    { ground: 'longyu/ground.jpg', title: 'cn/longyu/gear.png', isEmpty: true },
    signButton('help', { name: 'btnHelp', x: 640, y: 20 }),
    moneyItem2({ name: 'points', x: 516, y: 92, width: 190 }),
    piece('common/toast.png', at(20, 180, 680, 64)),
    mark({
      name: 'txtAbout',
      text: '职业装备，可在此消耗龙玉兑换成其他职业的同部件装备',
      ...at(70, 182, 580, 60),
      ...middle,
      wrap: true,
      color: '#ffef91',
    }),
    poser({ name: 'dragon', x: 360, y: ALTAR - 6, scale: 0.86 }),
    image({ skin: 'longyu/altar.png', ...at(20, ALTAR - 50, 680, 270) }),
    several('slots', 2, (i) => slot(i ? 1 : -1)),
    box({ name: 'spark', x: 360 - ASIDE, y: ALTAR + 72 }),
    plate({ name: 'txtFrom', ...at(360 - ASIDE - 90, ALTAR + 160, 180, 40) }),
    plate({ name: 'txtTo', ...at(360 + ASIDE - 90, ALTAR + 160, 180, 40) }),
    box(
      { left: 0, right: 0, bottom: 18, height: 214, through: true },
      piece('common/inset.png', { name: 'behindCosts', ...at(200, 0, 320, 112) }),
      costs('costs', { x: 214, y: 6 }),
      largeButton({ name: 'btnChange', label: '置换', x: 210, y: 116 }),
    ),
  ),
);

const WIDTH = 704;
const HEIGHT = 880;

export const LongYuSelectPanelScene = scene(
  'yuying/longyu/LongYuSelectPanel',
  dialog(
    '选择置换装备',
    WIDTH,
    HEIGHT,
    inset(32, 74, WIDTH - 64, HEIGHT - 116),
    rows(
      'list',
      { ...at(40, 84, 624, HEIGHT - 136), rowHeight: 134 },
      grid({ name: 'cell', x: 12, y: 12, type: GridPreset.ITEM2 }),
      text({ name: 'txtName', ...at(138, 8, 330, 36), valign: 'middle', fontSize: 26 }),
      note({ name: 'txtJob', ...at(138, 42, 330, 28), valign: 'middle', fontSize: 20 }),
      several('gains', 2, (i) =>
        text({ name: 'gain', ...at(138, 70 + i * 28, 330, 28), valign: 'middle', fontSize: 20, color: gain }),
      ),
      smallButton({ name: 'btnChoose', label: '选择', x: 478, y: 37 }),
    ),
    emptyState('empty', '暂无职业装备', { centerX: 0, y: 340 }),
  ),
);

export const LongYuChooseJobScene = scene(
  'yuying/longyu/LongYuChooseJob',
  dialog(
    '选择置换职业',
    WIDTH,
    400,
    several('jobs', 4, (i) =>
      box(
        { x: 44 + i * 156, y: 90, width: 148, height: 176 },
        press(),
        piece('common/card.png', { name: 'card', width: 148, height: 176 }),
        image({ name: 'icon', ...at(24, 22, 100, 100) }),
        text({ name: 'txtJob', ...at(4, 126, 140, 38), ...middle, fontSize: 24 }),
      ),
    ),
    button({ name: 'btnSure', label: '确定', x: (WIDTH - 200) / 2, y: 288 }),
  ),
);

export const LongYuExchange2Scene = scene(
  'yuying/longyu/LongYuExchange2',
  eventShop(
    {
      ground: 'dragonTreasure/ggcs_bg_mjdh.jpg',
      title: 'cn/dragonTreasure/226.png',
      about: '',
    },
    moneyItem2({ name: 'itemCnt', x: 129, y: 180, width: 190 }),
  ),
);

export const GeneralsGiftScene = scene(
  'yuying/longyu/GeneralsGift',
  eventGround(
    { isEmpty: true },
    piece('common/rays.png', { name: 'rays', ...at(400, 400, 760, 760), anchorX: 0.5, anchorY: 0.5 }),
    poser({ name: 'role', x: 400, y: 580, scale: 0.96 }),
    plate({ name: 'txtVip', tone: 'red', ...at(290, 592, 220, 46), labelSize: 24 }),
    box(
      { left: 0, right: 0, bottom: 20, height: 270, through: true },
      piece('common/inset.png', at(60, 0, 600, 142)),
      lineGrids({ name: 'items', x: 76, y: 16, room: 568, type: GridPreset.ITEM1 }),
      mark({ name: 'txtLimit', ...at(60, 142, 600, 34), ...middle }),
      priceButton('buy', { x: 260, y: 180 }),
    ),
  ),
);
