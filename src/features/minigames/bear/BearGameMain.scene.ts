/*
 * Lays out the frame of the bear game: an empty box that takes the changing screens, a box for
 * losing, one for winning, and the skip button. Both ends come from one helper and differ in names
 * and pictures.
 */
import { box, image, plainButton, press, scene } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';

const FOLDER = 'MiniGame/BearGame';

/** How it has ended, and the way to the next try. */
const end = <const B extends string, const N extends string>(name: B, button: N, picture: string) =>
  box(
    { name, width: 520, height: 560, centerX: 0, centerY: 0 },
    image({ skin: `${FOLDER}/pop.png` }),
    image({ skin: `${FOLDER}/${picture}_bear.png`, x: 170, y: 150 }),
    image({ skin: `cn/${FOLDER}/${picture}.png`, x: 30, y: 24 }),
    plainButton(
      { name: button, skin: `cn/${FOLDER}/form_restart.png`, x: 110, y: 410, width: 300, height: 100 },
      press(),
    ),
  );

/**
 * The two ends stand outside the inner box, so emptying it for a new try leaves them in place.
 */
export const BearGameMainScene = scene(
  'MiniGame/BearGame/Main',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box({ name: 'box', left: 0, right: 0, top: 0, bottom: 0 }),
    end('boxFail', 'btnBack', 'text_shibai'),
    end('boxWin', 'btnBack2', 'text_shengli'),
    skipButton(),
  ),
);
