/*
 * Lays out the page of a single ship: its picture and owner on top, then the defending heroes, the
 * loot, and the button to attack. The names given here are the fields that the panel fills in.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  clockLine,
  dialog,
  gold,
  head,
  heading,
  heroRankItem,
  image,
  inset,
  lineGrids,
  piece,
  scene,
  several,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;

/**
 * Hull and fire share one spot, with the fire later and so on top. Six heroes stand 99 apart and
 * are about 90 wide; the last ends near 629, inside the frame that ends at 648.
 */
export const ShipInfoPanelScene = scene(
  'ship/ShipInfoPanel',
  dialog(
    '漕船',
    WIDTH,
    910,
    image({ skin: 'ship/wharf.jpg', ...at(38, 58, 604, 230) }),
    box({ name: 'hull', x: 494, y: 244, ghost: true }),
    box({ name: 'fire', x: 494, y: 244, ghost: true }),
    piece('common/row.png', at(54, 82, 318, 130)),
    head({ name: 'head', x: 64, y: 92 }),
    text({ name: 'txtName', ...at(182, 98, 182, 40), valign: 'middle', fontSize: 24 }),
    piece('common/icon_power.png', at(180, 146, 28, 28)),
    text({ name: 'txtPower', ...at(212, 144, 150, 32), valign: 'middle', color: gold }),
    heading({ label: '防守阵容', x: 100, y: 304 }),
    inset(32, 348, WIDTH - 64, 126),
    several('heros', 6, (i) => heroRankItem({ x: 44 + i * 99, y: 358, scale: 0.82, width: 110, height: 140 })),
    heading({ label: '拦截奖励', x: 100, y: 490 }),
    inset(32, 534, WIDTH - 64, 130),
    lineGrids({ name: 'rewards', x: 60, y: 546, scale: 0.96, type: GridPreset.ITEM1 }),
    clockLine({ name: 'txtCount', ...at(40, 680, 600, 36), fontSize: 22, align: 'center' }),
    button({ name: 'btnFight', label: '拦截', x: 240, y: 726 }),
  ),
);
