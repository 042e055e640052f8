import {
  across,
  at,
  block,
  circle,
  down,
  glow,
  isoHouse,
  line,
  type Maps,
  rock,
  type Standing,
  tent,
  tint,
  tree,
  type World,
} from '../../../../art/draw';
import { valley } from './plans';

const tuft = (colour: string) => (next: () => number) =>
  `<path d="M-7 0 q1 -8 -4 -13 M0 0 q0 -10 ${(next() * 4).toFixed(1)} -17 M7 0 q-1 -7 4 -12" fill="none" ${line(3, colour)}/>`;
const flower = (colour: string) => (next: () => number) =>
  `${tuft('#6f9c46')(next)}${circle(0, -17, 4.4, colour, line(1.6, '#7a4a2a'))}${circle(0, -17, 1.6, '#fff3c0')}`;
const pebble = (next: () => number) =>
  `<ellipse cx="0" cy="-2" rx="${5 + next() * 4}" ry="${3 + next() * 2}" fill="#b9b09c" ${line(1.8, '#7d7462')}/>`;

const leaves = ['#7fb04e', '#93bd58', '#5f9a4c', '#a9c25a'];
const crown: Standing = {
  width: 150,
  above: 190,
  looks: 4,
  draw: ({ next }) => tree(1.3 + next() * 0.2, leaves[Math.floor(next() * 4)], Math.floor(next() * 99)),
};
const bush: Standing = {
  width: 110,
  above: 80,
  looks: 2,
  draw: ({ next }) => at(0, 0, tree(0.6, leaves[Math.floor(next() * 4)], 7 + Math.floor(next() * 9))),
};

const logs = (count: number, step: number) => (width: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = (i + 0.5) * (width / count);
    return `<path d="M${x - step} 0 V-58 L${x} -74 L${x + step} -58 V0z" fill="${across('#c99558', '#9a6636', '#6e4524')}" ${line(2.8)}/>`;
  }).join('');
const palisade: Standing = {
  width: 150,
  above: 110,
  draw({ joins: { before, after, above, below } }) {
    const wide = 0.1;
    const arm = (from: readonly [number, number], to: readonly [number, number]) =>
      block({
        from,
        to,
        high: 50,
        colour: '#8a5a30',
        top: '#8a5a30',
        left: logs(Math.max(1, Math.round((to[0] - from[0]) * 6)), 5),
        right: logs(Math.max(1, Math.round((to[1] - from[1]) * 6)), 5),
      });
    return [
      before ? arm([-0.5, -wide], [0, wide]) : '',
      above ? arm([-wide, -0.5], [wide, 0]) : '',
      arm([-wide, -wide], [wide, wide]),
      after ? arm([0, -wide], [0.5, wide]) : '',
      below ? arm([-wide, 0], [wide, 0.5]) : '',
    ].join('');
  },
};

const countryside: World = {
  land: '#a9c765',
  light: '#c3d87c',
  dark: '#8db052',
  road: '#e3c58c',
  paved: '#cdbfa3',
  water: '#6fb9cf',
  earth: '#9a7148',
  sprinkled: [tuft('#7da048'), tuft('#8fb254'), flower('#fff6dc'), flower('#f2b84a'), pebble],
  things: {
    t: crown,
    b: bush,
    o: {
      width: 120,
      above: 90,
      looks: 3,
      draw: ({ next }) => rock(1.1 + next() * 0.3, '#b3a794', Math.floor(next() * 50)),
    },
    h: {
      width: 300,
      above: 250,
      below: 50,
      draw: () => isoHouse({ long: 1.8, deep: 1.7, walls: 62, roof: 66, wall: '#f3e0b8', tiles: '#c79a4e' }),
    },
    n: { width: 200, above: 130, draw: () => tent('#e2b33c', 0.95) },
    p: palisade,
    f: {
      width: 130,
      above: 190,
      draw: () =>
        `<path d="M0 0 V-170" ${line(9)}/><path d="M0 0 V-170" ${line(4, '#9a6a44')}/><path d="M3 -166 Q30 -176 52 -164 L46 -140 L54 -112 Q30 -104 3 -112z" fill="${down('#ffd65a', '#e2a42c')}" ${line(3.8)}/>`,
    },
    '!': {
      width: 130,
      above: 130,
      draw: () =>
        `${circle(0, -70, 56, glow('#ffcf6a99', '#ff9a3a00'))}<path d="M-12 0 L0 -48 L12 0 M-10 -14 H10" fill="none" ${line(9)}/><path d="M-12 0 L0 -48 L12 0 M-10 -14 H10" fill="none" ${line(4, '#8a5530')}/><path d="M-20 -50 H20 L13 -34 H-13z" fill="#6b5a52" ${line(3.4)}/><path d="M0 -96 q18 20 12 34 q-4 14 -12 14 q-12 0 -14 -14 q0 -10 6 -14 q0 8 4 8 q-4 -16 4 -28z" fill="${down('#ffe07a', '#f0722c')}" ${line(3)}/>`,
    },
    '#': {
      width: 170,
      above: 170,
      looks: 3,
      draw: ({ next }) => rock(1.9, tint('#a98f6c', (next() - 0.5) * 0.2), Math.floor(next() * 70)),
    },
  },
};

export const maps: Maps = { 1: { plan: valley, ...countryside } };
