// Places under the sky. The foot of what stands there lies on the horizon line.
import { solid } from '../glyphs';
import { circle, cloud, woodDown } from '../kit/shapes';
import { at, choose, dice, down, fade, line, mix, range, tint } from '../svg';
import { drum, stall, stoneLion } from './furniture';
import { type Light, type LightName, lights } from './lights';
import {
  bamboo,
  bridge,
  clouds,
  flag,
  grass,
  house,
  lantern,
  lotus,
  mist,
  mountains,
  petals,
  pine,
  rock,
  sun,
  tent,
  torch,
  tree,
  wall,
  water,
} from './parts';
import { type Place, type Standing, stand, type View } from './view';

/**
 * Builds the shared backdrop and lets the caller fill in the land. The callback gets the light,
 * the horizon in pixels and the running dice; what it returns is painted last, over everything
 * else. A ground string replaces the default earth, its haze strip and its spots.
 */
function outside(view: View, land: (light: Light, y: number, next: () => number) => string, ground?: string): string {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const light: Light = lights[view.light];
  // One sequence feeds the spots, the stars, the sun and then the callback. An added or removed
  // draw therefore shifts everything after it. Night and spirit spend 240 draws on stars, so the
  // same seed puts their sun elsewhere than by day.
  const next = dice(seed);
  const y = h * horizon;
  // Only the sun's radius uses this. A view of 1600 by 900 gives min(1600, 1080) / 900 = 1.2 and a
  // radius of 67.2; the floor of 0.55 keeps the sun visible in small pictures.
  const scale = Math.max(0.55, Math.min(w, h * 1.2) / 900);
  const spots = range(Math.round((w * h) / 26000) + 6)
    .map(() => {
      // One draw sets both depth and size, which makes the perspective: at t = 0 a spot lies just
      // under the horizon at half size, at t = 1 it lies at the lower edge at one and a half times
      // its size.
      const t = next();
      return `<ellipse cx="${(next() * w).toFixed(0)}" cy="${(y + 14 + t * (h - y)).toFixed(0)}" rx="${((26 + next() * 60) * (0.5 + t)).toFixed(0)}" ry="${((5 + next() * 9) * (0.5 + t)).toFixed(0)}" fill="${next() < 0.5 ? tint(light.ground[2]!, -0.12) : tint(light.ground[0]!, 0.12)}" opacity="${(0.25 + next() * 0.3).toFixed(2)}"/>`;
    })
    .join('');
  // Later strings cover earlier ones, so this order is the depth of the picture: sky, stars, sun,
  // clouds, far range, near range, ground, land. The near range reaches below the horizon, and the
  // ground hides its foot.
  return [
    `<rect width="${w}" height="${h}" fill="${down(...light.sky, light.sky.at(-1)!, light.sky.at(-1)!)}"/>`,
    view.light === 'night' || view.light === 'spirit'
      ? range(60)
          .map(() =>
            circle(
              next() * w,
              next() * y * 0.8,
              0.8 + next() * 2,
              '#ffffff',
              `opacity="${(0.4 + next() * 0.6).toFixed(2)}"`,
            ),
          )
          .join('')
      : '',
    sun(w * (0.3 + next() * 0.4), y * 0.5, 56 * scale, light.sun),
    clouds(w, y * 0.12, y * 0.4, Math.round(w / 190), seed, light.sun, 0.55),
    mountains(w, y * 0.96, y * 0.62, light.far, light.haze, seed + 1),
    mist(w, y * 0.66, y * 0.3, light.haze),
    mountains(w, y + 4, y * 0.36, light.near, light.haze, seed + 2),
    mist(w, y * 0.86, y * 0.2, light.haze),
    ground ??
      `<rect x="0" y="${y}" width="${w}" height="${h - y}" fill="${down(...light.ground)}"/><rect x="0" y="${y}" width="${w}" height="${h * 0.04}" fill="${down(`${light.haze}cc`, `${light.haze}00`)}"/>${spots}`,
    land(light, y, next),
  ].join('');
}

/**
 * Lays a dark blue veil over the finished picture at night. It has to come after the body, as it
 * darkens only what is painted before it; the other lights pass through unchanged.
 */
const dim = (view: View, body: string) =>
  view.light === 'night'
    ? `${body}<rect width="${view.width}" height="${view.height}" fill="#1a2250" opacity=".26"/>`
    : body;

