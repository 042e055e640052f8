/*
 * Lays out the blessing dialog: the ticket balance, four rows with icon, level, name and
 * description, and below them a general text, the price and the button. The name txtDesc is used
 * twice, once inside each row and once for the dialog itself, so the panel reaches the former
 * through items.
 */
import {
  at,
  box,
  button,
  costLine,
  dialog,
  group,
  image,
  mark,
  middle,
  moneyItem2,
  note,
  piece,
  press,
  scene,
  several,
  story,
  text,
} from '../../../gamekit/kit';

/**
 * Rows are 104 high and 110 apart from 136 on, so the fourth runs from 466 to 570 and ends above
 * the text at 584.
 */
const ROW = { width: 560, height: 104 };

export const GgWishPanelScene = scene(
  'copy/guoguan/GgWishPanel',
  dialog(
    '祝福女神',
    640,
    760,
    moneyItem2({ name: 'tickets', x: 215, y: 62, width: 210 }),
    several('items', 4, (i) =>
      box(
        { x: 40, y: 136 + i * 110, ...ROW },
        piece('common/row.png', ROW),
        group(
          'blessing',
          { x: 14, y: 10, width: 84, height: 88 },
          press(),
          image({ name: 'icon', width: 80, height: 80 }),
          mark({ name: 'txtLevel', ...at(0, 56, 80, 32), ...middle, fontSize: 24 }),
        ),
        text({ name: 'txtName', ...at(118, 16, 420, 38), valign: 'middle', fontSize: 26 }),
        note({ name: 'txtDesc', ...at(118, 54, 430, 34), valign: 'middle', fontSize: 20 }),
      ),
    ),
    story({ name: 'txtDesc', ...at(40, 584, 560, 60), align: 'center', fontSize: 20 }),
    costLine({ name: 'price', x: 130, y: 668 }),
    button({ name: 'btnLife', label: '祈福', x: 300, y: 652 }),
  ),
);
