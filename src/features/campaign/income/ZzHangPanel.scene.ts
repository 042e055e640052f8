/*
 * Lays out the income dialog on gainBoard, with a list of items above four rate signs that
 * showRates fills from left to right.
 */
import { at, cells, cellsOf, cream, grid, piece, scene, several } from '../../../gamekit/kit';
import { gainBoard } from './gainBoard';
import { rateSign } from './rateSign';

/**
 * Leaves content room down to 660 - 136 = 524; the rate signs end at 518.
 */
const HEIGHT = 660;

export const ZzHangPanelScene = scene(
  'zhengzhan/ZzHangPanel',
  gainBoard(
    '挂机收益',
    HEIGHT,
    '已获得来自VIP的额外加成',
    piece('common/inset_dark.png', at(24, 200, 612, 264)),
    cells(
      'list',
      { ...at(30, 206, 600, 252), ...cellsOf(110, 110, 5), paddingTop: 6, spacingX: 12, spacingY: 15 },
      grid({ name: 'grid' }),
    ),
    several('rates', 4, (i) => rateSign(34 + i * 150, 474, cream)),
  ),
);
