/*
 * Lays out the hall of fame as one page with two tabs. The honoured three stand above and serve
 * both tabs, while `boxOwn` and `boxZone` share one place below them, so the panel must show just
 * one of the two. The button for the fireworks and the layer they burst in come last.
 */
import { GridPreset } from '../../../../data/GridPreset';
import {
  at,
  box,
  cells,
  entryButton,
  grid,
  group,
  head,
  heading,
  honoured,
  longText,
  middle,
  piece,
  place,
  rows,
  text,
} from '../../../../gamekit/kit';
import { FOOT } from '../sizes';
import { tournamentPage } from '../tournamentPage';
import { PRIZES } from './sizes';

/**
 * Its upper edge lies at FOOT + 326, and the honoured begin at FOOT + 268, so 58 pixels of them
 * overlap with the board.
 */
const BOARD = { width: 692, height: 316 };
/** The steps stand behind it. */
const BEHIND = 48;
/**
 * The width and height of one row; the list takes the width from here but replaces the height with
 * that of its window, 316 - 52 = 264.
 */
const ROW = { width: 632, height: 104 };

/**
 * Spread into both boxes, so they stay exactly on top of each other.
 */
const below = { x: 14, bottom: FOOT + 10, ...BOARD };

export const KWDFMingrenDialogScene = tournamentPage(
  'jingji/kingWar/KWDFMingrenDialog',
  { title: '名人堂', skin: 'jingji/kingWarDF/bg.jpg', tabs: ['本服', '赛区'] },
  honoured('best', { bottom: FOOT + BOARD.height - BEHIND }),
  group(
    'boxOwn',
    below,
    piece('common/panel_slim.png', BOARD),
    heading({ label: '奖品库', ...at(106, 18, 480, 40) }),
    cells(
      'prizes',
      {
        ...at(91, 62, PRIZES.room, PRIZES.size),
        ...{ direction: 'horizontal', cellWidth: PRIZES.size, cellHeight: PRIZES.size, spacingX: PRIZES.gap },
      },
      grid({ name: 'prize', scale: PRIZES.size / 110, type: GridPreset.ITEM1 }),
    ),
    piece('common/inset.png', at(24, 160, 644, 134)),
    longText(40, 168, 612, 118),
    text({
      name: 'txtNone',
      text: '抱歉，本服没有玩家进入巅峰赛前3强！',
      ...at(40, 168, 612, 118),
      ...middle,
      fontSize: 24,
    }),
  ),
  group(
    'boxZone',
    below,
    piece('common/panel_slim.png', BOARD),
    rows(
      'list',
      { x: 30, y: 26, ...ROW, height: BOARD.height - 52, rowHeight: ROW.height },
      place('place', ROW.width, ROW.height),
      head({ name: 'head', x: 100, y: 3, scale: 0.9 }),
      text({ name: 'txtName', ...at(218, 18, 220, 36), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtServer', ...at(218, 54, 220, 30), valign: 'middle', fontSize: 20 }),
      piece('common/icon_power.png', at(456, 36, 32, 32)),
      text({ name: 'txtPower', ...at(494, 34, 130, 36), valign: 'middle', fontSize: 24 }),
    ),
  ),
  entryButton('btnFire', 'gift', '燃放烟花', { x: 618, y: 110 }),
  box({ name: 'sky', x: 360, y: 300, through: true }),
);
