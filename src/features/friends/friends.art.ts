import {
  banner,
  circle,
  down,
  glow,
  goldDown,
  line,
  type Pictures,
  picture,
  rect,
  turn,
  view,
} from '../../../art/draw';

/** A looking glass whose middle lets the mountains through. */
const lens = () =>
  [
    turn(-45, rect(118, 186, 24, 76, 12, down('#8a5a3a', '#4a2a18'), line(5)), 130, 130),
    circle(112, 112, 84, 'none', 'stroke="#2b1d1a" stroke-width="24"'),
    circle(112, 112, 84, 'none', `stroke="${goldDown}" stroke-width="14"`),
    circle(112, 112, 76, glow('#ffffff10', '#e8fbff30', '#bfe9ff80')),
    `<path d="M62 100 Q66 66 100 58" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".75"/>`,
  ].join('');

export const pictures: Pictures = {
  // Wild mountains in the evening, where bosses hide
  'friend/search.jpg': view('mountain', { width: 624, height: 980, light: 'dusk', horizon: 0.46 }),
  'friend/den.jpg': view('mountain', { width: 544, height: 640, light: 'night', horizon: 0.5 }),
  'friend/lens.png': picture(260, 260, lens),
  'friend/spoils.jpg': banner('camp', { width: 564, height: 150, hero: '孙尚香', light: 'dusk' }),
};
