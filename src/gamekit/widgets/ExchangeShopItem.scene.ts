/*
 * Puts two looks of a tab in the same 110 by 60 place, each with its own label, so choosing one
 * means showing one box and hiding the other. The line starts at x 110, just past both.
 */
import { box, ink, mark, piece, scene, text } from '../../uikit/kit';

export const ExchangeShopItemScene = scene(
  'commonpanel/ExchangeShopItem',
  box(
    { width: 110, height: 60 },
    box(
      { name: 'img1', width: 110, height: 60 },
      piece('common/pill.png', { width: 110, height: 60 }),
      text({ name: 'txt1', x: 8, width: 94, height: 60, align: 'center', valign: 'middle', fontSize: 24, color: ink }),
    ),
    box(
      { name: 'img2', width: 110, height: 60 },
      piece('common/pill_on.png', { width: 110, height: 60 }),
      mark({ name: 'txt2', x: 8, width: 94, height: 60, align: 'center', valign: 'middle', fontSize: 24 }),
    ),
    piece('common/line.png', { name: 'imgLine', x: 110, y: 28, width: 14 }),
  ),
);
