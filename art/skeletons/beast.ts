// The beasts that fight beside the generals. They have the bones of a general on all fours, so they share his moves.
import { lookOf } from '../looks';
import { across, at, ball, choose, dice, down, ink, inside, line, tint } from '../svg';
import { dust, dustBones, dustSlots, withDust } from './dust';
import { shadow } from './hero';
import type { Clip, Key, Pose } from './motion';
import { commonClips } from './moves';
import type { Bone, Rig, Slot } from './rig';
import { faces, passing, stem } from './stance';

const kinds = ['tiger', 'phoenix', 'fox', 'dragon', 'lion', 'crane', 'qilin'] as const;
type Kind = (typeof kinds)[number];

interface Hide {
  kind: Kind;
  fur: string;
  belly: string;
  mark: string;
  glow: string;
}

const hides: Record<Kind, readonly (readonly [fur: string, belly: string, mark: string, glow: string])[]> = {
  tiger: [
    ['#f0a13c', '#fff0d6', '#4a2c1c', '#ff8a3c'],
    ['#f4f1ea', '#ffffff', '#54617a', '#7fd0ff'],
  ],
  fox: [
    ['#f4ece6', '#ffffff', '#e0566c', '#ff9ac0'],
    ['#e8763a', '#fff0dc', '#5b2c20', '#ffb13c'],
  ],
  dragon: [
    ['#3f9c7f', '#f4e6a8', '#e9b949', '#7cf0c0'],
    ['#c8402f', '#ffe0a0', '#f0c040', '#ff7a3c'],
  ],
  lion: [
    ['#e6b050', '#fff0cc', '#b84a2c', '#ffd24a'],
    ['#5f86c8', '#e8f0ff', '#2f4a8f', '#8fd0ff'],
  ],
  qilin: [
    ['#5fb0c8', '#f2f0d8', '#e9b949', '#8ff0ff'],
    ['#9a7ad0', '#f6ecff', '#f0c860', '#d8a8ff'],
  ],
  phoenix: [
    ['#e0503a', '#ffd878', '#ffb13c', '#ffa03c'],
    ['#5a7fd8', '#d8f0ff', '#8fe0ff', '#8fd0ff'],
  ],
  crane: [
    ['#f6f4ee', '#ffffff', '#c8402f', '#bfe8ff'],
    ['#4a4668', '#cfc8ea', '#e9b949', '#c0a0ff'],
  ],
};

const isBird = (kind: Kind) => kind === 'phoenix' || kind === 'crane';

function eyes(mood: string, bird: boolean): string {
  const spots = bird ? [20] : [-12, 30];
  if (mood === 'hurt') return spots.map((x) => `<path d="M${x - 9} -8 l14 7 l-14 8" fill="none" ${line(5)}/>`).join('');
  if (mood === 'happy' || mood === 'blink')
    return spots
      .map((x) => `<path d="M${x - 9} 2 q9 ${mood === 'happy' ? -13 : 7} 18 0" fill="none" ${line(5)}/>`)
      .join('');
  return spots
    .map((x) => {
      // Brows fall towards the nose.
      const [left, right] = x > 10 && !bird ? [-12, -22] : [-22, -12];
      const brow = mood === 'fierce' ? `<path d="M${x - 12} ${left} L${x + 12} ${right}" ${line(6)}/>` : '';
      return `<ellipse cx="${x}" cy="0" rx="9.5" ry="13" fill="${ink}"/><circle cx="${x + 3}" cy="-5" r="4" fill="#fff"/><circle cx="${x - 3}" cy="6" r="2" fill="#fff" opacity=".8"/>${brow}`;
    })
    .join('');
}

const skull = 'M-56 -4 q-2 -52 58 -54 q58 2 58 52 q0 44 -56 46 q-58 -2 -60 -44z';

