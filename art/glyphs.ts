// Icons from the game-icons collection, inked and coloured; and text.
import { createRequire } from 'node:module';
import { colours, down, hash, ink, line, tint } from './svg';

/** What the collection has no clear sign for, in the same square of 512. */
const own: Record<string, string> = {
  // Slips tied into a mat that begins to roll up
  'bamboo-scroll': [
    ...[
      [20, 76, 88],
      [106, 76, 72],
      [192, 76, 92],
      [278, 76, 76],
      [364, 56, 92],
      [430, 34, 104],
      [474, 20, 118],
    ].map(([x, width, y]) => `<rect x="${x}" y="${y}" width="${width}" height="${512 - 2 * y}" rx="10"/>`),
    ...[58, 144, 230, 316].map((x, i) => `<path d="M${x} 214 v${[92, 60, 92, 76][i]}" fill="none" ${line(20)}/>`),
    ...[158, 354].map((y) => `<path d="M20 ${y} H486" fill="none" ${line(28, colours.red)}/>`),
  ].join(''),
  // A face painted with a broad brush, and the seal of whoever looks for it
  'posted-notice': [
    '<path d="M84 46 Q256 22 428 46 L418 462 Q340 488 256 470 Q170 452 94 474z"/>',
    `<path d="M190 190 Q186 286 256 300 Q326 286 322 190" fill="none" ${line(20)}/>`,
    `<path d="M178 196 Q176 118 256 112 Q336 118 334 196 Q256 160 178 196z M232 116 Q226 74 256 72 Q286 74 280 116z" fill="${ink}" stroke="none"/>`,
    `<path d="M212 214 L240 222 M300 214 L272 222" fill="none" ${line(15)}/>`,
    `<path d="M220 262 Q256 244 292 262 Q284 330 256 352 Q228 330 220 262z" fill="${ink}" stroke="none"/>`,
    `<path d="M132 404 Q150 326 216 316 M380 336 Q352 318 300 314" fill="none" ${line(24)}/>`,
    `<rect x="296" y="354" width="88" height="88" rx="8" fill="${colours.red}" stroke="none"/>`,
    `<path d="M318 376 H362 M340 376 V420 M318 420 H362 M318 398 H362" fill="none" ${line(10, colours.cream)}/>`,
  ].join(''),
  'critical-hit':
    '<path fill-rule="evenodd" d="M256 8L303 126L415 66L376 187L500 213L392 280L471 380L345 362L341 489L256 394L171 489L167 362L41 380L120 280L12 213L136 187L97 66L209 126zM124 388 Q164 164 388 124 Q348 348 124 388z"/>',
};

let collection: { icons: Record<string, { body: string }> } | undefined;

/** Who only asks what things there are, as the practice server does, needs no icons. */
function bodyOf(name: string): string | undefined {
  if (name in own) return own[name];
  collection ??= createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as typeof collection;
  return collection!.icons[name]?.body.replaceAll(' fill="currentColor"', '');
}

interface GlyphStyle {
  /** A colour, or a paint such as `down(...)`. */
  fill?: string;
  outline?: string;
  /** Width of the outline in pixels of the drawing. */
  width?: number;
}

/** An icon in a square of `size` from 0,0. */
export function glyph(name: string, size: number, style: GlyphStyle = {}): string {
  const body = bodyOf(name);
  if (!body) throw new Error(`No icon "${name}"`);
  const { fill = down('#fffdf4', '#f3dfb4'), outline = ink, width = Math.max(2.5, size / 22) } = style;
  const border = width
    ? `<g fill="${outline}" stroke="${outline}" stroke-width="${(width * 1024) / size}" stroke-linejoin="round">${body}</g>`
    : '';
  return `<g transform="scale(${size / 512})">${border}<g fill="${fill}">${body}</g></g>`;
}

/** A coloured icon with light from above, by any name that game-icons.net has: `solid('teapot', 96, '#d8432f')` */
export function solid(name: string, size: number, colour: string, outline: string = ink): string {
  const body = bodyOf(name) ?? '';
  const clip = `shine-${hash(name).toString(36)}`;
  const shine = `<clipPath id="${clip}">${body}</clipPath><g clip-path="url(#${clip})"><ellipse cx="170" cy="90" rx="330" ry="190" fill="#fff" opacity=".28"/></g>`;
  return `${glyph(name, size, { fill: down(tint(colour, 0.35), colour, tint(colour, -0.28)), outline })}<g transform="scale(${size / 512})">${shine}</g>`;
}

export interface TextStyle {
  size?: number;
  fill?: string;
  /** Colour of the outline; none by default. */
  stroke?: string;
  width?: number;
  anchor?: 'start' | 'middle' | 'end';
  /** Titles and story. */
  title?: boolean;
  spacing?: number;
}

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export function text(x: number, y: number, content: string, style: TextStyle = {}): string {
  const { size = 22, fill = colours.text, stroke, width = size / 5, anchor = 'middle', title, spacing } = style;
  const font = title ? 'ZCOOL XiaoWei' : 'Noto Sans SC';
  const border = stroke
    ? ` stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  const gap = spacing ? ` letter-spacing="${spacing}"` : '';
  return `<text x="${x}" y="${y}" font-family="${font}" font-weight="${title ? 400 : 900}" font-size="${size}" text-anchor="${anchor}" fill="${fill}"${border}${gap}>${content.replace(/[&<>"]/g, (c) => escapes[c]!)}</text>`;
}
