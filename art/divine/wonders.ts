import { across, ball, down, line, slant, turn } from '../svg';
import { band, brass, disc, glint, gold, jewel, shaft, shape, silk, stroke } from './forge';

const bolt = 'M8 -34 L-18 6 H-2 L-10 36 L20 -8 H4 L12 -34z';

/** 雷公锤: a drum of bronze in which the thunder waits. */
export const hammer = () => {
  const cap = (side: number) =>
    `<g transform="scale(${side} 1)">${shape('M84 -226 Q128 -216 130 -156 Q128 -96 84 -86z', slant('#ece4ff', '#a08ad8', '#5a4496'))}${stroke('M98 -196 H112 V-118 H98 V-176 H106 V-138', '#ffe98a', 4.4)}</g>`;
  return [
    silk(-16, 30, 70, '#7a4fd0', -20),
    shaft(-90, 236, '#4a3480', [40, 110, 180], 19),
    cap(1),
    cap(-1),
    shape('M-88 -232 Q0 -252 88 -232 V-80 Q0 -60 -88 -80z', slant('#fff0c0', '#d79a3c', '#8a5418')),
    shape(
      'M-88 -232 Q-64 -237 -62 -236 V-76 Q-76 -77 -88 -80z M88 -232 Q64 -237 62 -236 V-76 Q76 -77 88 -80z',
      brass,
      4.4,
    ),
    disc(0, -156, 52, ball('#fff9d0', '#ffe05a', '#8a6cf0', '#4a3090'), 5),
    `<g transform="translate(0 -156) scale(1.18)"><path d="${bolt}" fill="#fffde8" ${line(4.4, '#5a3a9a')}/></g>`,
    [-222, -90].map((y) => [-38, 0, 38].map((x) => disc(x, y + Math.abs(x) / 12, 5.4, '#fff0b8', 3)).join('')).join(''),
    band(-72, 24, 22),
    shape('M-16 230 H16 L10 258 Q0 268 -10 258z', gold, 4.6),
    glint(-70, -212, 20),
  ].join('');
};

const TRIGRAMS = ['111', '110', '101', '100', '011', '010', '001', '000'] as const;
/** The eight signs around their middle. */
export const trigrams = (radius: number, colour: string, size = 1) =>
  TRIGRAMS.map((lines, i) =>
    turn(
      i * 45,
      [...lines]
        .map((whole, n) => {
          const y = -radius + n * 11 * size;
          const w = 17 * size;
          return stroke(
            whole === '1' ? `M${-w} ${y} H${w}` : `M${-w} ${y} H${-w * 0.24} M${w * 0.24} ${y} H${w}`,
            colour,
            6 * size,
          );
        })
        .join(''),
    ),
  ).join('');

/** Light and dark in each other. */
export const taiji = (r: number, light = '#fffdf2', dark = '#3a2a5a') =>
  disc(0, 0, r, light, 4.4) +
  `<path d="M0 ${-r} A${r} ${r} 0 0 1 0 ${r} A${r / 2} ${r / 2} 0 0 1 0 0 A${r / 2} ${r / 2} 0 0 0 0 ${-r}z" fill="${dark}"/>` +
  disc(0, -r / 2, r / 6.5, dark, 0) +
  disc(0, r / 2, r / 6.5, light, 0);

/** 八卦扇: feathers of the white crane, bound by the eight signs. */
export const fan = () => {
  const feather = (angle: number, long: number) =>
    `<g transform="translate(0 96) rotate(${angle})">${shape(
      `M0 0 Q-46 ${-long * 0.42} -30 ${-long * 0.8} Q-18 ${-long * 1.02} 0 ${-long} Q18 ${-long * 1.02} 30 ${-long * 0.8} Q46 ${-long * 0.42} 0 0z`,
      down('#ffffff', '#f4f6ff', '#c9cff0'),
      5,
    )}${shape(`M0 ${-long} Q20 ${-long * 0.92} 17 ${-long * 0.78} Q0 ${-long * 0.66} -17 ${-long * 0.78} Q-20 ${-long * 0.92} 0 ${-long}z`, slant('#b9a4ff', '#6a54c8', '#35246e'), 3.6)}${disc(0, -long * 0.82, 7.5, '#ffe27a', 3)}${stroke(`M0 -30 V${-long * 0.7}`, '#9aa4d0', 3)}${stroke(`M-8 ${-long * 0.5} L-24 ${-long * 0.62} M8 ${-long * 0.5} L24 ${-long * 0.62} M-8 ${-long * 0.36} L-22 ${-long * 0.47} M8 ${-long * 0.36} L22 ${-long * 0.47}`, '#c3cbe6', 2.6)}</g>`;
  return [
    silk(0, 216, 50, '#6a54c8', 12),
    feather(-66, 250),
    feather(66, 250),
    feather(-44, 288),
    feather(44, 288),
    feather(-22, 318),
    feather(22, 318),
    feather(0, 336),
    shape('M-13 120 H13 L10 212 H-10z', across('#d8fff0', '#58b894', '#22664c'), 5),
    disc(0, 96, 62, gold, 5),
    disc(0, 96, 52, down('#4a3a86', '#2a1d56'), 3.4),
    `<g transform="translate(0 96)">${trigrams(45, '#ffe27a', 0.52)}${taiji(19)}</g>`,
    shape('M-16 206 H16 L10 224 H-10z', brass, 4.2),
    glint(-16, -188, 20),
  ].join('');
};

