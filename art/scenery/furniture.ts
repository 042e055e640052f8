// What stands in rooms and yards. Everything has its foot at 0,0 and is as large as a hero of 250 finds it.
import { solid } from '../glyphs';
import { circle, goldDown, star, type Tone, tones, woodDown } from '../kit/shapes';
import { across, at, ball, colours, down, glow, line, range, slant, tint } from '../svg';

/**
 * Fills are kept as values because several pieces share them: this one covers the bands of the
 * furnace, the base of the throne, the lion's pedestal and two steps of the dais.
 */
const stone = down('#c9c0b2', '#9a9184', '#736b60');
const iron = slant('#c3ccd6', '#7d8894', '#4a535e');
/**
 * A flat ellipse, 13 per cent as high as it is wide, so 80 gives 10.4. It is moved a little to the
 * right and down, and has to come first in a piece, or it would darken the feet standing on it.
 */
const shadow = (rx: number) => `<ellipse cx="4" cy="2" rx="${rx}" ry="${rx * 0.13}" fill="#2b1d1a" opacity=".28"/>`;

/**
 * The block is painted before the iron, whose waist ends on it at -44. The pale line near the
 * upper edge stops short of both ends, so it reads as light on the face and not as a border.
 */
export const anvil = `${shadow(80)}<path d="M-44 0 L-34 -44 H34 L44 0z" fill="${woodDown}" ${line(4.6)}/><path d="M-40 -14 H40" ${line(5, '#e9b949')}/><path d="M-30 -44 L-18 -66 V-78 H-52 Q-82 -84 -92 -106 H70 V-84 Q40 -78 30 -66 L34 -44z" fill="${iron}" ${line(5)}/><path d="M-78 -100 H60" ${line(4, '#eef3f7')}/>`;

/** Its mouth glows; smoke rises into the chimney. */
export const furnace = (() => {
  // Seven courses 30 high, starting at y = -20. Odd courses are moved by 26, half of the 52
  // between two joints, so that no joint stands directly on another. The whole pattern is one path
  // and takes one stroke.
  const bricks = range(7)
    .map(
      (r) =>
        `M-130 ${-r * 30 - 20} H130 ${range(5)
          .map((c) => `M${-104 + c * 52 + (r % 2) * 26} ${-r * 30 - 20} v-30`)
          .join('')}`,
    )
    .join('');
  // From back to front. The wide glow has to come before the dark mouth, so that it lights the
  // bricks around and leaves the opening dark; the two flames follow, the larger and redder one
  // first.
  return [
    shadow(150),
    `<path d="M-58 -300 V-470 H58 V-300z M-150 0 V-170 Q-140 -262 -58 -300 H58 Q140 -262 150 -170 V0z" fill="${across('#a3877a', '#7d6256', '#54403a')}" ${line(5.4)}/>`,
    `<path d="${bricks}" fill="none" ${line(2.6, '#46342e')} opacity=".45"/>`,
    `<path d="M-162 -8 H162 V12 H-162z M-70 -440 H70 V-420 H-70z" fill="${stone}" ${line(4.6)}/>`,
    circle(0, -80, 190, glow('#ffcf6ccc', '#ff8a3c66', '#ff8a3c00')),
    `<path d="M-84 -8 V-96 Q-80 -168 0 -174 Q80 -168 84 -96 V-8z" fill="#3a1a12" ${line(5.4)}/>`,
    `<path d="M-70 -8 Q-76 -70 -44 -92 Q-46 -66 -30 -62 Q-34 -118 4 -148 Q2 -106 24 -92 Q34 -100 34 -116 Q72 -76 68 -8z" fill="${down('#ff8a3c', '#e8402a')}"/>`,
    `<path d="M-46 -8 Q-50 -44 -26 -62 Q-26 -44 -14 -42 Q-14 -82 8 -102 Q8 -72 24 -62 Q46 -44 42 -8z" fill="${down('#fff0a0', '#ffb03a')}"/>`,
  ].join('');
})();

/** Blades and spears lean in it. */
export const weaponRack = `${shadow(84)}${['#dfe8f2', '#ffd76c', '#cfe0d0', '#f0c0a8']
  .map((colour, i) =>
    at(
      -54 + i * 36,
      -6,
      `<path d="M0 0 V-118" ${line(9)}/><path d="M0 0 V-118" ${line(4.4, '#a8693a')}/><path d="M0 ${-178 - (i % 2) * 12} Q12 -140 7 -112 H-7 Q-12 -140 0 ${-178 - (i % 2) * 12}z" fill="${slant('#ffffff', colour, tint(colour, -0.3))}" ${line(4)}/>`,
    ),
  )
  .join(
    '',
  )}<path d="M-84 0 L-74 -96 H-62 L-66 0z M84 0 L74 -96 H62 L66 0z" fill="${woodDown}" ${line(4.4)}/><path d="M-84 -78 H84 V-62 H-84z M-84 -26 H84 V-10 H-84z" fill="${woodDown}" ${line(4.4)}/>`;

