// The thirteen buildings of the city. Their signs hang beside them, and streets run in front of them, so that people who
// walk there are never behind a roof.
import { circle, goldDown, rect } from '../kit/shapes';
import { across, at, blur, down, glow, line, tint, turn } from '../svg';
import { type House, house, lantern, lotus, pole, roof, tree, windowsOf } from './parts';

/**
 * The pieces of one building, drawn around its own foot at 0,0 with negative y upward. Place and
 * size are applied later, to each piece alike. Body is the one piece that must exist, so lanterns,
 * poles and ornaments can be Built as well and be joined to a house.
 */
interface Built {
  body: string;
  /** Its windows, in white. */
  panes?: string;
  /**
   * Kept as data and not in body, because the pole is all that gets painted there.
   */
  cloths?: readonly Cloth[];
  /** What shines in the dark, drawn in the same place. */
  lit?: string;
}

/** A cloth that waves from its pole, in the house's own place. */
export interface Cloth {
  /**
   * The point where the cloth hangs, in the units of the house: the size and place of the house
   * still have to be applied to it.
   */
  x: number;
  y: number;
  /**
   * Scale within the house. The size of the house comes on top: 0.86 for the banner of the inn,
   * times 0.98, gives about 0.84.
   */
  size: number;
  /** -1 blows to the left. */
  side: 1 | -1;
  colour: string;
  /**
   * Ready markup in the cloth's own units, such as the ring of the inn; undefined for a plain
   * cloth.
   */
  mark?: string;
}

interface CityHouse extends Built {
  /** Its foot on the ground. */
  x: number;
  /**
   * Also decides the depth: standing sorts by it, so moving a house down brings it in front of
   * others.
   */
  y: number;
  size: number;
}

/**
 * Two digits for alpha are appended to the colour, so it must be written as # and six digits; a
 * short form or a name would give no valid colour. The light falls from about 82 per cent (d0)
 * over 35 (58) to nothing, in the same hue.
 */
export const shine = (x: number, y: number, r: number, colour = '#ffb54a') =>
  circle(x, y, r, glow(`${colour}d0`, `${colour}58`, `${colour}00`));

/** The windows of a house in white ... */
export const windowPanes = (plan: House) =>
  windowsOf(plan)
    .map(([x, y, w, h]) => rect(x, y, w, h, 2, '#ffffff'))
    .join('');

/** ... and the light that falls out of them. */
export const windowGlow = (plan: House) =>
  `<g opacity=".55" ${blur(10)}>${windowsOf(plan)
    .map(([x, y, w, h]) => rect(x - 6, y - 6, w + 12, h + 12, 8, '#ffa53c'))
    .join('')}</g>`;

/**
 * Despite its name, before is painted after the house and so lies in front of it. Panes and window
 * light come from the plan alone; whatever else shines has to be handed over in lit.
 */
const built = (plan: House, before = '', lit = '') => ({
  body: house(plan) + before,
  panes: windowPanes(plan),
  lit: windowGlow(plan) + lit,
});

/** Lanterns under the eaves, on both sides of the door. */
const pair = (far: number, y: number, size = 0.62): Built => ({
  body: at(-far, y, lantern(size)) + at(far, y, lantern(size)),
  lit: shine(-far, y + 14, 52, '#ff8a3c') + shine(far, y + 14, 52, '#ff8a3c'),
});
/**
 * The order of the parts is the painting order, the last on top. Missing pieces become empty
 * strings or lists, so the result has all four; that is why platform and generals may take panes
 * and lit with an exclamation mark.
 */
const join = (...parts: Built[]): Built => ({
  body: parts.map(({ body }) => body).join(''),
  panes: parts.map(({ panes = '' }) => panes).join(''),
  lit: parts.map(({ lit = '' }) => lit).join(''),
  cloths: parts.flatMap(({ cloths = [] }) => cloths),
});
/** Its cloth is drawn by the life over the city: it waves. */
const banner = (x: number, y: number, height: number, size: number, colour: string, mark?: string): Built => {
  // Cloths blow away from the door: left of it to the left, otherwise to the right, which includes
  // x = 0.
  const side = x < 0 ? -1 : 1;
  // The cloth starts 4 units outside the pole and 6 below its top, both scaled. The inn's banner
  // at -106,6 with height 148 and size 0.86 gets its cloth at x = -109.44 and y = 6 - 142 * 0.86 =
  // -116.12.
  return {
    body: at(x, y, pole(height), size),
    cloths: [{ x: x + 4 * side * size, y: y + (6 - height) * size, size, side, colour, mark }],
  };
};
/**
 * Side is 1 or -1 and mirrors the figure about its own middle, so it has to be placed from
 * outside, with at; a place inside the group would be mirrored as well.
 */
