/*
 * Draws the three faces of the film button as medallions: a camera for filming, a square for
 * stopping and a bent arrow for sharing.
 */
import { down, line, medallion, type Pictures } from '../../../../art/draw';

/**
 * Body and lens only. The first picture lays its red dot over the middle of the body, at 8 + 62 /
 * 2 = 39 and 28 + 48 / 2 = 52.
 */
const camera = [
  `<rect x="8" y="28" width="62" height="48" rx="9" fill="${down('#fff6dc', '#d9bd85')}" ${line(4.6)}/>`,
  `<path d="M70 46 92 32v40L70 58z" fill="${down('#ffd45a', '#c88a24')}" ${line(4.6)}/>`,
].join('');

export const pictures: Pictures = {
  'video/luzhi.png': medallion(
    `${camera}<circle cx="39" cy="52" r="13" fill="${down('#ff7a5c', '#c8302f')}" ${line(3.4)}/>`,
    '#3f5f9c',
  ),
  'video/luzhi1.png': medallion(
    `<rect x="22" y="22" width="56" height="56" rx="9" fill="${down('#fff6dc', '#e8c88a')}" ${line(5)}/>`,
    '#b8352f',
  ),
  'video/luzhi2.png': medallion(
    `<path d="M54 14 92 46 54 78V60C32 58 18 66 8 84 8 56 22 34 54 32z" fill="${down('#fff6dc', '#d9bd85')}" ${line(5)}/>`,
    '#3f9c7f',
  ),
};
