import {
  BEAM,
  box,
  cells,
  exchangeShopItem,
  HEAD_ROOM,
  press,
  scene,
  shopFront,
  shopHouse,
  signButton,
} from '../../../gamekit/kit';

export const ExchangeShopPanelScene = scene(
  'shop/ExchangeShopPanel',
  shopHouse(
    box(
      { left: 0, right: 0, top: HEAD_ROOM, bottom: BEAM },
      ...shopFront(signButton('help', { name: 'btnWenhao', x: 652, y: 8 })),
    ),
    cells(
      'tabs',
      { x: 116, bottom: 12, width: 600, height: 60, direction: 'horizontal', cellWidth: 124, cellHeight: 60 },
      exchangeShopItem({ name: 'tab' }),
      press({ sound: 'page' }),
    ),
  ),
);
