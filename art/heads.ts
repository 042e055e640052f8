// The big heads of the generals: the same drawing serves skeletons, head pictures and scenes.
import type { Beard, HeadKind, Look } from './looks';
import { across, at, down, ink, inside, line, mix, tint } from './svg';

/**
 * Calm and fierce share open eyes and brows and differ in the mouth; hurt, happy and blink bring
 * eyes of their own.
 */
export type Mood = 'calm' | 'fierce' | 'hurt' | 'happy' | 'blink';

/**
 * Has no fill or stroke of its own, so that one shape can be filled, outlined and used to cut the
 * shadow. It spans -50 to 50 across and -114 to about 2 down, which puts the neck joint at the
 * chin.
 */
const faceShape = '<path d="M-50 -62 q-4 46 16 56 q34 16 68 0 q20 -10 16 -56 q-4 -52 -50 -52 q-46 0 -50 52z"/>';

function face(look: Look): string {
  const shade = tint(look.skin, -0.16);
  // Side is -1 or 1 and multiplies the x values alone, which mirrors the ear. It starts at 49,
  // just inside the edge of the face.
  const ear = (side: number) =>
    `<path d="M${side * 49} -58 q${side * 13} -4 ${side * 11} 11 q${side * -2} 12 ${side * -13} 9z" fill="${shade}" ${line(4)}/>`;
  // The first part darkens the forehead, the second the right side. Both reach beyond the face, so
  // they have to be cut with inside.
  const shadow = `<path d="M-60 -70 q60 22 120 0 v-50 h-120z" fill="${shade}" opacity=".55"/><path d="M30 -100 q14 60 -20 112 l60 0 v-112z" fill="${shade}" opacity=".5"/>`;
  // The face covers the roots of the ears, and its outline comes last, or the shadow would lie
  // over the inner half of the line.
  return `${ear(-1)}${ear(1)}<g fill="${look.skin}">${faceShape}</g>${inside(faceShape, shadow)}<g fill="none" ${line()}>${faceShape}</g>`;
}

function eyes(look: Look, mood: Mood): string {
  if (mood === 'hurt') return `<path d="M-32 -54 l16 8 l-16 8 M32 -54 l-16 8 l16 8" fill="none" ${line(5)}/>`;
  if (mood === 'blink') return `<path d="M-32 -45 q10 8 20 0 M12 -45 q10 8 20 0" fill="none" ${line(5)}/>`;
  if (mood === 'happy') return `<path d="M-32 -42 q10 -14 20 0 M12 -42 q10 -14 20 0" fill="none" ${line(5)}/>`;
  // The two spots of light sit at +3 and -3 in both eyes and aren't mirrored, as if one light fell
  // on them.
  const eye = (x: number) => {
    const out = Math.sign(x);
    // A woman's lash runs outwards and ends in a flick, so it is mirrored by the sign: for x = -22
    // it goes from -13 to -32 and on to -37. A man's is an even arc over the eye and needs no
    // mirroring.
    const lash = look.woman
      ? `<path d="M${x - out * 9} -55 q${out * 9} -8 ${out * 19} -1 l${out * 5} -4" fill="none" ${line(4)}/>`
      : `<path d="M${x - 9} -56 q9 -6 18 0" fill="none" ${line(4)}/>`;
    // The iris has a radius of 8.4 across in a white of 9, so just a thin rim stays white.
    return `<ellipse cx="${x}" cy="-45" rx="9" ry="12.5" fill="#fff"/><ellipse cx="${x}" cy="-45" rx="8.4" ry="12" fill="${down(ink, ink, look.eyes)}"/><circle cx="${x + 3}" cy="-50" r="3.8" fill="#fff"/><circle cx="${x - 3}" cy="-39" r="1.8" fill="#fff" opacity=".8"/>${lash}`;
  };
  return eye(-22) + eye(22);
}