const lion = (side: number) =>
  `<g transform="scale(${side} 1)"><path d="M-17 0 h34 v-9 h-34z" fill="#b5a690" ${line(3.4)}/><path d="M-12 -9 q-5 -15 3 -20 q-4 -14 9 -15 q13 1 10 14 q8 7 3 21z" fill="${down('#efe6d6', '#b3a48c')}" ${line(3.4)}/><path d="M-4 -33 q5 4 10 0 M-3 -38 h1 M6 -38 h1" ${line(2.4)} fill="none"/></g>`;
/** Standing on steps of stone, with a red runner. */
const platform = (): Built => {
  const plan = { width: 150, floors: 2, storey: 56, roof: '#c2452f' };
  const hall = join(built(plan), pair(92, -74));
  const flags = join(banner(-118, -30, 104, 0.62, '#e9b949'), banner(118, -30, 104, 0.62, '#c8402f'));
  // The spread brings the cloths; the other three pieces are replaced, so flags.body has to be put
  // in again by hand. The hall is lifted by 62 on to the upper step, whose edge is at -64, and its
  // panes and light need the very same lift.
  return {
    ...flags,
    body: `<ellipse cx="0" cy="2" rx="186" ry="24" fill="#2b1d1a" opacity=".25"/><path d="M-176 2 L-152 -34 H152 L176 2z" fill="${down('#f8f0e2', '#bfae92')}" ${line(4.4)}/><path d="M-134 -34 L-116 -64 H116 L134 -34z" fill="${down('#fffaf0', '#d0c2a8')}" ${line(4.4)}/><path d="M-164 -16 H164 M-125 -50 H125" ${line(2.4, '#a8977a')}/><path d="M-30 4 L-20 -64 H20 L30 4z" fill="${down('#f0705a', '#b93424')}" ${line(3.6)}/><path d="M-21 -50 H21 M-23 -36 H23 M-25 -22 H25 M-27 -8 H27" ${line(2.6, '#7c1c10')}/>${at(0, -62, hall.body)}${flags.body}${[-66, 66].map((x) => at(x, -34, incense)).join('')}`,
    panes: at(0, -62, hall.panes!),
    lit: at(0, -62, hall.lit!) + shine(-66, -58, 30) + shine(66, -58, 30),
  };
};
/**
 * Declared after its user, like star, drum and crystal. That works because the houses are first
 * built at the end of the module, in buildings; a call further up would meet a constant that does
 * not exist yet.
 */
const incense = `<path d="M-12 0 l-4 -16 h32 l-4 16z" fill="${goldDown}" ${line(3)}/><path d="M-5 -16 v-14 M0 -16 v-18 M5 -16 v-14" ${line(2.4, '#c8402f')}/>`;

/** Seven roofs up into the clouds, the last one of gold. */
const skyTower = (): Built => {
  const plan = { width: 152, floors: 6, storey: 58, roof: '#2f7a6a', taper: 14 };
  // Set by hand to the tip of the roof, not worked out from the plan. Whoever changes floors or
  // storey must find this height anew, or the golden tip floats or sinks in.
  const top = -498;
  return join(built(plan), pair(98, -70), {
    body: `<path d="M0 ${top} V${top - 34}" ${line(8)}/><path d="M0 ${top} V${top - 34}" ${line(3.6, '#f3cb66')}/>${circle(0, top - 10, 9, goldDown, line(3))}${circle(0, top - 32, 6.5, goldDown, line(3))}`,
    lit: shine(0, top - 26, 60, '#ffe08a'),
  });
};

const farm = (): Built => {
  const plan = { width: 136, floors: 1, storey: 48, roof: '#d0a04a' };
  // Four strips of field, each 9 further right and 19 lower than the last, at 118,6 then 127,25
  // then 136,44 then 145,63. The later one is nearer and overlaps the one before.
  const rows = Array.from({ length: 4 }, (_, i) => {
    const green = i % 2 ? '#8fc45a' : '#e8c654';
    // A stalk of 15 and a small V for the leaves, six times in one path, so that a strip needs a
    // single stroke.
    const plants = [-58, -36, -14, 8, 30, 52].map((x) => `M${x} 3 v-15 M${x - 5} -8 l5 5 l5 -5`).join('');
    return at(
      118 + i * 9,
      6 + i * 19,
      `<path d="M-76 0 q74 -12 148 0 l8 13 q-82 -12 -164 0z" fill="${green}" ${line(3.2)}/><path d="${plants}" fill="none" ${line(3, tint(green, -0.4))}/>`,
    );
  }).join('');
  // The first strip begins at 118 - 76 = 42, inside the hall's half width of 68, so the field has
  // to be painted over the house.
  return built(plan, rows);
};

