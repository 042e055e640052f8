/*
 * Lays out a 704 by 1000 dialog: two money counters over a banner picture, a line of text, and a
 * list of goods standing just inside its frame.
 */
import { at, dialog, goods, image, inset, moneyItem2, scene, story } from '../../../gamekit/kit';

export const WarMarketPanelScene = scene(
  'copy/worldwar/WarMarketPanel',
  dialog(
    '集市兑换',
    704,
    1000,
    image({ skin: 'worldwar/bazaar.jpg', ...at(38, 62, 628, 200) }),
    moneyItem2({ name: 'diamonds', x: 300, y: 70 }),
    moneyItem2({ name: 'coins', x: 486, y: 70 }),
    story({ name: 'txtDes', ...at(60, 272, 584, 56), align: 'center', valign: 'middle' }),
    inset(32, 336, 640, 620),
    goods('listPanel', { x: 40, y: 346, width: 624, height: 600 }),
  ),
);
