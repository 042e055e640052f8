import {
  billows,
  braziers,
  courses,
  flags,
  houses,
  type Maps,
  palisade,
  pebble,
  rampart,
  rocks,
  tents,
  tuft,
} from '../../../../art/draw';
import { redCliffs } from './plans';

/** Moonlight on the river, and fires in every camp. */
export const maps: Maps = {
  12: {
    plan: redCliffs,
    land: '#6f7496',
    light: '#8488ac',
    dark: '#5a5f82',
    road: '#a08a8c',
    paved: '#8a86a0',
    water: '#3f6a9e',
    earth: '#7a3a34',
    sprinkled: [tuft('#555c80'), tuft('#7f86ac'), pebble('#9a8f9e', '#4c4a66'), pebble('#a8685c', '#5a3436')],
    things: {
      ' ': billows('#a9b4d6'),
      o: rocks('#a8584a', 1.1),
      '#': rocks('#b0503f', 1.9),
      w: rampart({ high: 46, thick: 0.4, colour: '#77708c', top: '#a8a0b8', side: courses(46, 15, '#4f4a66') }),
      p: palisade('#7a5058'),
      h: houses({ wall: '#a898a0', tiles: '#4a4a70', lit: '#ffd06a' }),
      n: tents('#8a2f3a'),
      f: flags('#a8303a'),
      '!': braziers('#ffa04a'),
    },
  },
};