function expression(look: Look, mood: Mood): string {
  const blush = [-35, 35]
    .map((x) => `<ellipse cx="${x}" cy="-27" rx="9" ry="5.5" fill="#e8604a" opacity="${look.woman ? 0.42 : 0.3}"/>`)
    .join('');
  const colour = tint(look.hair, -0.2);
  // A woman's brows don't follow the mood. A man's are arched when he is happy or hurt; otherwise
  // their inner ends sink by 8, from -70 to -62, which looks stern even in calm.
  const brow = look.woman
    ? `<path d="M-32 -68 q10 -6 19 0 M32 -68 q-10 -6 -19 0" fill="none" ${line(4, colour)}/>`
    : mood === 'happy' || mood === 'hurt'
      ? `<path d="M-34 -66 q10 -7 20 -1 M34 -66 q-10 -7 -20 -1" fill="none" ${line(6, colour)}/>`
      : `<path d="M-35 -70 q10 -1 21 8 M35 -70 q-10 -1 -21 8" fill="none" ${line(7, colour)}/>`;
  // The texts for the five moods are all built and one is picked. Blink has the same line as calm,
  // so that it holds still while the eyes close.
  const mouth = {
    blink: `<path d="M-8 -20 q8 7 16 0" fill="none" ${line(4)}/>`,
    calm: `<path d="M-8 -20 q8 7 16 0" fill="none" ${line(4)}/>`,
    fierce: `<path d="M-11 -22 q11 -5 22 0 q-1 13 -11 13 q-10 0 -11 -13z" fill="#8e2418" ${line(4)}/><path d="M-8 -20 q8 -3 16 0" ${line(3, '#fff')} fill="none"/>`,
    hurt: `<path d="M-9 -16 q4 -7 9 -1 q5 6 9 -1" fill="none" ${line(4)}/>`,
    happy: `<path d="M-11 -23 h22 q-1 14 -11 14 q-10 0 -11 -14z" fill="#a8382a" ${line(4)}/>`,
  }[mood];
  // Lies within calm's mouth line: from -6 to 6, where the line runs from -8 to 8.
  const lips = look.woman && mood === 'calm' ? `<path d="M-6 -20 q6 5 12 0 q-6 -3 -12 0z" fill="#d8483a"/>` : '';
  return blush + brow + mouth + lips;
}

/**
 * A beard is laid over the features. The long and the full one cover the mouth that expression
 * drew, so they bring a mouth line of their own, which is the same in every mood.
 */
const beards: Record<Beard, (hair: string) => string> = {
  none: () => '',
  moustache: (hair) =>
    `<path d="M0 -27 q-8 -4 -14 3 q-5 5 -11 3 q10 10 25 -1 q15 11 25 1 q-6 2 -11 -3 q-6 -7 -14 -3z" fill="${hair}" ${line(2.5)}/>`,
  // The moustache is looked up when this is called, and by then the table is complete.
  goatee: (hair) =>
    `${beards.moustache(hair)}<path d="M-10 -9 q10 5 20 0 q0 18 -10 30 q-10 -12 -10 -30z" fill="${hair}" ${line(4)}/>`,
  long: (hair) =>
    `<path d="M-45 -32 q12 14 30 12 q15 -4 30 0 q18 2 30 -12 q6 36 -20 50 q-8 22 -25 34 q-17 -12 -25 -34 q-26 -14 -20 -50z" fill="${down(tint(hair, 0.14), hair)}" ${line(4)}/><path d="M-14 2 q4 24 12 36 M14 2 q-4 24 -12 36 M-30 -8 q2 12 8 18 M30 -8 q-2 12 -8 18" fill="none" ${line(2.5, tint(hair, 0.35))} opacity=".6"/><path d="M-8 -12 q8 5 16 0" fill="none" ${line(4, '#b3503c')}/>`,
  full: (hair) =>
    `<path d="M-48 -42 q6 18 22 18 q26 -9 52 0 q16 0 22 -18 q10 22 2 38 l-10 -3 l-5 15 l-11 -6 l-7 14 l-10 -8 l-7 10 l-7 -10 l-10 8 l-7 -14 l-11 6 l-5 -15 l-10 3 q-8 -16 2 -38z" fill="${down(tint(hair, 0.12), hair)}" ${line(4)}/><path d="M-10 -13 q10 6 20 0" fill="none" ${line(4.5, '#c25a44')}/>`,
};

