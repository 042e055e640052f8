import { across, down, slant } from '../svg';
import { brass, disc, glint, gold, jewel, mirrored, shape, silk, stroke } from './forge';

/** The plough, as it stands on the blade. */
const stars = [
  [-5, -214],
  [5, -186],
  [-3, -158],
  [4, -130],
  [-5, -98],
  [4, -70],
  [-3, -42],
] as const;

/** 倚天剑: a straight sword that leans on heaven, seven stars let into the steel. */
export const sword = () =>
  [
    silk(0, 214, 56, '#3f7fd0', 10),
    shape('M0 -272 L27 -222 L23 92 H-23 L-27 -222z', across('#ffffff', '#eef6ff', '#a8bfd8', '#7d95b0')),
    shape('M0 -250 L8 -220 V88 H-8 V-220z', slant('#fff6cc', '#f0c04c', '#b9801e'), 2.4),
    stroke(`M${stars.map(([x, y]) => `${x} ${y}`).join(' L')}`, '#7a4b0c', 2),
    stars.map(([x, y]) => disc(x, y, 4.6, '#fffbe0', 2.4)).join(''),
    stroke('M-18 -214 L-16 78', '#ffffff', 3.2),
    mirrored(
      shape('M8 82 Q40 62 74 70 Q98 58 104 34 Q118 66 96 90 Q70 116 30 108 L8 114z', gold) +
        stroke('M24 94 Q60 96 92 74 M30 102 Q56 104 74 96', '#9c6418', 3),
    ),
    shape('M-14 112 H14 L11 194 H-11z', down('#5a9be6', '#24559c'), 5),
    stroke('M-12 126 L12 138 M-12 146 L12 158 M-12 166 L12 178', '#ffe08a', 4),
    shape('M-20 192 H20 L13 216 Q0 226 -13 216z', gold, 4.6),
    jewel(0, 97, 13, '#3f8ff0'),
    glint(0, -240, 22),
  ].join('');

/** One of the two short swords that were once hidden in a fish: its steel runs in waves. */
export const dagger = () =>
  [
    silk(0, 150, 46, '#8e1f2c', 8),
    shape(
      'M2 -196 Q30 -158 14 -118 Q2 -84 22 -52 Q30 -20 16 36 H-16 Q-30 -6 -18 -44 Q-34 -82 -20 -120 Q-12 -160 2 -196z',
      across('#fff4f0', '#f0d4d4', '#b08a98'),
    ),
    stroke('M2 -172 Q12 -144 0 -114 Q-10 -82 4 -50 Q8 -14 0 28', '#c8323c', 4),
    stroke('M-10 -116 q-6 18 -1 34 M-8 -42 q-8 20 -4 42', '#ffffff', 3.4),
    mirrored(shape('M4 30 Q34 20 48 38 Q58 54 44 64 Q42 48 26 52 L4 56z', gold, 4.6)),
    shape('M-12 54 H12 L10 126 H-10z', down('#a82c38', '#5e1420'), 4.8),
    stroke('M-10 68 L10 78 M-10 86 L10 96 M-10 104 L10 114', '#ffcf7a', 3.6),
    shape('M-15 124 H15 L9 146 Q0 154 -9 146z', brass, 4.4),
    jewel(0, 44, 9, '#d8202c'),
    glint(4, -170, 17),
  ].join('');

/** 鱼肠剑: the pair, crossed. */
export const daggers = () =>
  `<g transform="rotate(-32) scale(1.3) translate(0 20)">${dagger()}</g><g transform="rotate(32) scale(1.3) translate(0 20)">${dagger()}</g>`;