/** Heads look to the right; the middle of the face is at 0,0. */
function head(hide: Hide): { head: string; hat: string; hair: string } {
  const { kind, fur, belly, mark } = hide;
  const shape = `<path d="${skull}"/>`;
  const cheeks = `<path d="M-40 14 q50 -20 100 -4 q4 40 -50 42 q-44 0 -50 -38z" fill="${belly}"/>`;
  const blush = `<ellipse cx="-30" cy="16" rx="9" ry="5.5" fill="#ff6a5a" opacity=".4"/><ellipse cx="46" cy="14" rx="8" ry="5" fill="#ff6a5a" opacity=".4"/>`;
  const nose = `<path d="M6 10 h13 q2 7 -6 9 q-9 -2 -7 -9z" fill="${ink}"/><path d="M12 19 q-2 8 -12 6 M12 19 q3 8 12 5" fill="none" ${line(3.5)}/>`;
  const face = (extra = '') =>
    `<g fill="${ball(tint(fur, 0.25), fur, tint(fur, -0.2))}">${shape}</g>${inside(shape, cheeks + extra)}<g fill="none" ${line()}>${shape}</g>${blush}${nose}`;
  const ear = (x: number, y: number, turn: number, long = 34) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-17 6 Q-14 ${-long} 0 ${-long} Q14 ${-long} 17 6z" fill="${fur}" ${line()}/><path d="M-8 2 Q-6 ${-long * 0.62} 0 ${-long * 0.62} Q6 ${-long * 0.62} 8 2z" fill="${tint(mark, 0.45)}"/></g>`;
  const horn = (x: number, turn: number) =>
    `<g transform="translate(${x} -46) rotate(${turn})"><path d="M-8 6 q-4 -30 6 -58 q2 14 8 16 q8 -2 12 -12 q2 22 -10 30 q-6 4 -4 24z" fill="${down('#fff6d0', mark, tint(mark, -0.3))}" ${line(4)}/></g>`;
  const flames = [-122, -96, -70, -44]
    .map(
      (turn, i) =>
        `<path d="M-20 -34 Q-26 -72 ${-8 + (i % 2) * 6} -108 Q-2 -84 14 -92 Q12 -60 20 -34z" transform="rotate(${turn})" fill="${down('#fff0b0', mark, tint(mark, -0.25))}" ${line(4)}/>`,
    )
    .join('');
  const curls = Array.from({ length: 12 }, (_, i) => {
    const angle = ((i * 30 + 8) * Math.PI) / 180;
    const [x, y] = [Math.round(Math.cos(angle) * 64), Math.round(Math.sin(angle) * 58 - 4)];
    return `<circle cx="${x}" cy="${y}" r="${i % 2 ? 25 : 21}" fill="${i % 2 ? mark : tint(mark, 0.18)}" ${line(4)}/><path d="M${x - 10} ${y + 4} q0 -14 12 -12 q9 3 6 11 q-4 6 -10 2" fill="none" ${line(3, tint(mark, -0.35))}/>`;
  }).join('');
  const tufts = [-1, 1]
    .map(
      (side) =>
        `<path d="M44 -6 L74 -2 L64 10 L78 22 L62 28 L66 42 L36 40z" transform="translate(2 0) scale(${side} 1)" fill="${belly}" ${line(4.6)}/>`,
    )
    .join('');
  const mane = (length: number) =>
    `<g transform="translate(-6 0)">${Array.from({ length: 13 }, (_, i) => `<path d="M-17 -40 Q-15 ${-62 - length} 2 ${-66 - length} Q12 ${-56 - length * 0.6} 17 -40z" transform="rotate(${-150 + i * 25})" fill="${i % 2 ? mark : tint(mark, 0.2)}" ${line(4)}/>`).join('')}</g>`;
  switch (kind) {
    case 'tiger':
      return {
        head: face(
          `<path d="M-12 -49 h30 M-8 -39 h22 M-13 -28 h32 M3 -49 v21 M-60 -16 l20 5 M-60 1 l16 2 M64 -16 l-16 5 M64 1 l-12 2" fill="none" ${line(6, mark)}/>`,
        ),
        hat: tufts + ear(-38, -42, -24) + ear(36, -44, 22),
        hair: '',
      };
    case 'fox':
      return {
        head: face(`<path d="M3 -44 q-8 10 0 18 q8 -8 0 -18z" fill="${mark}"/>`),
        hat: ear(-36, -38, -20, 54) + ear(34, -42, 18, 54),
        hair: '',
      };
    case 'lion':
      return { head: face(), hat: ear(-40, -40, -30, 28) + ear(38, -42, 28, 28), hair: curls };
    case 'qilin':
      return {
        head: face(`<path d="M-60 -30 q20 10 30 -30" fill="none" ${line(4, mark)}/>`),
        hat: `${ear(-42, -32, -50, 34)}<g transform="translate(8 -50) rotate(10)"><path d="M-12 6 Q-8 -40 6 -84 Q16 -40 14 6z" fill="${down('#fffbe0', '#f3cb66', tint(mark, -0.2))}" ${line(4)}/><path d="M-10 -10 l22 -8 M-6 -30 l17 -7 M-2 -50 l11 -5" ${line(3, tint(mark, -0.4))}/></g>`,
        hair: flames,
      };
    case 'dragon':
      return {
        head: `${face(`<path d="M-50 -30 q10 10 20 0 q10 10 20 0 q10 10 20 0" fill="none" ${line(3.5, tint(fur, -0.4))}/>`)}<path d="M-22 24 q-34 8 -40 34 M46 22 q30 6 34 30" fill="none" ${line(8)}/><path d="M-22 24 q-34 8 -40 34 M46 22 q30 6 34 30" fill="none" ${line(3.5, mark)}/>`,
        hat: horn(-24, -28) + horn(28, 14),
        hair: mane(14),
      };
    case 'crane':
      return {
        head: `<g transform="scale(.78)"><path d="M44 -6 L122 10 Q96 26 44 20z" fill="${down('#ffe08a', '#e89a2c')}" ${line(5)}/><path d="M50 8 L104 11" ${line(3)}/><g fill="${ball(tint(fur, 0.25), fur, tint(fur, -0.14))}">${shape}</g>${inside(shape, `<path d="M-50 -66 h110 v30 q-52 -18 -110 6z" fill="${mark}"/>`)}<g fill="none" ${line(6)}>${shape}</g><ellipse cx="4" cy="22" rx="10" ry="6" fill="#ff6a5a" opacity=".45"/></g>`,
        hat: '',
        hair: '',
      };
    default: {
      const beak = `<path d="M36 4 q30 0 38 20 q-22 8 -40 2z" fill="${down('#ffe08a', '#e89a2c')}" ${line(4)}/><path d="M40 17 q16 4 32 6" fill="none" ${line(3)}/>`;
      const crest = [-34, -8, 16].map(
        (turn) =>
          `<path d="M-4 -36 q-16 -34 2 -64 q16 30 8 64z" transform="rotate(${turn})" fill="${down(belly, mark)}" ${line(4)}/>`,
      );
      return {
        head: `<g fill="${ball(tint(fur, 0.25), fur, tint(fur, -0.18))}">${shape}</g>${inside(shape, `<path d="M-70 22 q60 -20 140 0 v40 h-140z" fill="${belly}"/>`)}<g fill="none" ${line()}>${shape}</g><ellipse cx="6" cy="20" rx="9" ry="5.5" fill="#ff6a5a" opacity=".45"/>${beak}`,
        hat: '',
        hair: crest.join(''),
      };
    }
  }
}

