/*
 * Lays out the dialog in which the prize of a floor is chosen: a list of rows with up to IN_ROW
 * places each, and below it the name of the current choice and the button that confirms it.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  dialog,
  grid,
  heading,
  inset,
  mark,
  middle,
  scene,
  several,
  text,
} from '../../../gamekit/kit';
import { IN_ROW } from './choices';

const WIDTH = 660;
/**
 * With places 104 wide this leaves 8 between them. The fifth begins at 10 + 4 * 112 = 458 and ends
 * at 562, inside the row's width of 660 - 88 = 572.
 */
const STEP = 112;

export const SGSelectRewardScene = scene(
  'shengong/SGSelectReward',
  dialog(
    '请选择物品',
    WIDTH,
    800,
    inset(36, 74, WIDTH - 72, 560),
    cells(
      'spBox',
      { ...at(44, 84, WIDTH - 88, 540), cellWidth: WIDTH - 88, cellHeight: 168, spacingY: 2 },
      heading({ name: 'txtTitle', x: 46, y: 4, width: 480 }),
      several('items', IN_ROW, (i) =>
        box(
          { x: 10 + i * STEP, y: 52, width: 104, height: 110 },
          grid({ name: 'cell', type: GridPreset.ITEM2, scale: 0.92 }),
          mark({ name: 'txtFloor', ...at(12, 34, 78, 36), ...middle, fontSize: 26, color: '#ffd76c' }),
        ),
      ),
    ),
    text({ text: '当前选择：', ...at(110, 646, 190, 40), align: 'right', valign: 'middle', fontSize: 24 }),
    text({ name: 'txtName', ...at(304, 646, 280, 40), valign: 'middle', fontSize: 26 }),
    button({ name: 'btnSelect', label: '选择', x: (WIDTH - 200) / 2, y: 694 }),
  ),
);
