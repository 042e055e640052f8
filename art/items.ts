// Item pictures: what an icon number looks like. Currencies and key items are known by number; the practice server picks
// the others by kind with `iconOf`; whatever else a server names gets a thing by chance, always the same.
import { divineByIcon, divineByPiece, drawDivineIcon, drawDivinePiece } from './divine';
import { drawHead } from './heads';
import { drawPendant } from './jade';
import { lookOf } from './looks';
import { beastHead, hideOf, isBeast } from './skeletons/beast';
import { at, choose, dice, inside, line, rarityColours, slant, tint } from './svg';
import { type ThingName, things } from './things';

const gold = '#ffc53a';
const red = '#d8432f';
const jade = '#4fbf8f';
const blue = '#4f9fe0';
const purple = '#a06ae0';
const pink = '#f07f9a';
const orange = '#f08c34';
const silver = '#c3ced8';
/**
 * `invent` picks from these by index, so a new colour in the middle, or another order, gives other
 * colours to things that have no entry in `known`.
 */
const tones = [red, orange, gold, jade, blue, purple, pink, silver, '#5fc8d8', '#7a5cd0'] as const;

/**
 * Thing, main colour and second colour. `draw` looks here only after beasts, heroes, divine
 * weapons and pendants have had their turn, so an entry for a number that one of those claims has
 * no effect. JavaScript lists such keys in ascending order, so `knownIcons` has 499 before 500
 * although it is written after 534.
 */
const known: Record<number, [ThingName, string, string]> = {
  101: ['coins', gold, '#ffd76c'],
  102: ['ingot', '#ffb52e', red],
  103: ['book', jade, gold],
  105: ['talisman', red, gold],
  106: ['coin', orange, red],
  107: ['coin', blue, red],
  108: ['coin', '#5fc8d8', gold],
  109: ['coin', red, gold],
  110: ['coin', jade, red],
  111: ['soul', blue, gold],
  112: ['peach', pink, jade],
  113: ['crystals', purple, gold],
  116: ['pills', jade, gold],
  118: ['token', red, gold],
  119: ['lotus', pink, gold],
  120: ['ticket', jade, gold],
  121: ['ticket', purple, gold],
  124: ['tiedScroll', purple, gold],
  125: ['talisman', purple, gold],
  126: ['soul', pink, gold],
  127: ['ore', orange, gold],
  128: ['emerald', '#5fc8d8', gold],
  129: ['scroll', red, gold],
  133: ['token', jade, red],
  134: ['key', gold, red],
  135: ['coin', silver, gold],
  163: ['token', orange, gold],
  164: ['orb', orange, gold],
  165: ['orb', blue, gold],
  174: ['token', gold, red],
  183: ['fragment', jade, gold],
  184: ['bun', '#ffd9a0', red],
  185: ['token', silver, red],
  186: ['orb', orange, '#e8402a'],
  187: ['coin', orange, gold],
  188: ['orb', blue, gold],
  260: ['rune', blue, gold],
  261: ['rune', purple, gold],
  286: ['scroll', red, gold],
  287: ['scroll', blue, gold],
  297: ['token', blue, red],
  299: ['coins', silver, gold],
  311: ['hammer', silver, gold],
  312: ['soul', blue, gold],
  380: ['pendant', jade, red],
  500: ['coin', red, gold],
  512: ['map', '#e8cf9a', red],
  530: ['ticket', blue, gold],
  531: ['ticket', jade, gold],
  532: ['ticket', red, gold],
  533: ['wine', '#e8e0d0', red],
  534: ['coin', purple, gold],
  499: ['coin', purple, jade],
  535: ['hammer', gold, red],
  536: ['kerchief', red, gold],
  537: ['crackers', red, gold],
  538: ['token', purple, gold],
  540: ['sack', gold, red],
  560: ['token', '#6a5a64', red],
  830: ['ticket', gold, red],
  845: ['fish', blue, gold],
  2000: ['book', purple, gold],
  2002: ['drop', jade, gold],
  2003: ['key', jade, gold],
  2020: ['coin', blue, gold],
  2104: ['rocket', red, gold],
  2105: ['snowball', '#eef6ff', blue],
  2106: ['bun', '#ffd9a0', red],
  2107: ['scroll', red, gold],
  80006: ['dragonRune', jade, gold],
  80007: ['dragonRune', blue, gold],
  80008: ['dragonRune', purple, gold],
  80009: ['dragonRune', red, gold],
};

/** Currencies and what else everybody knows by its number. */
export const knownIcons = Object.keys(known).map(Number);

