// What a general holds: the grip at 0,0, the business end upwards.
import type { Look, Weapon } from '../looks';
import { across, down, line, tint } from '../svg';

/** The angle at which it is carried. */
export const held: Record<Weapon, number> = {
  spear: -13,
  halberd: -13,
  glaive: -14,
  hammer: -24,
  sword: -30,
  daggers: -38,
  fan: -34,
  staff: -9,
  lute: 38,
  bow: 10,
};

/**
 * One fill for the metal of spear, halberd, glaive, sword, daggers and arrow, so a change here
 * shows on them all.
 */
const blade = across('#ffffff', '#dbe4ea', '#9fb0bd');
/**
 * Up is negative, so top must be less than bottom: -120 and 96 give a shaft 216 long, with 120 of
 * it above the grip.
 */
const pole = (top: number, bottom: number, colour = '#8a5a34') =>
  `<rect x="-5" y="${top}" width="10" height="${bottom - top}" rx="5" fill="${across(tint(colour, 0.25), colour, tint(colour, -0.3))}" ${line(4)}/>`;
/**
 * Hangs from y and reaches 35 below it. The relative steps add up to zero, so a change to one
 * curve needs another to match, or the outline closes with a straight edge.
 */
const tassel = (y: number, colour: string) =>
  `<path d="M-12 ${y} q12 9 24 0 q8 20 -1 34 q-5 -7 -8 -2 q-3 6 -6 0 q-4 -3 -8 3 q-10 -16 -1 -35z" fill="${down(tint(colour, 0.2), colour)}" ${line(4)}/>`;
/**
 * Here y is the upper edge; the ring is 9 high and stands out 4 on both sides of the shaft.
 */
const ring = (y: number, colour: string) =>
  `<rect x="-9" y="${y}" width="18" height="9" rx="4" fill="${down(tint(colour, 0.4), colour, tint(colour, -0.2))}" ${line(3.5)}/>`;

/**
 * Within a drawing, later shapes cover earlier ones, and the joints depend on that order.
 */
