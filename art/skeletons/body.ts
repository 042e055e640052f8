// Clothes and limbs of the generals, turned a little to the right. Every part is drawn around its own joint.
import type { Look } from '../looks';
import { across, down, ink, inside, line, tint } from '../svg';

/**
 * An outfit decides torso and sleeves together, while the legs are the same cut for all and the
 * back follows its own tests on job and woman. Each function returns SVG markup, with most colours
 * taken from the look. Later elements cover earlier ones, so the order inside a string is part of
 * the drawing: lower layers come first, and belts, sashes and cuffs then hide the edges beneath
 * them.
 */
type Outfit = 'armour' | 'robe' | 'tunic' | 'dress';

/**
 * The order of the tests matters. Job 1 wears armour, man or woman; any other woman wears a dress,
 * even with job 2 or 5, which would give a man the robe.
 */
const outfitOf = (look: Look): Outfit =>
  look.job === 1 ? 'armour' : look.woman ? 'dress' : look.job === 2 || look.job === 5 ? 'robe' : 'tunic';

const cream = '#fff3dd';
/**
 * Metal runs from a much lighter to a darker tint, a wider span than cloth has, so trim shines
 * beside fabric. Both return a value for fill, so where a plain colour is needed, as in tint or
 * line, pass the look's own colour.
 */
const metal = (colour: string) => down(tint(colour, 0.45), colour, tint(colour, -0.28));
const cloth = (colour: string) => across(tint(colour, 0.14), colour, tint(colour, -0.22));

/** Rows of small plates. */
function scales(colour: string): string {
  let rows = '';
  // Six rows of eight arcs, each as wide as the step of 12. Odd rows move by half a plate: y -55
  // gives -5 % 2, which is -1 and counts as true, while -66 gives zero. The start must stay a
  // multiple of 11, or every row would be shifted. Rows reach x 50, past the chest, so the caller
  // has to bound them.
  for (let y = -66; y < 0; y += 11)
    for (let x = -46 + ((y / 11) % 2 ? 6 : 0); x < 48; x += 12) rows += `M${x} ${y} q6 10 12 0 `;
  return `<path d="${rows}" fill="none" ${line(2.4, tint(colour, -0.42))} opacity=".75"/>`;
}

/**
 * Band and buckle are both placed from y, so they move together. The buckle sits 13 lower because
 * the band sags in the middle.
 */
const belt = (look: Look, y = -6) =>
  `<path d="M-37 ${y} q38 14 76 -1 l2 14 q-40 16 -80 1z" fill="${metal(look.trim)}" ${line(4)}/>` +
  `<circle cx="8" cy="${y + 13}" r="11" fill="${metal(look.trim)}" ${line(4)}/><circle cx="8" cy="${y + 13}" r="4.5" fill="${look.cape}" ${line(2.5)}/>`;

/**
 * The edge is one path drawn twice, 9 wide and then 4.5 in its own colour, which leaves an outline
 * of 2.25 on either side.
 */
const collar = (inner: string, edge: string) =>
  `<path d="M-22 -76 L10 -38 L32 -76 q-26 -10 -54 0z" fill="${inner}" ${line(4)}/>` +
  `<path d="M-25 -76 L12 -32 L20 -42 L36 -76" fill="none" ${line(9)}/><path d="M-25 -76 L12 -32 L20 -42 L36 -76" fill="none" ${line(4.5, edge)}/>`;

/**
 * Shared by armour, robe and tunic; the dress has a shorter bodice of its own. The lower edge runs
 * from y 2 at the sides to about 9.5 in the middle, and whatever is tied round the waist must
 * reach below that to hide it.
 */
const chest = 'M-36 -68 q14 -12 36 -12 q24 0 38 12 q4 36 1 70 q-38 15 -76 0 q-4 -34 1 -70z';

