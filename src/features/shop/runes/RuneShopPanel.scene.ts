import { eventShop, moneyItem, scene, signButton, tabRow } from '../../../gamekit/kit';

export const RuneShopPanelScene = scene(
  'welfare/RuneShopPanel',
  eventShop(
    { ground: 'welfare/runeShop.jpg', title: 'cn/welfare/runeShop.png' },
    moneyItem({ name: 'btnPath', x: 40, y: 160 }),
    signButton('help', { name: 'btnTip', x: 226, y: 160 }),
    tabRow('btnTab', { x: 46, y: 240, width: 400 }, '武将', '宝物'),
  ),
);