/** Hair that frames the face, with a parting, and its shine. */
const bangs = (look: Look) => {
  // One closed line: over the skull first, then back along the fringe, which leaves the face open.
  // A woman's locks come down to -34 beside the cheeks, a man's end at -58 by the temples.
  const shape = look.woman
    ? 'M-56 -34 q-10 -92 56 -94 q66 2 56 94 q-9 -8 -10 -26 q-4 -18 -12 -26 q-18 8 -36 -8 q-8 22 -40 22 q-2 22 -14 38z'
    : 'M-55 -58 q-8 -66 55 -68 q63 2 55 68 q-6 -20 -18 -30 q-4 8 -10 10 q-2 -7 -6 -10 q-10 9 -24 10 q0 -6 -3 -9 q-14 12 -32 4 q-12 8 -17 25z';
  return `<path d="${shape}" fill="${down(tint(look.hair, 0.2), look.hair)}" ${line()}/><path d="M-32 -104 q14 -12 34 -12" fill="none" ${line(5, tint(look.hair, 0.5))} opacity=".7"/>`;
};

/** Hair that falls behind the head. */
function behind(look: Look): string {
  // Asked first, because tails take the place of the long hair that a woman would get below. They
  // begin at 44 to both sides, under the bows that the hat of the same name draws at 46, so the
  // two have to move together.
  if (look.head === 'tails')
    return [-1, 1]
      .map(
        (s) =>
          `<path d="M${s * 44} -108 q${s * 50} -8 ${s * 50} 48 q${s * 2} 40 ${s * -16} 66 q${s * -22} -10 ${s * -18} -44 q${s * 2} -34 ${s * -22} -44z" fill="${look.hair}" ${line()}/>`,
      )
      .join('');
  // Comes with every other head of a woman, hood and helmet included.
  if (look.woman)
    return `<path d="M-54 -84 q-24 70 -14 112 q24 14 40 -2 h56 q16 16 40 2 q10 -42 -14 -112z" fill="${tint(look.hair, -0.12)}" ${line()}/>`;
  // For men, with these three heads alone. This hair ends near 12, a woman's goes down past 28.
  if (look.head === 'horns' || look.head === 'lotus' || look.head === 'band')
    return `<path d="M-52 -80 q-22 54 -10 92 q14 2 24 -8 h76 q10 10 24 8 q12 -38 -10 -92z" fill="${tint(look.hair, -0.12)}" ${line()}/>`;
  return '';
}

/**
 * The spot of light is placed in proportion to r: with r 10 at 0,-92 it lies at -3,-95.5 and has a
 * radius of 3.
 */
const jewel = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" ${line(3.5)}/><circle cx="${x - r * 0.3}" cy="${y - r * 0.35}" r="${r * 0.3}" fill="#fff" opacity=".85"/>`;

/**
 * The lower edge arches from -56 at the sides to -78 in the middle to leave the face free. The rim
 * repeats that arch in a path of its own, so both have to be changed together. The side pieces
 * hang down to -16 over the ears.
 */
const dome = (look: Look) =>
  `<path d="M-62 -56 q-6 -78 62 -80 q68 2 62 80 q-30 -22 -62 -22 q-32 0 -62 22z" fill="${across(tint(look.main, 0.22), look.main, tint(look.main, -0.3))}" ${line()}/><path d="M-40 -112 q12 -14 30 -16" fill="none" ${line(6, '#ffffff')} opacity=".4"/><path d="M-62 -58 q30 -25 62 -25 q32 0 62 25 l-2 15 q-28 -23 -60 -23 q-32 0 -60 23z" fill="${down(tint(look.trim, 0.35), look.trim, tint(look.trim, -0.25))}" ${line(4)}/>${[-1, 1].map((s) => `<path d="M${s * 60} -56 q${s * 10} 22 ${s * -4} 40 q${s * -10} -2 ${s * -12} -14 q${s * 4} -10 ${s * 2} -24z" fill="${look.main}" ${line(4)}/>`).join('')}`;

/**
 * Its foot at -134 is a little below the top of the dome at -136. The dome is painted later and
 * hides the joint.
 */
const plume = (look: Look) =>
  `<path d="M-2 -134 q-14 -26 4 -52 q8 12 20 12 q14 -2 26 -14 q6 46 -42 56z" fill="${down(tint(look.cape, 0.25), look.cape)}" ${line(4)}/><path d="M6 -142 q14 -6 24 -22" fill="none" ${line(2.5, tint(look.cape, -0.35))}/>`;

/**
 * Has to come before the bangs or the cloth, which cover its lower part.
 */
const knot = (look: Look, r = 18) =>
  `<circle cx="0" cy="-134" r="${r}" fill="${down(tint(look.hair, 0.25), look.hair)}" ${line()}/>`;