const torsos: Record<Outfit, (look: Look) => string> = {
  armour(look) {
    // One hanging plate of the skirt, turned about its upper edge. The middle one is drawn last,
    // so it overlaps both sides.
    const plate = (x: number, turn: number) =>
      `<g transform="translate(${x} 4) rotate(${turn})"><path d="M-15 0 h30 l3 26 q-18 12 -36 0z" fill="${cloth(look.main)}" ${line(4)}/><path d="M-17 18 q17 10 34 0 l1 8 q-18 12 -36 0z" fill="${metal(look.trim)}" ${line(3)}/><path d="M-14 9 h28" ${line(2.4, tint(look.main, -0.4))}/></g>`;
    // A bare path without a fill of its own, so that it can take the colour from the group around
    // it, bound the scales, and be outlined again on top of them.
    const body = `<path d="${chest}"/>`;
    return (
      `<path d="M-36 -4 q38 16 76 0 q8 22 8 40 q-46 16 -92 0 q0 -20 8 -40z" fill="${cloth(look.dark)}" ${line()}/>` +
      `${plate(-25, 7)}${plate(32, -7)}${plate(5, 0)}` +
      `<g fill="${cloth(look.main)}">${body}</g>${inside(body, scales(look.main))}<g fill="none" ${line()}>${body}</g>` +
      `<path d="M-30 -66 q34 40 64 0 l5 13 q-36 42 -74 0z" fill="${metal(look.trim)}" ${line(4)}/>` +
      `<circle cx="6" cy="-30" r="15" fill="${metal(look.trim)}" ${line(4)}/><circle cx="6" cy="-30" r="8" fill="${tint(look.trim, 0.5)}" ${line(2.5, tint(look.trim, -0.4))}/><path d="M1 -34 q3 -4 7 -4" fill="none" ${line(3, '#fff')}/>` +
      belt(look)
    );
  },
  robe(look) {
    // The sash comes after skirt and chest and covers the seam: its lower edge runs from y 4 to
    // 11, just beyond the chest's.
    return (
      `<path d="M-37 -8 q38 16 76 0 q16 30 15 54 q-52 16 -106 0 q-2 -26 15 -54z" fill="${cloth(look.main)}" ${line()}/>` +
      `<path d="M-6 2 q10 6 22 0 q4 26 8 48 q-20 5 -40 2 q6 -24 10 -50z" fill="${cloth(look.dark)}" ${line(4)}/>` +
      `<path d="M-50 32 q50 16 102 1 l2 12 q-52 16 -106 0z" fill="${metal(look.trim)}" ${line(3.5)}/>` +
      `<path d="${chest}" fill="${cloth(look.main)}" ${line()}/>${collar(cream, look.trim)}` +
      `<path d="M-38 -14 q38 14 77 0 l1 18 q-40 14 -79 0z" fill="${cloth(look.cape)}" ${line(4)}/>` +
      `<path d="M8 2 q-8 20 -5 40 l9 -6 l8 7 q2 -22 -6 -42z" fill="${look.cape}" ${line(3.5)}/><circle cx="9" cy="-1" r="8" fill="#6fd3a8" ${line(3.5)}/><circle cx="7" cy="-4" r="2.6" fill="#fff"/>`
    );
  },
  tunic(look) {
    // The strap is laid before the belt, which hides its lower end at 34, -6. The leather browns
    // are fixed and do not follow the look.
    return (
      `<path d="M-36 -6 q38 16 76 0 l10 34 l-14 4 l-8 8 l-13 -5 l-12 8 l-12 -8 l-13 5 l-8 -8 l-14 -4z" fill="${cloth(look.main)}" ${line()}/>` +
      `<path d="${chest}" fill="${cloth(look.main)}" ${line()}/>${collar(look.dark, look.trim)}` +
      `<path d="M-36 -54 L34 -6" ${line(13)}/><path d="M-36 -54 L34 -6" ${line(7, '#8a5a34')}/>` +
      `<path d="M-37 -8 q38 14 77 -1 l1 13 q-40 15 -79 1z" fill="#7a4a2a" ${line(4)}/><rect x="0" y="-4" width="17" height="15" rx="4" fill="${metal(look.trim)}" ${line(3.5)}/>` +
      `<path d="M-32 2 h15 v16 q-7 6 -15 0z" fill="#9a6a3c" ${line(3.5)}/>`
    );
  },
  dress(look) {
    // The waist is higher here: the sash starts at y -32, where the robe's starts at -14. It
    // covers the bottom of the bodice and the top of the skirt, and the bow goes over it.
    return (
      `<path d="M-30 -30 q34 12 66 0 q18 42 24 74 q-58 18 -114 0 q4 -32 24 -74z" fill="${across(tint(look.main, 0.2), look.main, tint(look.main, -0.18))}" ${line()}/>` +
      `<path d="M-14 -18 q-10 32 -16 62 M10 -14 q2 30 2 62 M28 -20 q10 30 16 60" fill="none" ${line(3, tint(look.main, -0.3))} opacity=".7"/>` +
      `<path d="M-53 34 q56 18 113 0 l1 11 q-58 18 -115 0z" fill="${metal(look.trim)}" ${line(3.5)}/>` +
      `<path d="M-32 -66 q12 -12 33 -12 q22 0 35 12 q4 22 2 40 q-36 12 -72 0 q-2 -20 2 -40z" fill="${cream}" ${line()}/>` +
      `<path d="M-33 -62 q14 26 40 32 l-6 12 q-28 -4 -36 -16z M37 -62 q-14 26 -34 32 l6 12 q24 -4 30 -16z" fill="${cloth(look.cape)}" ${line(4)}/>` +
      `<path d="M-35 -32 q36 13 73 0 l1 14 q-38 14 -75 0z" fill="${cloth(look.dark)}" ${line(4)}/>` +
      `<path d="M8 -18 q-22 -16 -26 -2 q0 12 26 4 q24 8 27 -3 q-2 -14 -27 1z" fill="${look.cape}" ${line(3.5)}/><path d="M6 -14 q-8 22 -4 46 l8 -6 l7 7 q2 -26 -7 -47z" fill="${look.cape}" ${line(3.5)}/><circle cx="8" cy="-16" r="5.5" fill="${look.trim}" ${line(3)}/>`
    );
  },
};