/**
 * Six colours, which suits the step of 5 used in row. The number must not become a multiple of 5,
 * or a whole row would take one colour.
 */
const spines = ['#c8402f', '#3f7fb5', '#3f9c7f', '#e9b949', '#8a5cc0', '#f3e2bd'];
/** Books, scrolls and a vase. */
export const shelf = (() => {
  // Here y is the upper edge of the board the books stand on. The seed is the number of the row
  // and shifts colours, heights and scrolls, so that the four rows differ.
  const row = (y: number, seed: number) =>
    range(9)
      .map((i) => {
        // Steps of 5 through six colours go 0, 5, 4, 3, 2, 1 and then over again for seed 0, so
        // neighbours have different colours.
        const colour = spines[(i * 5 + seed) % spines.length]!;
        // Books are 15 wide at a distance of 17, which leaves a gap of 2; nine of them reach from
        // -76 to 75.
        const x = -76 + i * 17;
        // In some places a rolled scroll lies, seen from its end. For seed 0 that is place 3, for
        // seed 1 place 2; seeds 2 and 3 get two, at 1 and 8 and at 0 and 7.
        if ((i + seed) % 7 === 3) return circle(x + 8, y - 9, 8, ball('#fff6dc', '#e3c592', '#a8835a'), line(3));
        // Heights run from 40 to 53. Between two boards there are 70 - 12 = 58 units, so the
        // tallest book still fits; larger numbers here would push it into the board above.
        const high = 40 + ((i * 13 + seed * 7) % 14);
        return `<rect x="${x}" y="${y - high}" width="15" height="${high}" rx="2" fill="${across(tint(colour, 0.2), colour)}" ${line(2.8)}/><path d="M${x + 3} ${y - high + 10} h9" ${line(2, '#fff3d0')}/>`;
      })
      .join('');
  // The upper edges lie at -14, -84, -154 and -224. The same formula is used for the rows below,
  // and both must change together, or the books float.
  const boards = [0, 1, 2, 3]
    .map((i) => `<rect x="-92" y="${-i * 70 - 14}" width="184" height="12" fill="${woodDown}" ${line(3.6)}/>`)
    .join('');
  // The side posts come last because they hide the ends of the boards: those stop at 92, and the
  // posts cover 91 to 101.
  return `${shadow(104)}<path d="M-96 0 V-290 H96 V0z" fill="${down('#4b2a1c', '#2f1810')}" ${line(5)}/>${[0, 1, 2, 3].map((i) => row(-i * 70 - 14, i)).join('')}${boards}<path d="M-108 -306 H108 L100 -286 H-100z" fill="${woodDown}" ${line(4.6)}/><path d="M-96 0 V-288 M96 0 V-288" ${line(10)}/><path d="M-96 -2 V-286 M96 -2 V-286" ${line(5, '#8a5a34')}/>`;
})();

/** With brushes, a scroll and a light. */
export const desk = `${shadow(130)}<path d="M-116 0 L-108 -70 H-92 L-96 0z M116 0 L108 -70 H92 L96 0z" fill="${woodDown}" ${line(4.4)}/><path d="M-112 -52 H112 V-34 Q0 -20 -112 -34z" fill="${down('#8a5a34', '#5b3524')}" ${line(4)}/><path d="M-138 -92 Q-130 -74 -118 -72 H118 Q130 -74 138 -92z" fill="${down('#b57b45', '#7d4a24')}" ${line(4.8)}/><path d="M-40 -96 L-28 -84 H44 L36 -100z" fill="#fff6dc" ${line(3.4)}/><path d="M-22 -94 H30 M-18 -89 H34" ${line(2.2, '#a88a60')}/><path d="M78 -90 V-112 M88 -90 V-118 M98 -90 V-108" ${line(5, '#5b3524')}/><path d="M68 -106 H106 L102 -84 H72z" fill="${down('#5eb0d0', '#2f6e8a')}" ${line(3.6)}/>${at(-86, -90, `${circle(0, -34, 46, glow('#ffdf8a99', '#ffb04a00'))}<path d="M-7 0 V-22 H7 V0z" fill="#f7ead0" ${line(3)}/><path d="M0 -42 q9 12 0 20 q-9 -8 0 -20z" fill="#ffb03a" ${line(2.4)}/>`)}`;

