/*
 * Lays out the dialog that lists the ships: the count of trips and the player's money on top,
 * below them rows with picture, name, duration, rewards, cost and a send button. Texts and
 * pictures that differ by ship are left open, and the panel fills them by these names.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  clockLine,
  costLine,
  dialog,
  image,
  lineGrids,
  mark,
  moneyItem,
  note,
  piece,
  rows,
  scene,
  smallButton,
} from '../../../gamekit/kit';

const WIDTH = 680;
/**
 * Five rows with gaps of 10 take 5 * 174 = 870, so the list ends at 986 of 1060.
 */
const ROW = 164;

export const TransportListPanelScene = scene(
  'ship/TransportListPanel',
  dialog(
    '运输列表',
    WIDTH,
    1060,
    clockLine({ name: 'txtCount', ...at(44, 62, 400, 40), fontSize: 22 }),
    moneyItem({ name: 'money', x: 462, y: 52 }),
    rows(
      'list',
      { x: 34, y: 116, width: WIDTH - 68, height: 5 * (ROW + 10), rowHeight: ROW },
      image({ name: 'ship', ...at(8, 10, 172, 144) }),
      mark({ name: 'txtName', ...at(198, 12, 148, 38), valign: 'middle', fontSize: 28 }),
      piece('common/icon_time.png', at(352, 17, 28, 28)),
      note({ name: 'txtTime', ...at(384, 14, 84, 34), valign: 'middle', fontSize: 20 }),
      lineGrids({ name: 'rewards', x: 196, y: 60, scale: 0.8, spaceX: -12, room: 276, type: GridPreset.ITEM1 }),
      costLine({ name: 'cost', x: 480, y: 36 }),
      smallButton({ name: 'btnSend', label: '押运', x: 472, y: 84 }),
    ),
  ),
);
