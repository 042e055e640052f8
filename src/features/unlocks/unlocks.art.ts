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

const [jade, red, gold, blue, violet, paper] = ['#5fcf9c', '#ef6a50', '#ffc53a', '#5eb8f0', '#b58af0', '#f7e3b8'];

/** What has newly opened, by its number: a sign and its colour. */
const news: readonly (readonly [IconName, string])[] = [
  ['calendar', jade],
  ['arena', red],
  ['task', gold],
  ['tower', blue],
  ['bounty', gold],
  ['guild', red],
  ['hero', violet],
  ['fief', jade],
  ['dungeon', paper],
  ['stars', gold],
  ['achievement', gold],
  ['friend', paper],
  ['boss', violet],
  ['temple', paper],
  ['fish', blue],
  ['coin', gold],
  ['horse', red],
  ['flower', violet],
  ['jade', jade],
  ['prison', paper],
  ['world', red],
  ['team', blue],
  ['book', jade],
  ['rune', violet],
  ['skill', blue],
  ['vip', gold],
  ['sword', violet],
  ['medal', gold],
  ['report', blue],
  ['cards', jade],
  ['camp', red],
  ['power', gold],
  ['ship', blue],
  ['training', jade],
  ['dragon', violet],
  ['cave', gold],
];

const plate =
  circle(140, 140, 128, goldDown, line(6)) + circle(140, 140, 108, down('#5c3826', '#2e180f'), line(4, '#7c4f14'));

export const pictures: Pictures = each('cn/rolelvup/*.png', fromTo(1, news.length), (number) => {
  const [icon, colour] = news[number - 1]!;
  return picture(280, 280, () => plate + at(68, 66, solid(icons[icon], 144, colour)));
});
