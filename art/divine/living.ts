// The divine weapons as they hang in the air of their hall: each moves in its own light.
import type { Weapon } from '../looks';
import { around, dot, flame, halo, hoop, type Palette, petal, rays, shard, star } from '../skeletons/effects/kit';
import {
  breathe,
  during,
  figure,
  flash,
  go,
  loop,
  type Move,
  rise,
  spin,
  still,
  swell,
  twinkle,
} from '../skeletons/effects/moves';
import type { Rig } from '../skeletons/rig';
import { at, down, fade, line, turn } from '../svg';
import { dagger } from './blades';
import { divine } from './index';
import { taiji, trigrams } from './wonders';

const ROUND = 6000;
const FAR = 232;

interface Company {
  parts: Record<string, string>;
  behind: readonly Move[];
  before?: readonly Move[];
  /** Those that move apart from each other hang there themselves. */
  weapon?: readonly Move[];
}

/** Things in a circle, each looking outwards. */
const wheel = (count: number, radius: number, thing: string) =>
  around(count, (angle) => turn(angle, at(0, -radius, thing))).join('');

/** Carried round the weapon, before it and behind it. */
const orbit = (part: string, start: number, wide: number, y: number): Move =>
  go(
    part,
    Array.from({ length: 13 }, (_, i) => {
      const angle = ((i / 12) * 2 + start) * Math.PI;
      const near = (1 + Math.sin(angle)) / 2;
      return [
        i / 12,
        { x: Math.cos(angle) * wide, y: y + Math.sin(angle) * 46, s: 0.62 + near * 0.5, a: 0.45 + near * 0.55 },
        'line',
      ];
    }),
  );

const glowing = (path: string, { core, body, edge }: Palette, width: number) =>
  `<g fill="none"><path d="${path}" ${line(width, edge)}/><path d="${path}" ${line(width * 0.6, body)}/><path d="${path}" ${line(width * 0.26, core)}/></g>`;

const bolt = (light: Palette) => glowing('M-14 -120 L22 -58 L-12 -44 L26 22 L-8 34 L16 118', light, 15);
const note = (light: Palette) =>
  `<path d="M-4 14 V-30 Q18 -26 18 -6 Q10 -14 2 -12 V16 Q0 28 -12 27 Q-22 24 -19 15 Q-14 8 -4 14z" fill="${down(light.core, light.body)}" ${line(3.4, light.edge)}/>`;
const charm = (light: Palette) =>
  `<path d="M-17 -36 H17 V34 L8 27 L0 36 L-8 27 L-17 34z" fill="${down('#fff7c4', light.body)}" ${line(4, light.edge)}/><path d="M-8 -22 H8 M0 -27 V-4 M-9 -12 H9 M-7 4 Q8 2 4 14" fill="none" ${line(3.4, '#c8301c')}/>`;
const drum = (light: Palette) =>
  `<circle r="25" fill="${light.edge}" ${line(4)}/><circle r="18" fill="${light.body}" ${line(3)}/><path d="M3 -12 L-7 3 H0 L-3 12 L8 -3 H1z" fill="#fff" ${line(2.4, light.edge)}/>`;

