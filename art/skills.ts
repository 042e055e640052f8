// Signs of skills, and of what works on fighters for a while.
import { glyph } from './glyphs';
import { at, choose, dice, down, glow, inside, line, mix, tint } from './svg';

/**
 * The order matters: for an id outside the table below, the sign is picked from this list by a
 * number, so inserting or moving a name can change the pictures of many skills. `as const` lets
 * the compiler reject a sign in that table which is missing here.
 */
const skillSigns = [
  'sword-slice',
  'crossed-slashes',
  'fire-ring',
  'lightning-storm',
  'ice-spear',
  'healing',
  'shield-reflect',
  'wind-slap',
  'heavy-rain',
  'dragon-breath',
  'tiger-head',
  'sword-array',
  'arrow-cluster',
  'poison-cloud',
  'burning-meteor',
  'whirlwind',
  'spinning-blades',
  'fist',
  'eagle-emblem',
  'sun-spear',
  'quake-stomp',
  'lotus',
  'moon',
  'thrown-daggers',
  'striking-arrows',
  'sonic-shout',
  'power-lightning',
  'enrage',
  'aura',
  'bright-explosion',
  'sword-spin',
  'wave-strike',
  'fire-breath',
  'music-spell',
] as const;
const elements = ['#e0522c', '#3f8fd8', '#48a05a', '#8a5cd0', '#e0a02a', '#38a8a8', '#d0487a'] as const;
/**
 * Names go by position, so a colour put in the middle of the list would shift every name after it.
 */
const [red, blue, green, purple, gold, teal, pink] = elements;

/** Skills that players see every day look like what they do: those of many heroes, and what some are famous for. */
const known: Readonly<Record<string, readonly [sign: (typeof skillSigns)[number], colour: string]>> = {
  9201: ['sword-slice', red],
  9202: ['shield-reflect', blue],
  9203: ['enrage', purple],
  9210: ['fire-breath', red],
  9211: ['spinning-blades', gold],
  9212: ['fist', gold],
  9213: ['sword-spin', blue],
  9214: ['crossed-slashes', green],
  9220: ['lightning-storm', purple],
  9221: ['ice-spear', blue],
  9222: ['fire-ring', red],
  9223: ['quake-stomp', gold],
  9224: ['aura', purple],
  9230: ['striking-arrows', green],
  9231: ['arrow-cluster', gold],
  9232: ['poison-cloud', green],
  9240: ['thrown-daggers', purple],
  9241: ['whirlwind', teal],
  9242: ['wave-strike', pink],
  9250: ['healing', green],
  9251: ['shield-reflect', gold],
  9252: ['bright-explosion', pink],
  9253: ['power-lightning', gold],
  101001: ['tiger-head', gold],
  102001: ['burning-meteor', red],
  201001: ['dragon-breath', green],
  201002: ['sonic-shout', red],
  201003: ['sun-spear', blue],
  202001: ['music-spell', teal],
  205001: ['lotus', pink],
  302001: ['eagle-emblem', purple],
  305001: ['sword-array', blue],
  401001: ['sword-array', red],
  405001: ['moon', purple],
  405002: ['wind-slap', green],
};

/** A skill: a sign on a ground in its element's colours, 100 by 100. */
export function drawSkill(id: string): string {
  // The word before the id keeps a skill and a buff with the same id from sharing a seed.
  const next = dice(`skill ${id}`);
  // The right side runs only for ids outside the table. There the sign takes the first number and
  // the colour the second, before the beams draw theirs; a listed skill leaves all numbers to its
  // beams.
  const [sign, colour] = known[id] ?? [choose(skillSigns, next()), choose(elements, next())];
  // Nine steps of 40 degrees go once round the middle. Each beam reaches 70 from the centre,
  // beyond the tile's corners at less than 64, so none ends short inside it.
  const beams = Array.from(
    { length: 9 },
    (_, i) =>
      `<path d="M50 50 L${120} 42 V58z" transform="rotate(${i * 40 + next() * 20} 50 50)" fill="#fff" opacity=".12"/>`,
  ).join('');
  // It has no fill of its own, so that each group around it can decide how it is painted.
  const tile = '<rect x="5" y="5" width="90" height="90" rx="14"/>';
  // Later parts cover earlier ones: ground, beams, sign, then the frame. The line of 3 lies on the
  // middle of the line of 7, which leaves 2 showing on either side. The sign has 14 free all
  // round, as 14 + 72 + 14 = 100.
  return `<g fill="${glow(tint(colour, 0.5), colour, tint(colour, -0.55))}">${tile}</g>${inside(tile, beams)}${at(14, 14, glyph(sign, 72, { fill: down('#ffffff', mix('#ffffff', colour, 0.35)), outline: tint(colour, -0.72) }))}<g fill="none" ${line(7)}>${tile}</g><g fill="none" ${line(3, '#f3cb66')}>${tile}</g>`;
}

const buffSigns = [
  'upgrade',
  'shield',
  'small-fire',
  'poison-bottle',
  'snowflake-1',
  'broken-heart',
  'heart-plus',
  'stoned-skull',
  'lightning-trio',
  'wingfoot',
  'broadsword',
  'sleepy',
  'silence',
  'chained-heart',
  'eye-shield',
  'drop',
];
/** What everybody should know at a glance. */
const states: Readonly<Record<string, readonly [sign: string, colour: string]>> = {
  xuanyun: ['knocked-out-stars', '#e0a02a'],
  shihua: ['stoned-skull', '#8d8578'],
  bingdong: ['snowflake-1', '#3f8fd8'],
  jinmo: ['silence', '#8a5cd0'],
  kongju: ['terror', '#6a4a8c'],
  yinji: ['archery-target', '#d8432f'],
  ranshao: ['small-fire', '#e0522c'],
  zhongdu: ['poison-bottle', '#6f9a3a'],
  liuxue: ['drop', '#c0303c'],
  huifu: ['heart-plus', '#48a05a'],
  hudun: ['shield', '#e0a02a'],
  gongji: ['broadsword', '#e0522c'],
  fanshang: ['spiked-shield', '#a8693a'],
  tuteng: ['totem', '#48a05a'],
};
/**
 * A state added to the table appears here too, in the table's order.
 */
export const stateNames = Object.keys(states);

/** Something that works on a fighter, 34 by 34. */
export function drawBuff(id: string): string {
  const next = dice(`buff ${id}`);
  const [sign, colour] = states[id] ?? [
    choose(buffSigns, next()),
    choose(['#e0522c', '#48a05a', '#3f8fd8', '#8a5cd0', '#e0a02a'], next()),
  ];
  return buffSign(sign, colour);
}

/** A sign of the collection on a tile as states have them. */
export function buffSign(sign: string, colour: string): string {
  // The border is centred on the edge, so it spans from 0.3 to 33.7 and stays within the 34.
  return `<rect x="1.5" y="1.5" width="31" height="31" rx="8" fill="${down(tint(colour, 0.1), tint(colour, -0.4))}" ${line(2.4, '#1a0d06')}/>${at(5, 5, glyph(sign, 24, { width: 2 }))}`;
}
