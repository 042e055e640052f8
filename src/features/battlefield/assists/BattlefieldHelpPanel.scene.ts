/*
 * Lays out the dialog with its two tabs: the player's own heroes to lend, below the one already
 * lent, and the heroes of friends to hire. Each tab has a box at the same place, and
 * BattlefieldHelpPanel shows one of them at a time. A single description of a hero's parts serves
 * the item at the top and the rows of both lists, so that one method can fill them all.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  dialog,
  emptyState,
  gold,
  grid,
  group,
  image,
  inset,
  note,
  piece,
  rows,
  scene,
  smallButton,
  stamp,
  tabRow,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
const HEIGHT = 1020;
/**
 * 38 stay free on either side: 680 - 76 = 604, and both boxes begin at x 38.
 */
const INNER = WIDTH - 76;
const ROW = 136;
const TOP = 140;
/**
 * Both boxes are 976 - 140 = 836 high. In the first, the item and its gap take 136 + 14 = 150,
 * which leaves 686 for the frame of the list and 670 for its rows.
 */
const BOTTOM = HEIGHT - 44;

/** Who somebody is, and what can be done with him. */
const hero = () =>
  [
    grid({ name: 'hero', x: 16, y: 12, type: GridPreset.HERO2 }),
    image({ name: 'imgJob', ...at(144, 18, 36, 36) }),
    text({ name: 'txtName', ...at(186, 16, 240, 40), valign: 'middle', fontSize: 25 }),
    piece('common/icon_power.png', at(146, 60, 32, 32)),
    text({ name: 'txtPower', ...at(186, 58, 220, 36), valign: 'middle', color: gold }),
    note({ name: 'txtFrom', ...at(146, 96, 290, 30), valign: 'middle' }),
    smallButton({ name: 'btnDo', x: INNER - 158, y: 38, width: 144 }),
    stamp({ name: 'stamp', label: '已派遣', x: INNER - 84, y: 68 }),
  ] as const;

/** Below what is said above it. */
const heroRows = <const N extends string>(name: N, y: number, height: number) =>
  [
    inset(-6, y, INNER + 12, height),
    rows(name, { y: y + 8, width: INNER, height: height - 16, rowHeight: ROW }, ...hero()),
  ] as const;

export const BattlefieldHelpPanelScene = scene(
  'battlefield/BattlefieldHelpPanel',
  dialog(
    '助战',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 40, y: 66, width: WIDTH - 80 }, '我的助阵', '四方助战'),
    box(
      { name: 'boxOwn', ...at(38, TOP, INNER, BOTTOM - TOP) },
      piece('common/row_on.png', { width: INNER, height: ROW }),
      group('myItem', { width: INNER, height: ROW }, ...hero()),
      emptyState('nobody', '未派遣武将', { centerX: 0, y: -10 }),
      ...heroRows('own', ROW + 14, BOTTOM - TOP - ROW - 14),
      emptyState('noOwn', '没有合适的武将', { centerX: 0, y: 420 }),
    ),
    box(
      { name: 'boxHired', ...at(38, TOP, INNER, BOTTOM - TOP) },
      text({ name: 'txtHired', ...at(8, 0, 300, 40), valign: 'middle', fontSize: 24 }),
      note({ text: '雇佣的武将可在战场上阵', ...at(300, 0, INNER - 308, 40), align: 'right', valign: 'middle' }),
      ...heroRows('friends', 46, BOTTOM - TOP - 46),
      emptyState('noFriends', '暂无好友派遣武将', { centerX: 0, y: 320 }),
    ),
  ),
);
