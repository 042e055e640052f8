import { at, down, line, type Pictures, picture, things, tint } from '../../../../art/draw';

const looks = [
  [things.fish('#6ab0e0', '#ffc53a'), '#3f8fc0'],
  [things.sword('#c8402f', '#ffc53a'), '#7a5ac0'],
  [things.egg('#ffe3b0', '#ffc53a'), '#5fae57'],
  [things.crown('#ffc53a', '#c8402f'), '#c8402f'],
  [things.lotus('#ff9ac0', '#5fae57'), '#3f9c7f'],
  [things.drum('#e2452a', '#ffc53a'), '#e2902e'],
] as const;

/** They stand for the other games of a publisher, which nobody knows here. */
const game = ([thing, ground]: (typeof looks)[number]) =>
  picture(140, 140, () =>
    [
      `<rect x="3" y="3" width="134" height="134" rx="30" fill="${down(tint(ground, 0.45), ground)}" ${line(4)}/>`,
      at(20, 20, thing),
    ].join(''),
  );

export const pictures: Pictures = {
  ...Object.fromEntries(looks.map((look, i) => [`gamerecommend/game${i + 1}.png`, game(look)])),
};
