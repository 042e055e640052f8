/*
 * Lays out the merchant's dialog: a picture with the keeper and his greeting above, the goods in
 * an inset below. The panel reaches `money` and `goods` by their names, so these must stay.
 */
import { at, dialog, figure, goods, image, inset, moneyItem, piece, scene, story } from '../../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 970;
/**
 * Where the goods begin. The inset runs from 278 to 932 and the goods from 282 to 928, which
 * leaves 4 at either end.
 */
const TOP = 282;
const KEEPER = 5;

export const FamilyMjShopPanelScene = scene(
  'family/familyMj/FamilyMjShopPanel',
  dialog(
    '遗迹商店',
    WIDTH,
    HEIGHT,
    image({ skin: 'familyMj/merchant.jpg', ...at(34, 60, WIDTH - 68, 212) }),
    figure({ name: 'keeper', type: KEEPER, body: 'keeper_relic', action: 'idle', x: 130, y: 266, scale: 0.6 }),
    piece('common/bubble.png', at(236, 76, 400, 116)),
    story({
      text: '能走到这里，也算有缘。看看有什么用得上的？',
      ...at(262, 90, 350, 66),
      align: 'center',
      valign: 'middle',
      leading: 4,
    }),
    moneyItem({ name: 'money', x: 450, y: 206 }),
    inset(32, TOP - 4, WIDTH - 64, HEIGHT - TOP - 34),
    goods('goods', { x: 40, y: TOP, width: WIDTH - 80, height: HEIGHT - TOP - 42 }),
  ),
);
