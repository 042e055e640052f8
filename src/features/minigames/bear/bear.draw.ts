// A white bear with a red scarf, for the game's pictures. His feet stand on 0,0, and he is some 130 high.
import { at, ball, circle, down, line, tint, turn } from '../../../../art/draw';

/**
 * Every field may be left out; without any he stands calm with his arms down.
 */
export interface BearPose {
  /** How far his arms are raised, in degrees. */
  arms?: number;
  /** From 0.8, when he lands, to 1.2, when he leaps. */
  stretch?: number;
  /**
   * In degrees. The two legs turn opposite ways by this much, so a negative value mirrors both.
   */
  legs?: number;
  /**
   * Picks the entry in faces, which must have one for each of these.
   */
  face?: 'calm' | 'blink' | 'happy' | 'afraid';
  /** How far the scarf flies up. */
  scarf?: number;
}

const FUR = ball('#ffffff', '#f4f8ff', '#c3d3ea');
const SHADE = '#c3d3ea';
const RED = '#e2452f';

/**
 * x is the middle and y the top of the limb. It turns about the centre of its round upper end, so
 * the joint stays in place at any angle.
 */
const limb = (x: number, y: number, angle: number, long: number, wide: number) =>
  turn(
    angle,
    `<rect x="${x - wide / 2}" y="${y}" width="${wide}" height="${long}" rx="${wide / 2}" fill="${FUR}" ${line(4.4)}/>`,
    x,
    y + wide / 2,
  );

/**
 * Drawn around x = 0 at the height of the head, so they fit only the head in drawBear.
 */
const faces = {
  calm: `${circle(-12, -94, 4.6, '#2b1d1a')}${circle(12, -94, 4.6, '#2b1d1a')}${circle(-10.6, -95.8, 1.6, '#fff')}${circle(13.4, -95.8, 1.6, '#fff')}<path d="M-7 -76 Q0 -70 7 -76" fill="none" ${line(3)}/>`,
  blink: `<path d="M-17 -94 h10 M7 -94 h10" ${line(3.6)}/><path d="M-7 -76 Q0 -70 7 -76" fill="none" ${line(3)}/>`,
  happy: `<path d="M-18 -92 q6 -8 12 0 M6 -92 q6 -8 12 0" fill="none" ${line(3.8)}/><path d="M-9 -78 Q0 -62 9 -78z" fill="#a32e3c" ${line(3)}/>`,
  afraid: `${circle(-12, -95, 6.4, '#fff', line(2.6))}${circle(12, -95, 6.4, '#fff', line(2.6))}${circle(-12, -95, 2.6, '#2b1d1a')}${circle(12, -95, 2.6, '#2b1d1a')}<ellipse cx="0" cy="-73" rx="6" ry="7" fill="#7a2430" ${line(3)}/>`,
};

export function drawBear({ arms = 0, stretch = 1, legs = 0, face = 'calm', scarf = 0 }: BearPose = {}): string {
  // The ears come first in the head, whose ellipse then covers their lower halves.
  const ear = (x: number) => circle(x, -119, 10, FUR, line(4.4)) + circle(x, -118, 4.6, '#f2b6b0');
  const head = [
    ear(-25),
    ear(25),
    `<ellipse cx="0" cy="-92" rx="37" ry="32" fill="${FUR}" ${line(4.6)}/>`,
    `<ellipse cx="0" cy="-80" rx="17" ry="13" fill="#ffffff" ${line(2.2, SHADE)}/>`,
    `<path d="M-7 -87 Q0 -92 7 -87 Q5 -80 0 -79 Q-5 -80 -7 -87z" fill="#2b1d1a"/>`,
    circle(-25, -82, 5.4, '#f7a8a0', 'opacity=".7"'),
    circle(25, -82, 5.4, '#f7a8a0', 'opacity=".7"'),
    faces[face],
  ].join('');
  // Back to front: legs, trunk, the scarf's loose end, arms, and the scarf's band over the
  // shoulders. The arms hang 24 degrees outward at rest, and arms is added to that on both sides.
  const body = [
    limb(-15, -22, legs, 24, 24),
    limb(15, -22, -legs, 24, 24),
    `<ellipse cx="0" cy="-38" rx="34" ry="31" fill="${FUR}" ${line(4.6)}/>`,
    `<ellipse cx="0" cy="-32" rx="19" ry="19" fill="#ffffff" opacity=".9"/>`,
    turn(
      -scarf,
      `<path d="M24 -64 q30 2 40 20 l-15 8 q-10 -13 -28 -15z" fill="${down(tint(RED, 0.15), RED)}" ${line(3.6)}/>`,
      24,
      -60,
    ),
    limb(-31, -62, 24 + arms, 36, 19),
    limb(31, -62, -24 - arms, 36, 19),
    `<path d="M-30 -66 Q0 -50 30 -66 L32 -56 Q0 -38 -32 -56z" fill="${down(tint(RED, 0.2), RED, tint(RED, -0.25))}" ${line(3.6)}/>`,
  ].join('');
  // What he gains in height he loses in width: 1.18 high gives 0.820 wide. The scaling is about
  // 0,0, so his feet stay where they are. The head goes last, over the scarf.
  return at(0, 0, body + head, `${(2 - stretch).toFixed(3)} ${stretch}`);
}
