/*
 * Gives map 3 its look: the colours of the ground and a drawing for each kind of scenery in the
 * plan siege. The keys of things are single characters of that plan, so a w there becomes a wall
 * and an s the burnt cart. Other signs, such as . and ~ and the capitals, have no entry here.
 */
import {
  billows,
  braziers,
  circle,
  flags,
  glow,
  line,
  type Maps,
  palisade,
  pebble,
  rocks,
  type Standing,
  tents,
  trees,
  tuft,
  wallOf,
} from '../../../../art/draw';
import { siege } from './plans';

/** A cart that has burnt, with a broken wheel. */
const wreck: Standing = {
  width: 170,
  above: 120,
  // Painted from back to front, from the shadow and the glow to the flame. The wheel is centred on
  // 34,-14 and its spokes cross at the same point, so they have to move together. The drawing
  // reaches about 66 to either side and 98 up, which stays within the width and height given
  // above.
  draw: () =>
    [
      '<ellipse cx="0" cy="4" rx="66" ry="16" fill="#2b1d1a" fill-opacity=".3"/>',
      circle(0, -40, 52, glow('#ff8a3a66', '#ff5a2a22', '#ff5a2a00')),
      `<path d="M-62 -8 L-40 -52 L52 -66 L66 -24z" fill="#5a3a2c" ${line(4)}/>`,
      `<path d="M-50 -28 L58 -44 M-16 -56 L-26 -14 M20 -62 L16 -18" fill="none" ${line(3, '#33201a')}/>`,
      circle(34, -14, 25, '#4b2f24', line(4)),
      circle(34, -14, 16, '#c9824a', line(3)),
      `<path d="M34 -30 V2 M18 -14 H50 M23 -25 L45 -3 M45 -25 L23 -3" ${line(3.4, '#4b2f24')}/>`,
      `<path d="M-24 -58 q14 -22 4 -40 q20 10 18 34 q8 -6 8 -14 q10 18 -2 26z" fill="#f8903a" ${line(3)}/>`,
    ].join(''),
};

/** The sun goes down behind the smoke. */
export const maps: Maps = {
  3: {
    plan: siege,
    land: '#c98f62',
    light: '#dba774',
    dark: '#a86f4c',
    road: '#e6bf8c',
    paved: '#a9887a',
    water: '#7a5a86',
    earth: '#6b3f34',
    sprinkled: [tuft('#8f5f3a'), tuft('#a8703e'), pebble('#9a7a68', '#5f4438'), pebble('#b08a72', '#5f4438')],
    things: {
      ' ': billows('#f0d8c4'),
      t: trees(['#c8502f', '#e07a34', '#b03e2c', '#d8923a']),
      b: trees(['#c8502f', '#e07a34'], 0.62),
      o: rocks('#8f6f62', 1.1),
      '#': rocks('#7d5a50', 1.8),
      w: wallOf('#9a7468'),
      p: palisade('#7a4a30'),
      s: wreck,
      n: tents('#7a4a9a'),
      f: flags('#6a3a8a'),
      '!': braziers('#ff8a4a'),
    },
  },
};