/** Smoke of incense rises from it. */
export const censer = `${shadow(62)}<path d="M-40 0 L-30 -36 M40 0 L30 -36 M0 4 V-30" ${line(14)}/><path d="M-40 0 L-30 -36 M40 0 L30 -36 M0 4 V-30" ${line(7, '#c98f2c')}/><path d="M-58 -76 Q-54 -26 0 -24 Q54 -26 58 -76z" fill="${goldDown}" ${line(5)}/><path d="M-66 -90 H66 V-74 H-66z" fill="${goldDown}" ${line(4.6)}/><path d="M-60 -88 q-26 -30 2 -42 M60 -88 q26 -30 -2 -42" fill="none" ${line(11)}/><path d="M-60 -88 q-26 -30 2 -42 M60 -88 q26 -30 -2 -42" fill="none" ${line(5, '#e9b949')}/>${[-16, 0, 16].map((x) => `<path d="M${x} -90 V-132" ${line(5, '#c8402f')}/><circle cx="${x}" cy="-134" r="3.4" fill="#ffb03a"/>`).join('')}<path d="M-4 -144 q-22 -30 4 -54 q24 -26 -2 -58 M12 -144 q18 -34 -4 -60" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".35"/>`;

/**
 * Sixteen studs, one for each 22.5 degrees, sit on a radius of 66, halfway between the skin at 58
 * and the rim at 74. The emblem, 60 wide, starts 30 left of and 30 above the middle at 0,-96 to be
 * centred.
 */
export const drum = `${shadow(76)}<path d="M-56 0 L-30 -70 M56 0 L30 -70" ${line(15)}/><path d="M-56 0 L-30 -70 M56 0 L30 -70" ${line(8, '#a8693a')}/>${circle(0, -96, 74, down('#d8452f', '#8b2113'), line(5))}${circle(0, -96, 58, ball('#fffaf0', '#f0dcb4', '#c9a468'), line(4.6))}${range(
  16,
)
  .map((i) => circle(66 * Math.cos((i * Math.PI) / 8), -96 + 66 * Math.sin((i * Math.PI) / 8), 4, '#f3cb66', line(2)))
  .join('')}${at(-30, -126, solid('dragon-head', 60, '#c8402f'))}`;

/** A seat for whoever rules here. */
export const throne = (tone: Tone = 'red') => {
  // A tone is three shades in this order, light, middle and dark; dais and hanging take it apart
  // in the same way.
  const [light, middle, dark] = tones[tone];
  // The back is painted first, then its cushion and star, then the seat, and the arms last, so
  // that they stand in front of the seat's sides. The tone colours cushion and seat; the gold and
  // the two red stones stay as they are.
  return `${shadow(120)}<path d="M-120 0 L-112 -26 H112 L120 0z" fill="${stone}" ${line(4.6)}/><path d="M-78 -26 V-210 Q-72 -262 0 -290 Q72 -262 78 -210 V-26z" fill="${goldDown}" ${line(5.4)}/><path d="M-56 -80 V-204 Q-50 -238 0 -258 Q50 -238 56 -204 V-80z" fill="${down(light, middle, dark)}" ${line(4)}/><path d="${star(0, -180, 34, 20, 8)}" fill="${goldDown}" ${line(3.4)}/><path d="M-92 -26 V-92 H92 V-26z" fill="${down(middle, dark)}" ${line(5)}/><path d="M-104 -26 V-126 Q-92 -142 -76 -126 V-26z M104 -26 V-126 Q92 -142 76 -126 V-26z" fill="${goldDown}" ${line(4.8)}/>${circle(-90, -130, 13, colours.red, line(4))}${circle(90, -130, 13, colours.red, line(4))}`;
};