/**
 * A kind owns the thousand numbers beginning with `from`, so two of these have to lie at least
 * 1000 apart. `iconOf` doesn't check its `n`: the weapon with n = 1000 would be 22000, which is
 * the first of the clothes. The order of `things` decides which number shows what, and a name
 * written twice, like the armour, comes up twice as often.
 */
const kinds = {
  weapon: { from: 21000, things: ['sword', 'blade', 'halberd', 'bow', 'fan', 'staff', 'axe', 'mace'] },
  clothes: { from: 22000, things: ['armour', 'robe', 'armour', 'helmet'] },
  shoes: { from: 23000, things: ['boots'] },
  ornament: { from: 24000, things: ['ring', 'hairpin', 'necklace', 'bracer', 'crown', 'belt'] },
  crystal: { from: 25000, things: ['crystals'] },
  treasure: { from: 26000, things: ['bell', 'gourd', 'orb', 'drum', 'lantern', 'mask', 'flute', 'shield'] },
  rune: { from: 30000, things: ['rune'] },
  spirit: { from: 40000, things: ['soul'] },
  gem: { from: 50000, things: ['trilliant', 'emerald', 'roundel'] },
  box: { from: 60000, things: ['chest', 'gift', 'pouch'] },
  potion: { from: 61000, things: ['bottle', 'gourd', 'pills'] },
  scroll: { from: 62000, things: ['scroll', 'tiedScroll', 'talisman', 'book'] },
  material: { from: 63000, things: ['ore', 'herb', 'wood', 'feather', 'horseshoe', 'shell'] },
  food: { from: 64000, things: ['peach', 'sack', 'wheat', 'bun', 'wine', 'fish'] },
  token: { from: 65000, things: ['token', 'ticket', 'key', 'coin'] },
  fragment: { from: 66000, things: ['fragment'] },
} as const satisfies Record<string, { from: number; things: readonly ThingName[] }>;
/**
 * Follows from the keys above, so a new entry there is a new kind here as well.
 */
export type ItemKind = keyof typeof kinds;

/** The icon number of the nth thing of a kind: `iconOf('gem', 3)`. Of a hero's fragment it is the hero's body id. */
export const iconOf = (kind: ItemKind, n = 0) => kinds[kind].from + n;

/**
 * For numbers outside the ranges of all kinds. A change to this list can give such numbers another
 * picture.
 */
const anyThings: readonly ThingName[] = [
  'bottle',
  'gourd',
  'pills',
  'scroll',
  'tiedScroll',
  'brilliant',
  'emerald',
  'drop',
  'crystals',
  'orb',
  'token',
  'talisman',
  'book',
  'pouch',
  'gift',
  'peach',
  'ore',
  'herb',
  'soul',
  'key',
  'ticket',
  'bell',
  'lotus',
  'feather',
  'chest',
];

function shard(number: number): string {
  const look = lookOf(number);
  // Used three times: as the ground, as the bounds of the head, and as the outline. One string
  // keeps them in line with each other.
  const shape = '<path d="M10 14 L58 4 L92 22 L84 60 L94 88 L46 96 L8 80 L18 48z"/>';
  // The outline comes after the head, so that it covers the edge where the head is cut off; the
  // white gleam lies on top.
  return `<g fill="${slant(tint(look.main, 0.55), look.main, look.dark)}">${shape}</g>${inside(shape, at(50, 96, drawHead(look), 0.52))}<g fill="none" ${line(4.6)}>${shape}</g><path d="M15 19 L56 10" ${line(3.4, '#fff')} opacity=".8"/>`;
}

/** A beast on a ground in its own light. */
function beastPortrait(body: number): string {
  // The number goes in as text, and the light that belongs to this beast colours the ground behind
  // it.
  const { glow: light } = hideOf(String(body));
  const tile = '<rect x="2" y="2" width="96" height="96" rx="12"/>';
  return `<g fill="${slant(tint(light, 0.45), light, tint(light, -0.5))}">${tile}</g>${inside(tile, at(45, 62, beastHead(String(body)), 0.66))}<g fill="none" ${line(4)}>${tile}</g>`;
}

/**
 * What a soul's number has more than that of its beast.
 */
const BEAST_SOUL = 5000;
/** A drop of light with the beast asleep in it. */
function beastSoul(body: number): string {
  // `draw` has already taken the offset away, so this is the number of the beast itself, and light
  // and head match those of its portrait.
  const { glow: light } = hideOf(String(body));
  const drop = '<path d="M50 2 Q64 22 78 38 A40 40 0 1 1 22 38 Q36 22 50 2z"/>';
  return `<g fill="${slant('#ffffff', tint(light, 0.4), tint(light, -0.2))}">${drop}</g>${inside(drop, at(46, 66, beastHead(String(body)), 0.46))}<g fill="none" ${line(4.6)}>${drop}</g><path d="M26 46 Q20 62 28 76" fill="none" ${line(4, '#fff')} opacity=".9"/>`;
}

