// Things that a player can own, each drawn in a square of 100 from two colours.
import { solid, text } from './glyphs';
import { circle, goldDown, star } from './kit/shapes';
import { at, ball, down, glow, inside, line, slant, tint, turn } from './svg';

/**
 * Each drawing is a pure string of SVG markup, so drawings can be nested and joined freely. Both
 * colours must be written as '#' and six hex digits, because some drawings add two more digits for
 * opacity: '#d9432f' becomes '#d9432f88', while a name such as 'red' would become 'red88', which
 * is no colour. A drawing with no use for the second colour may leave that parameter out and still
 * fit the type.
 */
export type Thing = (colour: string, second: string) => string;

/**
 * Made once when the module loads and shared by halberd and bow, which is possible because it
 * depends on neither of the two colours.
 */
const metal = down('#ffffff', '#cfd9e2', '#8896a6');
/**
 * The inner radius is only 0.22 of the outer one, which keeps the four rays thin: for r = 13 it is
 * 2.86.
 */
const shine = (x: number, y: number, r: number) => `<path d="${star(x, y, r, r * 0.22, 4)}" fill="#fff"/>`;
/**
 * The point (x, y) is the upper end of the cord, not the middle of the tassel. The skirt's corners
 * lie 24 lower and its curved hem a little deeper, so pendant, which hangs it at y = 71, ends near
 * 97 and stays inside the square.
 */
const tassel = (x: number, y: number, colour: string) =>
  `<path d="M${x} ${y} v5" ${line(4)}/><path d="M${x - 6} ${y + 6} h12 l3 18 q-9 5 -18 0z" fill="${down(tint(colour, 0.2), tint(colour, -0.2))}" ${line(3.4)}/><path d="M${x - 2} ${y + 11} v13 M${x + 3} ${y + 11} v13" ${line(1.6, tint(colour, -0.45))}/>`;

/**
 * The first circle is darker and 0.16 of the radius lower, so only a crescent of it stays visible
 * under the face and reads as thickness. All positions scale with r but the line widths don't, so
 * small coins look heavier in outline. With (50, 48, 41) the face starts at y = 7, the lower rim
 * ends at 95.56, and the hole is 21.32 wide.
 */
const coin = (x: number, y: number, r: number, colour: string) =>
  circle(x, y + r * 0.16, r, tint(colour, -0.45), line(4)) +
  circle(x, y, r, down(tint(colour, 0.5), colour, tint(colour, -0.2)), line(3.4)) +
  circle(x, y, r * 0.78, 'none', line(2.4, tint(colour, -0.35))) +
  `<rect x="${x - r * 0.26}" y="${y - r * 0.26}" width="${r * 0.52}" height="${r * 0.52}" fill="${tint(colour, -0.55)}" ${line(2.6)}/>` +
  `<path d="M${x - r * 0.62} ${y - r * 0.3} Q${x - r * 0.4} ${y - r * 0.66} ${x} ${y - r * 0.66}" fill="none" ${line(3, '#fffbe6')}/>`;

/**
 * The dome comes after the hull and is slightly wider than the hollow, 30 to 70 against 32 to 68,
 * so it hides the hull's inner curve. The spark is part of the string and moves along when the
 * table below lifts the whole ingot by 4.
 */
const ingot = (colour: string) =>
  `<path d="M6 38 Q14 62 24 78 Q50 90 76 78 Q86 62 94 38 Q78 36 68 52 Q50 60 32 52 Q22 36 6 38z" fill="${down(tint(colour, 0.35), colour, tint(colour, -0.32))}" ${line(4.4)}/><path d="M30 52 Q34 26 50 26 Q66 26 70 52 Q50 64 30 52z" fill="${ball(tint(colour, 0.8), tint(colour, 0.25), tint(colour, -0.15))}" ${line(4)}/><path d="M18 50 Q24 66 32 74" fill="none" ${line(4, tint(colour, 0.75))}/>${shine(74, 28, 13)}`;

const bottle: Thing = (colour, second) => {
  // The outline carries no fill or stroke of its own because it is used three times: as pale
  // glass, as the shape that cuts the liquid, and as the final contour. The groups around it
  // supply the paint by inheritance; an attribute set here would win over theirs.
  const body = '<path d="M39 34 V24 H61 V34 Q86 44 86 66 Q86 93 50 93 Q14 93 14 66 Q14 44 39 34z"/>';
  // The liquid and the shade at the right run out to the edges of the square and depend on
  // `inside` to cut them to the glass. The contour is drawn after them, otherwise they would cover
  // the inner half of its stroke. Collar and cork come last and close the neck.
  return `<g fill="#e4f3f5">${body}</g>${inside(body, `<path d="M0 58 Q24 48 50 58 T100 56 V100 H0z" fill="${down(tint(colour, 0.3), colour, tint(colour, -0.3))}"/>${circle(36, 74, 5, '#fff', 'opacity=".5"')}${circle(62, 68, 3.4, '#fff', 'opacity=".5"')}${circle(54, 82, 3, '#fff', 'opacity=".5"')}<path d="M72 30 Q92 60 70 96 H100 V30z" fill="#000" opacity=".13"/>`)}<g fill="none" ${line(4.6)}>${body}</g><path d="M25 62 Q26 50 38 44" fill="none" ${line(5, '#fff')} opacity=".85"/><path d="M34 30 H66 L64 39 H36z" fill="${second}" ${line(3.6)}/><path d="M39 9 H61 V25 H39z" fill="${down('#d59a5c', '#8f5a2c')}" ${line(4)}/>`;
};

/**
 * The belt is one path drawn twice, first 8 wide in the default line colour, then 4 wide in the
 * second colour, which leaves a rim of 2 on either side. Many drawings below outline their strokes
 * this way, so a change to such a path has to be made in both copies.
 */
const gourd: Thing = (colour, second) =>
  `<path d="M50 12 Q54 4 62 6" fill="none" ${line(6, '#6b4526')}/><path d="M44 14 H56 Q58 20 64 24 Q74 34 64 46 Q88 54 86 74 Q82 95 50 95 Q18 95 14 74 Q12 54 36 46 Q26 34 36 24 Q42 20 44 14z" fill="${ball(tint(colour, 0.6), colour, tint(colour, -0.35))}" ${line(4.6)}/><path d="M33 46 Q50 54 67 46" fill="none" ${line(8)}/><path d="M33 46 Q50 54 67 46" fill="none" ${line(4, second)}/><path d="M26 72 Q26 62 36 57" fill="none" ${line(5, '#fff')} opacity=".8"/>${circle(54, 75, 11, tint(second, -0.1), line(2.6))}${text(54, 81, '丹', { size: 15, fill: '#fff9e0' })}`;

