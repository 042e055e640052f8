import { at, box, figure, group, mark, middle, piece, plate, press, text } from '../../../gamekit/kit';

export const CARD = { width: 208, height: 320 };
const { width, height } = CARD;

/** One costume, worn by whom it was made for: 208 by 320. `showSkin` fills it. */
export const skinCard = <const N extends string>(name: N) =>
  group(
    name,
    CARD,
    press(),
    piece('common/card.png', { width, height }),
    piece('common/glow.png', { x: -6, y: 36, width: 220, height: 220 }),
    box(
      { name: 'place', ...at(14, 14, width - 28, 226), clip: true },
      figure({ name: 'body', x: width / 2 - 14, y: 214 }),
    ),
    text({ name: 'txtName', ...at(16, 244, width - 32, 34), ...middle, fontSize: 23 }),
    mark({ name: 'txtHero', ...at(16, 276, width - 32, 30), ...middle, fontSize: 20, color: '#ffe7b0' }),
    plate({ name: 'worn', label: '穿戴中', tone: 'jade', ...at(52, 8, 104, 32) }),
  );
