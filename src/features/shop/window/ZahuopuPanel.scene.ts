import { BEAM, box, HEAD_ROOM, scene, shopHouse, tabRow } from '../../../gamekit/kit';

export const ZahuopuPanelScene = scene(
  'shop/ZahuopuPanel',
  shopHouse(
    box({ name: 'boxPanel', left: 0, right: 0, top: HEAD_ROOM, bottom: BEAM, clip: true }),
    tabRow('btnTab', { x: 116, bottom: 0, width: 592 }, '杂货铺', '战法商店', '卧龙钱庄', '红袖牌坊'),
  ),
);
