/*
 * Lays out the dialog for one envelope: the sender, the amount and the player's share on a red
 * plate above, and a scrolling list of takers in the inset below. The names head and imgItem occur
 * twice, once in the dialog and once in the row, so the panel reaches them through ui and through
 * row.
 */
import {
  at,
  countsUp,
  dialog,
  head,
  image,
  inset,
  mark,
  piece,
  rays,
  ribbon,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

/**
 * The inset is 568 wide and leaves 10 on both sides of the list, hence 548. The gold plate takes
 * the same size as the row, so it fills the whole line behind the winner.
 */
const ROW = { width: 548, height: 96 };

export const RedEnvelopeDescPanelScene = scene(
  'family/familyRed/RedEnvelopeDescPanel',
  dialog(
    '公会红包',
    640,
    1040,
    piece('common/plate_red.png', { ...at(36, 66, 568, 270) }),
    rays(420, { name: 'rays', x: 320, y: 226, alpha: 0.35 }),
    head({ name: 'head', x: 60, y: 88 }),
    mark({ name: 'txtFrom', ...at(190, 88, 390, 44), valign: 'middle', fontSize: 28 }),
    image({ name: 'imgItem', ...at(188, 142, 56, 56) }),
    mark({ name: 'txtAmount', ...at(252, 142, 300, 56), valign: 'middle', fontSize: 34, color: '#ffe07a' }, countsUp()),
    mark({ text: '我抢到了：', ...at(60, 220, 190, 40), align: 'right', valign: 'middle' }),
    mark({ name: 'txtOwn', ...at(256, 220, 330, 40), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
    mark({ text: '已领取：', ...at(60, 268, 190, 40), align: 'right', valign: 'middle' }),
    mark({ name: 'txtTaken', ...at(256, 268, 330, 40), valign: 'middle' }),
    inset(36, 350, 568, 650),
    rows(
      'list',
      { x: 46, y: 360, width: ROW.width, height: 630, rowHeight: ROW.height },
      piece('common/row_gold.png', { name: 'best', ...ROW }),
      head({ name: 'head', x: 14, y: 4, scale: 0.8 }),
      text({ name: 'txtName', ...at(112, 10, 220, 40), valign: 'middle', fontSize: 24 }),
      ribbon({ name: 'luck', label: '手气最佳', tone: 'gold', x: 112, y: 50, width: 140, height: 38, labelSize: 18 }),
      image({ name: 'imgItem', ...at(356, 28, 40, 40) }),
      text({ name: 'txtShare', ...at(404, 26, 130, 44), valign: 'middle', fontSize: 26 }),
    ),
  ),
);
