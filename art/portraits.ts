// Heroes and beasts as lists, players and fights show them.
import { drawBust, drawFigure } from './figure';
import { glyph, text, textWidth } from './glyphs';
import { circle, goldDown } from './kit/shapes';
import { heroes } from './people';
import type { Language } from './rules/rule';
import { beastHead, isBeast } from './skeletons/beast';
import { at, choose, dice, down, inside, line, rarityColours, tint, turn } from './svg';

/** Heads are cut to a circle or lie on a cell, so the ground stays free. */
export const headOf = (body: number | string, size: number) =>
  inside(
    `<rect x="0" y="0" width="${size}" height="${size}" rx="${size / 9}"/>`,
    isBeast(body)
      ? at(size * 0.48, size * 0.6, beastHead(String(body)), size / 165)
      : at(size * 0.5, size * 0.88, drawBust(body, 'calm', 'low'), size / 183),
  );

/** A golden ring; the higher the number, the richer it is. */
export function headFrame(number: number): string {
  const next = dice(`frame ${number}`);
  const colour = choose(rarityColours.slice(1), next());
  const ring = (r: number, fill: string, width: number) => circle(60, 60, r, 'none', line(width, fill));
  const gem = (angle: number, size: number) =>
    turn(
      angle,
      `<path d="M60 ${8 - size} l${size} ${size} l${-size} ${size * 1.3} l${-size} ${-size * 1.3}z" fill="${down(tint(colour, 0.6), colour)}" ${line(3)}/>`,
      60,
      60,
    );
  const leaf = (angle: number) =>
    turn(
      angle,
      `<path d="M60 12 Q70 -2 84 8 Q78 18 60 17z M60 12 Q50 -2 36 8 Q42 18 60 17z" fill="${goldDown}" ${line(3)}/>`,
      60,
      60,
    );
  const corners = [[0], [0, 180], [0, 120, 240], [0, 90, 180, 270]][Math.floor(next() * 4)]!;
  return [
    ring(51, '#2b1d1a', 15),
    ring(51, '#e2a83c', 9.5),
    ring(54, '#fff0b0', 2),
    ring(47, tint(colour, -0.1), 3),
    corners.map(leaf).join(''),
    corners.map((a) => gem(a, 8)).join(''),
  ].join('');
}

/** A hero's name in golden letters; nobody knows those of others. */
export function drawName(body: number, width: number, language: Language): string {
  const hero = heroes.find((one) => one.body === body);
  if (!hero) return at(width / 2 - 36, 8, glyph('swords-emblem', 72, { fill: '#f3cb66' }));
  const name = language === 'cn' || language === 'tw' ? hero.name : hero.english;
  return text(width / 2, 66, name, {
    size: Math.min(66, (66 * 230) / textWidth(name, 66)),
    title: true,
    fill: down('#fffbe0', '#ffd76c', '#e8902a'),
    stroke: '#4a0f08',
    width: 11,
  });
}

/** From head to foot, in a picture of 420 by 560. */
export const drawStanding = (body: string) => at(196, 506, drawFigure(body, { shadow: false }), 1.62);