/** What rises high above a hat, from where it is fixed: pictures of faces have little room for it. */
type Crest = (body: string, root: number, share?: readonly [wide: number, high: number]) => string;
const tall: Crest = (body) => body;
/**
 * Shrinks the body towards its root, which stays where it is: y becomes root * (1 - high) + y *
 * high. The plume's tip at -188, with root -134 and 0.48, comes to about -160.
 */
const low: Crest = (body, root, [wide, high] = [0.55, 0.48]) => at(0, root * (1 - high), body, `${wide} ${high}`);

/**
 * Written from back to front: what comes before the bangs or the dome is partly hidden by them.
 * Hats that rise above 160 pass their high parts through crest. The others don't need it; the
 * highest of them, the crown, ends at -156.
 */
const hats: Record<HeadKind, (look: Look, crest: Crest) => string> = {
  helmet: (look, crest) => crest(plume(look), -134) + dome(look) + jewel(0, -92, 10, '#ff6a4c'),
  // The wings keep their width and lose 15 percent of their height, so their tips at -166 come
  // down to -155.5.
  winged: (look, crest) =>
    `${crest([-1, 1].map((s) => `<path d="M${s * 46} -96 q${s * 34} -14 ${s * 40} -62 q${s * -12} 8 ${s * -18} 10 q0 -10 ${s * -4} -18 q${s * -22} 26 ${s * -34} 50z" fill="${down('#ffffff', look.trim)}" ${line(4)}/>`).join(''), -96, [1, 0.85])}${dome(look)}<path d="M0 -150 l12 26 l-12 22 l-12 -22z" fill="${look.trim}" ${line(4)}/>${jewel(0, -92, 9, '#58c8ff')}`,
  // The feet of the feathers lie behind the headpiece, whose middle point reaches -150. No share
  // is given, so a low hat takes the usual 0.55 by 0.48.
  feathers: (look, crest) =>
    `${crest([-1, 1].map((s) => `<path d="M${s * 14} -128 q${s * 10} -60 ${s * 74} -74 q${s * 4} 12 ${s * -10} 18 q${s * -40} 16 ${s * -50} 60z" fill="${across(look.cape, tint(look.cape, 0.4), look.cape)}" ${line(4)}/><path d="M${s * 22} -134 q${s * 14} -42 ${s * 52} -58" fill="none" ${line(2.5)}/>`).join(''), -120)}${bangs(look)}<path d="M-50 -92 q50 -30 100 0 l-4 -26 q-14 -4 -20 -18 q-14 2 -26 -14 q-12 16 -26 14 q-6 14 -20 18z" fill="${down(tint(look.trim, 0.4), look.trim, tint(look.trim, -0.2))}" ${line(4)}/>${jewel(0, -118, 9, look.cape)}`,
  // The rod is drawn twice, 8 wide and then 4 wide in the trim's colour and 1 shorter at both
  // ends, which leaves an outline all around it.
  bun: (look) =>
    `${knot(look)}${bangs(look)}<path d="M-42 -138 L44 -130" ${line(8)}/><path d="M-41 -138 L43 -130" ${line(4, look.trim)}/><path d="M-22 -126 q22 -10 44 0 l-3 13 q-19 -8 -38 0z" fill="${look.trim}" ${line(4)}/>`,
  scholar: (look, crest) => {
    // Dark silk, folded over a frame: its corners stand out, and its ribbons hang beside the face.
    const silk = mix(look.dark, '#1a1720', 0.55);
    // They hang from -94 to about -1 and go before the bangs, so that hair covers where they
    // begin.
    const ribbons = [-1, 1]
      .map(
        (s) =>
          `<path d="M${s * 47} -94 q${s * 18} 12 ${s * 18} 38 q0 28 ${s * 8} 52 l${s * -12} 3 q${s * -7} -26 ${s * -6} -54 q0 -20 ${s * -10} -27z" fill="${look.main}" ${line(4)}/>`,
      )
      .join('');
    const cap = `<path d="M-45 -94 q0 -36 -13 -62 q18 2 30 -8 q12 -16 28 -16 q16 0 28 16 q12 10 30 8 q-13 26 -13 62 q-45 -22 -90 0z" fill="${across(tint(silk, 0.26), silk, tint(silk, -0.3))}" ${line()}/><path d="M-28 -162 q10 26 8 56 M28 -162 q-10 26 -8 56" fill="none" ${line(3, tint(silk, 0.4))}/>`;
    // The cap alone goes through crest. Band and jewel keep their place over its lower edge, which
    // doesn't move, as -94 is the root. Its top comes down from -180 to about -161.
    return `${ribbons}${bangs(look)}${crest(cap, -94, [1, 0.78])}<path d="M-47 -92 q47 -26 94 0 l-1 13 q-46 -24 -92 0z" fill="${look.trim}" ${line(4)}/>${jewel(0, -103, 8, '#5ed0a0')}`;
  },
  // The bun of 15 rises to -149 behind the notch at -134, so hair shows between the two middle
  // points.
  crown: (look) =>
    `${knot(look, 15)}${bangs(look)}<path d="M-38 -104 l-7 -38 l18 16 l9 -30 l18 22 l18 -22 l9 30 l18 -16 l-7 38 q-38 -14 -76 0z" fill="${down('#fff0b8', look.trim, tint(look.trim, -0.25))}" ${line(4)}/>${jewel(0, -122, 7, '#e8443a')}${jewel(-22, -116, 4.5, '#5ec8e8')}${jewel(22, -116, 4.5, '#5ec8e8')}`,
  // There are no bangs: the cloth closes over the forehead, and the bun looks out above its top at
  // -130. The loose end hangs on the right side alone.
  turban: (look) =>
    `${knot(look, 14)}<path d="M-57 -62 q-8 -66 57 -68 q65 2 57 68 q-26 -20 -57 -20 q-31 0 -57 20z" fill="${down(tint(look.trim, 0.2), look.trim)}" ${line()}/><path d="M-50 -84 q46 -34 96 -14 M-46 -102 q40 -26 84 -10" fill="none" ${line(3.5, tint(look.trim, -0.4))}/><path d="M48 -74 q22 2 34 26 q-14 4 -20 0 q0 10 -6 16 q-12 -14 -12 -36z" fill="${look.trim}" ${line(4)}/>`,
  band: (look) =>
    `${bangs(look)}<path d="M-55 -84 q55 -30 110 0 l1 16 q-56 -30 -112 0z" fill="${look.cape}" ${line(4)}/><path d="M52 -82 q26 -12 40 6 q-10 6 -18 6 q10 8 10 18 q-18 2 -30 -16z" fill="${look.cape}" ${line(4)}/>${jewel(0, -94, 8, look.trim)}`,
  // The blossom is one ellipse turned five times by 72 degrees about 0,-118, where the round heart
  // then covers the inner ends of the petals.
  pins: (look) =>
    `${[-26, 26].map((x) => `<circle cx="${x}" cy="-128" r="20" fill="${down(tint(look.hair, 0.25), look.hair)}" ${line()}/>`).join('')}${bangs(look)}<path d="M-52 -126 L-12 -138 M52 -126 L12 -138" ${line(7)}/><path d="M-51 -126 L-13 -138 M51 -126 L13 -138" ${line(3.5, look.trim)}/>${[-1, 1].map((s) => `<path d="M${s * 54} -124 v16" ${line(3, look.trim)}/><circle cx="${s * 54}" cy="-104" r="5" fill="${look.cape}" ${line(3)}/>`).join('')}${[0, 72, 144, 216, 288].map((a) => `<ellipse cx="0" cy="-127" rx="7" ry="9" transform="rotate(${a} 0 -118)" fill="#ff9db0" ${line(3)}/>`).join('')}<circle cx="0" cy="-118" r="5" fill="${look.trim}" ${line(2.5)}/>`,
  tails: (look) =>
    `${bangs(look)}${[-1, 1].map((s) => `<path d="M${s * 46} -114 q${s * -6} -18 ${s * 8} -24 q${s * 12} 4 ${s * 6} 18 q${s * 14} -2 ${s * 14} 10 q${s * -14} 10 ${s * -28} -4z" fill="${look.cape}" ${line(4)}/>`).join('')}<path d="M-26 -124 q26 -12 52 0" fill="none" ${line(8)}/><path d="M-26 -124 q26 -12 52 0" fill="none" ${line(4, look.trim)}/>`,
  // The bangs follow the horns and hide their feet, in a low hat too, because shrinking leaves the
  // height of -108 in place.
  horns: (look, crest) =>
    `${crest([-1, 1].map((s) => `<path d="M${s * 24} -112 q${s * 4} -40 ${s * 48} -62 q${s * -4} 18 ${s * 2} 28 q${s * -20} 16 ${s * -22} 46z" fill="${down('#fff2cf', '#b98a5a', '#5b3524')}" ${line()}/><path d="M${s * 36} -128 l${s * 14} 6 M${s * 44} -144 l${s * 12} 6" ${line(3)}/>`).join(''), -108, [1, 0.75])}${bangs(look)}<path d="M0 -116 l9 14 l-9 20 l-9 -20z" fill="${down('#ff9aa8', '#c8283c')}" ${line(3.5)}/>`,
  // The outer petals come first, 40 and then 20 degrees to both sides, so that the upright one
  // lies on top. The jewel covers the place where they meet.
  lotus: (look) =>
    `${knot(look, 16)}${bangs(look)}${[-40, 40, -20, 20, 0].map((a) => `<path d="M0 -104 q-17 -26 0 -50 q17 24 0 50z" transform="rotate(${a} 0 -100)" fill="${down('#fff6dc', look.trim)}" ${line(3.5)}/>`).join('')}${jewel(0, -106, 7, look.cape)}`,
  // Takes nothing from the look: the pelt has the same colours on everyone.
  tiger: () =>
    `${[-1, 1].map((s) => `<circle cx="${s * 46}" cy="-124" r="17" fill="#e8952e" ${line()}/><circle cx="${s * 46}" cy="-122" r="8" fill="#fbe3c0"/>`).join('')}<path d="M-62 -52 q-10 -82 62 -84 q72 2 62 84 q-8 -10 -16 -14 l-8 10 l-7 -15 q-31 -10 -62 0 l-7 15 l-8 -10 q-8 4 -16 14z" fill="${down('#f6ad45', '#d87a20')}" ${line()}/><path d="M0 -134 v22 M-14 -132 l3 15 M14 -132 l-3 15 M-56 -88 l16 3 M56 -88 l-16 3 M-58 -74 l14 1 M58 -74 l-14 1" ${line(5)}/><circle cx="-20" cy="-98" r="6" fill="#fff" ${line(3)}/><circle cx="20" cy="-98" r="6" fill="#fff" ${line(3)}/><circle cx="-19" cy="-97" r="2.5" fill="${ink}"/><circle cx="19" cy="-97" r="2.5" fill="${ink}"/><path d="M-6 -92 h12 l-6 7z" fill="${ink}"/>`,
  // The last cloth covers mouth and chin from -30 down to the neck, which is why headLayers leaves
  // out the beard under a hood.
  hood: (look) =>
    `<path d="M-64 -28 q-20 -112 64 -116 q84 4 64 116 q-10 2 -16 -10 q8 -62 -48 -64 q-56 2 -48 64 q-6 12 -16 10z" fill="${across(tint(look.dark, 0.2), look.main, look.dark)}" ${line()}/><path d="M-44 -96 q44 -34 88 0" fill="none" ${line(4, look.trim)}/><path d="M-48 -30 q48 16 96 0 q4 26 -14 32 q-34 12 -68 0 q-18 -6 -14 -32z" fill="${down(look.main, look.dark)}" ${line(4)}/>`,
};

/** The layers of a head from back to front; figures move them a little apart when they turn. */
export const headLayers = (look: Look, mood: Mood = 'calm', hat: 'tall' | 'low' = 'tall') => ({
  hair: behind(look),
  face: face(look),
  features: eyes(look, mood) + expression(look, mood),
  beard: look.head === 'hood' ? '' : beards[look.beard](look.hair),
  hat: hats[look.head](look, hat === 'low' ? low : tall),
});

/** A head drawn from its neck joint at 0,0; it reaches 100 to both sides, 212 up, or 160 with a low hat, and 50 down. */
export const drawHead = (look: Look, mood: Mood = 'calm', hat: 'tall' | 'low' = 'tall'): string =>
  Object.values(headLayers(look, mood, hat)).join('');

/** The same from behind: there is only hair where the face would be. */
export const drawHeadFromBehind = (look: Look): string =>
  `${behind(look)}<g fill="${down(tint(look.hair, 0.2), look.hair)}" ${line()}>${faceShape}</g>${hats[look.head](look, tall)}`;