/** Guards a gate. */
export const stoneLion = (() => {
  const fur = slant('#e3dccf', '#a89f92', '#7d7569');
  // A tuft of the mane, on a ring of 46 by 44 around the head's middle at 0,-150. With radius 17
  // it reaches out to 63 at the sides, while the face covers everything within 41, so about 22 of
  // it stays visible.
  const curl = (angle: number) =>
    circle(46 * Math.cos(angle), -150 + 44 * Math.sin(angle), 17, ball('#dcd3c5', '#a59b8d', '#7d7569'), line(4));
  // Side multiplies each x and leaves y alone, so -1 gives the mirror image; other values would
  // change the width of the leg.
  const paw = (side: number) =>
    `<path d="M${side * 10} -40 Q${side * 6} -92 ${side * 22} -112 Q${side * 44} -90 ${side * 42} -40z" fill="${fur}" ${line(4.4)}/>`;
  const eye = (x: number) => `${circle(x, -156, 7, '#fffaf0', line(3))}${circle(x, -155, 3, '#2b1d1a')}`;
  // The order builds the animal from back to front: pedestal, body, legs, twelve tufts, then the
  // face over their inner halves. The collar comes last, as it hangs across mane and chest.
  return [
    shadow(74),
    `<path d="M-64 0 V-40 H64 V0z M-72 -12 H72 V6 H-72z" fill="${stone}" ${line(4.8)}/>`,
    `<path d="M-56 -40 Q-62 -104 -22 -128 H22 Q62 -104 56 -40z" fill="${fur}" ${line(5)}/>`,
    paw(-1),
    paw(1),
    range(12)
      .map((i) => curl((i * Math.PI) / 6))
      .join(''),
    circle(0, -150, 41, ball('#f0eadf', '#c3baac', '#978d80'), line(4.6)),
    `<path d="M-28 -170 Q-16 -180 -6 -168 M28 -170 Q16 -180 6 -168" fill="none" ${line(6)}/>`,
    eye(-15),
    eye(15),
    `<path d="M-9 -146 H9 L0 -134z" fill="#5a5248" ${line(3)}/><path d="M-22 -128 Q-10 -118 0 -130 Q10 -118 22 -128" fill="none" ${line(4)}/>`,
    `<path d="M-34 -112 Q0 -92 34 -112" fill="none" ${line(11)}/><path d="M-34 -112 Q0 -92 34 -112" fill="none" ${line(5.4, '#c8402f')}/>${circle(0, -96, 11, goldDown, line(3.6))}`,
  ].join('');
})();

/** Bars before the dark. */
export const cell = `<path d="M-96 0 V-190 Q-90 -252 0 -256 Q90 -252 96 -190 V0z" fill="${down('#1a1626', '#2c2438')}" ${line(6)}/><path d="M-96 0 V-190 Q-90 -252 0 -256 Q90 -252 96 -190 V0" fill="none" ${line(20)}/><path d="M-96 0 V-190 Q-90 -252 0 -256 Q90 -252 96 -190 V0" fill="none" ${line(12, '#8f8578')}/>${[-60, -30, 0, 30, 60].map((x) => `<path d="M${x} -4 V-236" ${line(12)}/><path d="M${x} -4 V-236" ${line(6, '#8894a0')}/>`).join('')}<path d="M-88 -92 H88" ${line(14)}/><path d="M-88 -92 H88" ${line(8, '#8894a0')}/>${circle(38, -84, 13, goldDown, line(4))}`;

/** Three round steps; what is to be admired stands 56 above the ground. */
export const dais = (tone: Tone = 'purple') => {
  const [light, middle, dark] = tones[tone];
  // A round block seen from slightly above. Its lower edge is at y and its top lies high units
  // above. The arc bends downward, toward the viewer, and the lid has the same radii, 0.24 as high
  // as wide, so that wall and lid meet without a gap.
  const step = (y: number, r: number, high: number, fill: string) =>
    `<path d="M${-r} ${y - high} V${y} A${r} ${r * 0.24} 0 0 0 ${r} ${y} V${y - high}z" fill="${across('#d8cfc2', '#a89e90', '#7d7468')}" ${line(4.6)}/><ellipse cx="0" cy="${y - high}" rx="${r}" ry="${r * 0.24}" fill="${fill}" ${line(4.6)}/>`;
  // From the lowest step up, since each covers the middle of the one below. Their tops lie at -18,
  // -38 and -40 - 16 = -56; the golden ring has that last number written out, so a change of the
  // steps must reach it too.
  return `<ellipse cx="0" cy="8" rx="236" ry="56" fill="#2b1d1a" opacity=".28"/>${step(0, 220, 18, stone)}${step(-20, 176, 18, stone)}${step(-40, 132, 16, down(dark, middle, light))}<ellipse cx="0" cy="-56" rx="106" ry="25" fill="none" ${line(4, '#f3cb66')}/>`;
};

