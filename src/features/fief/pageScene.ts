import {
  at,
  BEYOND,
  box,
  footBar,
  middle,
  moneyItem,
  type Part,
  piece,
  several,
  signButton,
  storyTitle,
} from '../../gamekit/kit';

/** How high the bar below is. */
export const BAR = 96;
const MONEY = 174;

/**
 * A view of the fief, from the bottom of the screen to the top: what the player has of four kinds of money, a title, and the
 * way back below. `FiefPage` wires it.
 */
export const fiefPage = <const C extends Part[], const D extends Part[]>(title: string, ground: C, ...controls: D) =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    ...ground,
    piece('common/bar_top.png', { left: 0, right: 0, top: -BEYOND, height: BEYOND + 76 }),
    several('money', 4, (i) => moneyItem({ x: 14 + i * MONEY, y: 4, width: 168 })),
    piece('common/title.png', { centerX: 0, y: 72, width: 380, height: 70 }),
    storyTitle({ name: 'txtTitle', text: title, ...at(230, 78, 260, 50), ...middle, fontSize: 30 }),
    footBar(BAR),
    signButton('back', { name: 'btnBack', x: 24, bottom: 10 }),
    ...controls,
  );