const company: Readonly<Record<Weapon, (light: Palette) => Company>> = {
  spear: (light) => ({
    parts: { gust: hoop(light, 150, 13, 0.3), leaf: petal('#6fe0a8', 15) },
    behind: [0, 0.33, 0.66].map((start) =>
      during(
        start * ROUND,
        Math.min(1, start + 0.34) * ROUND,
        go('gust', [
          [0, { y: 210, s: 0.5, r: -8, a: 0 }],
          [0.3, { y: 90, s: 0.9, r: 4, a: 0.85 }],
          [1, { y: -230, s: 1.2, r: 10, a: 0 }],
        ]),
      ),
    ),
    before: [rise('leaf', 8, 210, 430, { y: 200 })],
  }),
  halberd: (light) => ({
    parts: { blaze: wheel(12, 214, flame(light, 62)), spit: flame(light, 26) },
    behind: [spin('blaze')],
    before: [rise('spit', 9, 190, 420, { y: 220 })],
  }),
  glaive: (light) => ({
    parts: {
      moon: `<circle r="196" fill="${down('#f4fdff', '#9fdcf4')}" opacity=".55"/><circle cx="-52" cy="-40" r="34" fill="#8ccbe8" opacity=".4"/><circle cx="64" cy="56" r="46" fill="#8ccbe8" opacity=".32"/><circle cx="38" cy="-92" r="20" fill="#8ccbe8" opacity=".4"/>`,
      ice: shard(light, 30),
    },
    behind: [still('moon', { x: -26, y: -14 })],
    before: [0, 0.4, 0.8, 1.2, 1.6].map((start, i) => orbit('ice', start, 212, 60 - i * 44)),
  }),
  hammer: (light) => ({
    parts: { drums: `${hoop(light, 212, 9)}${wheel(8, 212, drum(light))}`, bolt: bolt(light) },
    behind: [spin('drums')],
    before: [
      [200, -150, -90, 20],
      [1700, 160, 40, -24],
      [2900, -60, 130, 50],
      [4400, 120, -150, 10],
    ].map(([start, x, y, r]) => during(start, start + 520, flash('bolt', { x, y, r }))),
  }),
  sword: (light) => ({
    parts: {
      host: fade(
        0.5,
        wheel(
          10,
          116,
          `<path d="M0 -118 L11 -92 L9 0 H20 V9 H5 V34 H-5 V9 H-20 V0 H-9 L-11 -92z" fill="${down(light.core, light.body)}" ${line(3, light.edge)}/>`,
        ),
      ),
      beam: rays(light, 262, 16),
    },
    behind: [breathe('beam'), spin('host')],
  }),
  daggers: (light) => ({
    parts: { blade: dagger(), petal: petal('#ff5a5a', 14), cut: glowing('M-190 70 Q0 -60 190 -96', light, 13) },
    behind: [during(600, 1200, flash('cut')), during(3600, 4200, flash('cut', { r: -120 }))],
    weapon: [
      go(
        'blade',
        [
          [0, { r: -5, y: 0, s: 1.3 }],
          [0.5, { r: 7, y: -16, s: 1.3 }],
          [1, { r: -5, y: 0, s: 1.3 }],
        ],
        { r: -32, x: 14, y: 22 },
      ),
      go(
        'blade',
        [
          [0, { r: 5, y: 0, s: 1.3 }],
          [0.5, { r: -7, y: -16, s: 1.3 }],
          [1, { r: 5, y: 0, s: 1.3 }],
        ],
        { r: 32, x: -14, y: 22 },
      ),
    ],
    before: [rise('petal', 9, 210, 420, { y: 210 })],
  }),
  fan: (light) => ({
    parts: {
      signs: `${hoop(light, 262, 7)}${trigrams(246, light.body, 1.5)}${hoop(light, 184, 5)}`,
      whole: fade(0.3, taiji(176, light.core, light.edge)),
    },
    behind: [spin('whole', -1), spin('signs')],
  }),
  staff: (light) => ({
    parts: { dawn: rays(light, 262, 20), charm: charm(light) },
    behind: [spin('dawn', 0.5), orbit('charm', 1, 190, 90), orbit('charm', 0.6, 200, -40)],
    before: [orbit('charm', 0, 190, 90), orbit('charm', 1.6, 200, -40)],
  }),
  lute: (light) => ({
    parts: { sound: hoop(light, 178, 9), note: note(light) },
    behind: [0, 1500, 3000, 4500].map((start) => during(start, start + 1500, swell('sound'))),
    before: [rise('note', 7, 200, 420, { y: 200 })],
  }),
  bow: (light) => ({
    parts: {
      sun: `${wheel(16, 176, `<path d="M-17 0 Q-6 -30 0 -76 Q6 -30 17 0z" fill="${down(light.body, light.edge)}"/>`)}<circle r="172" fill="${down(light.core, light.body, light.edge)}" opacity=".62"/><circle r="172" fill="none" ${line(7, light.body)}/>`,
      spark: dot(light, 9),
    },
    behind: [spin('sun', 0.25)],
    before: [rise('spark', 10, 220, 430, { y: 210 })],
  }),
};

/** Around 0,0, some 500 high. */
export function livingWeapon(kind: Weapon): Rig {
  const { draw, light, lean } = divine[kind];
  const { parts, behind, before = [], weapon } = company[kind](light);
  const own: Record<string, string> = weapon ? {} : { weapon: turn(lean, draw()) };
  const rig = figure(
    { ...own, light: halo(light, 250), glint: star(light, 22), ...parts },
    {
      animation: loop(ROUND, breathe('light'), ...behind, ...(weapon ?? [hang]), ...before, twinkle('glint', 5, FAR)),
    },
    1.2,
  );
  // Only the weapon itself has to be sharp.
  return { ...rig, coarse: Object.keys({ light, ...parts }).filter((part) => part !== 'blade') };
}

const hang = go('weapon', [
  [0, { y: 6, r: -1.6 }],
  [0.25, { y: -8, r: 0 }],
  [0.5, { y: 6, r: 1.6 }],
  [0.75, { y: -8, r: 0 }],
  [1, { y: 6, r: -1.6 }],
]);
