import { changingGround, insetDown, rewardRows, scene } from '../../../gamekit/kit';

/** Targets of an event, and a line that explains them. */
export const goalsScene = (path: string, about: string) =>
  scene(
    path,
    changingGround(
      about,
      insetDown(30, 300, 30, 24),
      rewardRows('tasks', { left: 42, width: 636, top: 312, bottom: 36 }),
    ),
  );