/** Anyone of so many stars: a figure in shadow with a question mark. */
function anyHero(stars: number): string {
  // Stars go up to 15 here, but from six on they share one colour: 801009 has nine stars and gets
  // the colour at index 6. There is no lower bound, so callers must not pass a negative number.
  const colour = rarityColours[Math.min(stars, 6)]!;
  const shape = '<rect x="4" y="4" width="92" height="92" rx="12"/>';
  // The question mark is drawn twice along the same path: 17 wide, then 9 wide in a pale colour on
  // top. What is left of the first makes a rim of 4 on each side.
  return `<g fill="${slant(tint(colour, 0.3), tint(colour, -0.35))}">${shape}</g>${inside(shape, `<g fill="${tint(colour, -0.55)}" opacity=".75"><path d="M50 20 q-8 -12 2 -20 q4 8 14 6 q0 12 -16 14z"/><circle cx="50" cy="44" r="27"/><path d="M8 104 Q10 68 50 68 Q90 68 92 104z"/></g>`)}<path d="M36 38 Q36 20 51 20 Q67 20 66 36 Q65 47 51 52 V62" fill="none" ${line(17)}/><path d="M36 38 Q36 20 51 20 Q67 20 66 36 Q65 47 51 52 V62" fill="none" ${line(9, '#fff3c0')}/><circle cx="51" cy="79" r="6" fill="#fff3c0" ${line(4)}/>`;
}

/**
 * The first test that fits decides, so the order matters: whole families of numbers come first,
 * then the table, and last what is made up. As `invent` has an answer for any number, nothing is
 * left without a picture.
 */
function draw(number: number): string {
  // The last four digits tell portrait and soul apart: a beast number ending in 5012 is the soul
  // of the one ending in 0012.
  if (isBeast(number)) return number % 10_000 < BEAST_SOUL ? beastPortrait(number) : beastSoul(number - BEAST_SOUL);
  // The last two digits are the stars, from 1 to 15.
  if (number >= 801001 && number <= 801015) return anyHero(number - 801000);
  // Six digits exactly: 1 to 7, a zero, 1 to 5 and three more, such as 102004. The anchors keep
  // longer numbers out that merely contain such a run.
  if (/^[1-7]0[1-5]\d{3}$/.test(String(number))) return shard(number);
  // This lookup and the two after it give nothing for numbers that aren't theirs, and the next one
  // is tried.
  const weapon = divineByIcon(number);
  if (weapon) return drawDivineIcon(weapon);
  const piece = divineByPiece(number);
  if (piece) return drawDivinePiece(piece);
  const pendant = drawPendant(number);
  if (pendant) return pendant;
  const [name, colour, second] = known[number] ?? invent(number);
  return things[name](colour, second);
}

/** The picture of an icon number, in a square of 100 with room for the edge of its cell. */
export const drawItem = (number: number): string => at(6, 6, draw(number), 0.88);

/** Things that come in one colour only. */
const natural: Partial<Record<ThingName, string>> = {
  bun: '#ffe3b8',
  wheat: '#f0c050',
  wood: '#b07a45',
  wine: '#e6dccb',
  horseshoe: silver,
  axe: silver,
  mace: silver,
  hammer: silver,
  shell: '#fbe3ea',
};

/**
 * Makes up a thing for a number without an entry. Take 50007: it is a gem with n = 7, and 7 % 3 =
 * 1 makes it an emerald. Then 7 / 3 rounds down to 2, and chance adds 0 or 1, so it becomes gold
 * with red or jade with gold.
 */
function invent(number: number): [ThingName, string, string] {
  // Seeded with the number alone, so the same number gives the same picture each time.
  const next = dice(`item ${number}`);
  const kind = Object.values(kinds).find(({ from }) => number >= from && number < from + 1000);
  const n = kind ? number - kind.from : 0;
  // Within a kind the things take turns by number and no dice are used. Only a number without a
  // kind draws here, which makes `chance` its second draw instead of its first.
  const thing = kind ? kind.things[n % kind.things.length]! : choose(anyThings, next());
  const chance = next();
  // A thing with a colour of its own keeps it. Within a kind the tone moves on after each full
  // round of its things, and the remainder brings it back to the first tone after the last.
  const colour =
    natural[thing] ??
    (kind
      ? tones[(Math.floor(n / kind.things.length) + Math.floor(chance * 2)) % tones.length]!
      : choose(tones, chance));
  // The second colour is gold, except on a gold thing, where it would not stand out.
  return [thing, colour, colour === gold ? red : gold];
}
