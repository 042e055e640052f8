/*
 * Gives map 2 its look: the colours of the ground and a drawing for the scenery signs of snowPass.
 * Pines, rocks, walls and houses are all handed SNOW, so their cover has one colour.
 */
import {
  billows,
  braziers,
  flags,
  houses,
  type Maps,
  pebble,
  pines,
  rocks,
  tents,
  tuft,
  wallOf,
} from '../../../../art/draw';
import { snowPass } from './plans';

const SNOW = '#f2f7ff';
/**
 * The fill is the colour of SNOW written out, so the two are changed together. The list sprinkled
 * names this patch twice among its four entries, which gives it half of them.
 */
const drift = () => '<ellipse cx="0" cy="-2" rx="15" ry="5" fill="#f2f7ff"/>';

/** Snow by night, with warm light around the fires. */
export const maps: Maps = {
  2: {
    plan: snowPass,
    land: '#bccfe8',
    light: '#d9e6f6',
    dark: '#9fb6d6',
    road: '#94a5c2',
    paved: '#7f8dab',
    water: '#8fc6e6',
    earth: '#5a6784',
    sprinkled: [drift, drift, tuft('#7f93b4'), pebble('#8f9db8', '#5f6c88')],
    things: {
      ' ': billows('#e4edfa'),
      t: pines(['#3f6f78', '#37626e', '#4a7a7c'], 1.35, SNOW),
      b: pines(['#3f6f78', '#4a7a7c'], 0.7, SNOW),
      o: rocks('#7d8aa6', 1.1, SNOW),
      '#': rocks('#6b7894', 1.8, SNOW),
      w: wallOf('#77849f', SNOW),
      h: houses({ wall: '#b9a488', tiles: '#5f6c88', cover: SNOW }),
      n: tents('#a8404a'),
      f: flags('#b8323e'),
      '!': braziers('#ffb45a'),
    },
  },
};
