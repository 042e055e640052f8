/*
 * Draws the guild hall's banner and the tick and cross marks, keyed by the picture paths they are
 * used under.
 */
import { banner, line, type Pictures, picture, throne } from '../../../../art/draw';

/**
 * The path is drawn twice: 12 wide, then 6 wide in the colour on top, so 3 units of the wider line
 * show on either side.
 */
const stroke = (path: string, colour: string) =>
  picture(
    40,
    40,
    () => `<path d="${path}" fill="none" ${line(12)}/><path d="${path}" fill="none" ${line(6, colour)}/>`,
  );

export const pictures: Pictures = {
  'family/hall.jpg': banner('hall', {
    width: 616,
    height: 206,
    light: 'dusk',
    tone: 'red',
    things: [[0.88, 0.5, throne('red'), 1.5]],
  }),
  'family/yes.png': stroke('M8 21 L17 30 L33 10', '#eafff0'),
  'family/no.png': stroke('M10 10 L30 30 M30 10 L10 30', '#fff0e4'),
};