/** 焦尾琴: seven strings over wood that was saved from the fire, the burnt end still aglow. */
export const zither = () => {
  const body =
    'M-44 -262 Q0 -276 44 -262 Q54 -236 52 -196 Q40 -182 52 -166 L58 40 Q44 58 57 76 L54 246 Q0 268 -54 246 L-57 76 Q-44 58 -58 40 L-52 -166 Q-40 -182 -52 -196 Q-54 -236 -44 -262z';
  const strings = Array.from({ length: 7 }, (_, i) => {
    const x = (i - 3) * 10;
    return stroke(`M${x} -226 L${x * 1.1} 222`, i % 2 ? '#fff6d0' : '#d8ffdf', 2.3);
  });
  const studs = [-186, -160, -128, -90, -46, -2, 40, 78, 112, 142, 168, 190, 208].map((y) =>
    disc(-45, y, 3.8, '#ffe9a0', 1.8),
  );
  return [
    [-30, -10, 10, 30].map((x, i) => silk(x, -262, 30, i % 2 ? '#3f9c7f' : '#c8402f', (i - 1.5) * 6)).join(''),
    shape(body, slant('#c87a4a', '#8a3f24', '#5a2418'), 6),
    `<path d="M-57 118 Q-30 92 -10 124 Q12 92 30 122 Q44 100 57 114 L54 246 Q0 268 -54 246z" fill="${down('#2a130e', '#120806')}" opacity=".82"/>`,
    stroke('M-55 122 Q-30 96 -10 128 Q12 96 30 126 Q44 104 56 118', '#ff9a3c', 5),
    stroke('M-36 168 q8 10 2 20 M22 156 q-6 12 4 22 M-8 196 q8 8 0 18', '#ff6a2c', 3.6),
    shape('M-46 -236 H46 V-222 H-46z', '#f5ead0', 4),
    shape('M-50 216 H50 V230 H-50z', '#f5ead0', 4),
    ...strings,
    ...studs,
    stroke('M-36 -250 Q0 -260 36 -250', '#f0b48a', 3.4),
    jewel(0, -246, 6, '#58c88a'),
    glint(34, -196, 18),
  ].join('');
};

/** 落日弓: nine suns fell to it, and one still burns in its grip. */
export const bow = () => {
  const limb = [
    shape(
      'M-26 -20 Q34 -86 10 -152 Q-10 -206 -62 -236 Q-78 -250 -62 -262 Q-48 -268 -36 -258 Q26 -226 46 -160 Q68 -84 14 -14z',
      slant('#ffe9a0', '#f09a2c', '#b8401c'),
      6,
    ),
    stroke('M10 -50 Q46 -98 26 -158 Q6 -214 -46 -244', '#fff8d8', 4),
    shape('M22 -62 Q70 -84 92 -138 Q100 -86 70 -58 Q92 -62 108 -84 Q98 -38 30 -24z', gold, 4.6),
    stroke('M36 -52 Q66 -68 82 -100 M40 -38 Q68 -44 88 -62', '#a85a14', 3),
    disc(14, -186, 7.5, '#fff0b0', 3.2),
  ].join('');
  return [
    stroke('M-58 -248 L-104 0 L-58 248', '#7a2c10', 6.4),
    stroke('M-58 -248 L-104 0 L-58 248', '#fff3c0', 3.2),
    limb,
    `<g transform="scale(1 -1)">${limb}</g>`,
    stroke('M-108 0 H150', '#7a2c10', 15),
    stroke('M-108 0 H150', '#ffd870', 7.4),
    shape('M142 -22 L204 0 L142 22 L154 0z', slant('#ffffff', '#ffe58a', '#f08a2c'), 5),
    shape('M-104 0 L-130 -22 H-98 L-76 0 L-98 22 H-130z', down('#ff8a5a', '#c8301c'), 4.4),
    disc(4, 0, 40, gold, 5.4),
    Array.from({ length: 12 }, (_, i) => turn(i * 30, shape('M4 -40 L-3 -27 H11z', '#c8401c', 2), 4, 0)).join(''),
    disc(4, 0, 24, ball('#ffffff', '#ffe27a', '#f0842c', '#b8301c'), 3.6),
    glint(-4, -8, 13),
    glint(170, -4, 16),
  ].join('');
};
