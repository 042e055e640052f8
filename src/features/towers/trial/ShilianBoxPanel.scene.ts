import { at, dialog, goods, image, inset, mark, middle, moneyItem2, note, scene, text } from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1060;
const TOP = 270;

export const ShilianBoxPanelScene = scene(
  'shilian/ShilianBoxPanel',
  dialog(
    '宝库兑换',
    WIDTH,
    HEIGHT,
    image({ skin: 'shilian/treasury.png', ...at(34, 62, WIDTH - 68, 150) }),
    mark({ name: 'txtCnt', ...at(56, 76, 300, 40), valign: 'middle', fontSize: 24 }),
    moneyItem2({ name: 'coins', x: 46, y: 128, width: 190 }),
    text({ name: 'txtTip', text: '层数越高，解锁的可兑换奖励更多', ...at(40, 220, WIDTH - 80, 40), ...middle }),
    inset(32, TOP - 4, WIDTH - 64, HEIGHT - TOP - 84),
    goods('goods', { x: 40, y: TOP, width: WIDTH - 80, height: HEIGHT - TOP - 92 }),
    note({ text: '点击任意位置关闭', ...at(40, HEIGHT - 80, WIDTH - 80, 36), ...middle, fontSize: 20 }),
  ),
);
