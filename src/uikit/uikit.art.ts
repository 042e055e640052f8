import { at, drawSunrise, each, type Pictures, picture, rarityColours, solid } from '../../art/draw';

export const pictures: Pictures = {
  'loading/load.jpg': picture(720, 1575, drawSunrise),
  // The colour of a rarity, to choose by.
  ...each('bag/ck_pinzhi*.png', [1, 2, 3, 4, 5, 6, 7], (tier) =>
    picture(60, 60, (size) => at(8, 8, solid('cut-diamond', size - 16, rarityColours[tier - 1]!))),
  ),
};
