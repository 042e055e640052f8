import {
  at,
  campBadge,
  circle,
  down,
  drawPlace,
  each,
  flag,
  glow,
  goldDown,
  type LightName,
  line,
  type Pictures,
  type PlaceName,
  picture,
  solid,
} from '../../../art/draw';

const GROUND = 410;
/** What stands in front would look out from behind the paper with the heroes. */
const WITH_FRONT = 1900;

/** Two armies face each other: flags behind both of them, and light between. */
const field = (place: PlaceName, light: LightName, seed: number) =>
  picture(720, 1575, (width) => {
    const flags = [0, 1, 2].map((i) => {
      const [x, y, size] = [34 + i * 62, GROUND + 40 + i * 8, 1.05 - i * 0.14];
      return at(x, y, flag('#2f8a6a', '', 190), size) + at(width - x, y, flag('#b8321f', '', 190), `-${size} ${size}`);
    });
    return [
      drawPlace(place, { width, height: WITH_FRONT, light, seed, horizon: GROUND / WITH_FRONT }),
      flags.join(''),
      `<ellipse cx="${width / 2}" cy="${GROUND + 260}" rx="120" ry="330" fill="${glow('#fff3c4aa', '#ffdf8a00')}"/>`,
    ].join('');
  });

const seal = (sign: string) =>
  circle(36, 36, 32, goldDown, line(3)) + circle(36, 36, 26, down('#fff7e0', '#e8cf9a'), line(1.6, '#8a5614')) + sign;

export const pictures: Pictures = {
  'zhengzhan/zd_buzhen_bg.jpg': field('camp', 'day', 4),
  'zhengzhan/zd_buzhen_bg1.jpg': field('camp', 'dusk', 9),
  // The signs of line-ups: none yet, a camp's, and balance
  'zhengzhan/team/icon_zhenfa0.png': picture(72, 72, () => seal(at(18, 18, solid('checked-shield', 36, '#8a7a68')))),
  'zhengzhan/team/icon_zhenfaquan.png': picture(72, 72, () => seal(at(14, 14, solid('yin-yang', 44, '#b8661b')))),
  ...each('zhengzhan/team/icon_zhenfa*.png', [1, 2, 3, 4, 5, 6, 7], (camp) =>
    picture(72, 72, () => seal(at(15, 12, campBadge(camp), 0.76))),
  ),
};