const greens = (light: LightName) =>
  ({
    autumn: '#e0913c',
    snow: '#dfeaf2',
    dusk: '#8f7a4c',
    fire: '#6b4038',
    spirit: '#a67ad8',
    night: '#4a7a6a',
    dawn: '#8aa05a',
    day: '#7fae54',
  })[light];

/** Trees and stones along the horizon and in the corners, the middle left free. */
function edges(view: View, y: number, next: () => number): string {
  const { width: w, height: h, light } = view;
  // Follows the height within limits: 1300 gives 1, anything under 650 stays at 0.5 and anything
  // over 1625 at 1.25.
  const scale = Math.max(0.5, Math.min(1.25, h / 1300));
  const leaf = greens(light);
  // Each plant gets its own slot of 120 and wanders only inside it, so the row has no large holes:
  // number 2 stands between 240 and 360.
  const back = range(Math.round(w / 120)).map((i) => {
    const x = (i + next()) * 120;
    const s = (0.34 + next() * 0.2) * scale;
    return at(x, y + 8 + next() * 8, next() < 0.5 ? pine(s, mix('#4f8a5c', leaf, 0.4), i) : tree(s, leaf, i));
  });
  // Pairs of a share of the width and a share of the depth below the horizon. They are fixed, not
  // drawn, so that big plants stay at the sides.
  const front = [
    [0.03, 0.2],
    [0.97, 0.26],
    [0.0, 0.66],
    [1.0, 0.72],
  ].map(([x, t], i) => {
    // Nearer means larger: a depth of 0.2 gives 1.06 times the scale, 0.72 gives about 1.48.
    const s = (0.9 + t! * 0.8) * scale;
    return at(w * x!, y + (h - y) * t!, i % 2 ? tree(s, leaf, i + 5) : pine(s, mix('#4f8a5c', leaf, 0.4), i + 3));
  });
  // The first draw picks the side, the second a place in the outer fifth of it, which keeps the
  // middle clear.
  const stones = range(4).map((i) =>
    at(
      next() < 0.5 ? next() * w * 0.2 : w - next() * w * 0.2,
      y + (h - y) * (0.1 + next() * 0.8),
      rock((0.4 + next() * 0.4) * scale, '#9a9086', i),
    ),
  );
  // Uses the view's seed and not the shared dice, so a change in the number of tufts leaves the
  // plants and stones where they are.
  const tufts = grass(w, y + 24, h - y - 40, Math.round((w * (h - y)) / 16000), mix(leaf, '#4a5a2c', 0.4), view.seed);
  return back.join('') + tufts + stones.join('') + front.join('');
}

export const plain: Place = (view) =>
  dim(
    view,
    outside(view, (_, y, next) => edges(view, y, next)),
  );

export const forest: Place = (view) =>
  dim(
    view,
    outside(view, (_, y, next) => {
      const { width: w, height: h } = view;
      // Three rows from back to front, each 12 lower, larger (0.55, 0.67, 0.79) and with less of
      // the dark green mixed in. The order matters, since the nearer row has to overlap the one
      // behind.
      const rows = range(3)
        .map((r) =>
          range(Math.round(w / 90))
            .map((i) =>
              at(
                (i + next()) * 90,
                y + r * 12,
                tree(
                  (0.55 + r * 0.12) * Math.max(0.6, h / 1400),
                  mix(greens(view.light), '#2f5a3c', 0.3 - r * 0.1),
                  i + r * 9,
                ),
              ),
            )
            .join(''),
        )
        .join('');
      // The bamboo comes last because it stands nearest, with its feet almost on the lower edge.
      return (
        rows +
        edges(view, y, next) +
        at(w * 0.1, h * 0.97, bamboo(h / 1100, 3)) +
        at(w * 0.93, h * 0.99, bamboo(h / 1000, 8))
      );
    }),
  );

