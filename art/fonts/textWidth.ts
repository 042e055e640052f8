/*
 * Measures text by adding up the advances of its characters, which are in thousandths of the size;
 * characters that a style lacks count as in the font for texts.
 */
import { readFileSync } from 'node:fs';
import { fontFiles } from '../paint';
import { TrueType } from './truetype';

const fonts: Partial<Record<keyof typeof fontFiles, TrueType>> = {};

function fontOf(style: keyof typeof fontFiles) {
  // Each typeface is read once, at its first use.
  fonts[style] ??= new TrueType(readFileSync(fontFiles[style]));
  return fonts[style];
}

/** As wide as it will be drawn, without its outline. */
export const textWidth = (content: string, size: number, style: keyof typeof fontFiles = 'text') =>
  ([...content].reduce((sum, char) => sum + fontOf(fontOf(style).has(char) ? style : 'text').advanceOf(char), 0) *
    size) /
  1000;
