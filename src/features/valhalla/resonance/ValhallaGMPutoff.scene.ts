/*
 * Lays out the dialog for taking a hero out of his slot: the same hero twice with an arrow
 * between, the consequences in words, a tick for restoring and the button. The press belongs to
 * the whole restore group, so its label works like the tick.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  checkBox,
  dialog,
  grid,
  group,
  inset,
  middle,
  note,
  piece,
  press,
  scene,
  several,
  starRow,
  text,
} from '../../../gamekit/kit';

/**
 * Each side is 176 wide, which leaves 78 at both edges of the 620 and a gap from 254 to 366, with
 * the arrow in its middle.
 */
const SIDES = [78, 366];

export const ValhallaGMPutoffScene = scene(
  'valhalla/ValhallaGMPutoff',
  dialog(
    '卸下武将',
    620,
    610,
    inset(40, 74, 540, 270),
    several('sides', 2, (i) =>
      box(
        { x: SIDES[i], y: 86, width: 176, height: 250 },
        text({ name: 'txtLv', ...at(0, 0, 176, 34), ...middle, fontSize: 26 }),
        grid({ name: 'hero', x: 33, y: 40, type: GridPreset.HERO2 }),
        text({ name: 'txtName', ...at(0, 156, 176, 34), ...middle, fontSize: 24 }),
        box({ x: 88, y: 200 }, starRow({ name: 'grades' })),
      ),
    ),
    piece('common/arrow_right.png', { x: 286, y: 166, width: 48, height: 48 }),
    text({ text: '卸下共鸣槽位后，武将等级将被还原', ...at(40, 356, 540, 32), ...middle, fontSize: 22 }),
    note({ text: '1小时后该槽位可重新放置武将', ...at(40, 390, 540, 28), ...middle, fontSize: 20 }),
    note({ text: '离开槽位自动卸下装备和宝物', ...at(40, 420, 540, 28), ...middle, fontSize: 20 }),
    group(
      'restore',
      { x: 96, y: 474, width: 150, height: 64 },
      press(),
      checkBox({ name: 'tick', y: 8, through: true }),
      text({ text: '还原', x: 60, width: 90, height: 64, valign: 'middle' }),
    ),
    button({ name: 'btnOff', label: '卸下', x: 300, y: 468 }),
  ),
);