const generals = (): Built => {
  const side = { width: 92, floors: 2, storey: 48, roof: '#8e3a2c', taper: 30, steps: false };
  const main = { width: 214, floors: 3, storey: 58, roof: '#b93d2c', taper: 46 };
  // Built once and set down twice. The wings are joined first and stand 10 higher, so the main
  // hall covers their inner ends: a wing reaches in to 122 - 46 = 76, and the hall out to 107.
  const wing = built(side);
  const lions = at(-58, 12, lion(1)) + at(58, 12, lion(-1));
  return join(
    {
      body: at(-122, -10, wing.body) + at(122, -10, wing.body),
      panes: at(-122, -10, wing.panes!) + at(122, -10, wing.panes!),
      lit: at(-122, -10, wing.lit!) + at(122, -10, wing.lit!),
    },
    built(main, lions),
    pair(40, -76),
  );
};

const inn = (): Built =>
  join(
    built({ width: 170, floors: 2, storey: 60, roof: '#cf8428' }),
    banner(-106, 6, 148, 0.86, '#c8402f', star),
    { body: at(108, 8, drum) },
    pair(56, -72),
  );
/**
 * Measured from the corner of the cloth, not from the house: it travels as the banner's mark.
 */
const star = circle(46, 26, 15, 'none', line(5, '#fff0c8'));
const drum = `<path d="M-20 0 L-12 -22 M20 0 L12 -22" ${line(6)}/><ellipse cx="0" cy="-36" rx="25" ry="26" fill="#c8402f" ${line(4)}/><ellipse cx="-3" cy="-38" rx="18" ry="20" fill="${down('#fffaf0', '#ecd9b0')}" ${line(3)}/>${circle(-3, -38, 6, '#c8402f')}`;

const heroes = (): Built =>
  join(
    built({ width: 178, floors: 2, storey: 64, roof: '#7450b0' }, at(-78, 12, lion(1)) + at(78, 12, lion(-1))),
    pair(54, -76),
    {
      body: `${circle(0, -196, 15, goldDown, line(3.6))}<path d="M0 -208 l4 9 10 1 -7 7 2 10 -9 -5 -9 5 2 -10 -7 -7 10 -1z" fill="#fff3c0" ${line(2.2, '#a8701e')}/>`,
      lit: shine(0, -196, 54, '#d9b4ff'),
    },
  );

const ring = [
  [-132, -36, '#3f7fb5'],
  [-76, -78, '#c8402f'],
  [76, -78, '#3f9c7f'],
  [132, -36, '#e9a02c'],
] as const;
const arena = (): Built => {
  // Four poles joined into one piece. The outer two stand lower, at -36, and the inner two at -78,
  // so they follow the curve of the rim; the cloths blow outwards on both sides.
  const flags = join(...ring.map(([x, y, colour]) => banner(x, y, 96, 0.64, colour)));
  // There is no plan here and so no windows; the spread leaves panes empty, and the light is set
  // by hand. The flags come after the floor and before the gate, which is painted over them.
  return {
    ...flags,
    body: `<ellipse cx="0" cy="2" rx="158" ry="40" fill="#2b1d1a" opacity=".25"/><path d="M-146 -8 Q-146 -84 0 -90 Q146 -84 146 -8 Q74 28 0 28 Q-74 28 -146 -8z" fill="${down('#f0e6d6', '#a89878')}" ${line(4.6)}/><ellipse cx="0" cy="-44" rx="118" ry="34" fill="${down('#bf7c38', '#e9be82')}" ${line(4)}/><ellipse cx="0" cy="-41" rx="80" ry="21" fill="none" ${line(3.4, '#fff2d0')} opacity=".75"/><path d="M0 -62 V-20 M-80 -41 H80" ${line(3, '#fff2d0')} opacity=".4"/>${flags.body}${at(0, -86, `<path d="M-44 0 V-52 M44 0 V-52" ${line(10)}/><path d="M-44 0 V-52 M44 0 V-52" ${line(4.6, '#c8402f')}/>${at(0, -50, roof(128, 34, '#b93d2c'))}`)}`,
    lit: shine(-132, -66, 40) + shine(132, -66, 40) + shine(0, -44, 120, '#ffcf7a'),
  };
};

