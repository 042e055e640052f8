/*
 * Lays out the card: its picture, two lines of things under a few words, and a golden row with the
 * price. The second line sits in a box of the card's own size, so both lines count y from the top
 * of the card and the panel can hide the second one whole.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  eventGround,
  image,
  lineGrids,
  mark,
  middle,
  oldPrice,
  piece,
  plate,
  priceButton,
  scene,
  stamp,
} from '../../../gamekit/kit';
import { CARD } from './sizes';

/**
 * Height of the paper under the things.
 */
const LINE = 132;
const EDGE = 36;

/** Things on paper, under a few words. */
const line = <const N extends string, const W extends string>(name: N, words: W, text: string, y: number) =>
  [
    mark({ name: words, text, ...at(EDGE, y, CARD.width - 2 * EDGE, 44), ...middle, fontSize: 28, color: '#ffe9a8' }),
    piece('common/inset.png', { ...at(EDGE, y + 50, CARD.width - 2 * EDGE, LINE) }),
    lineGrids({ name, y: y + 63, scale: 0.96, room: CARD.width - 2 * EDGE - 30, type: GridPreset.ITEM1 }),
  ] as const;

/**
 * The first line takes y 30 to 212 (44 for the words, then 132 of paper from 80), the second 230
 * to 412, and the golden row begins at 436.
 */
export const BlessingCardPanelScene = scene(
  'nationalDay/BlessingCardPanel',
  eventGround(
    {},
    box(
      { name: 'boxCard', x: 30, y: 296, ...CARD },
      image({ name: 'card', ...CARD }),
      ...line('grids', 'txtNow', '', 30),
      box({ name: 'boxDaily', ...CARD, through: true }, ...line('grids2', 'txtDay', '', 230)),
      piece('common/row_gold.png', { ...at(EDGE, 436, CARD.width - 2 * EDGE, 128) }),
      plate({ name: 'exp', tone: 'red', ...at(62, 452, 240, 42) }),
      oldPrice('old', { x: 116, y: 508 }),
      priceButton('buy', { x: 386, y: 462, tone: 'red' }),
      stamp({ name: 'imgBuy', label: '已购买', x: 486, y: 500, scale: 1.4 }),
    ),
  ),
);
