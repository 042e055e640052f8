import { at, drawFigure, glow, type Pictures, picture, things } from '../../../art/draw';

const GUIDE = 405010;

export const pictures: Pictures = {
  // She holds out a present
  'guide/gift.png': picture(420, 400, () =>
    [
      `<ellipse cx="210" cy="346" rx="190" ry="40" fill="${glow('#ffe9a8', '#ffe9a800')}"/>`,
      at(176, 350, drawFigure(GUIDE, { shadow: false }), 1.2),
      at(244, 206, things.gift('#d8432f', '#ffc53a'), 1.7),
    ].join(''),
  ),
};
