/*
 * Lays out the dialog for buying the order: two lists, each with heading and inset, a line for
 * when there are no points yet, and the button. `things` returns its three parts as a tuple to be
 * spread into the dialog.
 */
import { at, button, cells, dialog, emptyState, grid, heading, inset, scene } from '../../../gamekit/kit';

const WIDTH = 640;
/**
 * Five cells with their gaps fill the width exactly: 5 * 100 + 4 * 11 = 544 = 640 - 96. Two lines
 * need 2 * 104 + 14 = 222 of the 234.
 */
const LIST = { x: 48, width: WIDTH - 96, height: 234 };

/** Things under a heading, two lines of five. */
const things = <const N extends string>(name: N, label: string, y: number) =>
  [
    heading({ label, x: 80, y }),
    inset(LIST.x - 8, y + 48, LIST.width + 16, LIST.height + 12),
    cells(
      name,
      { ...LIST, y: y + 54, cellWidth: 100, cellHeight: 104, spacingX: 11, spacingY: 14 },
      grid({ name: 'item', scale: 0.92 }),
    ),
  ] as const;

export const KingWarOrderBuyPanelScene = scene(
  'jingji/kingWar/warorder/KingWarOrderBuyPanel',
  dialog(
    '战令升级',
    WIDTH,
    800,
    ...things('items', '解锁后立即获得', 70),
    ...things('kingItems', '累计积分额外获得', 382),
    emptyState('empty', '还没有积分', { centerX: 0, y: 470 }),
    button({ name: 'btnUnlock', ...at(220, 694, 200, 76) }),
  ),
);