/**
 * Rows are x, y and radius. The balls overlap, and the upper one is last so that it rests in front
 * of the other two. The rows have the type number[], not a tuple, hence the '!' on each value; it
 * holds as long as each row has three numbers. The gloss is placed in parts of r and follows the
 * ball's size.
 */
const pills: Thing = (colour) =>
  [
    [32, 62, 24],
    [68, 66, 21],
    [52, 34, 23],
  ]
    .map(
      ([x, y, r]) =>
        `${circle(x!, y!, r!, ball(tint(colour, 0.75), colour, tint(colour, -0.45)), line(4.4))}<path d="M${x! - r! * 0.2} ${y! + r! * 0.4} q${r! * 0.5} ${r! * 0.2} ${r! * 0.7} ${-r! * 0.5}" fill="none" ${line(2.4, tint(colour, 0.6))} opacity=".7"/>`,
    )
    .join('');

/**
 * The paper is drawn first because the rods, from y = 13 to 31 and from 69 to 87, must hide its
 * edges at 22 and 78. Each rod spans x = 13 to 87, and its knobs cover 3 to 13 and 87 to 97, so
 * they meet the ends exactly. Everything is drawn level and tilted as one piece at the end.
 */
const scroll: Thing = (colour, second) =>
  turn(
    -18,
    `<path d="M20 22 H80 V78 H20z" fill="${down('#fffaea', '#f0dcb0')}" ${line(4)}/><path d="M30 36 H70 M30 46 H66 M30 56 H70" ${line(3, '#b98f58')}/>${circle(62, 66, 6.5, '#d8432f')}${[22, 78].map((y) => `<rect x="13" y="${y - 9}" width="74" height="18" rx="8" fill="${down(tint(colour, 0.4), colour, tint(colour, -0.35))}" ${line(4)}/><path d="M22 ${y - 4} H76" ${line(2.6, '#fff')} opacity=".5"/>${[8, 92].map((x) => `<rect x="${x - 5}" y="${y - 6}" width="10" height="12" rx="4" fill="${second}" ${line(3.4)}/>`).join('')}`).join('')}`,
    50,
    50,
  );

/**
 * The band runs from y = 32 to 68 while the roll runs from 34 to 66, so it stands out by 2 above
 * and below and seems wrapped around. The clasp is gold whatever the colours are.
 */
const tiedScroll: Thing = (colour, second) =>
  turn(
    -35,
    `<rect x="6" y="34" width="88" height="32" rx="8" fill="${down('#fffaea', '#ecd6a4', '#c9a468')}" ${line(4.4)}/><path d="M12 42 H88" ${line(3, '#fff')}/>${[14, 86].map((x) => `<ellipse cx="${x}" cy="50" rx="7" ry="16" fill="${second}" ${line(3.6)}/>`).join('')}<rect x="38" y="32" width="24" height="36" rx="3" fill="${down(tint(colour, 0.25), colour, tint(colour, -0.3))}" ${line(4)}/>${circle(50, 50, 8, goldDown, line(3))}`,
    50,
    50,
  );

/** Cut stones: a facet is a lighter or darker part of the outline. */
const facets = (outline: string, colour: string, light: string, dark: string, lines: string) =>
  `<path d="${outline}" fill="${slant(tint(colour, 0.4), colour, tint(colour, -0.3))}" ${line(4.8)}/>${inside(`<path d="${outline}"/>`, `<path d="${light}" fill="#fff" opacity=".5"/><path d="${dark}" fill="#000" opacity=".18"/><path d="${lines}" fill="none" ${line(2.2, '#fff')} opacity=".7"/>`)}`;
/**
 * The paths after the colour are, in order, the lit part, the shaded part and the edges. The first
 * two are see-through white and black laid over the fill, so they work with any colour. The spark
 * is added outside the cut and may reach past the outline.
 */
const brilliant: Thing = (colour) =>
  facets(
    'M24 18 H76 L94 42 L50 90 L6 42z',
    colour,
    'M24 18 H50 L34 42 H6z',
    'M66 42 H94 L50 90z',
    'M6 42 H94 M34 42 L50 90 L66 42 M24 18 L34 42 L50 18 L66 42 L76 18',
  ) + shine(26, 22, 13);
/**
 * The light part is the upper and left bevel, the dark part the lower and right one. Each of the
 * eight outer corners is tied by a line to a corner of the inner table, so moving a corner means
 * changing it in the outline, the patch and the lines together.
 */
const emerald: Thing = (colour) =>
  facets(
    'M32 8 H68 L88 28 V72 L68 92 H32 L12 72 V28z',
    colour,
    'M32 8 H68 L58 28 H42 L30 38 V62 L12 72 V28z',
    'M88 28 V72 L68 92 H32 L42 74 H58 L70 62 V38z',
    'M42 28 H58 L70 38 V62 L58 74 H42 L30 62 V38z M32 8 L42 28 M68 8 L58 28 M88 28 L70 38 M88 72 L70 62 M68 92 L58 74 M32 92 L42 74 M12 72 L30 62 M12 28 L30 38',
  ) + shine(32, 28, 13);
/**
 * The corners of the outline are rounded, but the patches and edges run on towards sharp corners
 * such as (8, 90). The cut in facets trims what sticks out.
 */
const trilliant: Thing = (colour) =>
  facets(
    'M50 7 Q54 7 57 13 L95 80 Q98 90 88 91 H12 Q2 90 5 80 L43 13 Q46 7 50 7z',
    colour,
    'M50 7 V38 L28 76 L8 90 L5 80 L43 13z',
    'M28 76 H72 L94 90 H8z',
    'M50 38 L72 76 H28z M50 7 V38 M94 88 L72 76 M6 88 L28 76',
  ) + shine(38, 40, 12);
/**
 * SVG leaves out an arc whose start and end are the same point. The circle therefore stops at x =
 * 49.9 instead of 50, and the 'z' closes the gap of 0.1.
 */