/** The ends of a crane's feathers. */
const QUILLS = '#3f3a52';

function trunk({ kind, fur, belly, mark }: Hide): string {
  if (isBird(kind)) {
    const shape = '<path d="M-46 -34 q6 -44 50 -44 q46 4 44 50 q-4 44 -50 46 q-42 -4 -44 -52z"/>';
    const chest = `<path d="M8 -70 q50 10 34 60 q-14 30 -44 26 q26 -30 10 -86z" fill="${belly}"/>`;
    const bend = 'M16 -44 Q46 -76 26 -100 Q14 -116 30 -146';
    const neck =
      kind === 'crane'
        ? `<path d="${bend}" fill="none" ${line(41)}/><path d="${bend}" fill="none" ${line(31, fur)}/><path d="M34 -84 Q32 -96 26 -102" fill="none" ${line(8, mark)}/>`
        : '';
    return `${neck}<g fill="${down(tint(fur, 0.12), fur)}">${shape}</g>${inside(shape, chest)}<g fill="none" ${line()}>${shape}</g>`;
  }
  const shape = '<path d="M-72 -30 q2 -42 60 -44 q72 -4 76 36 q2 34 -18 44 q-48 14 -98 0 q-20 -10 -20 -36z"/>';
  const marks =
    kind === 'tiger'
      ? `<path d="M-44 -76 q10 20 4 36 M-18 -80 q10 20 2 38 M8 -80 q10 18 4 34" fill="none" ${line(8, mark)}/>`
      : kind === 'dragon' || kind === 'qilin'
        ? Array.from(
            { length: 3 },
            (_, row) =>
              `<path d="M-74 ${-58 + row * 13} ${'q8 11 16 0 '.repeat(9)}" fill="none" ${line(3, tint(fur, -0.4))}/>`,
          ).join('')
        : '';
  const fins =
    kind === 'dragon'
      ? [-62, -38, -14]
          .map((x, i) => `<path d="M${x - 14} ${-58 - i * 5} q2 -26 -10 -38 q30 2 38 34z" fill="${mark}" ${line(4)}/>`)
          .join('')
      : '';
  return `${fins}<g fill="${down(tint(fur, 0.15), fur, tint(fur, -0.15))}">${shape}</g>${inside(shape, `${marks}<path d="M-80 -6 q80 18 150 -8 v40 h-150z" fill="${belly}"/>`)}<g fill="none" ${line()}>${shape}</g>`;
}

