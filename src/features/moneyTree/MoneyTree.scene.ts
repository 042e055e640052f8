/*
 * Lays out the dialog of the tree: the garden with the tree above, three cards side by side below
 * it, and a line about the hours at the bottom. The cards come from one function, which makes the
 * first one the free way and the others paid ones. Texts that depend on the day are left empty
 * here and filled by the panel.
 */
import { ItemConst } from '../../data/ItemConst';
import { at, box, button, dialog, figure, image, mark, middle, note, piece, scene, several } from '../../gamekit/kit';
import { itemPicture } from '../../uikit/pictures';

/**
 * With gaps of 6 the cards begin at 34, 240 and 446, and the last ends at 646, which leaves 34 on
 * either side of a dialog 680 wide.
 */
const WAY = 200;

/** One way to shake the tree: what it brings, how often it can be done today, and what it costs. */
const way = (place: number) =>
  box(
    { ...at(34 + place * (WAY + 6), 690, WAY, 300) },
    piece(place ? 'common/card.png' : 'common/card_on.png', { width: WAY, height: 300 }),
    figure({ name: 'pile', type: 1, action: 'idle', body: 10519, x: WAY / 2, y: 96, scale: 0.6 }),
    image({ name: 'iconGold', skin: itemPicture(ItemConst.ITEM_GOLD), ...at(18, 118, 40, 40) }),
    mark({ name: 'txtGold', y: 120, height: 36, valign: 'middle', fontSize: 24, color: '#ffe07a' }),
    note({ name: 'txtLeft', ...at(6, 160, WAY - 12, 30), ...middle, fontSize: 20 }),
    image({ name: 'icon', skin: itemPicture(ItemConst.ITEM_ZUANSHI), ...at(54, 190, 34, 34), visible: place > 0 }),
    mark({ name: 'txtCost', y: 190, height: 34, valign: 'middle', fontSize: 22 }),
    button({
      name: 'btn',
      label: place ? '领取' : '免费领取',
      tone: place ? 'gold' : 'red',
      ...at(13, 226, WAY - 26, 64),
      labelSize: 24,
    }),
  );

export const MoneyTreeScene = scene(
  'moneyTree/MoneyTree',
  dialog(
    '摇钱树',
    680,
    1060,
    image({ skin: 'moneyTree/garden.jpg', ...at(36, 60, 608, 616) }),
    figure({ name: 'tree', type: 1, action: 'idle', body: 10478, x: 340, y: 640, scale: 1.35 }),
    several('cards', 3, way),
    note({ text: '每天12点、18点、21点重置剩余次数', ...at(40, 996, 600, 30), ...middle }),
  ),
);