const drawings: Record<Weapon, (look: Look) => string> = {
  // The blade ends at -124 and the shaft begins at -120; the ring, from -126 to -117, comes last
  // and hides the seam and the top of the tassel.
  spear: (look) =>
    `${pole(-120, 96)}<path d="M0 -190 q19 34 11 66 h-22 q-8 -32 11 -66z" fill="${blade}" ${line(4)}/><path d="M0 -178 v46" ${line(2.5, '#8496a3')}/>${tassel(-120, look.cape)}${ring(-126, look.trim)}`,
  // Crescent, hook and point are three blades. The upper ring lies over the foot of the point at
  // -142, the lower one over the top of the tassel at -112.
  halberd: (look) =>
    `${pole(-120, 96)}<path d="M8 -146 q42 -14 40 -44 q22 42 -4 76 q-16 14 -36 4 q18 -18 0 -36z" fill="${blade}" ${line(4)}/><path d="M-8 -142 q-24 -8 -24 -30 q-14 30 2 50 q10 10 22 4 q-10 -12 0 -24z" fill="${blade}" ${line(4)}/><path d="M0 -204 q16 30 10 62 h-20 q-6 -32 10 -62z" fill="${blade}" ${line(4)}/>${tassel(-112, look.cape)}${ring(-146, look.trim)}${ring(-118, look.trim)}`,
  // The collar from -108 to -94 covers both the foot of the blade and the top of the shaft, and
  // the tassel starts just beneath it.
  glaive: (look) =>
    `${pole(-104, 98)}<path d="M-6 -106 q-10 -30 2 -62 q8 -26 38 -40 q-6 18 2 26 q-8 8 -2 18 q4 40 -24 58z" fill="${blade}" ${line(4)}/><path d="M4 -116 q20 -24 18 -66" fill="none" ${line(3, '#8496a3')}/><path d="M-15 -108 q15 -10 30 0 l-5 14 h-20z" fill="${down(tint(look.trim, 0.4), look.trim)}" ${line(4)}/>${tassel(-92, look.cape)}`,
  // The bands are stroked twice, 9 wide and then 4.5 in the trim colour, which leaves a border of
  // 2.25 on both sides.
  hammer: (look) =>
    `${pole(-92, 44, '#6e4a36')}<path d="M-40 -142 q40 -10 80 0 q8 26 0 50 q-40 10 -80 0 q-8 -26 0 -50z" fill="${across('#b9c2cc', '#7d8894', '#4d5762')}" ${line()}/><path d="M-24 -146 v58 M24 -146 v58" ${line(9)}/><path d="M-24 -145 v56 M24 -145 v56" ${line(4.5, look.trim)}/><circle cx="0" cy="-117" r="11" fill="${look.cape}" ${line(4)}/>`,
  // The guard is painted over the foot of the blade at -18, and the handle over the guard; the
  // handle runs from -12 to 20, so the hand at 0 closes around it.
  sword: (look) =>
    `<path d="M0 -134 q13 16 10 32 l-2 84 h-16 l-2 -84 q-3 -16 10 -32z" fill="${blade}" ${line(4)}/><path d="M0 -118 v92" ${line(2.5, '#8496a3')}/><path d="M-20 -22 q20 -8 40 0 l-3 12 q-17 -6 -34 0z" fill="${down(tint(look.trim, 0.4), look.trim)}" ${line(4)}/><rect x="-5" y="-12" width="10" height="32" rx="4" fill="${look.dark}" ${line(3.5)}/><path d="M0 20 q10 10 4 26 q-8 -4 -10 -2 q4 -12 6 -24z" fill="${look.cape}" ${line(3.5)}/>`,
  daggers: (look) =>
    `<path d="M2 -74 q14 14 8 34 l-4 24 h-13 l-2 -24 q0 -20 11 -34z" fill="${blade}" ${line(4)}/><path d="M-15 -18 q15 -6 30 0 l-3 9 q-12 -4 -24 0z" fill="${look.trim}" ${line(3.5)}/><rect x="-4.5" y="-11" width="9" height="24" rx="4" fill="${look.dark}" ${line(3.5)}/>`,
  fan: (look) => {
    const feather = (turn: number) =>
      `<g transform="rotate(${turn})"><path d="M0 -12 q-17 -34 0 -78 q17 44 0 78z" fill="${down('#ffffff', '#e6edf0')}" ${line(4)}/><path d="M0 -20 v-46" ${line(2.4, '#9db0b8')}/><path d="M0 -90 q-7 18 0 24 q7 -6 0 -24z" fill="${look.cape}"/></g>`;
    // Outer feathers first, so that the upright one ends on top; they turn about the grip at 0,0,
    // and the holder then covers their feet.
    return `${[-52, 52, -27, 27, 0].map(feather).join('')}<path d="M-13 -20 q13 -10 26 0 l-7 22 h-12z" fill="${look.trim}" ${line(4)}/><rect x="-4.5" y="-2" width="9" height="26" rx="4" fill="#8a5a34" ${line(3.5)}/>`;
  },
  staff: (look) =>
    `${pole(-92, 96, '#7a5236')}<path d="M-6 -92 q-30 -16 -20 -46 q12 -24 40 -18 q22 10 18 34 q-4 12 -16 12 q10 -16 -2 -24 q-16 -6 -22 8 q-2 16 12 26z" fill="${down(tint(look.trim, 0.35), look.trim, tint(look.trim, -0.2))}" ${line(4)}/><circle cx="4" cy="-124" r="13" fill="${down('#ffffff', look.cape)}" ${line(4)}/><circle cx="0" cy="-128" r="4" fill="#fff"/>${ring(-84, look.trim)}`,
  // The group is turned by 12 degrees and then moved, so the numbers inside count from the point
  // 6,-20 and not from the grip.
  lute: (look) =>
    `<g transform="translate(6 -20) rotate(12)"><path d="M-6 -44 h12 l2 -44 q-8 -14 -16 0z" fill="#7a4a2a" ${line(4)}/><path d="M-14 -80 h28 M-14 -70 h28" ${line(5, look.trim)}/><path d="M0 -50 q30 18 30 54 q0 30 -30 32 q-30 -2 -30 -32 q0 -36 30 -54z" fill="${across('#e0a468', '#c07f45', '#8a5230')}" ${line()}/><path d="M-4 -60 v70 M4 -60 v70" ${line(2, '#fff2d0')}/><path d="M-12 14 h24" ${line(5, '#5b3524')}/><circle cx="0" cy="-14" r="6" fill="#5b3524"/></g>`,
  // String and stave are each drawn twice, wide and then narrow, for an outline; both copies of a
  // path must change together. The grip comes last and covers the middle of the stave.
  bow: (look) =>
    `<path d="M-16 -86 L-20 0 L-16 86" fill="none" ${line(5)}/><path d="M-16 -86 L-20 0 L-16 86" fill="none" ${line(2, '#fff5dc')}/><path d="M-16 -90 q8 10 16 30 q22 36 0 60 q22 24 0 60 q-8 20 -16 30" fill="none" ${line(15)}/><path d="M-16 -90 q8 10 16 30 q22 36 0 60 q22 24 0 60 q-8 20 -16 30" fill="none" ${line(7.5, look.trim)}/><rect x="-7" y="-14" width="14" height="28" rx="6" fill="${look.cape}" ${line(4)}/>`,
};

export const drawWeapon = (look: Look): string => drawings[look.weapon](look);

/**
 * Drawn apart from the held weapons, around its own 0,0. Head and feathers come after the shaft
 * and hide its ends at -70 and 34.
 */
export const arrow = (look: Look): string =>
  `<path d="M0 -70 V34" ${line(8)}/><path d="M0 -70 V34" ${line(3.5, '#b98550')}/><path d="M0 -92 l10 24 h-20z" fill="${blade}" ${line(3.5)}/><path d="M0 18 l9 12 v14 l-9 -8 l-9 8 v-14z" fill="${look.cape}" ${line(3.5)}/>`;
