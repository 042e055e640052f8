/*
 * Lays out the dialog for choosing a friend: a list, a line for when it is empty, and one button
 * to confirm. Each row carries two marks of choice, chosen and imgChoose, which start hidden and
 * which the panel switches together.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  dialog,
  emptyState,
  gold,
  head,
  inset,
  lineGrids,
  note,
  piece,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
/**
 * The list is 760 high, which is exactly four rows. Its inset ends at 66 + 780 = 846, just above
 * the button at 862.
 */
const ROW = 190;

export const TransportSupportPanelScene = scene(
  'ship/TransportSupportPanel',
  dialog(
    '好友支援',
    WIDTH,
    980,
    inset(32, 66, WIDTH - 64, 780),
    emptyState('empty', '还没有好友', { centerX: 0, y: 360 }),
    rows(
      'list',
      { x: 42, y: 76, width: WIDTH - 84, height: 760, rowHeight: ROW },
      piece('common/row_on.png', { name: 'chosen', width: WIDTH - 84, height: ROW, visible: false }),
      head({ name: 'head', x: 8, y: 0, scale: 0.78 }),
      text({ name: 'txtName', ...at(104, 10, 220, 36), valign: 'middle', fontSize: 24 }),
      note({ name: 'txtBusy', text: '好友运输中', ...at(104, 46, 220, 28), valign: 'middle', fontSize: 20 }),
      piece('common/icon_power.png', at(330, 14, 28, 28)),
      text({ name: 'txtPower', ...at(362, 12, 120, 32), valign: 'middle', color: gold }),
      lineGrids({ name: 'heros', x: 12, y: 92, scale: 0.8, spaceX: -11, type: GridPreset.HERO2 }),
      piece('common/check_on.png', { name: 'imgChoose', x: 532, y: 18, width: 44, height: 44, visible: false }),
    ),
    button({ name: 'btnSure', label: '确认', x: 240, y: 862 }),
  ),
);