/**
 * The stall takes these by (i + seed) % 5, with the 5 written out: a shorter list would give
 * undefined, and a sixth colour would not be used. The seed should be a whole number from 0 up, as
 * -1 finds nothing for the first fruit.
 */
const fruit = ['#ef6a50', '#ffc53a', '#7fbf5a', '#f08c34', '#a06ae0'];
/** A market stall under an awning. */
export const stall = (tone: Tone = 'red', seed = 0) =>
  `${shadow(120)}<path d="M-98 0 V-170 M98 0 V-170" ${line(13)}/><path d="M-98 0 V-170 M98 0 V-170" ${line(7, '#a8693a')}/><path d="M-104 -146 H104 V-70 H-104z" fill="#3a1f16" opacity=".55"/>${range(
    8,
  )
    .map((i) =>
      circle(
        -86 + i * 24.6,
        -70 - (i % 2) * 10,
        16,
        ball('#fff6dc', fruit[(i + seed) % 5]!, tint(fruit[(i + seed) % 5]!, -0.25)),
        line(3.6),
      ),
    )
    .join(
      '',
    )}<path d="M-112 -60 H112 V0 H-112z" fill="${woodDown}" ${line(4.8)}/><path d="M-112 -44 H112 M-56 -58 V-2 M0 -58 V-2 M56 -58 V-2" ${line(2.6, '#3b2118')} opacity=".6"/><path d="M-110 -184 H110 L132 -136 H-132z" fill="${tones[tone][0]}" ${line(4.8)}/>${[-94, -42, 10, 62].map((x) => `<path d="M${x} -184 h28 l${x / 20} 48 h-30z" fill="#fff3dc" ${line(3)}/>`).join('')}<path d="M-132 -136 ${range(
    11,
  )
    .map(() => 'q12 18 24 0')
    .join(' ')}" fill="${tones[tone][1]}" ${line(3.6)}/>`;

/**
 * The control points at 46 pull the sides out to 40 at half height, against 34 at the ends. The
 * hoops start and end at 41, just beyond the wood, and sag by 5 in the middle, which makes the
 * barrel look round.
 */
export const barrel = `${shadow(44)}<path d="M-34 0 Q-46 -44 -34 -88 H34 Q46 -44 34 0z" fill="${across('#c98a4f', '#a0683a', '#6b4526')}" ${line(4.6)}/><ellipse cx="0" cy="-88" rx="34" ry="9" fill="#d9a066" ${line(4)}/><path d="M-41 -24 Q0 -14 41 -24 M-41 -64 Q0 -54 41 -64" fill="none" ${line(9)}/><path d="M-41 -24 Q0 -14 41 -24 M-41 -64 Q0 -54 41 -64" fill="none" ${line(4.4, '#9aa6b2')}/>`;

/**
 * The slanting beam is painted before the upper and lower boards, so that they cover its ends at
 * -74 and -6.
 */
export const crate = `${shadow(54)}<path d="M-46 0 V-80 H46 V0z" fill="${down('#d59a5c', '#9a6234')}" ${line(4.6)}/><path d="M-42 -6 L42 -74" ${line(14)}/><path d="M-42 -6 L42 -74" ${line(8, '#b57b45')}/><path d="M-46 -80 H46 V-66 H-46z M-46 -14 H46 V0 H-46z" fill="${down('#e0aa6c', '#a8693a')}" ${line(4)}/>`;

/** For plates of jade, maps, names: hangs from its upper edge, 0,0 in the middle. */
export const hanging = (tone: Tone, width: number, height: number, sign = '') => {
  const [light, middle, dark] = tones[tone];
  const w = width / 2;
  // The lower edge is notched: for width 100 and height 200 the corners hang to 200 and the middle
  // to 178, with the gold trim at 184 and 168. Height must be well above 0.22 of the width, or the
  // notch reaches the rod. The sign takes 64 per cent of the width, from -32 to 32 here; an empty
  // one adds nothing.
  return `<path d="M${-w} 0 H${w} V${height} L0 ${height - width * 0.22} L${-w} ${height}z" fill="${down(light, middle, dark)}" ${line(4.4)}/><path d="M${-w + 9} 0 H${w - 9} V${height - 16} L0 ${height - width * 0.22 - 10} L${-w + 9} ${height - 16}z" fill="none" ${line(2.6, '#f3cb66')}/><path d="M${-w - 10} -7 H${w + 10} V7 H${-w - 10}z" fill="${goldDown}" ${line(3.6)}/>${sign && at(-width * 0.32, height * 0.28, solid(sign, width * 0.64, '#f3cb66'))}`;
};