function tail({ kind, fur, belly, mark }: Hide): string {
  const plume = (turn: number, long: number, a: string, b: string) =>
    `<path d="M6 0 Q${-long * 0.3} -34 ${-long} -14 Q${-long * 1.1} 2 ${-long * 0.85} 10 Q${-long * 0.3} 22 6 10z" transform="rotate(${turn})" fill="${across(b, a)}" ${line(4)}/>`;
  switch (kind) {
    case 'fox':
      return [104, 78, 52, 26, 0]
        .map(
          (turn) =>
            `<g transform="rotate(${turn})"><path d="M6 -4 Q-40 -44 -92 -34 Q-132 -22 -128 6 Q-100 30 -60 22 Q-20 22 6 10z" fill="${fur}" ${line(4.6)}/><path d="M-92 -31 Q-129 -20 -125 5 Q-112 16 -96 20 Q-106 8 -94 0 Q-108 -12 -92 -31z" fill="${belly}"/></g>`,
        )
        .join('');
    case 'phoenix':
      return [-30, 24, -3]
        .map(
          (turn) =>
            `${plume(turn, 128, mark, fur)}<circle cx="-104" cy="-3" r="9" transform="rotate(${turn})" fill="${belly}" ${line(4)}/>`,
        )
        .join('');
    case 'crane':
      return [-30, 6, -12].map((turn) => plume(turn, 74, tint(QUILLS, 0.2), QUILLS)).join('');
    case 'tiger':
      return `<path d="M0 4 q-46 6 -50 -32 q0 -26 20 -30" fill="none" ${line(27)}/><path d="M0 4 q-46 6 -50 -32 q0 -26 20 -30" fill="none" ${line(17, fur)}/><path d="M-42 -2 l-8 -12 M-58 -28 l14 -2 M-46 -50 l8 9" ${line(7, mark)}/>`;
    case 'lion':
      return [
        [-20, -14, 20],
        [-46, -22, 22],
        [-34, -50, 24],
        [-62, -52, 19],
      ]
        .map(
          ([x, y, r], i) =>
            `<circle cx="${x}" cy="${y}" r="${r}" fill="${i % 2 ? mark : tint(mark, 0.18)}" ${line(4)}/><path d="M${x - 9} ${y + 4} q0 -13 11 -11 q8 3 5 10" fill="none" ${line(3, tint(mark, -0.35))}/>`,
        )
        .join('');
    case 'qilin':
      return [64, 30, 0]
        .map(
          (turn) =>
            `<path d="M8 8 Q-30 14 -56 -6 Q-66 -30 -104 -32 Q-84 -48 -92 -66 Q-52 -60 -42 -36 Q-22 -34 8 -12z" transform="rotate(${turn})" fill="${across('#fff0b0', mark, fur)}" ${line(4)}/>`,
        )
        .join('');
    default:
      return `<path d="M8 10 q-70 14 -74 -34 q-4 -32 22 -44 q-4 14 6 20 q-10 12 0 24 q14 14 46 4z" fill="${across(mark, fur)}" ${line()}/><path d="M-62 -22 q-18 -2 -24 -20 q18 -4 28 4z M-44 6 q-16 12 -32 4 q4 -14 22 -16z" fill="${mark}" ${line(4)}/>`;
  }
}