export const camp: Place = (view) =>
  dim(
    view,
    outside(view, (_, y, next) => {
      const { width: w, height: h } = view;
      const s = Math.max(0.45, h / 1500);
      const colours = ['#c8402f', '#3f7fb5', '#3f9c7f'];
      // Drawn once for the whole camp, so that tents and flags match. It is the only draw this
      // place takes from the shared dice.
      const colour = choose(colours, next());
      const far = range(Math.round(w / 110))
        .map((i) => at((i + 0.4) * 110, y + 12 + (i % 2) * 12, tent(colour, (0.5 + (i % 2) * 0.14) * s * 1.3)))
        .join('');
      // Stakes are 14 wide and stand 22 apart, with every other one 4 taller. Rounding up carries
      // the fence to the right edge. It is painted after the tents and hides their feet.
      const fence = range(Math.ceil(w / 22))
        .map(
          (i) =>
            `<path d="M${i * 22} ${y + 44} V${y + 16 - (i % 2) * 4} l7 -9 l7 9 V${y + 44}z" fill="${woodDown}" ${line(2.6)}/>`,
        )
        .join('');
      // The scale goes into the flag as a pole height, not as a size, so the pole grows with the
      // picture while the cloth keeps its dimensions.
      return `${far}${fence}${[0.06, 0.94].map((x, i) => at(w * x, y + (h - y) * (0.18 + i * 0.05), flag(colour, '', 170 * s * 1.5))).join('')}${[0.1, 0.9].map((x) => at(w * x, y + (h - y) * 0.6, torch(1.3 * s))).join('')}${grass(w, y + 60, h - y - 80, 26, '#8a7a44', view.seed)}`;
    }),
  );

export const city: Place = (view) =>
  dim(
    view,
    outside(view, (_, y, next) => {
      const { width: w, height: h } = view;
      const s = Math.max(0.45, h / 1400);
      const roofs = ['#a8392a', '#2f6e62', '#3a6ea5', '#8a5a34'];
      // The slots shrink with the scale, so low pictures hold more houses: at 1600 by 900 a slot
      // is about 96 wide, which makes 17 houses. Floors come from rounding down, so a draw of 0.7
      // gives 1 + 2 = 3.
      const homes = range(Math.round(w / (150 * s)))
        .map((i) =>
          at(
            (i + 0.5) * 150 * s,
            y + 10,
            house({
              width: 100 + next() * 40,
              floors: 1 + Math.floor(next() * 3),
              storey: 44,
              roof: choose(roofs, next()),
            }),
            0.72 * s,
          ),
        )
        .join('');
      // The wall is 80 wider than the view, which puts both of its ends out of sight, and it
      // covers the feet of the houses. The edges get a horizon 40 lower so that their plants stand
      // in front of it.
      return `${homes}${at(w / 2, y + 34, wall(w + 80, 54 * s + 20, '#b5a58c', true))}${edges(view, y + 40, next)}`;
    }),
  );

export const river: Place = (view) => {
  const { width: w, height: h, horizon = 0.42 } = view;
  // Must agree with the horizon in outside(), default included, because the water is built here
  // before outside() works out its own. Otherwise the river would not meet the foot of the
  // mountains.
  const y = h * horizon;
  // Water takes the place of the earth. Its shape goes 10 beyond the view at the left, right and
  // bottom, so the inked outline shows only along the horizon.
  return dim(
    view,
    outside(
      view,
      () => {
        const s = Math.max(0.5, h / 1400);
        // The second boat lies lower and is nearly twice as large, 1.1 against 0.6 times the
        // scale, and so looks closer.
        const boats = [0.24, 0.7]
          .map((x, i) =>
            at(
              w * x,
              y + (h - y) * (0.16 + i * 0.2),
              `<path d="M-70 -14 Q0 0 74 -22 L52 10 H-52z" fill="${woodDown}" ${line(4)}/><path d="M0 -8 V-120" ${line(7)}/><path d="M6 -116 Q56 -84 10 -24z" fill="${down('#fff6dc', '#e8cf9a')}" ${line(4)}/><path d="M-6 -100 Q-44 -70 -8 -24z" fill="${down('#fff6dc', '#e8cf9a')}" ${line(4)}/>`,
              (0.6 + i * 0.5) * s,
            ),
          )
          .join('');
        const banks = [
          [0.0, 0.6],
          [1.0, 0.86],
        ].map(([x, t], i) => at(w * x!, y + (h - y) * t!, rock(1.7 * s, '#9a9086', i)));
        return boats + banks.join('') + at(w * 0.95, h * 0.99, bamboo(s * 1.1, 4));
      },
      water(
        `M-10 ${y} H${w + 10} V${h + 10} H-10z`,
        mix('#4f9fc0', lights[view.light].near, 0.3),
        view.seed,
        w,
        y,
        h - y,
      ),
    ),
  );
};

