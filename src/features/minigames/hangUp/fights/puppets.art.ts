// Who stands on the battlefields: the hero from three sides, and rebels in less and less armour.
import {
  at,
  blowOf,
  circle,
  drawFigure,
  drawHero,
  each,
  fade,
  line,
  type Pictures,
  picture,
  range,
  type Sounds,
  star,
  text,
  turn,
} from '../../../../../art/draw';
import { folder } from '../lightBox.draw';

const sequence = `${folder}/sequence`;
/**
 * This name alone decides which figure drawHero draws on the field. The help picture in
 * hangUp.art.ts uses the same one, so change both together.
 */
const HERO = '赵云';

/**
 * There is no Right: HangUpRole shows the Left frames for it and flips itself with scaleX -1.
 */
type Side = 'Up' | 'Down' | 'Left';
interface Moment {
  arm: number;
  weapon: number;
  /** So far ahead of where he stands. */
  lunge: number;
  /** The weapon leaves light behind it. */
  slash?: boolean;
}
/**
 * Also closes each blow, so a change here shows in the attack frames as well as in standing still.
 */
const stance: Moment = { arm: 52, weapon: -56, lunge: 0 };
/** To the side he holds the spear before him, or nobody would see where he looks. */
const guard: Moment = { arm: 74, weapon: 6, lunge: 0 };
/**
 * Must stay six long, because figures.ts asks for six attack frames a side. The two stances at the
 * end hold him at rest for a moment before the clip ends and the strike counts as done.
 */
const blow: readonly Moment[] = [
  { arm: 96, weapon: -20, lunge: 12, slash: true },
  { arm: 70, weapon: 10, lunge: 15, slash: true },
  { arm: 62, weapon: -10, lunge: 9 },
  { arm: 56, weapon: -36, lunge: 4 },
  stance,
  stance,
];
/**
 * Unit steps on the picture, where y grows downwards. They carry both the lunge and the light of
 * the weapon.
 */
const ahead: Record<Side, readonly [x: number, y: number]> = { Up: [0, -1], Down: [0, 1], Left: [-1, 0] };

/**
 * Drawn around 0,0 with its bulge upwards, which is why hero turns it by 0 for Up, 180 for Down
 * and -90 for Left.
 */
const slash = `<path d="M-46 8 Q0 -44 46 8 Q0 -22 -46 8z" fill="#ffffff" opacity=".9"/><path d="M-56 16 Q0 -60 56 16 Q0 -30 -56 16z" fill="#ffe07a" opacity=".55"/>`;

const hero = (side: Side, { arm, weapon, lunge, slash: hasSlash }: Moment) =>
  picture(184, 184, () => {
    const [x, y] = ahead[side];
    const man = drawHero(HERO, { arm, weapon, away: side === 'Up' });
    const light = { Up: 0, Down: 180, Left: -90 }[side];
    // The second blow to the left has lunge 15: his feet go from 92,148 to 77,148, and the light
    // lies at 40,108. The negative first scale mirrors him for that side. The light comes last, so
    // it covers him.
    return [
      at(92 + x * lunge, 148 + y * lunge, man, side === 'Left' ? '-0.43 0.43' : 0.43),
      hasSlash ? at(92 + x * 52, 108 + y * 52, turn(light, slash)) : '',
    ].join('');
  });

/**
 * Ordered by the hits still needed, so index 0 is the rebel with one hit left. A blow that takes
 * one hit thus swaps him for the entry before.
 */
const rebels = [
  {
    job: 4,
    head: 'turban',
    beard: 'none',
    weapon: 'sword',
    main: '#c9a05a',
    dark: '#8a6430',
    trim: '#f2c53c',
    cape: '#e0a830',
  },
  {
    job: 3,
    head: 'helmet',
    beard: 'moustache',
    weapon: 'spear',
    main: '#b0543c',
    dark: '#6e2c22',
    trim: '#f2c53c',
    cape: '#d8722e',
  },
  {
    job: 1,
    head: 'horns',
    beard: 'full',
    weapon: 'halberd',
    main: '#5d3a7c',
    dark: '#33204c',
    trim: '#f2c53c',
    cape: '#a8324a',
  },
] as const;
const seals = ['#4f9c58', '#e08a24', '#d23a3a'];

/**
 * Takes 1 to 3, as there are three rebels and three seals. More hits also make him a little
 * larger: scale 0.378 for one, 0.414 for three.
 */
const rebel = (hits: number) =>
  picture(150, 150, () => {
    const look = { camp: 4, woman: false, skin: '#e8b48c', hair: '#3a2620', eyes: '#5a3a2a', ...rebels[hits - 1]! };
    return [
      at(70, 130, drawFigure(look, { mood: 'fierce' }), 0.36 + hits * 0.018),
      circle(100, 116, 19, seals[hits - 1]!, line(4)),
      circle(100, 116, 15, 'none', line(2, '#fff3d0')),
      text(100, 126, String(hits), { size: 27, fill: '#fffbe8' }),
    ].join('');
  });

/** Paper that bursts into sparks. */
const fallen = (i: number) =>
  picture(184, 184, () => {
    // Grows from 14 in the first frame to 74 in the sixth, which drives the scraps outwards.
    const reach = 14 + i * 12;
    // Nothing here is random, so a scrap keeps its direction and colour from frame to frame. Scrap
    // 1 flies at 36 + 11 = 47 degrees and turns 30 degrees further with each frame.
    const scraps = range(10).map((k) => {
      const angle = (k * 36 + (k % 3) * 11) * (Math.PI / 180);
      const far = reach * (0.75 + (k % 4) * 0.16);
      const colour = ['#f2c53c', '#e0642e', '#a8324a'][k % 3]!;
      return at(
        92 + Math.cos(angle) * far,
        118 + Math.sin(angle) * far,
        turn(k * 50 + i * 30, `<path d="M-8 -5 L7 -7 L9 5 L-6 7z" fill="${colour}" ${line(2.6)}/>`),
      );
    });
    const light = `<path d="${star(92, 118, 58 - i * 6, 20 - i * 2, 8)}" fill="#fff6c8"/>`;
    // The whole burst fades from 1 to 0.3 over the six frames. The star of light is left out after
    // the fourth.
    return fade(1 - i * 0.14, (i < 4 ? fade(0.9 - i * 0.2, light) : '') + scraps.join(''));
  });

const shots = { Up: 'u', Down: 'd', Left: 'l' } as const;
const sides = Object.keys(shots) as Side[];

/**
 * The paths must match what figures.ts puts together, such as role/Attack/Left/ral3 or
 * monster2/m21. Frames count from 1, while blow and range count from 0, hence the + 1.
 */
export const pictures = Object.fromEntries([
  ...sides.flatMap((side) => [
    [`${sequence}/role/Idle/${side}/ri${shots[side]}1.png`, hero(side, side === 'Left' ? guard : stance)],
    ...blow.map((moment, i) => [`${sequence}/role/Attack/${side}/ra${shots[side]}${i + 1}.png`, hero(side, moment)]),
  ]),
  ...[1, 2, 3].map((hits) => [`${sequence}/monster${hits}/m${hits}1.png`, rebel(hits)]),
  ...range(6).map((i) => [`${sequence}/skill/s${i + 1}.png`, fallen(i)]),
]) as Pictures;

export const sounds: Sounds = each('miniGame/blow_*', ['sword', 'spear', 'glaive', 'arrow'], (weapon) =>
  blowOf(weapon, 0),
);