/** Cranes stand higher than all others. */
const liftOf = (kind: Kind) => (kind === 'crane' ? 40 : 0);

const leg = ({ kind, fur, belly, mark }: Hide) =>
  isBird(kind)
    ? `<path d="M0 ${-liftOf(kind)} v${42 + liftOf(kind)}" ${line(13)}/><path d="M0 ${-liftOf(kind)} v${42 + liftOf(kind)}" ${line(6, kind === 'crane' ? '#6a6478' : '#f0a83c')}/><path d="M-10 48 q4 -12 10 -10 q16 0 20 12 q-16 5 -30 -2z" fill="#f0a83c" ${line(4)}/>`
    : `<path d="M-17 -10 q-2 24 -1 46 q-3 17 6 17 h27 q10 -2 5 -14 q-5 -6 -3 -10 q4 -20 2 -39 q-18 -10 -36 0z" fill="${down(fur, tint(fur, -0.1))}" ${line()}/><path d="M-15 40 q16 -8 31 0 q7 11 -3 13 h-23 q-8 -1 -5 -13z" fill="${belly}"/><path d="M-3 44 v7 M7 44 v7" ${line(3.5, mark)}/>`;

const wing = ({ kind, fur, belly, mark }: Hide) =>
  `<path d="M0 -8 Q-20 -42 -74 -56 Q-70 -42 -82 -36 Q-70 -26 -78 -14 Q-62 -10 -66 4 Q-48 4 -48 16 Q-16 26 6 12z" fill="${across(kind === 'crane' ? QUILLS : mark, fur)}" ${line()}/><path d="M-8 0 Q-34 -24 -62 -32 M-10 8 Q-34 -4 -56 -6" fill="none" ${line(4, belly)}/>`;

const bones = (bird: boolean, lift: number): readonly Bone[] => [
  ...stem,
  ...dustBones,
  { name: 'legB', parent: 'hip', x: bird ? 14 : -34 },
  { name: 'legF', parent: 'hip', x: bird ? -12 : -52 },
  { name: 'torso', parent: 'hip', y: (bird ? -4 : 0) - lift },
  { name: 'chest', parent: 'torso' },
  { name: 'back', parent: 'torso', x: bird ? -36 : -64, y: bird ? -14 : -34 },
  { name: 'armB', parent: 'torso', x: bird ? 34 : 46, y: bird ? -50 : 0 },
  { name: 'head', parent: 'torso', x: (bird ? 14 : 40) + lift / 2, y: (bird ? -92 : -72) - lift * 1.5 },
  { name: 'hair', parent: 'head' },
  { name: 'looks', parent: 'head', x: 4, y: -6 },
  { name: 'hat', parent: 'head' },
  { name: 'armF', parent: 'torso', x: bird ? -16 : 24, y: bird ? -44 : 0 },
  { name: 'flash', parent: 'all', x: 150, y: -90 },
];

const slots = (bird: boolean): readonly Slot[] => [
  { name: 'shadow', bone: 'bone_Shadow', parts: ['shadow'] },
  { name: 'ring', bone: 'ground', parts: ['ring'], hidden: true },
  ...dustSlots,
  { name: 'back', bone: 'back', parts: ['tail'] },
  ...(bird ? [] : [{ name: 'armB', bone: 'armB', parts: ['leg'] }]),
  { name: 'legB', bone: 'legB', parts: ['leg'] },
  { name: 'hair', bone: 'hair', parts: ['hair'] },
  { name: 'torso', bone: 'chest', parts: ['torso'] },
  { name: 'legF', bone: 'legF', parts: ['leg'] },
  { name: 'armF', bone: 'armF', parts: [bird ? 'wing' : 'leg'] },
  { name: 'hat', bone: 'hat', parts: ['hat'] },
  { name: 'face', bone: 'head', parts: ['head'] },
  { name: 'features', bone: 'looks', parts: faces },
  { name: 'flash', bone: 'flash', parts: ['flash'], hidden: true },
];

