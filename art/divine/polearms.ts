import { ball, down, line, slant, tint } from '../svg';
import {
  band,
  brass,
  disc,
  glint,
  gold,
  greatHead,
  jewel,
  mirrored,
  STROKE,
  shaft,
  shape,
  silk,
  steel,
  stroke,
} from './forge';

/** The head of a dragon that holds a blade in its mouth, 70 high, its neck at 0,0. */
const dragonHead = (colour: string) =>
  [
    mirrored(shape('M18 -34 Q42 -44 44 -76 Q58 -52 46 -28 Q36 -14 20 -14z', gold, 4.4)),
    shape(
      'M-22 6 Q-36 -18 -26 -44 Q-16 -58 0 -58 Q16 -58 26 -44 Q36 -18 22 6z',
      slant(tint(colour, 0.45), colour, tint(colour, -0.4)),
    ),
    mirrored(shape('M8 -48 Q22 -56 30 -44 Q22 -38 10 -38z', gold, 3.4)),
    mirrored(disc(13, -30, 6.5, '#fff8d0', 3) + disc(12.4, -29, 2.6, '#a8200f', 0)),
    stroke('M-12 -14 Q0 -6 12 -14', tint(colour, -0.55), 3.4),
    mirrored(disc(6, -50, 2.6, tint(colour, -0.6), 0)),
  ].join('');

/** 方天画戟: a point between two crescents, lacquered in red, with fire running over the steel. */
export const halberd = () => {
  const crescent = [
    shape('M8 -196 H44 V-184 H8z M8 -140 H44 V-128 H8z', brass, 4),
    shape('M32 -256 Q138 -162 32 -68 Q70 -162 32 -256z', steel),
    stroke('M50 -230 Q116 -162 50 -94', '#ffffff', 3.4),
    stroke('M62 -196 Q74 -184 66 -172 Q84 -168 74 -150 Q78 -138 64 -126', '#e2552f', 3.6),
  ].join('');
  const pole = shaft(-104, 214, '#a8241a', [10, 78, 146], 18) + shape('M-16 208 H16 L9 236 Q0 246 -9 236z', gold, 4.4);
  const head = [
    silk(-16, -62, 76, '#e23c26', -30),
    silk(16, -62, 76, '#e23c26', 30),
    mirrored(crescent),
    shape('M0 -266 Q30 -208 16 -112 H-16 Q-30 -208 0 -266z', steel),
    stroke('M0 -246 V-122', '#8ea2b6', 3.4),
    stroke('M-9 -212 Q-12 -160 -8 -124', '#ffffff', 3),
    shape('M-22 -116 H22 L16 -66 Q0 -54 -16 -66z', gold),
    jewel(0, -92, 10, '#e2321e'),
    glint(0, -232, 18),
  ].join('');
  return greatHead(-80, pole, head);
};

/** 龙胆枪: a jade dragon winds up the white shaft and bares the blade. */
export const spear = () => {
  const coil = (y: number) =>
    shape(
      `M-13 ${y + 20} Q-20 ${y + 6} -6 ${y} L15 ${y - 12} Q22 ${y} 12 ${y + 8}z`,
      slant('#d4ffe4', '#4fc08e', '#1d7a56'),
      4,
    ) + stroke(`M-6 ${y + 9} L10 ${y}`, '#e9fff0', 2.4);
  const pole = [
    shaft(-100, 212, '#dfe7ec', [176], 18),
    [-14, 18, 50, 82, 114, 146].map(coil).join(''),
    shape('M-14 206 H14 L0 250z', steel, 4.4),
  ].join('');
  const head = [
    silk(-12, -96, 70, '#e8e4da', -24),
    silk(12, -96, 70, '#d8412c', 22),
    shape('M0 -268 Q38 -214 17 -146 H-17 Q-38 -214 0 -268z', steel),
    stroke('M0 -248 V-152', '#86a8a0', 3.6),
    stroke('M-13 -218 Q-17 -184 -10 -154', '#ffffff', 3.4),
    stroke('M8 -214 q7 14 0 26 q-6 10 1 24', '#3fae84', 3),
    `<g transform="translate(0 -98)">${dragonHead('#3fae84')}</g>`,
    band(-98, 26, 15),
    glint(-4, -236, 18),
  ].join('');
  return greatHead(-90, pole, head, 1.42);
};