/**
 * Ribbons hang at three heights, chosen by i % 3: -112, -134 and -156, then again from the first.
 * The tree is painted before them, the lotus last. Without panes, standing adds no windows for it.
 */
const wishingPool = (): Built => ({
  body: `<ellipse cx="0" cy="8" rx="136" ry="46" fill="#2b1d1a" opacity=".22"/><ellipse cx="0" cy="0" rx="130" ry="46" fill="${down('#f4ebdb', '#ab9a7c')}" ${line(4.6)}/><ellipse cx="0" cy="-8" rx="112" ry="36" fill="${down('#9fe4ea', '#4aa6c4', '#3788b0')}" ${line(4)}/><path d="M-76 -6 q16 -6 32 0 t32 0 M-6 10 q14 -5 28 0 t28 0 M20 -26 q12 -4 24 0 t20 0" fill="none" ${line(3, '#ffffff')} opacity=".75"/>${at(-50, -14, tree(1.2, '#f58fae', 5))}${[
    -84, -58, -26, 6, -70, -14,
  ]
    .map((x, i) =>
      at(
        x,
        -112 - (i % 3) * 22,
        `<path d="M0 0 v24" ${line(6.4)}/><path d="M0 0 v24" ${line(3.6, i % 2 ? '#ffc53a' : '#e8402a')}/>`,
      ),
    )
    .join('')}${at(54, 2, lotus(0.85))}${at(84, -16, lotus(0.6))}`,
  lit: shine(10, -10, 130, '#8ff0ff') + shine(-50, -110, 90, '#ffb0d0'),
});

const notices = [
  [-56, -72, 30, 38, -4],
  [-20, -74, 30, 42, 3],
  [18, -70, 34, 36, -2],
] as const;
const noticeHall = (): Built => {
  const plan = { width: 170, floors: 1, storey: 72, roof: '#8a5c38' };
  // A note is given by its upper left corner, width, height and angle. The corner is handed to
  // turn as well, so the note tilts there, together with its lines and its pin.
  const board = `<path d="M-66 -20 H66 V-82 H-66z" fill="${down('#c08a52', '#946231')}" ${line(4)}/>${notices
    .map(([x, y, w, h, a]) =>
      turn(
        a,
        `${rect(x, y, w, h, 2, '#fff6dc', line(2.6))}<path d="M${x + 6} ${y + 12} h${w - 12} M${x + 6} ${y + 20} h${w - 12}" ${line(2.4, '#b98f58')}/>${circle(x + w / 2, y + 3, 3.4, '#e8402a')}`,
        x,
        y,
      ),
    )
    .join('')}`;
  // Only the lanterns themselves are taken from pair. Their light is repeated below, at -66 + 14 =
  // -52, so moving them means changing both places. Panes and window light are left out, as the
  // board hangs across the front.
  const { body } = pair(98, -66);
  return {
    body: house(plan) + board + body,
    lit: shine(-98, -52, 52, '#ff8a3c') + shine(98, -52, 52, '#ff8a3c') + shine(0, -50, 96),
  };
};

const forge = (): Built => {
  const anvil = `<path d="M-26 0 h52 l-8 -12 v-10 h18 q6 -12 18 -14 v-8 h-74 v12 q10 6 14 10 v10z" fill="${down('#8f9aa6', '#56606c')}" ${line(4)}/>`;
  const oven = `<path d="M-28 0 V-44 Q0 -70 28 -44 V0z" fill="${down('#9a9088', '#5f5851')}" ${line(4)}/><path d="M-16 0 V-26 Q0 -44 16 -26 V0z" fill="${down('#fff2a0', '#ffae3c', '#e8482e')}" ${line(3)}/>`;
  // The foot of the chimney is slanted, -112 on the left and -100 on the right, to go with a roof
  // that falls to the right. The large light belongs to the oven at 110,8 and must move with it.
  return built(
    { width: 186, floors: 1, storey: 66, roof: '#56647a' },
    `<path d="M50 -112 V-190 H84 V-100z" fill="${down('#c08e74', '#7d5240')}" ${line(4.2)}/><path d="M46 -190 H88 V-179 H46z" fill="#8f6550" ${line(3.6)}/>${at(-108, 10, anvil)}${at(110, 8, oven)}${[-70, -58, -46].map((x) => `<path d="M${x} -24 v-40" ${line(7)}/><path d="M${x} -24 v-40" ${line(3, '#dfe6ec')}/>`).join('')}`,
    shine(110, -14, 92, '#ff7a2c') + shine(-108, -40, 34),
  );
};