const claws = (colour: string) =>
  `<g fill="${down('#ffffff', tint(colour, 0.4), colour)}">${[-26, 0, 26].map((x) => `<path d="M${x - 34} -64 Q${x + 34} -34 ${x + 16} 62 Q${x + 10} -10 ${x - 34} -64z"/>`).join('')}</g>`;
const aura = (colour: string) =>
  `<g transform="scale(1 .36)"><circle r="96" fill="none" ${line(8, tint(colour, 0.2))}/><circle r="74" fill="none" ${line(4, '#fffbe8')}/>${Array.from({ length: 8 }, (_, i) => `<circle cx="0" cy="-85" r="9" transform="rotate(${i * 45})" fill="#fffbe8"/>`).join('')}</g>`;

/** A leap at the enemy that ends in a stroke of the claws. */
function pounce(start: number, bird: boolean): Key[] {
  const front: Pose = bird ? { armF: { r: 64 } } : { armF: { r: -70 }, armB: { r: -50 } };
  return [
    [
      start,
      {
        all: { x: -22, sx: 1.08, sy: 0.88 },
        torso: { r: bird ? -8 : 5 },
        head: { r: 6 },
        back: { r: -14 },
        armF: { r: bird ? -30 : 14 },
      },
      'out',
    ],
    [
      start + 130,
      {
        all: { x: 34, y: -62, r: -12 },
        torso: { r: 0 },
        head: { r: -6 },
        legF: { r: 46 },
        legB: { r: 56 },
        back: { r: 12 },
        hair: { r: -8 },
        ...front,
      },
      'out',
    ],
    [
      start + 230,
      {
        all: { x: 84, y: 0, r: 10, sx: 1.05, sy: 0.95 },
        head: { r: 10 },
        legF: { r: 20 },
        legB: { r: 16 },
        armF: { r: bird ? -20 : 30 },
        armB: { r: 24 },
        hair: { r: 10 },
      },
      'in',
    ],
    [start + 200, { flash: { x: 10, y: -20, sx: 0.6, sy: 0.6, r: -20 } }],
    [start + 320, { flash: { x: 24, y: 10, sx: 1.15, sy: 1.15, r: 10 }, all: { x: 88, y: 0, r: 0 } }, 'out'],
  ];
}