export const mountain: Place = (view) =>
  dim(
    view,
    outside(view, (light, y, next) => {
      const { width: w, height: h } = view;
      const s = Math.max(0.5, h / 1300);
      // A third range rises below the horizon, and the slope is painted over its foot. The slope's
      // edge runs from 0.3 of the depth at the sides to 0.26 in the middle, so the house at 0.29
      // and the pine at 0.34 stand on it. Seed plus 9 keeps these peaks different from the two
      // ranges behind.
      return `${mountains(w, y + (h - y) * 0.3, (h - y) * 0.5, mix(light.near, '#3f4a44', 0.2), light.haze, view.seed + 9)}${mist(w, y + (h - y) * 0.12, (h - y) * 0.24, light.haze)}<path d="M0 ${y + (h - y) * 0.3} Q${w / 2} ${y + (h - y) * 0.22} ${w} ${y + (h - y) * 0.3} V${h} H0z" fill="${down(...light.ground)}" ${line(4)}/>${at(w * 0.16, y + (h - y) * 0.29, house({ width: 110, floors: 3, storey: 44, roof: '#2f6e62', taper: 20 }), s * 0.8)}${at(w * 0.86, y + (h - y) * 0.34, pine(1.5 * s, '#4f8a5c', 3))}${edges(view, y + (h - y) * 0.34, next)}`;
    }),
  );

/**
 * Does not go through outside(), as clouds take the place of the ground; sky, sun and horizon are
 * worked out here instead.
 */
export const heaven: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const next = dice(seed);
  const light: Light = lights[view.light];
  const y = h * horizon;
  const s = Math.max(0.5, h / 1300);
  // Spreads clouds evenly from 90 left of the view, each nudged by the dice. All banks share that
  // dice, so their order in the picture also decides their shapes.
  const bank = (top: number, count: number, size: number, colour: string) =>
    range(count)
      .map((i) =>
        at(
          (i / count) * (w + 120) - 90 + next() * 40,
          top + next() * 26,
          cloud(colour, tint(colour, -0.09), 1.8),
          size * (0.85 + next() * 0.4),
        ),
      )
      .join('');
  // The halls come before the cloud banks, which hide their feet. The six lower banks spread with
  // the square of their number, at 70, 96, 174, 304, 486 and 720 times the scale below the
  // horizon, and their clouds grow as they come nearer.
  return dim(
    view,
    [
      `<rect width="${w}" height="${h}" fill="${down(...light.sky, light.haze)}"/>`,
      sun(w / 2, y * 0.55, 84 * s, light.sun),
      fade(
        0.35,
        `<g transform="translate(${w / 2} ${y * 0.55})">${range(16)
          .map(
            (i) =>
              `<path d="M0 0 L${h} ${-h * 0.05} V${h * 0.05}z" transform="rotate(${i * 22.5})" fill="${light.sun}"/>`,
          )
          .join('')}</g>`,
      ),
      mountains(w, y, y * 0.5, light.far, light.haze, seed),
      at(
        w / 2,
        y + 20 * s,
        house({ width: 300, floors: 3, storey: 66, roof: '#c98a2c', wall: '#fff6e0', taper: 70 }),
        s * 0.95,
      ),
      [-1, 1]
        .map((d) =>
          at(
            w / 2 + d * w * 0.37,
            y + 40 * s,
            house({ width: 120, floors: 2, storey: 50, roof: '#3a8f8a', wall: '#fff6e0' }),
            s * 0.8,
          ),
        )
        .join(''),
      bank(y + 6, 9, 1.9 * s, '#ffffff'),
      `<rect x="0" y="${y + 90 * s}" width="${w}" height="${h}" fill="${down('#ffffff', mix('#ffffff', light.haze, 0.6), light.haze)}"/>`,
      range(6)
        .map((r) => fade(0.9, bank(y + (70 + r * r * 26) * s, 6, (2.2 + r * 0.6) * s, r % 2 ? '#fff9ec' : '#ffffff')))
        .join(''),
      petals(w, 0, h, 24, '#ffd0dc', seed),
    ].join(''),
  );
};

