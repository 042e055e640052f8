// What lies about in the caves and is asked for there, standing on 0,0.
import { at, ball, circle, down, goldDown, line, range } from '../../../../art/draw';

/**
 * Painted from back to front: legs, body, wing, comb, beak and eye. A part that is moved ahead of
 * the body in the string disappears where the two overlap.
 */
export const hen = at(
  0,
  0,
  `<path d="M-16 -8 V10 M18 -8 V10 M-26 12 h18 M8 12 h18" ${line(9, '#e08a2c')}/><path d="M-92 -120 Q-60 -84 -40 -100 Q0 -128 34 -108 Q48 -170 78 -172 Q106 -168 102 -134 Q104 -60 60 -24 Q10 2 -46 -18 Q-96 -50 -92 -120z" fill="${ball('#fffaf0', '#f6dcae', '#c98f4c')}" ${line(9)}/><path d="M-44 -78 Q-8 -96 26 -70 Q4 -34 -36 -46z" fill="#e6b878" ${line(6)}/><path d="M62 -172 q-2 -26 14 -18 q6 -20 18 -4 q14 -4 8 22z" fill="#d8432f" ${line(6)}/><path d="M102 -146 l28 10 l-28 12z" fill="#f0a030" ${line(6)}/><circle cx="82" cy="-146" r="7" fill="#2b1d1a"/>`,
);

/**
 * A step of 0.785 is about an eighth of a full turn, so eight spokes go round once. For i = 2 the
 * cosine is almost 0 and the sine almost 1, and the spoke ends at 0.1, -30.0, on the edge of the
 * inner circle of radius 66. The hub comes last and covers the point where the spokes meet.
 */
export const wheel = `${circle(0, -96, 92, '#8a5530', line(10))}${circle(0, -96, 66, '#e6cf9e', line(8))}${range(8)
  .map(
    (i) =>
      `<path d="M0 -96 L${(66 * Math.cos(i * 0.785)).toFixed(1)} ${(-96 + 66 * Math.sin(i * 0.785)).toFixed(1)}" ${line(12, '#8a5530')}/>`,
  )
  .join('')}${circle(0, -96, 20, goldDown, line(7))}`;
/**
 * The tip begins at x 104, where the shaft ends, and points at y -47, halfway between the edges of
 * the shaft at -70 and -24.
 */
export const beam = `<path d="M-120 -70 H104 V-24 H-120z" fill="${down('#d09a62', '#8a5530')}" ${line(9)}/><path d="M104 -82 L150 -47 L104 -12z" fill="${down('#dfe6ec', '#7d8894')}" ${line(8)}/><path d="M-70 -74 V-20 M-10 -74 V-20 M50 -74 V-20" ${line(12, '#6b7480')}/>`;
/**
 * Five links stand 45 apart from -90 to 90; each is 68 wide, so neighbours overlap by 23. The
 * remainder lifts every second one by 14, which gives y -60, -74, -60, -74, -60. The narrower grey
 * stroke over the wide one leaves an outline.
 */
export const chain = range(5)
  .map(
    (i) =>
      `<ellipse cx="${-90 + i * 45}" cy="${-60 - (i % 2) * 14}" rx="34" ry="22" fill="none" ${line(17)}/><ellipse cx="${-90 + i * 45}" cy="${-60 - (i % 2) * 14}" rx="34" ry="22" fill="none" ${line(9, '#9aa6b2')}/>`,
  )
  .join('');
/**
 * The marks on the seal run from 18 to 42 and so are centred on its x of 30. They have coordinates
 * of their own and must be shifted along with the circle.
 */
export const paper = `<path d="M-70 -170 H70 V-10 H-70z" fill="${down('#fff6dc', '#e6cb94')}" ${line(9)}/><path d="M-46 -140 H46 M-46 -116 H46 M-46 -92 H20" ${line(7, '#8a6a44')}/>${circle(30, -48, 26, '#d8432f', line(6))}<path d="M18 -60 h24 M18 -48 h24 M18 -36 h24 M30 -60 v24" ${line(5, '#fff3d0')}/>`;
