/*
 * Draws the ground, card, title and medallion for three event cards. The keys are paths:
 * BlessingCardPanel puts the panelID of its tab into the first three kinds, so 174 leads to
 * card_bg174, card174 and the title card174. The card itself is drawn from back to front. Its
 * rings have radii 190, 236 and 282, and the largest just reaches the edge of the silk, 16 from
 * the top of a card 596 high.
 */
import {
  circle,
  down,
  eventView,
  fade,
  goldDown,
  line,
  medallion,
  type Pictures,
  picture,
  rect,
  things,
  tint,
  title,
} from '../../../../art/draw';
import { CARD } from './sizes';

/** Silk in a golden frame. */
const card = (colour: string) =>
  picture(CARD.width, CARD.height, (w, h) =>
    [
      rect(4, 4, w - 8, h - 8, 30, goldDown, line(5)),
      rect(16, 16, w - 32, h - 32, 20, down(tint(colour, 0.12), colour, tint(colour, -0.35)), line(3, '#5d3a0c')),
      ...[0, 1, 2].map((i) => fade(0.14, circle(w / 2, h / 2, 190 + i * 46, 'none', line(3, '#ffe9a8')))),
      rect(24, 24, w - 48, h - 48, 14, 'none', line(2, '#ffe9a8')),
      ...[
        [24, 24],
        [w - 24, 24],
        [24, h - 24],
        [w - 24, h - 24],
      ].map(([x, y]) => circle(x, y, 13, goldDown, line(3.4))),
    ].join(''),
  );

/**
 * A further panelID needs entries here under the paths that picturesOf builds.
 */
export const pictures: Pictures = {
  'nationalDay/card_bg174.jpg': eventView('river', { hero: '貂蝉', light: 'dawn' }),
  'nationalDay/card_bg183.jpg': eventView('city', { hero: '刘备', light: 'day' }),
  'nationalDay/card_bg3093.jpg': eventView('hall', { hero: '孙权', light: 'dusk' }),
  'nationalDay/card174.png': card('#c8402f'),
  'nationalDay/card183.png': card('#2f7f8c'),
  'nationalDay/card3093.png': card('#6a44a0'),
  'cn/nationalDay/card174.png': title(['祝福卡', 'Blessing card']),
  'cn/nationalDay/card183.png': title(['合服宝印', 'Union seal']),
  'cn/nationalDay/card3093.png': title(['同心宝印', 'Seal of unity']),
  'yunying/sub/174.png': medallion(things.lotus('#ff9ab8', '#ffc53a'), '#c8402f'),
  'yunying/sub/183.png': medallion(things.token('#3f9c7f', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/3093.png': medallion(things.token('#8a5cc0', '#ffc53a'), '#b8452f'),
};