/** A street between stalls, under lanterns. */
export const market: Place = (view) => {
  const { width: w, height: h, horizon = 0.42 } = view;
  const y = h * horizon;
  const s = Math.max(0.5, h / 1280);
  // Narrows from 96 percent of the width at the lower edge to 28 percent at the top, which gives
  // the street its depth.
  const street = `<path d="M${w * 0.36} ${y + 24 * s} H${w * 0.64} L${w * 0.98} ${h} H${w * 0.02}z" fill="${down('#e3d2ad', '#d3b988', '#b8935f')}" ${line(3, '#8a6a44')}/>`;
  const tones = ['red', 'jade', 'blue', 'gold'] as const;
  // Each step sets a pair that moves outwards along the street, from 0.16 and 0.84 to just past
  // both edges. Adding the side to the tone index gives facing stalls different colours, red and
  // jade in the first pair.
  const stalls = range(4).flatMap((i): Standing[] =>
    [0.16 - i * 0.055, 0.84 + i * 0.055].map((x, side) => [
      x,
      0.05 + i * 0.13,
      stall(tones[(i + side) % 4], i + side),
      0.9,
    ]),
  );
  const strings = range(Math.ceil(w / 130))
    .map((i) => at(i * 130 + 40, 20, lantern(1.1 * s)))
    .join('');
  // The city is already complete with its night veil here, so street, stalls and lanterns stay at
  // full brightness on top of it.
  return `${city(view)}${street}${stand(view, stalls)}${strings}`;
};

/** A ring of sand before full stands. */
export const arena: Place = (view) => {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const y = h * horizon;
  const s = Math.max(0.45, h / 1280);
  const next = dice(seed);
  // The flags read the first five of these by position, so the list must not get shorter than
  // that.
  const coats = ['#c8402f', '#3f7fb5', '#3f9c7f', '#e9b949', '#8a5cc0', '#f3e2bd'];
  const tiers = range(4)
    .map((r) => {
      // Row 0 is the highest, 166 times the scale above the horizon, and row 3 the lowest at 34.
      // Painting downwards lets each row overlap the board of the one above.
      const top = y - (3 - r) * 44 * s - 34 * s;
      const people = range(Math.ceil(w / (34 * s)))
        .map((i) => {
          const colour = choose(coats, next());
          // Odd rows are shifted by half a seat, so that heads show between those in front.
          const x = (i + (r % 2) / 2) * 34 * s;
          return at(
            x,
            top,
            `<path d="M-13 22 Q-12 2 0 2 Q12 2 13 22z" fill="${colour}" ${line(3)}/>${circle(0, -6, 9.5, '#f4cfae', line(3))}<path d="M-9 -8 q9 -12 18 0z" fill="#2a1e1c"/>`,
            s,
          );
        })
        .join('');
      return `${people}<rect x="-4" y="${top + 18 * s}" width="${w + 8}" height="${40 * s}" fill="${down('#d8c9ae', '#a08c6e')}" ${line(3.6)}/>`;
    })
    .join('');
  // The dragon is 340 across and set back by 170 both ways to centre it, then flattened to 0.62 so
  // that it lies on the sand like the ring.
  const ring = `<ellipse cx="${w / 2}" cy="${y + (h - y) * 0.46}" rx="${w * 0.62}" ry="${(h - y) * 0.4}" fill="${down('#f0d9a4', '#dcb878')}" ${line(5, '#8a6a44')}/><ellipse cx="${w / 2}" cy="${y + (h - y) * 0.46}" rx="${w * 0.55}" ry="${(h - y) * 0.35}" fill="none" ${line(5, '#c8402f')} opacity=".55"/>${at(w / 2, y + (h - y) * 0.46, `<g transform="scale(1 .62)" opacity=".16">${at(-170, -170, solid('double-dragon', 340, '#8a3a1c', '#8a3a1c'))}</g>`, s)}`;
  return dim(
    view,
    outside(view, () => {
      const flags = range(5)
        .map((i) => at(w * (0.02 + i * 0.22), y - 190 * s, flag(coats[i]!, '', 110), s))
        .join('');
      const stands: Standing[] = [
        [0.09, 0.1, drum],
        [0.91, 0.1, drum],
        [0.3, 0.02, stoneLion, 0.8],
        [0.7, 0.02, `<g transform="scale(-1 1)">${stoneLion}</g>`, 0.8],
      ];
      // This sheet of sand covers the ground from outside(). It starts 4 times the scale above the
      // foot of the lowest board, which leaves no gap between them.
      return `${flags}${tiers}<rect x="0" y="${y + 20 * s}" width="${w}" height="${h}" fill="${down('#c9a870', '#a9854f')}"/>${ring}${stand(view, stands)}`;
    }),
  );
};

