import { banner, down, each, edge, line, type Pictures, picture, rect, tint } from '../../../art/draw';

/** The grades from worst to best. */
const inks = ['#807f7f', '#767695', '#429967', '#617dca', '#9463c2', '#c77d24', '#eb6453'] as const;

/** A strip of lacquer with a torn end, on which the name of a task stands. */
const nameStrip = (colour: string) =>
  picture(300, 46, () =>
    [
      `<path d="M6 3 H288 L276 13 L294 23 L276 33 L288 43 H6 Q2 43 2 39 V7 Q2 3 6 3z" fill="${down(tint(colour, 0.25), colour, tint(colour, -0.35))}" ${line(3, tint(colour, -0.7))}/>`,
      rect(8, 7, 262, 12, 6, '#ffffff40'),
      edge(7, 7, 262, 32, 4, tint(colour, 0.55), 1.6),
    ].join(''),
  );

export const pictures: Pictures = {
  ...each('rewardNotices/nameDi*.png', [1, 2, 3, 4, 5, 6, 7], (star) => nameStrip(inks[star - 1]!)),
  // The inn where bounties hang on the wall
  'rewardNotices/wall.jpg': banner('market', { width: 624, height: 170, hero: '张飞', light: 'dusk' }),
  'rewardNotices/road.jpg': banner('forest', { width: 624, height: 150, light: 'dawn' }),
};