/**
 * Four pieces fill a crate: their middles lie at -15, -5, 5 and 15. A fifth at 25 with radius 8.4
 * would stick out over the side at 26.
 */
const fruit = ['#ef6a50', '#ffc53a', '#7fbf5a', '#f08c34'];
const shopFront = (colour: string, awning: string, floors: number): Built => {
  const crates = [-82, 82]
    .map((x) =>
      at(
        x,
        10,
        `${rect(-26, -26, 52, 28, 3, down('#d0935a', '#8f5a2c'), line(3.6))}${fruit.map((tone, i) => circle(-15 + i * 10, -29 - (i % 2) * 4, 8.4, tone, line(2.6))).join('')}`,
      ),
    )
    .join('');
  // Stripes are 23 wide and 46 apart, so cloth and stripe are equally broad along the upper edge;
  // they widen to 26 below, as the awning does.
  const stripes = [-92, -46, 0, 46]
    .map((x) => `<path d="M${x} -68 h23 l3 30 h-26z" fill="#fff3dc" ${line(2.6)}/>`)
    .join('');
  // The awning ends at 118, so the lanterns hang at 120, just beyond it, and are joined last to
  // stay in front.
  return join(
    built(
      { width: 190, floors, storey: 62, roof: colour },
      `<path d="M-104 -68 H104 L118 -38 H-118z" fill="${awning}" ${line(4)}/>${stripes}${crates}`,
    ),
    pair(120, -40, 0.55),
  );
};

/** A blade from heaven over its altar. */
const swordHall = (): Built => {
  // Drawn with its point upward and then turned by half about 0,-10: the tip moves from -84 to 64,
  // which is -94 once the blade is set at -158. The blade hangs point down, inside the glow
  // painted before it.
  const blade = `<path d="M0 -84 q13 16 10 32 l-2 60 h-16 l-2 -60 q-3 -16 10 -32z" fill="${across('#ffffff', '#d9ccff', '#a48be8')}" ${line(4.2)}/><path d="M-24 10 q24 -9 48 0 l-3 12 q-21 -7 -42 0z" fill="${goldDown}" ${line(4)}/><rect x="-5" y="20" width="10" height="30" rx="4" fill="#5a3a8f" ${line(3.6)}/>`;
  const plan = { width: 176, floors: 1, storey: 60, roof: '#5f4c9c' };
  return built(
    plan,
    at(0, -158, circle(0, -6, 78, glow('#e4d4ffb0', '#a06ae000')) + turn(180, blade, 0, -10)) +
      [-112, 112].map((x) => at(x, 8, crystal)).join(''),
    shine(0, -160, 130, '#c9a4ff') + shine(-112, -16, 40, '#b48cff') + shine(112, -16, 40, '#b48cff'),
  );
};
const crystal = `<path d="M-14 0 L-20 -24 L-8 -46 L2 -28 L12 -38 L20 -16 L14 0z" fill="${down('#efe4ff', '#9a78e0')}" ${line(3.6)}/><path d="M-8 -46 L-6 0 M12 -38 L8 0" ${line(2, '#7a58c0')}/>`;

/**
 * Built has no x, y or size of its own, so the spread overwrites nothing. The last parameter hides
 * the function built within this line.
 */
const put = (x: number, y: number, size: number, built: Built): CityHouse => ({ x, y, size, ...built });

/** From the back to the front. Life over the city finds its places here by number. */
export const buildings: readonly CityHouse[] = [
  put(1446, 1052, 1.04, farm()),
  put(842, 1080, 0.92, platform()),
  put(540, 1112, 0.98, skyTower()),
  put(306, 1222, 0.94, generals()),
  put(1086, 1246, 0.98, inn()),
  put(1556, 1250, 0.98, heroes()),
  put(905, 1408, 0.94, wishingPool()),
  put(1328, 1430, 0.88, arena()),
  put(566, 1500, 1.04, forge()),
  put(292, 1640, 1.12, noticeHall()),
  put(1352, 1642, 0.96, shopFront('#3f8a62', '#e8644a', 1)),
  put(1176, 1882, 1.06, swordHall()),
  put(882, 1962, 1, shopFront('#3a74b0', '#4fae8c', 1)),
];
