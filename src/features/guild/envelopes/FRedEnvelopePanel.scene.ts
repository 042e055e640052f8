import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  cellsOf,
  costLine,
  dialog,
  emptyState,
  grid,
  image,
  inset,
  lineGrids,
  mark,
  middle,
  note,
  piece,
  press,
  priceButton,
  rows,
  scene,
  several,
  signButton,
  smallButton,
  stamp,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { grabWord } from './grabWord';
import { SLOTS } from './slots';

const ENVELOPE = { width: 184, height: 262 };

/** What tycoons can send, from the place in front on. */
const offers = [
  { tier: 2, title: '土豪高级红包', blessing: '乐善好施' },
  { tier: 1, title: '土豪福利红包', blessing: '日行一善' },
  { tier: 3, title: '土豪至尊红包', blessing: '财大气粗' },
] as const;
const offer = (i: number) =>
  box(
    { x: SLOTS[i].x, y: SLOTS[0].y, width: 250, height: 320 },
    image({ skin: `familyRed/tuhao${offers[i].tier}.png`, width: 250, height: 320 }),
    box(
      { name: 'words', width: 250, height: 320 },
      mark({ name: 'txtBlessing', text: offers[i].blessing, ...at(20, 232, 210, 40), ...middle, fontSize: 30 }),
      mark({ text: offers[i].title, ...at(10, 276, 230, 30), ...middle, fontSize: 20 }),
    ),
  );

export const FRedEnvelopePanelScene = scene(
  'family/familyRed/FRedEnvelopePanel',
  dialog(
    '公会红包',
    680,
    1100,
    tabRow('tabs', { x: 40, y: 64, width: 530 }, '抢红包', '土豪红包', '元宝红包'),
    signButton('help', { name: 'btnHelp', x: 582, y: 64 }),
    inset(36, 132, 608, 930),
    cells(
      'grabList',
      {
        x: 50,
        y: 142,
        width: 580,
        height: 910,
        ...cellsOf(ENVELOPE.width, ENVELOPE.height, 3),
        spacingX: 14,
        spacingY: 10,
      },
      press(),
      image({ name: 'frame', width: 184, height: 250 }),
      grid({ name: 'cell', scale: 0.9, x: 42, type: GridPreset.ITEM1 }),
      mark({ name: 'txtName', ...at(10, 28, 164, 32), ...middle, fontSize: 20 }),
      box({ name: 'seal', ghost: true, ...at(54, 86, 76, 76) }, image({ skin: 'familyRed/seal.png' }), grabWord(34)),
      smallButton({ name: 'btnLook', label: '查看', tone: 'blue', x: 26, y: 186 }),
    ),
    emptyState('empty', '暂时没有人发红包......', { centerX: 0, y: 480 }),
    box(
      { name: 'boxTuhao', width: 680, height: 1100, through: true },
      several('offers', offers.length, offer),
      signButton('left', { name: 'btnLeft', x: 46, y: 290 }),
      signButton('right', { name: 'btnRight', x: 574, y: 290 }),
      piece('common/row.png', { ...at(50, 520, 580, 440) }),
      text({ text: '红包金额:', ...at(90, 546, 180, 44), align: 'right', valign: 'middle', fontSize: 24 }),
      image({ name: 'imgItem', ...at(286, 544, 48, 48) }),
      text({ name: 'txtAmount', ...at(344, 546, 220, 44), valign: 'middle', fontSize: 28 }),
      text({ text: '红包个数:', ...at(90, 600, 180, 44), align: 'right', valign: 'middle', fontSize: 24 }),
      text({ name: 'txtShares', ...at(290, 600, 220, 44), valign: 'middle', fontSize: 26 }),
      text({
        name: 'lblVip',
        text: 'VIP经验',
        ...at(90, 654, 180, 44),
        align: 'right',
        valign: 'middle',
        fontSize: 24,
      }),
      text({ name: 'txtVip', ...at(290, 654, 220, 44), valign: 'middle', fontSize: 26 }),
      text({ text: '发放者奖励:', ...at(90, 712, 500, 40), ...middle, fontSize: 24 }),
      lineGrids({ name: 'thanks', y: 764, spaceX: -5, type: GridPreset.ITEM1 }),
      priceButton('buy', { x: 240, y: 970 }),
      stamp({ name: 'bought', label: '已购买', x: 340, y: 1008 }),
    ),
    rows(
      'sendList',
      { x: 46, y: 142, width: 588, height: 910, rowHeight: 168 },
      grid({ name: 'cell', scale: 0.9, x: 20, y: 34, type: GridPreset.ITEM1 }),
      text({ name: 'txtName', ...at(138, 12, 290, 40), valign: 'middle', fontSize: 26 }),
      note({ name: 'txtDesc', ...at(138, 52, 290, 30), valign: 'middle', fontSize: 20 }),
      note({ name: 'txtShares', ...at(138, 84, 290, 30), valign: 'middle', fontSize: 20 }),
      image({ name: 'imgThanks', ...at(138, 118, 38, 38) }),
      text({ name: 'txtThanks', ...at(184, 118, 200, 38), valign: 'middle', fontSize: 22 }),
      smallButton({ name: 'btnSend', x: 436, y: 84 }),
      costLine({ name: 'price', x: 444, y: 34 }),
    ),
  ),
);
