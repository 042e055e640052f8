import { at, drawFigure, drawPlace, heroes, type Pictures, picture } from '../../../art/draw';

const general = (name: string) => drawFigure(heroes.find((hero) => hero.name === name)!.body, { shadow: false });

export const pictures: Pictures = {
  // A conquered gate, and who has taken it
  'zhengzhan/banner_tongguan.jpg': picture(594, 150, (width, height) =>
    [
      drawPlace('city', { width, height, light: 'dawn', seed: 3, horizon: 0.7 }),
      at(96, 176, general('赵云'), 0.62),
      at(width - 96, 176, general('马超'), '-0.62 0.62'),
    ].join(''),
  ),
};
