import { at, gold, middle, text } from '../../gamekit/kit';

/** Above a part of a tab. */
export const title = (words: string, x: number, y: number, width: number) =>
  text({ text: words, ...at(x, y, width, 44), ...middle, fontSize: 24, color: gold });
