/*
 * Lays out the sign-in calendar: a title and help button, a leaf for the date and a tip, the list
 * of days and the button to sign. DailySignPanel finds the parts by name and fills in what
 * changes.
 */
import { GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  eventGround,
  grid,
  image,
  insetDown,
  mark,
  middle,
  note,
  piece,
  scene,
  signButton,
  storyTitle,
  text,
} from '../../../gamekit/kit';

/**
 * These are joined with | into the one type that the reward's grid is given.
 */
const { GRID_TYPE1, GRID_TYPE2, GRID_TYPE3, GRID_TYPE4, GRID_TYPE8 } = GridType;
/**
 * The list and the card behind each day both use this size, so they stay in step. Five cells of
 * 118 with four gaps of 10 take 630 of the list's width of 640.
 */
const CELL = { cellWidth: 118, cellHeight: 150 };

/**
 * The columns of the list have to agree with COLUMNS in DailySignPanel.ts, which scrolls by whole
 * rows. Within a cell, done and again are never shown together: the panel picks one of them or
 * neither.
 */
export const DailySignPanelScene = scene(
  'dailySign/DailySignPanel',
  eventGround(
    { ground: 'center/flzx_bg_mrqd.jpg' },
    storyTitle({
      name: 'txtTitle',
      ...at(34, 18, 380, 84),
      valign: 'middle',
      fontSize: 60,
      color: '#ffe07a',
      stroke: 9,
    }),
    signButton('help', { name: 'btnHelp', x: 34, y: 196 }),
    // A leaf of the calendar: which day it is, and what it is good for.
    piece('common/card.png', at(112, 112, 258, 156)),
    text({ name: 'txtDay', ...at(126, 126, 92, 92), ...middle, fontSize: 62, color: '#c8402f' }),
    text({ text: '日', ...at(126, 212, 92, 36), ...middle, fontSize: 24 }),
    note({ text: '宜', ...at(228, 130, 130, 40), ...middle, fontSize: 30, color: '#c8402f' }),
    text({ name: 'txtGood', ...at(224, 170, 126, 78), ...middle, wrap: true, fontSize: 22 }),
    insetDown(30, 300, 30, 126),
    cells(
      'days',
      { left: 44, width: 640, top: 314, bottom: 138, columns: 5, spacingX: 10, spacingY: 8, ...CELL },
      piece('common/row.png', { name: 'card', width: CELL.cellWidth, height: CELL.cellHeight }),
      note({ name: 'txtDay', ...at(4, 6, 110, 28), ...middle, fontSize: 20 }),
      box({ name: 'shine', x: 59, y: 88 }),
      grid({
        name: 'cell',
        x: 10,
        y: 36,
        scale: 0.89,
        type: GRID_TYPE1 | GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE4 | GRID_TYPE8,
      }),
      image({ name: 'done', skin: 'cn/common/img_yilingqu.png', ...at(7, 52, 104, 70) }),
      piece('common/ribbon_gold.png', { name: 'again', ...at(-4, 92, 126, 40) }),
      mark({ name: 'txtAgain', text: '再领一次', ...at(2, 92, 114, 32), ...middle, fontSize: 18 }),
      mark({ name: 'txtTime', ...at(4, 38, 110, 30), ...middle, fontSize: 20, color: '#9dffc4' }),
    ),
    button({ name: 'btnSign', centerX: 0, bottom: 32, width: 260 }),
  ),
);
