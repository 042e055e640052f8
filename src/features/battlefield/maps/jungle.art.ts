/*
 * Tells how map 13 is drawn, with a plan, ground colours and a table from the plan's signs to
 * drawings. Most drawings come from shared helpers, while totem and toadstools are made here as
 * SVG text whose foot is at y 0 and which grows towards negative y.
 */
import {
  at,
  ball,
  bamboos,
  billows,
  braziers,
  circle,
  flower,
  houses,
  line,
  type Maps,
  palisade,
  rocks,
  type Standing,
  trees,
  tuft,
  woodDown,
} from '../../../../art/draw';
import { jungle } from './plans';

/** A carved pole with a face, and horns. */
const totem: Standing = {
  width: 110,
  above: 176,
  // Order matters, as later shapes cover earlier ones: the face hides the top of the pole and the
  // roots of the horns, and the eyes come after it. The horns end at -166, so a taller carving
  // needs a larger `above` than 176.
  draw: () =>
    [
      '<ellipse cx="0" cy="2" rx="30" ry="9" fill="#13251f" fill-opacity=".35"/>',
      `<path d="M-18 0 V-128 H18 V0z" fill="${woodDown}" ${line(4)}/>`,
      `<path d="M-24 -128 Q-52 -134 -46 -166 Q-30 -146 -16 -146 M24 -128 Q52 -134 46 -166 Q30 -146 16 -146" fill="#f3e2bd" ${line(4)}/>`,
      `<path d="M-26 -92 Q-30 -146 0 -148 Q30 -146 26 -92 Q0 -76 -26 -92z" fill="${ball('#f0a04a', '#c8502f', '#7d2a1a')}" ${line(4)}/>`,
      circle(-10, -118, 6, '#fff6dc', line(2.6)),
      circle(10, -118, 6, '#fff6dc', line(2.6)),
      `<path d="M-13 -98 H13 M-7 -98 V-90 M7 -98 V-90" fill="none" ${line(3.4)}/>`,
      `<path d="M-18 -58 H18 M-18 -34 H18" ${line(7, '#3f9c7f')}/>`,
    ].join(''),
};

/**
 * `high` is the length of the stem; hat and dots are placed from it and move along when it
 * changes. With 34 the hat begins at -34 and its top is at -70.
 */
const toadstool = (x: number, high: number, size: number) =>
  at(
    x,
    0,
    `<path d="M-7 0 V${-high} H7 V0z" fill="#f3ead0" ${line(3)}/><path d="M-30 ${-high} Q-26 ${-high - 34} 0 ${-high - 36} Q26 ${-high - 34} 30 ${-high} Q0 ${-high + 12} -30 ${-high}z" fill="${ball('#e8a0ff', '#9a5ad0', '#54308a')}" ${line(3.6)}/>${circle(-10, -high - 16, 5, '#fff3ff')}${circle(9, -high - 22, 4, '#fff3ff')}${circle(14, -high - 8, 3.4, '#fff3ff')}`,
    size,
  );
const toadstools: Standing = {
  width: 130,
  above: 90,
  // The tallest is drawn last and stands in front of the other two.
  draw: () => toadstool(-24, 20, 0.8) + toadstool(26, 16, 0.66) + toadstool(4, 34, 1),
};

/** Damp and green; nobody sees the sun. */
export const maps: Maps = {
  13: {
    plan: jungle,
    land: '#5f9a7a',
    light: '#7ab48c',
    dark: '#48806a',
    road: '#b8a06a',
    paved: '#9aa88a',
    water: '#5aa88a',
    earth: '#5a4a36',
    density: 3,
    sprinkled: [tuft('#3f7a5c'), tuft('#8fc48a'), flower('#ff9ac8', '#3f7a5c'), flower('#ffd45a', '#3f7a5c')],
    things: {
      ' ': billows('#d6ecdc'),
      t: trees(['#2f7a5a', '#3f8f5a', '#2a6a58', '#5a9a4a'], 1.4),
      b: bamboos(0.8),
      o: rocks('#7a9484', 1.1),
      m: rocks('#6a8a78', 1.5),
      k: totem,
      u: toadstools,
      h: houses({ wall: '#d8b47a', tiles: '#8a9a4a', lit: '#5a3a20' }),
      g: palisade('#7f9a4a'),
      '!': braziers('#ffb45a'),
    },
  },
};
