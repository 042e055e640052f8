import { at, middle, text } from '../../../gamekit/kit';

/** On the seal of an envelope, 76 by 76. */
export const grabWord = (fontSize: number) =>
  text({ text: '抢', ...at(4, 10, 68, 54), ...middle, fontSize, color: '#a83220' });