const roundel: Thing = (colour) =>
  facets(
    'M50 6 A44 44 0 1 1 49.9 6z',
    colour,
    'M50 6 L38 26 L26 38 L26 62 L8 66 Q2 20 50 6z',
    'M74 62 L62 74 H38 L34 92 Q84 98 92 66z',
    'M38 26 H62 L74 38 V62 L62 74 H38 L26 62 V38z M38 26 L33 9 M62 26 L67 9 M74 38 L92 34 M74 62 L92 66 M62 74 L67 91 M38 74 L33 91 M26 62 L8 66 M26 38 L8 34',
  ) + shine(34, 32, 13);
/**
 * The patches repeat the outline's own curves, such as 'Q14 46 50 6', so they follow the rounded
 * edge exactly. If the outline changes, those pieces should change with it.
 */
const drop: Thing = (colour) =>
  facets(
    'M50 6 Q86 46 84 64 Q80 94 50 94 Q20 94 16 64 Q14 46 50 6z',
    colour,
    'M50 6 L40 50 L16 64 Q14 46 50 6z',
    'M84 64 Q80 94 50 94 L62 66z',
    'M50 6 L40 50 L62 66 L50 94 M40 50 L16 64 M62 66 L84 64 M50 6 L62 66',
  ) + shine(34, 48, 12);
/**
 * Three spires, with peaks at x = 20, 50 and 80, share a single outline, so one gradient and one
 * cut serve the whole cluster. The light path has two closed pieces, for the left and the middle
 * spire.
 */
const crystals: Thing = (colour) =>
  facets(
    'M18 92 L8 58 L20 42 L32 56 L34 22 L50 4 L66 20 L66 48 L80 36 L92 54 L82 92z',
    colour,
    'M34 22 L50 4 V92 H36z M8 58 L20 42 L22 92z',
    'M66 48 L80 36 L92 54 L82 92 H64z',
    'M50 4 V92 M20 42 V92 M80 36 L76 92 M34 22 L50 30 L66 20 M66 48 L64 92 M32 56 L34 92',
  ) + shine(42, 26, 12);

/**
 * The halo has radius 46 and the ball 34, so a ring of 12 glows around it. The added digits are
 * opacity: '88' is 136 of 255, about half, and '00' is clear. The last stop repeats the colour
 * instead of using plain transparency, so the fade keeps its hue.
 */
const orb: Thing = (colour, second) =>
  `${circle(50, 50, 46, glow(`${tint(colour, 0.4)}`, `${colour}88`, `${colour}00`))}${circle(50, 50, 34, ball('#ffffff', tint(colour, 0.25), colour, tint(colour, -0.5)), line(4.6))}<path d="${star(50, 53, 17, 7.5)}" fill="${second}" ${line(2.8)}/><path d="M27 42 Q32 28 46 24" fill="none" ${line(6, '#fff')} opacity=".85"/>`;

/**
 * The bead ends at y = 73 and the tassel's cord starts at 71, so they overlap by 2 and no gap
 * shows. For that the tassel has to be painted after the bead. Its colour is the second one,
 * matching the loop on top.
 */
const pendant: Thing = (colour, second) =>
  `<path d="M50 4 Q38 14 50 22 Q62 14 50 4z" fill="none" ${line(7)}/><path d="M50 4 Q38 14 50 22 Q62 14 50 4z" fill="none" ${line(3.4, second)}/>${circle(50, 46, 27, ball(tint(colour, 0.75), colour, tint(colour, -0.3)), line(4.6))}${circle(50, 46, 9, '#5b3524', line(3.6))}<path d="M32 36 q8 -10 18 -10 M68 56 q-6 10 -18 11 M32 58 q-4 -6 -3 -12" fill="none" ${line(3.6, tint(colour, 0.75))}/>${tassel(50, 71, second)}`;

/**
 * The inner panel lies 8 inside the plate on the left and right, which leaves the gold as a frame.
 * The sign gets a wide edge from a much darker tint of the main colour, which keeps the pale
 * letter readable on any panel.
 */
const token: Thing = (colour, second) =>
  `<path d="M50 3 L64 12 H82 V74 Q82 90 50 97 Q18 90 18 74 V12 H36z" fill="${goldDown}" ${line(4.6)}/><path d="M26 21 H74 V71 Q74 82 50 87 Q26 82 26 71z" fill="${down(tint(colour, 0.15), tint(colour, -0.35))}" ${line(3)}/>${text(50, 65, '令', { size: 35, fill: '#fff3c0', stroke: tint(colour, -0.6), width: 6 })}${circle(50, 14, 4.5, second, line(2.6))}`;

/**
 * The paper keeps its yellow whatever is asked for: the first colour paints only the frame and the
 * writing, the second a single dot. The lower edge looks torn because its points alternate between
 * y = 95 and 90.
 */
const talisman: Thing = (colour, second) =>
  turn(
    10,
    `<path d="M24 5 H76 V95 L68 90 L60 95 L50 90 L40 95 L32 90 L24 95z" fill="${down('#ffeaa0', '#f3c95a')}" ${line(4.4)}/><path d="M31 12 H69 V84 H31z" fill="none" ${line(2.6, colour)}/><path d="M40 22 H60 M50 18 V32 M38 32 H62 M42 40 Q50 48 58 40 Q66 56 50 58 Q36 60 44 70 Q54 78 60 68" fill="none" ${line(4.4, tint(colour, -0.12))}/>${circle(50, 24, 3, second)}`,
    50,
    50,
  );

/**
 * The pages reach x = 86 and y = 88, the cover only 76 and 80, so a strip of paper stays visible
 * at the right and below. This needs the cover to be drawn second. The second colour goes to the
 * binding stitches, 16 apart.
 */
const book: Thing = (colour, second) =>
  turn(
    -8,
    `<path d="M16 12 H80 Q86 12 86 18 V88 H22 Q14 88 14 80z" fill="#f3e3bd" ${line(4.4)}/><path d="M14 10 H76 V80 H20 Q14 80 14 86z" fill="${slant(tint(colour, 0.28), colour, tint(colour, -0.3))}" ${line(4.4)}/><path d="M36 20 H62 V56 H36z" fill="#fff6dc" ${line(3)}/><path d="M44 28 h10 M44 36 h10 M44 44 h10" ${line(3.4, '#7a4a2c')}/><path d="M14 22 H26 M14 38 H26 M14 54 H26 M14 70 H26" ${line(3.4, second)}/>`,
    50,
    50,
  );