function beastClips(id: string, bird: boolean): Record<string, Clip> {
  const calm = 0;
  const fierce = 1;
  const attack1: Clip = {
    ms: 820,
    events: { Hit1: 380 },
    keys: pounce(150, bird),
    shows: {
      features: [
        [0, fierce],
        [700, calm],
      ],
      flash: [
        [0, -1],
        [350, 0],
        [500, -1],
      ],
    },
    fades: {
      flash: [
        [0, 1],
        [420, 1],
        [500, 0],
      ],
    },
  };
  const roar: Key[] = [
    [0, { ground: { sx: 0.2, sy: 0.2 } }],
    [260, { all: { sx: 1.07, sy: 0.9 }, head: { r: 12, y: 6 }, ground: { sx: 1.2, sy: 1.2 } }, 'out'],
    [
      480,
      {
        all: { sx: 0.97, sy: 1.05 },
        head: { r: -18, y: -10 },
        hair: { r: -8, sx: 1.08, sy: 1.08 },
        back: { r: 18 },
        torso: { r: bird ? -6 : -8 },
        armF: { r: bird ? 60 : -10 },
      },
      'out',
    ],
    [560, { head: { r: -14, y: -8 } }],
    [620, { head: { r: -18, y: -10 }, ground: { sx: 1.35, sy: 1.35 } }],
  ];
  const skill1: Clip = {
    ms: 1600,
    events: { Hit1: 930, Fly_Start: 930, Big_Start: 930, Hit2: 1080, Fly_Over: 1330, Big_Over: 1330 },
    keys: [
      ...roar,
      ...pounce(700, bird),
      [930, { bone_fly: { x: 0, y: 0 } }],
      [1100, { bone_fly: { x: -40, y: -140 } }, 'out'],
      [1330, { bone_fly: { x: 0, y: 0 } }, 'in'],
    ],
    shows: {
      features: [
        [0, fierce],
        [1440, calm],
      ],
      flash: [
        [0, -1],
        [900, 0],
        [1050, -1],
      ],
      ring: [
        [0, 0],
        [1100, -1],
      ],
    },
    fades: {
      flash: [
        [0, 1],
        [970, 1],
        [1050, 0],
      ],
      ring: [
        [0, 0],
        [220, 1],
        [800, 1],
        [1100, 0],
      ],
    },
  };
  const victory: Clip = {
    ms: 1500,
    keys: [...roar, [1000, { head: { r: -16, y: -8 }, torso: { r: bird ? -6 : -8 } }]],
    shows: {
      features: [[0, 3]],
      ring: [
        [0, 0],
        [1100, -1],
      ],
    },
    fades: {
      ring: [
        [0, 0],
        [220, 1],
        [800, 1],
        [1100, 0],
      ],
    },
  };
  const shared = commonClips(lookOf(id), 1);
  // On four legs nobody falls on his back.
  const lying: Pose = {
    hip: { y: 36 },
    legF: { r: 74 },
    legB: { r: 62 },
    armF: { r: -78 },
    armB: { r: -64 },
    head: { r: 20, y: 26 },
  };
  const onFours: Record<string, Clip> = {
    die: {
      ...shared.die,
      keys: [
        [100, { all: { x: -10, y: -24 }, head: { r: -16 }, back: { r: -20 } }, 'out'],
        [330, { all: { x: -14, y: 0 }, back: { r: 16 }, ...lying }, 'in'],
        [420, { hip: { y: 31 }, head: { r: 14, y: 24 } }, 'out'],
        [500, { hip: { y: 36 }, head: { r: 20, y: 26 }, back: { r: -24 } }, 'in'],
      ],
    },
    hit3: {
      ...shared.hit3,
      keys: [
        [
          110,
          {
            all: { x: -14, y: -50, r: -24 },
            head: { r: -18 },
            armF: { r: -60 },
            armB: { r: -40 },
            legF: { r: 40 },
            legB: { r: 30 },
          },
          'out',
        ],
        [
          300,
          { all: { x: -16, y: -60, r: -34 }, armF: { r: -30 }, armB: { r: -64 }, legF: { r: 16 }, back: { r: 24 } },
          'out',
        ],
        [470, { all: { x: -8, y: 0, r: 0, sx: 1.08, sy: 0.9 }, head: { r: 8 } }, 'in'],
      ],
    },
  };
  return {
    ...shared,
    ...(bird ? {} : onFours),
    attack1,
    attack1Hit1: attack1,
    attack1_1Hit1: attack1,
    attack2: attack1,
    skill: skill1,
    skill1,
    victory,
  };
}

/** One of each kind, and some more. */
export const beasts = Array.from({ length: 13 }, (_, i) => 90000 + i);
export const isBeast = (body: string | number) => /^9\d{4}$/.test(String(body));

/** Its kind and colours. */
export function hideOf(id: string): Hide {
  const kind = kinds[Number(id) % kinds.length] ?? 'tiger';
  const [fur, belly, mark, glow] = choose(hides[kind], dice(`beast ${id}`)());
  return { kind, fur, belly, mark, glow };
}

/** The middle of its face at 0,0. */
export function beastHead(id: string): string {
  const hide = hideOf(id);
  const { head: face, hat, hair } = head(hide);
  return hair + hat + face + at(4, -6, eyes('calm', isBird(hide.kind)));
}

export function beast(id: string): Rig {
  const hide = hideOf(id);
  const { kind, glow } = hide;
  const bird = isBird(kind);
  const drawn: Record<string, string> = {
    shadow: `<g transform="scale(1.35 1.2)">${shadow}</g>`,
    ring: aura(glow),
    dust,
    tail: tail(hide),
    leg: leg(hide),
    torso: trunk(hide),
    wing: bird ? wing(hide) : '',
    flash: claws(glow),
    ...head(hide),
    ...Object.fromEntries(faces.map((mood) => [mood, eyes(mood, bird)])),
  };
  const parts = Object.fromEntries(Object.entries(drawn).filter(([, body]) => body));
  return {
    size: kind === 'crane' ? 1.12 : 1.3,
    sharpness: 1.1,
    coarse: passing,
    bones: bones(bird, liftOf(kind)),
    slots: slots(bird).filter((slot) => slot.parts.every((part) => parts[part])),
    parts,
    clips: withDust(beastClips(id, bird)),
  };
}
