import { at, box, freesPicture, image, insetDown, mark, middle, piece, rewardRows, scene } from '../../../gamekit/kit';

/** Targets of an event under its own picture, and a line that explains them. */
export const goalsScene = (path: string, about: string) =>
  scene(
    path,
    box(
      { left: 0, right: 0, top: 0, bottom: 0 },
      image({ name: 'ground', width: 720, height: 1200 }, freesPicture()),
      image({ name: 'imgTitle', x: 14, y: 12, width: 420, height: 110 }),
      mark({ name: 'txtEnd', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' }),
      piece('common/toast.png', { ...at(-60, 246, 600, 44) }),
      mark({ text: about, ...at(36, 250, 440, 36), valign: 'middle', color: '#ffef91' }),
      insetDown(30, 300, 30, 24),
      rewardRows('targets', { left: 42, width: 636, top: 312, bottom: 36 }),
    ),
  );
