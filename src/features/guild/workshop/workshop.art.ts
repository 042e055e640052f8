import {
  anvil,
  at,
  banner,
  crate,
  each,
  furnace,
  type Pictures,
  picture,
  rarityColours,
  things,
} from '../../../../art/draw';

const order = (star: number) => picture(96, 96, () => at(-2, -2, things.scroll(rarityColours[star]!, '#f3cb66')));

export const pictures: Pictures = {
  'unionTec/gongfang.jpg': banner('forge', {
    width: 608,
    height: 190,
    hero: '黄月英',
    light: 'dusk',
    things: [
      [0.22, 0.5, furnace, 3.4],
      [0.42, 0.82, anvil, 3],
      [0.58, 0.6, crate, 3],
    ],
  }),
  ...each('unionTec/icon_didan*.png', [1, 2, 3, 4, 5], order),
};