/**
 * Bag and ruffle meet at y = 34, and the cord runs along that very line to hide the seam. Move one
 * of the three and the others must follow. The loose ends of the cord are drawn last, over the
 * bag.
 */
const pouch: Thing = (colour, second) =>
  `<path d="M36 34 Q8 54 14 78 Q18 95 50 95 Q82 95 86 78 Q92 54 64 34z" fill="${ball(tint(colour, 0.45), colour, tint(colour, -0.35))}" ${line(4.6)}/><path d="M30 8 Q40 16 50 8 Q60 16 70 8 Q74 22 64 34 H36 Q26 22 30 8z" fill="${down(tint(colour, 0.3), tint(colour, -0.15))}" ${line(4.4)}/><path d="M33 34 H67" ${line(9)}/><path d="M33 34 H67" ${line(5, second)}/><path d="${star(50, 66, 17, 11, 6)}" fill="${goldDown}" ${line(2.8)}/>${text(50, 73, '福', { size: 17, fill: '#a83220' })}<path d="M66 34 q10 6 8 16 M66 34 q16 0 18 8" fill="none" ${line(4, second)}/>`;

/**
 * The lid overlaps the box from y = 44 to 48 and is 6 wider on each side. The upright ribbon
 * crosses both, so it can only come after them, then the bow, and the knot last to cover the place
 * where the loops meet.
 */
const gift: Thing = (colour, second) =>
  `<path d="M14 44 H86 V88 Q86 93 81 93 H19 Q14 93 14 88z" fill="${down(colour, tint(colour, -0.3))}" ${line(4.6)}/><path d="M8 28 H92 V48 H8z" fill="${down(tint(colour, 0.35), colour)}" ${line(4.6)}/><path d="M42 28 H58 V93 H42z" fill="${down(tint(second, 0.35), second)}" ${line(3.6)}/><path d="M50 28 Q20 26 24 10 Q36 0 50 26 Q64 0 76 10 Q80 26 50 28z" fill="${down(tint(second, 0.4), second)}" ${line(4.4)}/>${circle(50, 27, 6, second, line(3.4))}`;

/**
 * The cloth has fixed colours; the first colour paints the mouth and the grains, the second the
 * round label. The grain positions go straight into text, so they need no '!', unlike those in
 * herb, which are passed on as numbers.
 */
