// Small building blocks for SVG text. Gradients and filters name themselves by their content, and `svg` writes the
// definitions that a drawing mentions: fragments can be put together in any order without ids that clash.

export const ink = '#2b1d1a';
export const colours = {
  paper: '#f7ead0',
  paperDark: '#e8d2a6',
  wood: '#5b3524',
  woodDark: '#3b2118',
  gold: '#e9b949',
  goldLight: '#ffe9a8',
  goldDark: '#9a6a1d',
  red: '#c8402f',
  redDark: '#8e2418',
  jade: '#3f9c7f',
  jadeDark: '#1f6652',
  blue: '#3f7fb5',
  blueDark: '#22527c',
  purple: '#8a5cc0',
  purpleDark: '#553080',
  grey: '#8d857b',
  greyDark: '#5d564e',
  cream: '#fff3d0',
  text: '#4a2f22',
} as const;

/** Grey, green, blue, purple, orange, red, lilac: the same order everywhere. */
export const rarityColours = ['#9b9b93', '#5fae57', '#4a8fd6', '#9a62cf', '#ee9a2d', '#dd4b3c', '#c98cf5'] as const;

const channels = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));
const toHex = (values: number[]) =>
  `#${values
    .map((v) =>
      Math.max(0, Math.min(255, Math.round(v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export function mix(from: string, to: string, share: number): string {
  const b = channels(to);
  return toHex(channels(from).map((v, i) => v + (b[i]! - v) * share));
}

/** Positive amounts go towards white, negative ones towards black. */
export const tint = (hex: string, amount: number) =>
  amount >= 0 ? mix(hex, '#ffffff', amount) : mix(hex, '#000000', -amount);

const paint = (kind: string, stops: string[]) => `url(#${kind}${stops.map((s) => `-${s.replace('#', '')}`).join('')})`;
/** Top to bottom; a colour may carry its own alpha ("#ffffff80"). */
export const down = (...stops: string[]) => paint('down', stops);
export const across = (...stops: string[]) => paint('across', stops);
export const slant = (...stops: string[]) => paint('slant', stops);
/** From the middle outwards. */
export const glow = (...stops: string[]) => paint('glow', stops);
/** A highlight up on the left, as on a ball. */
export const ball = (...stops: string[]) => paint('ball', stops);
export const blur = (size: number) => `filter="url(#blur-${size})"`;
/** The same in one colour, as if it were cut out of stone: `carved('#b8c4b0', drawHero('关羽'))` */
export const carved = (colour: string, body: string) => `<g filter="url(#carved-${colour.slice(1)})">${body}</g>`;

const directions: Record<string, string> = {
  down: '<linearGradient x1="0" y1="0" x2="0" y2="1"',
  across: '<linearGradient x1="0" y1="0" x2="1" y2="0"',
  slant: '<linearGradient x1="0" y1="0" x2="1" y2="1"',
  glow: '<radialGradient cx=".5" cy=".5" r=".5"',
  ball: '<radialGradient cx=".36" cy=".28" r=".8"',
};

function definition(id: string): string {
  const [kind, ...rest] = id.split('-');
  if (kind === 'blur')
    return `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${rest[0]}"/></filter>`;
  if (kind === 'carved') {
    const rows = [0, 2, 4].map((at) => {
      const share = (Number.parseInt(rest[0]!.slice(at, at + 2), 16) / 255) * 1.25;
      return [0.3, 0.59, 0.11].map((part) => (part * share).toFixed(3)).join(' ');
    });
    return `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="${rows.map((row) => `${row} 0 0.04`).join(' ')} 0 0 0 1 0"/></filter>`;
  }
  const open = directions[kind!];
  if (!open) return '';
  const stops = rest.map((colour, i) => {
    const alpha = colour.length > 6 ? ` stop-opacity="${(Number.parseInt(colour.slice(6), 16) / 255).toFixed(3)}"` : '';
    return `<stop offset="${rest.length > 1 ? (i / (rest.length - 1)).toFixed(3) : 0}" stop-color="#${colour.slice(0, 6)}"${alpha}/>`;
  });
  return `${open} id="${id}">${stops.join('')}</${open.slice(1, open.indexOf(' '))}>`;
}

export const at = (x: number, y: number, body: string, scale: number | string = 1) =>
  `<g transform="translate(${+x.toFixed(2)} ${+y.toFixed(2)})${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`;
export const turn = (degrees: number, body: string, x = 0, y = 0) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${body}</g>`;
export const fade = (opacity: number, body: string) => `<g opacity="${opacity}">${body}</g>`;

/** Stroke attributes of the ink outline. */
export const line = (width = 5, colour: string = ink) =>
  `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/** Shows only the part of `body` that lies inside `shape`. */
export function inside(shape: string, body: string): string {
  const id = `in-${hash(shape).toString(36)}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${body}</g>`;
}

export function svg(width: number, height: number, body: string, view = `0 0 ${width} ${height}`): string {
  const ids = new Set(Array.from(body.matchAll(/url\(#([\w-]+)\)/g), (found) => found[1]!));
  const defs = [...ids].map(definition).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}"><defs>${defs}</defs>${body}</svg>`;
}

/** A whole number from a text, the same on every machine. */
export function hash(text: string): number {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  h ^= h >>> 15;
  h = Math.imul(h, 2246822519);
  return (h ^ (h >>> 13)) >>> 0;
}

/** 0, 1, 2 ... */
export const range = (count: number) => Array.from({ length: count }, (_, i) => i);
/** Both ends are among them. */
export const fromTo = (from: number, to: number) => range(to - from + 1).map((i) => from + i);

/** Repeatable chance: the same seed gives the same row of numbers from 0 to 1. */
export function dice(seed: string | number): () => number {
  let state = typeof seed === 'number' ? seed >>> 0 : hash(seed);
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}
export const choose = <T>(list: readonly T[], chance: number): T => list[Math.floor(chance * list.length)]!;
