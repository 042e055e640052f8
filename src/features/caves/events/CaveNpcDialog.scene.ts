/*
 * Lays out a talk over the whole screen: an empty box for the speaker, which the code fills with a
 * figure or a picture, and a strip at the bottom with name, words and an arrow. The outer box
 * covers everything, so a press anywhere can lead to the next line.
 */
import { at, box, cream, image, mark, middle, piece, scene, story, strokeDark } from '../../../gamekit/kit';

/**
 * The arrow's height is set again to the start of its bobbing, also 205, with each line shown, so
 * moving it takes a change in the code too.
 */
export const CaveNpcDialogScene = scene('cave/CaveNpcDialog', {
  ...box(
    { name: 'box', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box({ name: 'speaker', ghost: true }),
    box(
      { width: 720, height: 250, bottom: 20, ghost: true },
      piece('common/tip.png', { x: 16, y: 36, width: 688, height: 196 }),
      piece('common/plate_red.png', { name: 'plate', x: 44, y: 12, width: 210, height: 48 }),
      mark({ name: 'txtName', ...at(58, 12, 182, 48), ...middle, fontSize: 25, color: cream }),
      story({
        name: 'txtContent',
        ...at(48, 70, 612, 146),
        valign: 'middle',
        fontSize: 26,
        color: cream,
        stroke: 4,
        strokeColor: strokeDark,
        leading: 10,
      }),
      image({ name: 'imgContinue', skin: 'common/arrow_down.png', x: 652, y: 205 }),
    ),
  ),
  kind: 'dialog',
});