/**
 * The hand hangs 55 below the shoulder joint at 0, 0. Sleeves draw it first, so the cuff covers
 * its upper part.
 */
const hand = (skin: string) =>
  `<circle cx="0" cy="55" r="12.5" fill="${skin}" ${line()}/><path d="M-7 59 q6 5 13 1" fill="none" ${line(2.6, tint(skin, -0.4))}/>`;

const sleeves: Record<Outfit, (look: Look) => string> = {
  armour: (look) =>
    `${hand(look.skin)}<path d="M-14 4 q-3 22 -1 44 q14 7 29 0 q3 -22 0 -44z" fill="${cloth(look.dark)}" ${line()}/>` +
    `<path d="M-17 28 q17 7 34 0 l-1 21 q-16 8 -32 0z" fill="${metal(look.trim)}" ${line(4)}/>` +
    `<path d="M-22 4 q-2 -24 22 -25 q24 1 23 25 q-5 8 -8 14 q-15 8 -30 0 q-3 -6 -7 -14z" fill="${cloth(look.main)}" ${line()}/><path d="M-21 2 q21 11 43 0 l-4 11 q-17 8 -35 0z" fill="${metal(look.trim)}" ${line(3.5)}/><path d="M-12 -9 q4 -6 11 -7" fill="none" ${line(4, '#fff')} opacity=".45"/>`,
  // Sleeve and cuff pass through the same points along the hem, 8, 50 and -12, 52. Reshape one and
  // the other has to follow, or the trim leaves the edge. The dress sleeve is built the same way.
  robe: (look) =>
    `${hand(look.skin)}<path d="M-15 -6 q15 -13 31 0 q10 22 12 48 q-6 13 -20 8 q-9 6 -20 2 q-12 0 -14 -11 q3 -26 11 -47z" fill="${cloth(look.main)}" ${line()}/>` +
    `<path d="M-25 36 q27 13 53 -1 q1 8 -1 11 q-7 9 -19 4 q-9 6 -20 2 q-12 0 -14 -9z" fill="${metal(look.trim)}" ${line(3.5)}/>`,
  tunic: (look) =>
    `${hand(look.skin)}<path d="M-15 -4 q15 -14 30 0 q4 26 1 48 q-15 8 -31 0 q-4 -24 0 -48z" fill="${cloth(look.main)}" ${line()}/>` +
    `<path d="M-17 26 q17 7 34 0 l-2 21 q-15 7 -30 0z" fill="#7a4a2a" ${line(4)}/><path d="M-14 36 q14 6 28 0" fill="none" ${line(2.6, '#c08a54')}/>`,
  dress: (look) =>
    `${hand(look.skin)}<path d="M-13 -6 q13 -12 27 0 q8 24 8 46 q-4 11 -15 7 q-12 6 -22 1 q-8 -2 -7 -11 q1 -24 9 -43z" fill="${cloth(tint(look.main, 0.18))}" ${line()}/>` +
    `<path d="M-21 34 q21 11 43 0 q2 6 0 9 q-4 8 -15 4 q-12 6 -22 1 q-7 -2 -6 -8z" fill="${look.cape}" ${line(3.5)}/>`,
};

