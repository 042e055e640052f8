import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  group,
  HEAD_ROOM,
  heading,
  image,
  insetDown,
  lineGrids,
  MENU_ROOM,
  mark,
  middle,
  note,
  page,
  piece,
  plate,
  press,
  priceButton,
  progress,
  ribbon,
  scene,
  scrollPanel,
  showsMore,
  smallButton,
  stamp,
  story,
  tabRow,
  tabStrip,
  text,
} from '../../../gamekit/kit';

const EDGE = 36;
const WIDE = 720 - 2 * EDGE;
const CONTENT = 336;
const BELOW = 122;

/** What a level gives at once: its things on the left, and the way to them on the right. */
const GIFT = 172;
const gift = (bottom: number) => ({ left: 12, right: 12, bottom, height: GIFT });

export const VipPanelScene = scene(
  'vip/VipPanel',
  page(
    '贵族',
    { top: HEAD_ROOM, bottom: MENU_ROOM },
    // How far the player has come.
    image({ skin: 'vip/banner.jpg', x: EDGE, y: 98, width: WIDE, height: 160 }),
    image({ skin: 'common/vip.png', ...at(58, 116, 126, 60) }),
    mark({ name: 'txtLevel', ...at(58, 172, 126, 70), ...middle, fontSize: 60, stroke: 8, color: '#ffe07a' }),
    group(
      'need',
      at(192, 118, 350, 40),
      mark({ name: 'txtMore', text: '再购买', y: 0, height: 40, valign: 'middle' }),
      image({ name: 'icon', skin: 'equipment/102.png', y: 2, width: 36, height: 36 }),
      mark({ name: 'txtAmount', height: 40, valign: 'middle', fontSize: 28, color: '#ffe07a' }),
      mark({ name: 'txtLevelUp', text: '升级到', height: 40, valign: 'middle' }),
      mark({ name: 'txtNext', height: 40, valign: 'middle', fontSize: 28, color: '#ffe07a' }),
    ),
    progress({ name: 'exp', tone: 'gold', ...at(200, 178, 334, 34) }),
    mark({ name: 'txtExp', ...at(200, 176, 334, 36), ...middle }),
    tabRow('tabs', { x: EDGE + 8, y: 270, width: WIDE - 16 }, '特权', '元宝'),
    insetDown(EDGE, CONTENT - 6, EDGE, BELOW),
    box(
      { name: 'boxVip', left: EDGE, right: EDGE, top: CONTENT, bottom: BELOW },
      tabStrip('levels', { x: 12, y: 8, width: WIDE - 24, cellWidth: 112 }),
      heading({ name: 'title', x: (WIDE - 480) / 2, y: 78 }),
      scrollPanel(
        { name: 'powers', left: 30, right: 26, top: 124, bottom: 2 * GIFT + 28, ...showsMore },
        story({ name: 'txtPowers', width: WIDE - 60, leading: 10 }),
      ),
      box(
        gift(GIFT + 20),
        piece('common/row_gold.png', { left: 0, right: 0, top: 0, bottom: 0 }),
        text({ text: 'VIP特权礼包', ...at(18, 8, 380, 36), valign: 'middle', fontSize: 24 }),
        lineGrids({ name: 'gift', x: 18, y: 54, scale: 0.9, room: 380, type: GridPreset.ITEM1 }),
        note({ name: 'txtOld', ...at(430, 22, 150, 34), ...middle, fontSize: 22 }),
        piece('common/line.png', { name: 'imgOld', ...at(456, 38, 98, 4) }),
        priceButton('buy', { x: 406, y: 66, tone: 'red' }),
        stamp({ name: 'bought', label: '已购买', x: 506, y: 92 }),
      ),
      box(
        gift(10),
        piece('common/row.png', { left: 0, right: 0, top: 0, bottom: 0 }),
        text({ text: '至尊终身卡额外奖励', ...at(18, 8, 560, 36), valign: 'middle', fontSize: 24 }),
        lineGrids({ name: 'cardGift', x: 18, y: 54, scale: 0.9, room: 396, type: GridPreset.ITEM1 }),
        smallButton({ name: 'btnCard', label: '激活月卡', tone: 'gold', x: 426, y: 74, width: 160 }),
      ),
    ),
    box(
      { name: 'boxPay', left: EDGE, right: EDGE, top: CONTENT, bottom: BELOW },
      cells(
        'offers',
        {
          left: 14,
          width: WIDE - 28,
          top: 8,
          bottom: 52,
          cellWidth: 198,
          cellHeight: 262,
          columns: 3,
          spacingX: 12,
          spacingY: 4,
        },
        piece('common/card.png', { y: 12, width: 198, height: 248 }),
        ribbon({ name: 'double', ...at(29, 0, 140, 42), labelSize: 20 }),
        text({ name: 'txtCnt', ...at(14, 40, 170, 34), ...middle, fontSize: 28 }),
        image({ name: 'icon', ...at(36, 70, 126, 100) }),
        text({ name: 'txtValue', ...at(10, 164, 178, 32), ...middle, fontSize: 26, color: '#d95e3a' }),
        plate({ name: 'base', tone: 'light', ...at(104, 134, 84, 32) }),
        piece('common/btn_red_small.png', at(24, 196, 150, 56)),
        mark({ name: 'txtPrice', ...at(30, 196, 138, 50), ...middle, fontSize: 26 }),
        press(),
      ),
      text({ name: 'txtNote', left: 12, right: 12, bottom: 10, height: 36, ...middle, fontSize: 20 }),
    ),
  ),
);
