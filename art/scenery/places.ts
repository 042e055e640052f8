// Backgrounds of any size: a place in a light. The foot of what stands there lies on the horizon line.

import { solid } from '../glyphs';
import { circle, cloud, goldDown, star, woodDown } from '../kit/shapes';
import { across, at, choose, dice, down, fade, glow, hash, line, mix, tint } from '../svg';
import {
  bamboo,
  clouds,
  flag,
  grass,
  house,
  lantern,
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

export interface Light {
  sky: readonly string[];
  sun: string;
  far: string;
  near: string;
  haze: string;
  ground: readonly string[];
}
export const lights = {
  day: {
    sky: ['#5fa9d4', '#a9d6e0', '#f6e7bd'],
    sun: '#fff6d0',
    far: '#8fb3b8',
    near: '#6f9f8c',
    haze: '#eee8c8',
    ground: ['#b9c98a', '#cdb87c', '#b8925a'],
  },
  dawn: {
    sky: ['#6f7fb8', '#e8a0a0', '#ffd9a0'],
    sun: '#fff0c0',
    far: '#8a86ae',
    near: '#6f6a92',
    haze: '#f6cfae',
    ground: ['#c2a878', '#b0905f', '#8a6a44'],
  },
  dusk: {
    sky: ['#4f4a7a', '#c0667a', '#f6a35e'],
    sun: '#ffdf9a',
    far: '#7a5f88',
    near: '#5a4a72',
    haze: '#e8a884',
    ground: ['#a8845e', '#8f6a4a', '#6b4a38'],
  },
  night: {
    sky: ['#141b3c', '#2c3a6e', '#5a6aa0'],
    sun: '#f0f4ff',
    far: '#3a4a7c',
    near: '#2a365f',
    haze: '#6a7ab0',
    ground: ['#4a5a70', '#3c485e', '#2a3348'],
  },
  autumn: {
    sky: ['#7fa9bd', '#e0d5b0', '#f3c98a'],
    sun: '#fff0c0',
    far: '#a89a92',
    near: '#b8844f',
    haze: '#f0d9ae',
    ground: ['#cfa85e', '#b98a4a', '#8f6436'],
  },
  snow: {
    sky: ['#7f9fc4', '#c0d5e6', '#f0f4f6'],
    sun: '#ffffff',
    far: '#a9bccf',
    near: '#8aa3bc',
    haze: '#eef4f8',
    ground: ['#f4f8fb', '#dbe6ef', '#b8c9da'],
  },
  fire: {
    sky: ['#2a1420', '#7a2420', '#e0642a'],
    sun: '#ffb04a',
    far: '#5a2430',
    near: '#3f1a24',
    haze: '#c0482a',
    ground: ['#6b3a2e', '#4f2a24', '#331a18'],
  },
  spirit: {
    sky: ['#2c1f5a', '#6a4ab0', '#c89ae8'],
    sun: '#f6e0ff',
    far: '#6a4fa0',
    near: '#4f3a86',
    haze: '#b08ae0',
    ground: ['#6f5a9a', '#54427c', '#382c5a'],
  },
} as const satisfies Record<string, Light>;
export type LightName = keyof typeof lights;

const placeNames = [
  'plain',
  'camp',
  'city',
  'forest',
  'river',
  'mountain',
  'heaven',
  'hall',
  'cave',
  'treasure',
  'forge',
  'market',
] as const;
export type PlaceName = (typeof placeNames)[number];

export interface View {
  width: number;
  height: number;
  /** Share of the height at which the ground begins. */
  horizon?: number;
  light: LightName;
  seed: number;
}

const range = (count: number) => Array.from({ length: count }, (_, i) => i);

function outside(view: View, land: (light: Light, y: number, next: () => number) => string, ground?: string): string {
  const { width: w, height: h, horizon = 0.42, seed } = view;
  const light: Light = lights[view.light];
  const next = dice(seed);
  const y = h * horizon;
  const scale = Math.max(0.55, Math.min(w, h * 1.2) / 900);
  const spots = range(Math.round((w * h) / 26000) + 6)
    .map(() => {
      const t = next();
      return `<ellipse cx="${(next() * w).toFixed(0)}" cy="${(y + 14 + t * (h - y)).toFixed(0)}" rx="${((26 + next() * 60) * (0.5 + t)).toFixed(0)}" ry="${((5 + next() * 9) * (0.5 + t)).toFixed(0)}" fill="${next() < 0.5 ? tint(light.ground[2]!, -0.12) : tint(light.ground[0]!, 0.12)}" opacity="${(0.25 + next() * 0.3).toFixed(2)}"/>`;
    })
    .join('');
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
  const scale = Math.max(0.5, Math.min(1.25, h / 1300));
  const leaf = greens(light);
  const back = range(Math.round(w / 120)).map((i) => {
    const x = (i + next()) * 120;
    const s = (0.34 + next() * 0.2) * scale;
    return at(x, y + 8 + next() * 8, next() < 0.5 ? pine(s, mix('#4f8a5c', leaf, 0.4), i) : tree(s, leaf, i));
  });
  const front = [
    [0.03, 0.2],
    [0.97, 0.26],
    [0.0, 0.66],
    [1.0, 0.72],
  ].map(([x, t], i) => {
    const s = (0.9 + t! * 0.8) * scale;
    return at(w * x!, y + (h - y) * t!, i % 2 ? tree(s, leaf, i + 5) : pine(s, mix('#4f8a5c', leaf, 0.4), i + 3));
  });
  const stones = range(4).map((i) =>
    at(
      next() < 0.5 ? next() * w * 0.2 : w - next() * w * 0.2,
      y + (h - y) * (0.1 + next() * 0.8),
      rock((0.4 + next() * 0.4) * scale, '#9a9086', i),
    ),
  );
  const tufts = grass(w, y + 24, h - y - 40, Math.round((w * (h - y)) / 16000), mix(leaf, '#4a5a2c', 0.4), view.seed);
  return back.join('') + tufts + stones.join('') + front.join('');
}

const red = ['#e0614a', '#b93424', '#6e1a10'] as const;
const halls = [
  {
    banner: '#35598f',
    column: red,
    wall: ['#3b1a14', '#7a3322', '#9a4a2c'],
    carpet: ['#8b2113', '#c8402f', '#d9523c'],
    floor: ['#8f5236', '#b5744a', '#d39a62'],
  },
  {
    banner: '#b93424',
    column: ['#4fae8c', '#2f7a5e', '#174535'],
    wall: ['#12302a', '#245a4c', '#3f8570'],
    carpet: ['#1d5a48', '#2f8a6c', '#45a684'],
    floor: ['#8a8070', '#b5a994', '#d8ccb4'],
  },
  {
    banner: '#d89a26',
    column: ['#6f8fd0', '#3f5ca0', '#20305c'],
    wall: ['#161f42', '#2b3c74', '#4a62a4'],
    carpet: ['#24407c', '#3a62b0', '#5580cc'],
    floor: ['#6f7488', '#969cb2', '#bcc2d4'],
  },
  {
    banner: '#2f6e62',
    column: ['#f3cf72', '#c98f2c', '#7c4f14'],
    wall: ['#4a2a14', '#8a5a26', '#b9853c'],
    carpet: ['#8b2113', '#c8402f', '#d9523c'],
    floor: ['#a8764a', '#c99a66', '#e4c08c'],
  },
  {
    banner: '#e0a02a',
    column: ['#a882d8', '#6f4aa8', '#3a2262'],
    wall: ['#221238', '#452a6c', '#6a479a'],
    carpet: ['#4a2a80', '#6f48b0', '#8f66cc'],
    floor: ['#75688c', '#9a8cb4', '#beb2d2'],
  },
] as const;

const places: Record<PlaceName, (view: View) => string> = {
  plain: (view) =>
    dim(
      view,
      outside(view, (_, y, next) => edges(view, y, next)),
    ),
  forest: (view) =>
    dim(
      view,
      outside(view, (_, y, next) => {
        const { width: w, height: h } = view;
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
        return (
          rows +
          edges(view, y, next) +
          at(w * 0.1, h * 0.97, bamboo(h / 1100, 3)) +
          at(w * 0.93, h * 0.99, bamboo(h / 1000, 8))
        );
      }),
    ),
  camp: (view) =>
    dim(
      view,
      outside(view, (_, y, next) => {
        const { width: w, height: h } = view;
        const s = Math.max(0.45, h / 1500);
        const colours = ['#c8402f', '#3f7fb5', '#3f9c7f'];
        const colour = choose(colours, next());
        const far = range(Math.round(w / 110))
          .map((i) => at((i + 0.4) * 110, y + 12 + (i % 2) * 12, tent(colour, (0.5 + (i % 2) * 0.14) * s * 1.3)))
          .join('');
        const fence = range(Math.ceil(w / 22))
          .map(
            (i) =>
              `<path d="M${i * 22} ${y + 44} V${y + 16 - (i % 2) * 4} l7 -9 l7 9 V${y + 44}z" fill="${woodDown}" ${line(2.6)}/>`,
          )
          .join('');
        return `${far}${fence}${[0.06, 0.94].map((x, i) => at(w * x, y + (h - y) * (0.18 + i * 0.05), flag(colour, '', 170 * s * 1.5))).join('')}${[0.1, 0.9].map((x) => at(w * x, y + (h - y) * 0.6, torch(1.3 * s))).join('')}${grass(w, y + 60, h - y - 80, 26, '#8a7a44', view.seed)}`;
      }),
    ),
  city: (view) =>
    dim(
      view,
      outside(view, (_, y, next) => {
        const { width: w, height: h } = view;
        const s = Math.max(0.45, h / 1400);
        const roofs = ['#a8392a', '#2f6e62', '#3a6ea5', '#8a5a34'];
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
        return `${homes}${at(w / 2, y + 34, wall(w + 80, 54 * s + 20, '#b5a58c', true))}${edges(view, y + 40, next)}`;
      }),
    ),
  river: (view) => {
    const { width: w, height: h, horizon = 0.42 } = view;
    const y = h * horizon;
    return dim(
      view,
      outside(
        view,
        () => {
          const s = Math.max(0.5, h / 1400);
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
  },
  mountain: (view) =>
    dim(
      view,
      outside(view, (light, y, next) => {
        const { width: w, height: h } = view;
        const s = Math.max(0.5, h / 1300);
        return `${mountains(w, y + (h - y) * 0.3, (h - y) * 0.5, mix(light.near, '#3f4a44', 0.2), light.haze, view.seed + 9)}${mist(w, y + (h - y) * 0.12, (h - y) * 0.24, light.haze)}<path d="M0 ${y + (h - y) * 0.3} Q${w / 2} ${y + (h - y) * 0.22} ${w} ${y + (h - y) * 0.3} V${h} H0z" fill="${down(...light.ground)}" ${line(4)}/>${at(w * 0.16, y + (h - y) * 0.29, house({ width: 110, floors: 3, storey: 44, roof: '#2f6e62', taper: 20 }), s * 0.8)}${at(w * 0.86, y + (h - y) * 0.34, pine(1.5 * s, '#4f8a5c', 3))}${edges(view, y + (h - y) * 0.34, next)}`;
      }),
    ),
  heaven: (view) => {
    const { width: w, height: h, horizon = 0.42, seed } = view;
    const next = dice(seed);
    const light: Light = lights[view.light];
    const y = h * horizon;
    const s = Math.max(0.5, h / 1300);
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
  },
  hall: (view) => {
    const { width: w, height: h, horizon = 0.42, seed } = view;
    const y = h * horizon;
    const s = Math.max(0.45, h / 1280);
    const next = dice(seed);
    const look = choose(halls, next());
    const { banner } = look;
    const columns = [0.06, 0.24, 0.76, 0.94]
      .map((x, i) => {
        const wide = (i % 3 ? 34 : 46) * s;
        return `<rect x="${w * x - wide / 2}" y="0" width="${wide}" height="${y + (i % 3 ? 10 : 50) * s}" fill="${across(...look.column)}" ${line(4)}/><rect x="${w * x - wide * 0.7}" y="${y + (i % 3 ? -6 : 34) * s}" width="${wide * 1.4}" height="${22 * s}" rx="5" fill="${down('#e9dfcf', '#9a8a74')}" ${line(4)}/><path d="M${w * x - wide / 2} ${70 * s} h${wide} v${14 * s} h${-wide}z M${w * x - wide / 2} ${y * 0.72} h${wide} v${10 * s} h${-wide}z" fill="${goldDown}" ${line(3)}/>`;
      })
      .join('');
    const floor =
      range(9)
        .map((i) => {
          const t = (i / 9) ** 1.8;
          return `<path d="M0 ${y + t * (h - y)} H${w}" ${line(2.4, '#8a5236')} opacity=".6"/>`;
        })
        .join('') +
      range(15)
        .map(
          (i) =>
            `<path d="M${w / 2 + (i - 7) * w * 0.075} ${y} L${w / 2 + (i - 7) * w * 0.3} ${h}" ${line(2.4, '#8a5236')} opacity=".6"/>`,
        )
        .join('');
    return [
      `<rect width="${w}" height="${y}" fill="${down(...look.wall)}"/>`,
      range(Math.ceil(w / 70))
        .map(
          (i) =>
            `<rect x="${i * 70 + 8}" y="${y * 0.2}" width="54" height="${y * 0.66}" rx="3" fill="${down('#ffd98a', '#e8a04a')}" opacity=".5" ${line(3, '#5d2618')}/><path d="M${i * 70 + 26} ${y * 0.2} v${y * 0.66} M${i * 70 + 44} ${y * 0.2} v${y * 0.66} M${i * 70 + 8} ${y * 0.42} h54 M${i * 70 + 8} ${y * 0.64} h54" ${line(2.4, '#5d2618')}/>`,
        )
        .join(''),
      circle(w / 2, y * 0.6, w * 0.4, glow('#ffe9a8cc', '#ffb04a00')),
      at(
        w / 2,
        y * 0.56,
        circle(0, 0, 92 * s, goldDown, line(5)) +
          circle(0, 0, 78 * s, down(tint(banner, 0.2), tint(banner, -0.3)), line(3)) +
          at(
            -52 * s,
            -52 * s,
            solid(choose(['dragon-head', 'tiger-head', 'double-dragon', 'swords-emblem'], next()), 104 * s, '#f3c24a'),
          ),
      ),
      [0.15, 0.85]
        .map((x) =>
          at(
            w * x,
            0,
            `<path d="M${-38 * s} 0 H${38 * s} V${y * 0.7} L0 ${y * 0.62} L${-38 * s} ${y * 0.7}z" fill="${down(tint(banner, 0.1), banner, tint(banner, -0.25))}" ${line(4)}/><path d="M${-28 * s} 0 H${28 * s} V${y * 0.63} L0 ${y * 0.56} L${-28 * s} ${y * 0.63}z" fill="none" ${line(2.6, '#f3cb66')}/><path d="${star(0, y * 0.34, 20 * s, 9 * s, 4)}" fill="${goldDown}" ${line(3)}/>`,
          ),
        )
        .join(''),
      `<rect y="0" width="${w}" height="${34 * s}" fill="${woodDown}" ${line(4)}/><rect y="${34 * s}" width="${w}" height="${12 * s}" fill="${goldDown}" ${line(3)}/>`,
      `<rect y="${y}" width="${w}" height="${h - y}" fill="${down(...look.floor)}"/>${floor}`,
      `<path d="M${w * 0.4} ${y} H${w * 0.6} L${w * 0.86} ${h} H${w * 0.14}z" fill="${down(...look.carpet)}" ${line(4)}/><path d="M${w * 0.415} ${y} L${w * 0.19} ${h} M${w * 0.585} ${y} L${w * 0.81} ${h}" ${line(5, '#f3cb66')}/>`,
      `<rect y="${y}" width="${w}" height="${30 * s}" fill="${down('#2b1d1a88', '#2b1d1a00')}"/>`,
      columns,
      [0.34, 0.66].map((x) => at(w * x, 40 * s, lantern(1.5 * s))).join(''),
    ].join('');
  },
  cave: (view) => {
    const { width: w, height: h, horizon = 0.42, seed } = view;
    const next = dice(seed);
    const y = h * horizon;
    const s = Math.max(0.5, h / 1300);
    const gem = choose(['#5ec8e8', '#b07af0', '#6fe0a0', '#ff9a5a'], next());
    const spikes = (from: number, way: number, colour: string, most: number) =>
      range(Math.ceil(w / 80) + 1)
        .map((i) => {
          const x = i * 80 + next() * 30 - 20;
          const l = (0.25 + next() * 0.75) * most;
          return `<path d="M${x - 46} ${from} Q${x - 8} ${from + way * l * 0.3} ${x} ${from + way * l} Q${x + 10} ${from + way * l * 0.3} ${x + 50} ${from}z" fill="${colour}" ${line(3.6)}/>`;
        })
        .join('');
    const crystal = (x: number, foot: number, size: number) =>
      at(
        x,
        foot,
        `${circle(0, -30, 90, glow(`${gem}99`, `${gem}00`))}<path d="M-30 4 L-40 -34 L-26 -50 L-12 -30 L-8 -84 L8 -100 L20 -82 L20 -30 L34 -56 L46 -38 L34 4z" fill="${down(tint(gem, 0.6), gem, tint(gem, -0.35))}" ${line(4)}/><path d="M8 -100 V0 M-26 -50 V0 M34 -56 L30 0" ${line(2.2, '#fff')} opacity=".7"/>`,
        size,
      );
    return [
      `<rect width="${w}" height="${h}" fill="${down('#1a1626', '#3c3450', '#5a4a62')}"/>`,
      circle(w / 2, y * 0.8, w * 0.55, glow(`${tint(gem, 0.4)}cc`, `${gem}55`, `${gem}00`)),
      mountains(w, y, y * 0.6, '#4a4060', '#6a5a7c', seed),
      spikes(-4, 1, down('#2a2438', '#4a3f5c'), y * 0.7),
      `<path d="M0 ${y} Q${w / 2} ${y - 26} ${w} ${y} V${h} H0z" fill="${down('#6f6078', '#54485f', '#332b40')}" ${line(4)}/>`,
      range(18)
        .map(
          () =>
            `<ellipse cx="${next() * w}" cy="${y + 30 + next() * (h - y)}" rx="${40 + next() * 70}" ry="${7 + next() * 10}" fill="#2a2438" opacity=".35"/>`,
        )
        .join(''),
      crystal(w * 0.1, y + 46 * s, 1.2 * s),
      crystal(w * 0.9, y + 60 * s, 1.4 * s),
      crystal(w * 0.02, h * 0.86, 2 * s),
      crystal(w * 0.98, h * 0.94, 2.1 * s),
      [0.3, 0.7].map((x) => at(w * x, y + 16 * s, torch(0.9 * s))).join(''),
    ].join('');
  },
  treasure: (view) => {
    const { width: w, height: h, horizon = 0.42 } = view;
    const y = h * horizon;
    const next = dice(view.seed);
    const heap = range(Math.round(w / 15))
      .map(() => {
        const x = next() * w;
        const top = y + 20 + Math.abs(x - w / 2) * 0.12;
        return [top + next() * 90, x] as const;
      })
      .sort((a, b) => a[0] - b[0])
      .map(
        ([top, x], i) =>
          `<ellipse cx="${x}" cy="${top}" rx="26" ry="13" fill="${down('#fff0a8', '#f0b030')}" ${line(3)}/><ellipse cx="${x}" cy="${top - 1}" rx="${i % 2 ? 16 : 15}" ry="7" fill="none" ${line(2, '#a8701e')}/>`,
      )
      .join('');
    return `${places.hall(view)}<rect width="${w}" height="${h}" fill="${glow('#ffe9a066', '#5d2c0c22')}"/>${heap}${[0.12, 0.88].map((x, i) => at(w * x - 50, y + 36, solid(i ? 'locked-chest' : 'open-treasure-chest', 130, '#c98a4f'))).join('')}${[0.3, 0.7].map((x, i) => at(w * x, y + 30, solid(i ? 'cut-diamond' : 'emerald', 70, i ? '#5ec8f0' : '#5fcf9c'))).join('')}`;
  },
  forge: (view) => {
    const { width: w, height: h, horizon = 0.42 } = view;
    const y = h * horizon;
    const s = Math.max(0.5, h / 1280);
    return `${places.hall({ ...view, seed: view.seed + 3 })}<rect width="${w}" height="${h}" fill="${down('#2a1020aa', '#7a2a1455', '#ff8a3c22')}"/>${at(w / 2, y + 50 * s, `<path d="M-130 0 V-150 Q0 -250 130 -150 V0z" fill="${down('#8f8780', '#5f5851', '#453f3a')}" ${line(5)}/><path d="M-74 0 V-86 Q0 -150 74 -86 V0z" fill="${down('#fff6b0', '#ffae3c', '#e8482e')}" ${line(4.4)}/>${circle(0, -60, 190, glow('#ffcf6caa', '#ff8a3c00'))}<path d="M-130 -60 H-74 M74 -60 H130 M-120 -120 H-70 M70 -120 H120" ${line(3, '#3a3430')}/>`, s)}${at(w * 0.2, y + 96 * s, `<path d="M-56 0 h112 l-16 -24 v-20 h38 q12 -26 38 -30 v-18 h-158 v26 q22 12 30 22 v20z" fill="${down('#aab4be', '#5f6a76')}" ${line(5)}/>`, s)}${at(w * 0.72, y + 8 * s, solid('sword-brandish', 120 * s, '#cfd9e2'))}${range(
      22,
    )
      .map((i) => circle(w * (0.3 + ((i * 37) % 40) / 100), y - 130 * s + ((i * 53) % 170), 2.6, '#ffe27a'))
      .join('')}`;
  },
  market: (view) => {
    const { width: w, height: h, horizon = 0.42 } = view;
    const y = h * horizon;
    const s = Math.max(0.5, h / 1280);
    const stall = (x: number, colour: string, k: number) =>
      at(
        x,
        y + 46 * s,
        `<path d="M-90 0 V-124 M90 0 V-124" ${line(12)}/><path d="M-90 0 V-124 M90 0 V-124" ${line(6, '#a8693a')}/><rect x="-100" y="-46" width="200" height="48" rx="4" fill="${woodDown}" ${line(4.4)}/>${range(
          7,
        )
          .map((i) =>
            circle(
              -78 + i * 26,
              -54 - (i % 2) * 7,
              14,
              ['#ef6a50', '#ffc53a', '#7fbf5a', '#f08c34', '#a06ae0'][(i + k) % 5]!,
              line(3.4),
            ),
          )
          .join(
            '',
          )}<path d="M-104 -124 H104 L122 -88 H-122z" fill="${colour}" ${line(4.4)}/>${[-96, -48, 0, 48].map((a) => `<path d="M${a} -124 h24 l3 36 h-27z" fill="#fff3dc" ${line(3)}/>`).join('')}`,
        s,
      );
    return `${places.city(view)}${range(Math.ceil(w / (250 * s)))
      .map((i) => stall((i + 0.5) * 250 * s, ['#e8644a', '#4fae8c', '#5c9ed2'][i % 3]!, i))
      .join('')}${range(Math.ceil(w / 130))
      .map((i) => at(i * 130 + 40, 20, lantern(1.1 * s)))
      .join('')}`;
  },
};

export const drawPlace = (name: PlaceName, view: View): string => places[name](view);

/** A light and a place for a name that says nothing about either. */
export function anywhere(name: string): { place: PlaceName; light: LightName } {
  const next = dice(hash(name));
  return {
    place: choose(['plain', 'camp', 'city', 'forest', 'river', 'mountain', 'hall', 'heaven'], next()),
    light: choose(['day', 'dawn', 'dusk', 'autumn', 'day'], next()),
  };
}
