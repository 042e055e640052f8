/*
 * Draws one banner by joining its parts from back to front: the shore first, then pier, hero,
 * wheat and coins, each painted over those before it.
 */
import { at, drawHero, type Pictures, picture, things } from '../../../../art/draw';
import { pier, shore } from '../shore.draw';

export const pictures: Pictures = {
  'ship/privilege.jpg': picture(564, 200, (w, h) =>
    [
      shore(w, h, 12),
      at(w - 10, h + 8, pier(150)),
      at(96, h + 50, drawHero('甘宁', { shadow: false }), 0.86),
      at(w - 150, h - 96, things.wheat('#e8b84a', '#ffd76c'), 0.9),
      at(w - 84, h - 84, things.coins('#ffc53a', '#ffd76c'), 0.8),
    ].join(''),
  ),
};