/** 冷艳锯: the crescent blade of the green dragon, cold as a winter moon. */
export const glaive = () => {
  const pole = shaft(-60, 218, '#1f6d78', [40, 100, 160], 18) + shape('M-14 212 H14 L7 236 Q0 248 -7 236z', gold, 4.4);
  const head = [
    silk(-14, -44, 72, '#2f8fc0', -26),
    shape(
      'M-14 -72 Q-44 -140 -14 -206 Q6 -250 58 -270 Q46 -240 66 -222 Q84 -206 76 -196 Q68 -188 74 -172 Q78 -106 18 -68z',
      steel,
    ),
    stroke('M54 -258 Q60 -212 66 -192 Q74 -118 22 -78', '#ffffff', 4),
    stroke('M2 -90 Q-16 -142 8 -190 Q20 -214 38 -226', '#7f9db4', 3.4),
    stroke(
      'M10 -100 Q36 -112 24 -134 Q8 -150 28 -168 Q46 -178 40 -204 M24 -134 l14 -4 M28 -168 l-12 -6',
      '#2c9ab0',
      4.4,
    ),
    disc(42, -208, 4.4, '#2c9ab0', 0),
    shape('M-16 -92 Q-52 -96 -54 -126 Q-30 -120 -20 -126z', steel, 4.4),
    `<g transform="translate(2 -44) scale(.9)">${dragonHead('#2c9ab0')}</g>`,
    band(-44, 22, 15),
    glint(48, -246, 20),
  ].join('');
  return greatHead(-40, pole, head, 1.3);
};

/** 九节杖: nine joints of golden bamboo below a pearl, and the charms of the Way of Peace. */
export const staff = () => {
  const joint = (i: number) => {
    const y = 236 - (i + 1) * 39;
    return (
      `<rect x="-10" y="${y}" width="20" height="39" rx="6" fill="${slant('#f6efb0', '#d2b04a', '#8a6a1c')}" ${line(STROKE)}/>` +
      stroke(`M-3.5 ${y + 9} V${y + 30}`, '#fffbe0', 2.6)
    );
  };
  const charm = (x: number, lean: number) =>
    `<g transform="translate(${x} -92) rotate(${lean})">${shape('M-15 0 H15 V84 L8 78 L0 86 L-8 78 L-15 84z', down('#fff3b0', '#f3c34e'), 4)}${stroke('M-7 12 H7 M0 8 V30 M-8 22 H8 M-6 38 Q8 36 4 48 Q-8 56 4 66', '#c8301c', 3.4)}</g>`;
  const head = [
    charm(-34, 13),
    charm(34, -13),
    mirrored(shape('M4 -108 Q54 -112 62 -160 Q66 -214 20 -226 Q44 -196 32 -168 Q24 -142 2 -136z', gold)),
    mirrored(stroke('M14 -122 Q48 -130 52 -164', '#fffbe0', 3)),
    disc(0, -184, 30, ball('#ffffff', '#fff2b0', '#f0b43c', '#a8641a'), 4.6),
    stroke('M-18 -192 Q-14 -206 0 -208', '#ffffff', 5),
    shape('M-18 -130 H18 L12 -106 H-12z', brass, 4.4),
    jewel(0, -119, 6, '#c8301c'),
    glint(12, -196, 16),
  ].join('');
  return greatHead(-110, Array.from({ length: 9 }, (_, i) => joint(i)).join(''), head, 1.5);
};
