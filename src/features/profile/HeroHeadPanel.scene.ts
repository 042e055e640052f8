import { box, mark, moneyBar, piece, press, scene } from '../../gamekit/kit';

export const HeroHeadPanelScene = scene(
  'main/HeroHeadPanel',
  box(
    { name: 'box', left: 0, right: 0, top: 0, height: 96 },
    moneyBar({ name: 'bar', left: 0, right: 0 }),
    box(
      { name: 'btnVip', y: 8, width: 88, height: 68 },
      piece('common/vip.png', { x: 2, y: 2 }),
      mark({ name: 'txtVipLv', y: 38, width: 88, height: 28, align: 'center', valign: 'middle', fontSize: 20 }),
      press(),
    ),
  ),
);
