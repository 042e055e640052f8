/*
 * Gives map 1 its look: the colours of the ground and a drawing for the scenery signs of valley,
 * each looked up by its character in the plan. Palisade and braziers are called without arguments
 * and keep their default colours.
 */
import {
  billows,
  braziers,
  flags,
  flower,
  houses,
  type Maps,
  palisade,
  pebble,
  rocks,
  tents,
  trees,
  tuft,
} from '../../../../art/draw';
import { valley } from './plans';

/**
 * Both tree signs, t and b, take this list, so a changed colour reaches the two alike.
 */
const LEAVES = ['#7fb04e', '#93bd58', '#5f9a4c', '#a9c25a'];
const STEM = '#6f9c46';

/** Summer, and thatched roofs. */
export const maps: Maps = {
  1: {
    plan: valley,
    land: '#a9c765',
    light: '#c3d87c',
    dark: '#8db052',
    road: '#e3c58c',
    paved: '#cdbfa3',
    water: '#6fb9cf',
    earth: '#9a7148',
    sprinkled: [
      tuft('#7da048'),
      tuft('#8fb254'),
      flower('#fff6dc', STEM),
      flower('#f2b84a', STEM),
      pebble('#b9b09c', '#7d7462'),
    ],
    things: {
      ' ': billows('#fbf7ea'),
      t: trees(LEAVES),
      b: trees(LEAVES, 0.62),
      o: rocks('#b3a794', 1.1),
      '#': rocks('#a98f6c', 1.8),
      h: houses({ wall: '#f3e0b8', tiles: '#c79a4e' }),
      n: tents('#e2b33c'),
      f: flags('#f0bc3e'),
      p: palisade(),
      '!': braziers(),
    },
  },
};
