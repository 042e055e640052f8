import {
  at,
  circle,
  down,
  each,
  fromTo,
  goldDown,
  type IconName,
  icons,
  line,
  type Pictures,
  picture,
  solid,
} from '../../../art/draw';

/** What has newly opened, by its number: a sign and its colour. */
const news: readonly (readonly [IconName, string])[] = [
  ['calendar', '#5fcf9c'],
  ['arena', '#ef6a50'],
  ['task', '#ffc53a'],
  ['tower', '#5eb8f0'],
  ['bounty', '#ffc53a'],
  ['guild', '#ef6a50'],
  ['hero', '#b58af0'],
  ['fief', '#5fcf9c'],
  ['dungeon', '#f7e3b8'],
];

const plate =
  circle(140, 140, 128, goldDown, line(6)) + circle(140, 140, 108, down('#5c3826', '#2e180f'), line(4, '#7c4f14'));

export const pictures: Pictures = each('cn/rolelvup/*.png', fromTo(1, news.length), (number) => {
  const [icon, colour] = news[number - 1]!;
  return picture(280, 280, () => plate + at(68, 66, solid(icons[icon], 144, colour)));
});
