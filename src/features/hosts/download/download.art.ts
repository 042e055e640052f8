/*
 * Draws the banner of the client gift: a computer screen with an arrow pointing down, set into a
 * hall.
 */
import { at, banner, down, line, type Pictures } from '../../../../art/draw';

/**
 * SVG paints in order, so the stand comes first and the frame, the glass and the arrow cover it in
 * turn.
 */
const screen = [
  `<path d="M36 78 H64 L70 96 H30z" fill="${down('#5a6a84', '#2b3446')}" ${line(4)}/>`,
  `<rect x="2" y="10" width="96" height="70" rx="8" fill="${down('#5a6a84', '#2b3446')}" ${line(4.6)}/>`,
  `<rect x="10" y="18" width="80" height="54" rx="3" fill="${down('#bfe9ff', '#5aa6e0')}" ${line(2)}/>`,
  `<path d="M50 24 V50 M38 42 L50 56 L62 42" fill="none" ${line(8, '#fff6dc')}/>`,
].join('');

export const pictures: Pictures = {
  'platform/tornveil/download/bg_weiduan.png': banner('hall', {
    width: 548,
    height: 220,
    hero: '诸葛亮',
    light: 'fire',
    things: [[0.25, 0.12, at(-450, -860, screen, 9)]],
  }),
};