const sack: Thing = (colour, second) =>
  `<path d="M26 26 Q10 60 18 84 Q22 94 50 94 Q78 94 82 84 Q90 60 74 26 Q50 36 26 26z" fill="${ball('#fff3d6', '#e3c592', '#b08a55')}" ${line(4.6)}/><path d="M24 22 Q50 4 76 22 Q74 30 50 32 Q26 30 24 22z" fill="${down(tint(colour, 0.4), colour)}" ${line(4.4)}/>${[
    [36, 20],
    [48, 16],
    [60, 19],
    [43, 24],
    [56, 25],
  ]
    .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="4" ry="2.8" fill="${tint(colour, 0.55)}" ${line(1.6)}/>`)
    .join('')}${circle(50, 62, 16, second, line(3))}${text(50, 70, '粮', { size: 20, fill: '#fff9e6' })}`;

/**
 * The leaf is drawn after the stalk and starts on it at (51, 18), so it covers the joint. The
 * stalk is brown for all colours, and the leaf takes the second one.
 */
const peach: Thing = (colour, second) =>
  `<path d="M50 26 Q70 8 86 28 Q98 60 50 94 Q2 60 14 28 Q30 8 50 26z" fill="${ball(tint(colour, 0.75), tint(colour, 0.15), tint(colour, -0.22))}" ${line(4.6)}/><path d="M50 27 Q42 56 52 90" fill="none" ${line(3.4, tint(colour, -0.4))}/><path d="M50 26 Q44 12 50 4" fill="none" ${line(5.5, '#6b4526')}/><path d="M51 18 Q64 2 84 10 Q74 26 51 18z" fill="${second}" ${line(3.8)}/><path d="M24 40 Q26 30 36 28" fill="none" ${line(5.5, '#fff')} opacity=".8"/>`;

/**
 * Whole drawings are reused here at a smaller scale. The gem at 0.3 from (56, 42) has its corners
 * at x = 57.8 and 84.2, well inside the rock. Both take one colour and ignore the other, but their
 * type asks for two, so the same value is passed twice.
 */
const ore: Thing = (colour) =>
  `<path d="M8 78 L18 44 L40 24 L66 30 L90 54 L94 82 L72 92 H24z" fill="${down('#a99f94', '#6f665e')}" ${line(4.6)}/><path d="M18 44 L38 56 L40 24 M38 56 L66 30 M38 56 L46 92 M38 56 L8 78 M66 30 L72 62 L94 82 M72 62 L46 92" fill="none" ${line(2.6, '#453d37')}/>${at(22, 8, crystals(colour, colour), 0.55)}${at(56, 42, brilliant(colour, colour), 0.3)}`;

/**
 * The leaves are one shape turned around its foot at (50, 42), so they all spring from the same
 * point. The upright one is last in the list and lies in front of the two slanting ones. The bulb
 * covers the upper ends of the roots, and the berries come last.
 */
const herb: Thing = (colour, second) =>
  `<path d="M48 40 Q30 48 34 66 Q20 74 16 90 M52 40 Q72 48 64 66 Q78 76 84 92 M50 52 Q52 76 48 94" fill="none" ${line(10)}/><path d="M48 40 Q30 48 34 66 Q20 74 16 90 M52 40 Q72 48 64 66 Q78 76 84 92 M50 52 Q52 76 48 94" fill="none" ${line(4.6, '#f0cf94')}/><path d="M36 40 Q34 74 50 76 Q66 74 64 40z" fill="${down('#ffedc4', '#e0b070')}" ${line(4.2)}/>${[-46, 46, 0].map((a) => turn(a, `<path d="M50 42 Q34 22 50 4 Q66 22 50 42z" fill="${down(tint(colour, 0.3), colour)}" ${line(3.8)}/>`, 50, 42)).join('')}${[
    [38, 22],
    [60, 20],
    [50, 12],
  ]
    .map(([x, y]) => circle(x!, y!, 5, second, line(2.6)))
    .join('')}`;

/**
 * The halo is built as in orb but weaker, '66' being 40 percent. It begins at y = 14 while the
 * flame's tip is at 4, so the tip rises out of the glow. The pale core has no outline, which lets
 * it look like light and not like an object.
 */
const soul: Thing = (colour) =>
  `${circle(50, 56, 42, glow(`${tint(colour, 0.3)}`, `${colour}66`, `${colour}00`))}<path d="M50 4 Q58 24 74 36 Q92 54 84 74 Q76 95 50 95 Q24 95 16 74 Q10 54 28 40 Q30 52 38 52 Q34 24 50 4z" fill="${down(tint(colour, 0.55), colour, tint(colour, -0.3))}" ${line(4.6)}/><path d="M50 44 Q64 58 62 72 Q58 86 50 86 Q40 86 38 72 Q38 62 50 44z" fill="${down('#ffffff', tint(colour, 0.6))}"/>`;

/**
 * The dark and the coloured strokes follow slightly different paths, so the ends of the teeth get
 * a rim too; adjust them as a pair. The round head ends at y = 44 and hides the start of the shaft
 * at 40.
 */
const key: Thing = (colour, second) =>
  turn(
    40,
    `<path d="M44 40 H56 V88 H72 V76 H56 M56 66 H68" fill="none" ${line(16)}/><path d="M50 40 V86 M50 86 H68 M50 70 H64" ${line(8.5, colour)}/>${circle(50, 24, 20, down(tint(colour, 0.5), tint(colour, -0.15)), line(4.6))}${circle(50, 24, 9, second, line(3.6))}`,
    50,
    50,
  );

/**
 * The notches are curves whose control point lies 9 inside the edge, and a curve of this kind goes
 * half as far: the right one reaches x = 90.5, a bite of 4.5. The dashed tear line writes its
 * stroke out by hand and sits in the free space to the right of the frame, which ends at 70.
 */
const ticket: Thing = (colour, second) =>
  turn(
    -14,
    `<path d="M5 26 H95 V42 Q86 50 95 58 V74 H5 V58 Q14 50 5 42z" fill="${down(tint(colour, 0.35), colour, tint(colour, -0.2))}" ${line(4.6)}/><path d="M14 34 H70 V66 H14z" fill="none" ${line(2.6, '#fff3d0')}/><path d="M77 30 V70" stroke="#fff3d0" stroke-width="3" stroke-dasharray="5 5"/><path d="${star(42, 51, 14, 6)}" fill="${second}" ${line(2.8)}/>`,
    50,
    50,
  );

/**
 * Radii of 46 and 39 are so close that the star becomes a roughly hewn stone with eight corners.
 * Those are 45 degrees apart, and 22.5 turns the shape by half a step. The two discs have the same
 * size: the first is solid, the second lays a fading light on it. dragonRune is built in the same
 * way.
 */
const rune: Thing = (colour, second) =>
  `<path d="${star(50, 50, 46, 39, 8, 22.5)}" fill="${slant('#d9d2c6', '#9a9186', '#6b6259')}" ${line(4.6)}/>${circle(50, 50, 29, down(tint(colour, -0.35), tint(colour, -0.1)), line(3.4))}${circle(50, 50, 29, glow(`${tint(colour, 0.5)}cc`, `${colour}00`))}<path d="M50 28 L66 50 L50 72 L34 50z M50 28 V72 M40 42 H60 M40 58 H60" fill="none" ${line(4.4, tint(second, 0.45))}/>`;

/** The rarest of them. */
const dragonRune: Thing = (colour, second) =>
  `<path d="${star(50, 50, 48, 40, 8, 22.5)}" fill="${slant('#fff0b8', second, '#a8701c')}" ${line(4.6)}/>${circle(50, 50, 32, down(tint(colour, -0.45), tint(colour, -0.1)), line(3.4))}${circle(50, 50, 32, glow(`${tint(colour, 0.6)}dd`, `${colour}00`))}${at(24, 24, solid('dragon-head', 52, '#fff3c0'))}`;

/**
 * Each of the four sides has a notch 14 deep: the top goes from y = 10 to 24, the right side from
 * x = 88 to 74, and the others mirror them. Reshaping one side without the rest would break that
 * symmetry.
 */
const fragment: Thing = (colour) =>
  `<path d="M14 10 H42 Q38 22 50 24 Q62 22 58 10 H88 V44 Q76 38 74 50 Q76 62 88 58 V90 H58 Q62 78 50 76 Q38 78 42 90 H14 V58 Q26 62 28 50 Q26 38 14 44z" fill="${slant(tint(colour, 0.5), colour, tint(colour, -0.3))}" ${line(4.6)}/><path d="M20 16 H36 M20 16 V36" fill="none" ${line(4, '#fff')} opacity=".8"/><path d="${star(50, 50, 14, 6)}" fill="#fff3c0" ${line(2.8)}/>`;

/** Paper tubes full of powder, tied together, and their burning fuse. */
const crackers: Thing = (colour, second) =>
  [
    `<path d="M50 26 Q52 8 68 12" fill="none" ${line(7)}/><path d="M50 26 Q52 8 68 12" fill="none" ${line(3, '#f7ead0')}/>`,
    ...[24, 62, 43].map(
      (x) =>
        `<rect x="${x - 10}" y="26" width="28" height="66" rx="6" fill="${slant(tint(colour, 0.4), colour, tint(colour, -0.35))}" ${line(4.4)}/><path d="M${x - 8} 36 h24" ${line(4, second)}/>`,
    ),
    `<path d="M12 56 Q47 66 82 56 V70 Q47 80 12 70z" fill="${down(tint(second, 0.3), second, tint(second, -0.25))}" ${line(3.8)}/>`,
    `<path d="${star(74, 14, 16, 6, 7)}" fill="#fff3c0" ${line(3, '#f08c34')}/>`,
  ].join('');

// Weapons lie across the square, the point up on the right.
const grip = (colour: string, second: string) =>
  `<rect x="45" y="70" width="10" height="24" rx="4" fill="${tint(colour, -0.25)}" ${line(3.8)}/><path d="M46 77 h8 M46 84 h8" ${line(2.2, second)}/>${circle(50, 96, 5.5, second, line(3.2))}`;
/**
 * Bodies are drawn upright around (50, 50) and then turned by 42 degrees. The diagonal gives more
 * room than the height, so they may leave the range of 0 to 100 before the turn: the sword's tip
 * at (50, -14) is 64 above the middle and lands near (92.8, 2.4), inside the square.
 */
const lying = (body: string) => turn(42, body, 50, 50);
/**
 * The guard is last but for its stud, because it hides the joint: at its middle it spans y = 58 to
 * 70, covering the end of the blade at 66 and meeting the top of the grip at 70.
 */
const sword: Thing = (colour, second) =>
  lying(
    `${grip(colour, second)}<path d="M50 -14 Q59 0 58 66 H42 Q41 0 50 -14z" fill="${slant('#ffffff', '#d6e2ec', '#93a5b6')}" ${line(4.2)}/><path d="M50 -4 V62" ${line(2.6, tint(colour, 0.1))}/><path d="M28 62 Q50 54 72 62 L68 74 Q50 66 32 74z" fill="${down(tint(second, 0.3), tint(second, -0.2))}" ${line(3.8)}/>${circle(50, 66, 5, colour, line(2.6))}`,
  );
/**
 * Put together like sword, with a flat guard from y = 62 to 72 over the blade's end at 66 and the
 * grip's top at 70.
 */
const blade: Thing = (colour, second) =>
  lying(
    `${grip(colour, second)}<path d="M42 66 Q40 30 44 -2 Q56 -18 74 -12 Q62 10 62 66z" fill="${slant('#ffffff', '#d6e2ec', '#8fa0b2')}" ${line(4.2)}/><path d="M50 60 Q48 24 56 0" fill="none" ${line(3, colour)}/><path d="M32 62 H70 V72 H32z" fill="${second}" ${line(3.8)}/>`,
  );
/**
 * A long shaft takes the place of the grip. It ends at y = 110, which the turn brings to about
 * (9.9, 94.6). The collar in the second colour is drawn after the point, the side blade and the
 * shaft, because it covers the spot where they join.
 */
const halberd: Thing = (colour, second) =>
  lying(
    `<rect x="45.5" y="14" width="9" height="96" rx="4" fill="${down('#b5763f', '#7d4a24')}" ${line(3.8)}/><path d="M50 -22 Q62 -4 56 18 H44 Q38 -4 50 -22z" fill="${metal}" ${line(4)}/><path d="M56 14 Q84 8 84 26 Q84 48 56 40 Q66 28 56 14z" fill="${metal}" ${line(4)}/><path d="M40 18 h20 v12 h-20z" fill="${second}" ${line(3.4)}/><path d="M43 40 Q32 50 36 66 Q48 62 50 44z" fill="${colour}" ${line(3.2)}/>`,
  );
/**
 * The bow is over 110 long, so it is also shrunk to 0.8. The shift of 10 keeps it centred: 10 +
 * 0.8 * 50 = 50. The string comes first, so the limbs and the arrow lie over it.
 */
const bow: Thing = (colour, second) =>
  at(
    10,
    10,
    lying(
      `<path d="M26 -6 V106" ${line(2.6, '#f7ead0')}/><path d="M26 -8 Q42 4 44 24 Q72 50 44 76 Q42 96 26 108" fill="none" ${line(14)}/><path d="M26 -8 Q42 4 44 24 Q72 50 44 76 Q42 96 26 108" fill="none" ${line(7, colour)}/><path d="M55 38 Q60 50 55 62" fill="none" ${line(9, second)}/><path d="M4 50 H86" ${line(7)}/><path d="M4 50 H84" ${line(3, '#d59a5c')}/><path d="M80 40 L98 50 L80 60z" fill="${metal}" ${line(3.4)}/>`,
    ),
    0.8,
  );
const fan: Thing = (colour, second) => {
  // The order is from the outside in, so each pair overlaps the one before and the upright feather
  // ends on top. Sorting the angles would make the fan lean to one side. All turn around (50, 74),
  // just below their roots.
  const feathers = [-56, 56, -30, 30, 0].map((a) =>
    turn(
      a,
      `<path d="M50 72 Q30 36 50 4 Q70 36 50 72z" fill="${down('#ffffff', '#e9eef2', tint(colour, 0.4))}" ${line(3.8)}/><path d="M50 14 V60" ${line(2, '#9aa9b6')}/>`,
      50,
      74,
    ),
  );
  // The handle and the star are painted after the feathers to hide the crowded roots around the
  // turning point.
  return `${feathers.join('')}<path d="M45 68 H55 L53 96 H47z" fill="${tint(colour, -0.2)}" ${line(3.8)}/><path d="${star(50, 70, 14, 10, 6)}" fill="${second}" ${line(3.4)}/>`;
};
/**
 * The dark horns are longer than the coloured ones and run in towards the orb. Their inner ends,
 * at (44, 6) and (56, 6), lie within its radius of 15 and disappear because the orb is drawn last.
 */
const staff: Thing = (colour, second) =>
  lying(
    `<rect x="45.5" y="22" width="9" height="88" rx="4" fill="${down('#b5763f', '#6b3f20')}" ${line(3.8)}/><path d="M50 30 Q22 22 28 -4 Q36 6 44 6 M50 30 Q78 22 72 -4 Q64 6 56 6" fill="none" ${line(11)}/><path d="M50 30 Q22 22 28 -4 M50 30 Q78 22 72 -4" fill="none" ${line(5, second)}/>${circle(50, 4, 15, ball('#ffffff', tint(colour, 0.3), tint(colour, -0.3)), line(4))}`,
  );

/** Plates in rows, over a skirt of three flaps: the hollow neck tells that somebody wears it. */
const armour: Thing = (colour, second) => {
  // One fill shared by the chest and the middle flap, so that both look like the same metal.
  const steel = slant(tint(colour, 0.4), colour, tint(colour, -0.35));
  // Only the left shoulder is drawn. The matrix further down maps x to 100 - x, so its outermost
  // point at 2 comes out at 98 on the right.
  const shoulder = `<path d="M33 9 Q6 8 2 40 Q12 49 25 44 Q25 27 36 20z" fill="${down(tint(second, 0.35), second, tint(second, -0.25))}" ${line(4.2)}/><path d="M6 30 Q16 37 27 33" fill="none" ${line(2.8, tint(second, -0.45))}/>`;
  // The order of the list is the order of painting, from back to front. The middle flap has to
  // cover the side flaps, the shoulders the ends of the plate rows, and the belt, from y = 52 at
  // its sides, the line where the chest at 58 overlaps the skirt at 56.
  return [
    `<path d="M32 10 Q50 -4 68 10 L60 26 H40z" fill="${tint(colour, -0.62)}" ${line(4)}/>`,
    `<path d="M26 56 H44 L41 92 Q28 93 17 86z M74 56 H56 L59 92 Q72 93 83 86z" fill="${tint(colour, -0.2)}" ${line(4.2)}/>`,
    `<path d="M39 56 H61 L64 93 Q50 100 36 93z" fill="${steel}" ${line(4.2)}/>`,
    `<path d="M21 77 L39 81 M38 81 Q50 86 62 81 M79 77 L61 81" fill="none" ${line(3.4, second)}/>`,
    `<path d="M32 10 Q40 30 50 30 Q60 30 68 10 Q80 30 74 58 H26 Q20 30 32 10z" fill="${steel}" ${line(4.4)}/>`,
    `<path d="M27 36 q5.8 8 11.5 2 q5.8 8 11.5 2 q5.8 6 11.5 -2 q5.8 6 11.5 -2 M27 47 q5.8 8 11.5 1 q5.8 8 11.5 1 q5.8 7 11.5 -1 q5.8 7 11.5 -1" fill="none" ${line(2.6, tint(colour, -0.5))}/>`,
    shoulder,
    `<g transform="matrix(-1 0 0 1 100 0)">${shoulder}</g>`,
    `<path d="M24 52 Q50 58 76 52 V62 Q50 68 24 62z" fill="${second}" ${line(3.6)}/>`,
    `<path d="M50 50 L60 60 L50 70 L40 60z" fill="${ball('#ffffff', '#cfd9e2', '#7d8c9c')}" ${line(3.4)}/>`,
  ].join('');
};
/**
 * The trim is one path for collar and front edge, drawn 9 and then 4.4 wide. The sash follows it,
 * so the robe looks tied over the trim. Sleeves and body are a single outline and share one
 * gradient.
 */
const robe: Thing = (colour, second) =>
  `<path d="M34 10 H66 L96 40 L84 58 L72 48 L80 92 H20 L28 48 L16 58 L4 40z" fill="${slant(tint(colour, 0.35), colour, tint(colour, -0.3))}" ${line(4.6)}/><path d="M34 10 L52 50 L66 10 M52 50 L44 92" fill="none" ${line(9)}/><path d="M34 10 L52 50 L66 10 M52 50 L44 92" fill="none" ${line(4.4, second)}/><path d="M27 56 H74 V66 H25z" fill="${tint(second, -0.15)}" ${line(3.2)}/>`;
/**
 * The same boot twice: for i = 0 it is moved by (-6, -4), for i = 1 by (20, 4). The second is
 * lower and painted later, so it stands in front. The scale of 0.92 makes room for the shift; the
 * front sole ends at x = 95.4.
 */
const boots: Thing = (colour, second) =>
  [0, 1]
    .map((i) =>
      at(
        i * 26 - 6,
        i * 8 - 4,
        `<path d="M22 14 H50 L52 58 Q78 60 80 78 V86 H20z" fill="${slant(tint(colour, 0.35), colour, tint(colour, -0.35))}" ${line(4.4)}/><path d="M18 84 H82 V92 H18z" fill="#5b3524" ${line(3.4)}/><path d="M20 12 H52 V24 H20z" fill="${second}" ${line(3.6)}/><path d="M26 34 Q36 44 46 34" fill="none" ${line(3.4, second)}/>`,
        0.92,
      ),
    )
    .join('');
/**
 * The circle stops 0.1 short for the same reason as in roundel. The stone at scale 0.48 has its
 * middle at 26 + 24 = 50 and its lowest point at y = 45.2, so it overlaps the top of the band and
 * covers the join.
 */
const ringThing: Thing = (colour, second) =>
  `<path d="M50 36 A29 29 0 1 0 50.1 36z" fill="none" ${line(17)}/><path d="M50 36 A29 29 0 1 0 50.1 36z" fill="none" ${line(9, second)}/><path d="M26 56 Q30 44 42 40" fill="none" ${line(3.4, '#fff9d8')}/>${at(26, 2, brilliant(colour, colour), 0.48)}`;
/**
 * Six petals stand 60 degrees apart around (50, 26), and the disc painted over them hides their
 * meeting point. The pin is drawn before the flower, which covers its upper end. The hanging
 * thread ends at the small bead, drawn after it.
 */
const hairpin: Thing = (colour, second) =>
  turn(
    38,
    `<path d="M50 34 V100" ${line(11)}/><path d="M50 34 V99" ${line(5, second)}/>${[0, 60, 120, 180, 240, 300].map((a) => turn(a, `<ellipse cx="50" cy="10" rx="10" ry="15" fill="${down(tint(colour, 0.5), colour)}" ${line(3.4)}/>`, 50, 26)).join('')}${circle(50, 26, 8, second, line(3.2))}<path d="M62 38 q10 8 6 24" fill="none" ${line(3, second)}/>${circle(68, 66, 5, colour, line(2.8))}`,
    50,
    50,
  );
/**
 * The plume is first, so the shell hides its root. It was drawn as high as y = -4, and the shift
 * of 6 brings that to 2, inside the square.
 */
const helmet: Thing = (colour, second) =>
  `<path d="M50 20 Q40 4 52 -4 Q62 2 72 0 Q74 18 56 22z" fill="#d9452f" ${line(3.8)} transform="translate(0 6)"/><path d="M14 66 Q12 22 50 22 Q88 22 86 66 Q68 50 50 50 Q32 50 14 66z" fill="${slant(tint(colour, 0.4), colour, tint(colour, -0.35))}" ${line(4.6)}/><path d="M12 64 Q32 46 50 46 Q68 46 88 64 L86 76 Q68 60 50 60 Q32 60 14 76z" fill="${second}" ${line(3.8)}/><path d="M14 72 Q10 90 22 95 L30 84 L26 66z M86 72 Q90 90 78 95 L70 84 L74 66z" fill="${tint(colour, -0.1)}" ${line(3.8)}/>${circle(50, 40, 6.5, '#5ec8f0', line(3))}`;
/**
 * The loop is not filled, so the body's top edge shows through it. The clapper begins at y = 78,
 * where the body ends.
 */
const bell: Thing = (colour, second) =>
  `<path d="M50 10 Q80 12 80 50 Q80 70 90 78 H10 Q20 70 20 50 Q20 12 50 10z" fill="${ball('#fff6d0', colour, tint(colour, -0.4))}" ${line(4.6)}/><path d="M20 56 H80" ${line(3.4, tint(colour, -0.45))}/>${circle(50, 86, 8, second, line(3.8))}${circle(50, 8, 6, 'none', line(4.4))}<path d="M32 44 Q32 26 44 20" fill="none" ${line(5, '#fff')} opacity=".8"/>`;

/**
 * The flower is 32 wide and starts at 35, which puts it around the middle of the cloth. It comes
 * last, over the folds, and shares the second colour with the border.
 */
const kerchief: Thing = (colour, second) =>
  `<path d="M12 30 Q30 14 50 22 Q72 12 90 28 Q82 50 88 72 Q68 86 50 78 Q32 88 14 72 Q22 50 12 30z" fill="${slant(tint(colour, 0.4), colour, tint(colour, -0.35))}" ${line(4.6)}/><path d="M22 36 Q36 26 50 32 Q66 24 80 36 Q76 52 79 66 Q64 74 50 68 Q36 76 22 66 Q28 50 22 36z" fill="none" ${line(2.6, second)}/><path d="M50 22 Q44 50 50 78 M34 30 Q40 52 32 74" fill="none" ${line(2.4, tint(colour, -0.45))} opacity=".7"/>${at(35, 35, solid('lotus', 32, second))}`;

/** Fireworks on their stick, 130 high, around their middle. */
export const rocketOf = (colour: string, second: string) =>
  [
    `<path d="M0 16 V70" ${line(6, '#8a5a34')}/>`,
    `<path d="M-12 -26 H12 V24 H-12z" fill="${slant(tint(colour, 0.35), colour, tint(colour, -0.35))}" ${line(4.4)}/><path d="M-12 -10 H12 M-12 10 H12" ${line(4, second)}/>`,
    `<path d="M-17 -25 L0 -58 L17 -25z" fill="${down(tint(second, 0.45), second, tint(second, -0.2))}" ${line(4.4)}/>`,
  ].join('');
/**
 * rocketOf draws around (0, 0), so it is first moved into the square and then turned. The order
 * matters, because the turn is around (50, 50). The sparks are added outside the turn and stay
 * where their numbers say.
 */
const rocket: Thing = (colour, second) =>
  `${turn(40, at(50, 46, rocketOf(colour, second), 1.02), 50, 50)}${shine(82, 76, 13)}${shine(18, 22, 10)}`;

/**
 * The second colour is the cold side of the snow: it tints the shadow on the ground, the dark end
 * of the ball's gradient and the creases. The shadow is painted first, so the ball stands on it.
 */
const snowball: Thing = (colour, second) =>
  [
    `<ellipse cx="52" cy="88" rx="38" ry="7" fill="${second}" opacity=".35"/>`,
    `<path d="M50 14 Q92 16 90 54 Q86 90 50 90 Q12 90 11 52 Q12 14 50 14z" fill="${ball('#ffffff', colour, tint(second, 0.3))}" ${line(4.6)}/>`,
    `<path d="M26 64 q10 10 22 8 M62 34 q10 4 12 14 M58 70 q8 -2 12 -8" fill="none" ${line(3.4, tint(second, 0.35))}/>`,
    shine(34, 36, 13),
  ].join('');

/** A painted icon, for the many things that need no drawing of their own. */
const painted =
  (name: string): Thing =>
  (colour) =>
    at(6, 6, solid(name, 88, colour));

/**
 * The keys are the names by which a thing is asked for. `satisfies` checks each entry and gives
 * the inline functions their parameter types, yet keeps the exact keys; a plain annotation as
 * Record<string, Thing> would widen them to any string. In `coins` the right coin is painted
 * second and lies in front. Painted icons ignore the second colour and keep a margin of 6 around
 * their 88.
 */
export const things = {
  coins: (colour, second) => coin(36, 58, 29, colour) + coin(66, 40, 29, second),
  coin: (colour) => coin(50, 48, 41, colour),
  ingot: (colour) => at(0, -4, ingot(colour)),
  bottle,
  gourd,
  pills,
  scroll,
  tiedScroll,
  brilliant,
  emerald,
  trilliant,
  roundel,
  drop,
  crystals,
  orb,
  pendant,
  token,
  talisman,
  book,
  pouch,
  gift,
  sack,
  peach,
  ore,
  herb,
  soul,
  key,
  ticket,
  rune,
  dragonRune,
  fragment,
  crackers,
  sword,
  blade,
  halberd,
  bow,
  fan,
  staff,
  armour,
  robe,
  boots,
  ring: ringThing,
  hairpin,
  helmet,
  bell,
  kerchief,
  rocket,
  snowball,
  chest: painted('locked-chest'),
  horseshoe: painted('horseshoe'),
  feather: painted('feather'),
  necklace: painted('gem-necklace'),
  bracer: painted('bracer'),
  crown: painted('crown'),
  hammer: painted('hammer-drop'),
  axe: painted('battle-axe'),
  mace: painted('flanged-mace'),
  flute: painted('flute'),
  mask: painted('drama-masks'),
  lantern: painted('asian-lantern'),
  map: painted('treasure-map'),
  lotus: painted('lotus'),
  wine: painted('sake-bottle'),
  bun: painted('dumpling-bao'),
  fish: painted('double-fish'),
  wood: painted('wood-pile'),
  shell: painted('pearl-necklace'),
  wheat: painted('wheat'),
  drum: painted('drum'),
  shield: painted('checked-shield'),
  belt: painted('belt'),
  egg: painted('egg-clutch'),
} satisfies Record<string, Thing>;
/**
 * Derived from the table, so a new entry extends it by itself, and a removed or renamed one makes
 * the old name a type error wherever it is used.
 */
export type ThingName = keyof typeof things;