/**
 * The boot overlaps the trouser end from y 24 to 30 and reaches x 29 in front but only -18 behind,
 * so the foot points right.
 */
const leg = (look: Look) =>
  `<path d="M-14 -6 q-2 24 -1 36 h28 q4 -20 1 -36 q-14 -9 -28 0z" fill="${cloth(tint(look.dark, -0.15))}" ${line()}/>` +
  `<path d="M-16 24 q15 6 31 0 l1 13 q13 3 13 12 q0 4 -5 4 h-36 q-6 0 -6 -6z" fill="${down('#5a4038', ink)}" ${line(4)}/><path d="M-15 25 q15 6 30 0 l0 7 q-15 5 -31 0z" fill="${look.trim}" ${line(3)}/>`;

/** What hangs down the back. */
function backOf(look: Look): string {
  // Tested before the jobs below, so a woman of job 3 or 4 gets these ribbons too. Every x is
  // multiplied by s and no y is, which makes the second ribbon a mirror image of the first.
  if (look.woman && look.job !== 1)
    return [-1, 1]
      .map(
        (s) =>
          `<path d="M${s * 24} 4 q${s * 44} 14 ${s * 40} 60 q${s * -2} 30 ${s * 12} 54 q${s * -22} 2 ${s * -28} -16 q${s * 2} -50 ${s * -32} -74z" fill="${down(tint(look.cape, 0.35), look.cape)}" ${line(4)}/>`,
      )
      .join('');
  // The three shafts come before the case, so its front covers where they enter.
  if (look.job === 3)
    return `<g transform="rotate(24 0 20)"><path d="M-8 -32 l2 -16 M4 -32 l0 -20 M15 -32 l-2 -16" ${line(9)}/><path d="M-8 -32 l2 -16 M4 -32 l0 -20 M15 -32 l-2 -16" ${line(4, '#f4ead2')}/><path d="M-17 -32 h40 l-5 86 q-15 8 -30 0z" fill="${cloth('#8a5a34')}" ${line()}/><path d="M-16 -20 h38 M-13 40 h32" ${line(5, look.trim)}/></g>`;
  if (look.job === 4)
    return `<path d="M-10 -4 q-44 0 -66 36 q18 0 22 8 q-14 6 -20 18 q40 4 62 -40z" fill="${down(look.cape, tint(look.cape, -0.25))}" ${line()}/>`;
  // The cape is left for job 1, women included, and for men of jobs other than 3 and 4.
  return (
    `<path d="M-26 -4 q28 -10 58 0 q32 60 30 116 q-16 10 -30 -1 q-14 12 -30 1 q-16 12 -31 0 q-16 10 -30 -2 q0 -60 33 -114z" fill="${down(look.cape, look.cape, tint(look.cape, -0.3))}" ${line()}/>` +
    `<path d="M-14 16 q-18 44 -16 90 M6 20 q-2 44 0 90 M24 18 q12 44 10 88" fill="none" ${line(3, tint(look.cape, -0.42))} opacity=".7"/>`
  );
}

/** Everything but the head and what is held. */
export function bodyParts(look: Look): Record<'back' | 'leg' | 'arm' | 'torso', string> {
  // Chosen once for both uses, so sleeves and torso cannot come from different outfits.
  const outfit = outfitOf(look);
  return { back: backOf(look), leg: leg(look), arm: sleeves[outfit](look), torso: torsos[outfit](look) };
}
