/*
 * Tells how map 11 is drawn: its plan, the colours of the ground, what is sprinkled over it, and a
 * table from signs in the plan's text to drawings. A sign and its key in `things` have to agree,
 * so changing one means changing the other.
 */
import {
  billows,
  braziers,
  flags,
  flower,
  houses,
  line,
  type Maps,
  palisade,
  pebble,
  rocks,
  type Standing,
  slant,
  tents,
  trees,
  tuft,
} from '../../../../art/draw';
import { guandu } from './plans';

const STRAW = '#d9a441';

/** Sheaves of wheat, put together to dry. */
const sheaves: Standing = {
  width: 130,
  above: 96,
  // The outer sheaves come first and the middle one last, so it covers them. Their feet lie at 0,
  // 2 and 4, which puts the middle one nearest. Up is negative: the tops stay above -90, within
  // `above`.
  draw: () =>
    [
      '<ellipse cx="0" cy="2" rx="52" ry="12" fill="#2b1d1a" fill-opacity=".24"/>',
      ...[-30, 30, 0].map(
        (x, i) =>
          `<path d="M${x - 18} ${i * 2} Q${x - 8} -34 ${x - 26} -74 Q${x} -90 ${x + 26} -74 Q${x + 8} -34 ${x + 18} ${i * 2}z" fill="${slant('#ffe39a', '#e8b64e', '#b27c2c')}" ${line(3.6)}/><path d="M${x - 11} -36 Q${x} -30 ${x + 11} -36" fill="none" ${line(6, '#a8502f')}/>`,
      ),
    ].join(''),
};

/**
 * Only the last ear varies: `next()` of 0.4 gives 7.2, rounded to a length of 7.
 */
const stalk = (next: () => number) =>
  `<path d="M-8 0 q1 -12 -3 -20 M0 0 q0 -14 2 -24 M8 0 q-1 -12 4 -19" fill="none" ${line(2.6, '#c08c34')}/><path d="M-11 -20 v-8 M2 -24 v-9 M12 -19 v-${(6 + next() * 3).toFixed(0)}" fill="none" ${line(5, STRAW)}/>`;

/** Late summer. Whoever burns the granaries has won. */
export const maps: Maps = {
  11: {
    plan: guandu,
    land: '#e8cd7e',
    light: '#f6e19a',
    dark: '#cfae5c',
    road: '#d9ad74',
    paved: '#c9b596',
    water: '#78b8c4',
    earth: '#8f6238',
    density: 3,
    sprinkled: [stalk, stalk, tuft('#b89a4a'), flower('#f0603a', '#a89248'), pebble('#b9a98c', '#7d6a50')],
    things: {
      ' ': billows('#fbf1dc'),
      t: trees(['#b8b04a', '#d8a83a', '#9aa04a', '#e0b850']),
      b: trees(['#c8b44e', '#d8a83a'], 0.62),
      o: rocks('#b8a488', 1.1),
      '#': rocks('#a88c68', 1.8),
      s: sheaves,
      h: houses({ wall: '#f3e0b8', tiles: '#b8863f' }),
      n: tents('#3f6fa5'),
      f: flags('#3f6fa5'),
      p: palisade('#a06c3c'),
      '!': braziers(),
    },
  },
};
