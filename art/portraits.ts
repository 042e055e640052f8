// Heroes and beasts as lists, players and fights show them.
import { drawBust, drawFigure } from './figure';
import { textWidth } from './fonts/textWidth';
import { glyph, text } from './glyphs';
import { heroes } from './people';
import type { Language } from './rules/rule';
import { beastHead, isBeast } from './skeletons/beast';
import { at, down, inside } from './svg';

/** Heads are cut to a circle or lie on a cell, so the ground stays free. */
export const headOf = (body: number | string, size: number) =>
  inside(
    `<rect x="0" y="0" width="${size}" height="${size}" rx="${size / 9}"/>`,
    isBeast(body)
      ? at(size * 0.48, size * 0.6, beastHead(String(body)), size / 165)
      : at(size * 0.5, size * 0.88, drawBust(body, 'calm', 'low'), size / 183),
  );

/** A hero's name in golden letters; nobody knows those of others. */
export function drawName(body: number, width: number, language: Language): string {
  const hero = heroes.find((one) => one.body === body);
  if (!hero) return at(width / 2 - 36, 8, glyph('swords-emblem', 72, { fill: '#f3cb66' }));
  const name = language === 'cn' || language === 'tw' ? hero.name : hero.english;
  return text(width / 2, 66, name, {
    size: Math.min(66, (66 * 230) / textWidth(name, 66, 'title')),
    title: true,
    fill: down('#fffbe0', '#ffd76c', '#e8902a'),
    stroke: '#4a0f08',
    width: 11,
  });
}

/** From head to foot, in a picture of 420 by 560. */
export const drawStanding = (body: string) => at(196, 506, drawFigure(body, { shadow: false }), 1.62);
