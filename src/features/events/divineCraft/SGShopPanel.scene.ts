/*
 * Lays out the shop as a board of nine dim places with a grid of packs over it. Both use the same
 * left edge, top, card size and gaps, so each pack covers one place exactly. SGShopPanel hides the
 * places that have a pack on them.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  dailyOffer,
  eventGround,
  insetDown,
  lineGrids,
  middle,
  note,
  piece,
  priceButton,
  ribbon,
  scene,
  several,
  stamp,
  text,
} from '../../../gamekit/kit';

const LEFT = 22;
/**
 * Three cards, two gaps and both margins fill the page: 3 * 220 + 2 * 8 + 2 * 22 = 720. A change
 * to one of these numbers has to be balanced by the others.
 */
const WIDTH = 220;
const HEIGHT = 202;
const GAPS = { x: 8, y: 6 };
const PLACES = 9;

/**
 * Places run row by row. Place 4 is in column 1 of row 1, so it lies at x 22 + 228 = 250 and y 308
 * + 208 = 516.
 */
const place = (i: number) =>
  box(
    { x: LEFT + (i % 3) * (WIDTH + GAPS.x), y: 308 + Math.floor(i / 3) * (HEIGHT + GAPS.y), through: true },
    piece('common/card.png', { width: WIDTH, height: HEIGHT, alpha: 0.55 }),
    piece('common/icon_treasure.png', { ...at((WIDTH - 84) / 2, 38, 84, 84), alpha: 0.4, grey: true }),
    note({ text: '敬请期待', ...at(12, 132, WIDTH - 24, 32), ...middle, fontSize: 20 }),
  );

/** Packs lie on nine places. Where there is none, more may come. */
export const SGShopPanelScene = scene(
  'fuli/SGShopPanel',
  eventGround(
    { about: '每档均可获得对应的VIP经验' },
    dailyOffer(),
    insetDown(12, 300, 12, 12),
    several('places', PLACES, place),
    cells(
      'packs',
      {
        left: LEFT,
        width: 720 - 2 * LEFT,
        top: 308,
        bottom: 18,
        cellWidth: WIDTH,
        cellHeight: HEIGHT,
        spacingX: GAPS.x,
        spacingY: GAPS.y,
      },
      piece('common/card.png', { width: WIDTH, height: HEIGHT }),
      text({ name: 'txtName', visible: false }),
      lineGrids({ name: 'items', x: 12, y: 18, scale: 0.89, room: WIDTH - 20, spaceX: -14, type: GridPreset.ITEM1 }),
      note({ name: 'txtLeft', ...at(12, 114, WIDTH - 24, 26), ...middle }),
      priceButton('buy', { x: (WIDTH - 132) / 2, y: 138, small: true }),
      stamp({ name: 'soldOut', label: '已售罄', x: WIDTH / 2, y: 162, visible: false }),
      ribbon({ name: 'mark', visible: false }),
    ),
  ),
);