/** Water, a bridge and trees in blossom. */
export const garden: Place = (view) =>
  dim(
    view,
    outside(view, (_, y, next) => {
      const { width: w, height: h, seed } = view;
      const s = Math.max(0.45, h / 1280);
      // A closed outline that ends where it begins, between about 4 and 42 percent of the depth.
      // The same string both fills the pond and clips its waves.
      const pond = `M${w * 0.1} ${y + (h - y) * 0.14} Q${w * 0.5} ${y + (h - y) * 0.04} ${w * 0.92} ${y + (h - y) * 0.15} Q${w * 1.05} ${y + (h - y) * 0.3} ${w * 0.7} ${y + (h - y) * 0.36} Q${w * 0.3} ${y + (h - y) * 0.42} ${w * 0.06} ${y + (h - y) * 0.3} Q${w * 0.01} ${y + (h - y) * 0.2} ${w * 0.1} ${y + (h - y) * 0.14}z`;
      const blossom = ['#f29ab0', '#ffc0d0', '#f0a04c'];
      // The six lotuses step evenly to the right while (i * 7) % 5 runs 0, 2, 4, 1, 3, 0, so they
      // look scattered without using the dice.
      const things: Standing[] = [
        [0.5, 0.02, house({ width: 130, floors: 1, storey: 54, roof: '#2f6e62' }), 1.1],
        [0.14, 0.05, tree(1.5, blossom[0], 2)],
        [0.86, 0.06, tree(1.6, blossom[1], 6)],
        [0.02, 0.4, tree(1.5, blossom[2], 4)],
        [1, 0.44, bamboo(1.1, 5)],
        [0.2, 0.36, rock(0.9, '#9a9086', 3)],
        [0.76, 0.37, rock(0.7, '#9a9086', 5)],
        ...range(6).map((i): Standing => [0.22 + i * 0.1, 0.2 + ((i * 7) % 5) * 0.025, lotus(0.8)]),
      ];
      return `${water(pond, '#5fb0c8', seed, w, y, h - y)}${at(w * 0.52, y + (h - y) * 0.2, bridge(260), s)}${stand(view, things)}${petals(w, y * 0.5, h - y * 0.6, 26, '#ffc0d0', Math.floor(next() * 99))}`;
    }),
  );

/** Fields in strips on both sides of a road. */
export const farm: Place = (view) =>
  dim(
    view,
    outside(view, (light, y, next) => {
      const { width: w, height: h } = view;
      const crops = ['#e6c45c', '#8fbf5a', '#c9ac6a', '#6fa552', '#e0b04a', '#a3c968'];
      // Width of one strip at the horizon and at the lower edge. The difference makes the fields
      // fan out towards the viewer.
      const [far, near] = [w * 0.07, w * 0.3];
      const strips = [-1, 1].flatMap((side) =>
        range(7).map((i) => {
          // Counting starts at 1 and leaves the road free between the sides: 14 percent of the
          // width at the horizon, 60 at the bottom. The seventh strip ends at 8 * 0.07 = 0.56 from
          // the centre, past the edge of the view.
          const [a, b] = [i + 1, i + 2].map((n) => [w / 2 + side * n * far, w / 2 + side * n * near] as const);
          const shape = `<path d="M${a![0]} ${y + 12} H${b![0]} L${b![1]} ${h} H${a![1]}z"/>`;
          // The left side takes the even crops and the right side the odd ones, so neighbours
          // differ and the two sides share no colour.
          const colour = mix(crops[(i * 2 + (side > 0 ? 1 : 0)) % 6]!, light.haze, 0.12);
          const rows = range(3).map((r) => {
            const share = (r + 0.5) / 3;
            return `M${a![0] + (b![0] - a![0]) * share} ${y + 14} L${a![1] + (b![1] - a![1]) * share} ${h}`;
          });
          return `<g fill="${down(tint(colour, 0.12), colour, tint(colour, -0.1))}" ${line(3.4, tint(colour, -0.4))}>${shape}</g><path d="${rows.join('')}" stroke="${tint(colour, -0.28)}" stroke-width="7" stroke-dasharray="12 13" opacity=".5"/>`;
        }),
      );
      const tufts = grass(w, y + 60, h - y - 80, 40, tint(crops[3]!, -0.2), Math.floor(next() * 99));
      const things: Standing[] = [
        [0.2, 0.04, house({ width: 130, floors: 1, storey: 50, roof: '#8a5a34' }), 1.1],
        [0.8, 0.04, house({ width: 100, floors: 1, storey: 46, roof: '#a8792f' }), 1.1],
        [0.97, 0.08, tree(1.2, '#7fae54', 3)],
        [0.03, 0.1, tree(1.3, '#8fbf5a', 5)],
      ];
      return strips.join('') + tufts + stand(view, things);
    }),
  );
