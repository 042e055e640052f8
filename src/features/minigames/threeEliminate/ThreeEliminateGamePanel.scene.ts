/*
 * Lays out the screen on which the cards are played: the heap in the middle, the row for chosen
 * cards below it, and three items at the foot. Sizes come from heap.ts and room.ts, so that the
 * layout follows when a card, the number of places, the head or the foot changes. The parts with
 * names are there for the panel to fill.
 */
import { at, box, image, mark, middle, plainButton, press, scene, several, signButton } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { CARD, PLACES } from './heap';
import { petals } from './parts';
import { FOOT, HEAD } from './room';
import { FOLDER } from './tables';

/**
 * The items are 192 wide and 222 apart, so they start at 42, 264 and 486 and leave 42 free at
 * either side of 720. selectBox is as wide as all its places together and is centred by halving
 * what remains of 720. parentBox begins at HEAD, so places inside it are counted from there and
 * not from the top of the screen.
 */
export const ThreeEliminateGamePanelScene = scene(
  `${FOLDER}/ThreeEliminateGamePanel`,
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: `${FOLDER}/Game/game_bg.jpg`, centerX: 0, centerY: 0 }),
    petals(8),
    box(
      { left: 0, right: 0, bottom: 0, height: FOOT },
      image({ skin: `${FOLDER}/Game/socket.png`, x: 6, y: 4 }),
      several('items', 3, (i) =>
        plainButton(
          { skin: `${FOLDER}/Public/prop.png`, x: 42 + 222 * i, y: 138, width: 192, height: 88 },
          press(),
          image({ name: 'icon', x: 10, y: 6, width: 72, height: 72 }),
          mark({ name: 'txtName', ...at(84, 10, 98, 34), fontSize: 24, stroke: 0, color: '#6b3a2c', ...middle }),
          mark({ name: 'num', ...at(84, 42, 98, 32), fontSize: 24, ...middle }),
        ),
      ),
    ),
    mark({ name: 'txtLevel', ...at(210, 20, 300, 50), fontSize: 34, strokeColor: '#7a2a3c', ...middle }),
    signButton('back', { name: 'btn_back', x: 16, y: 10 }),
    mark({
      name: 'hint',
      text: '点没被压住的牌，三张相同就会消失',
      ...at(30, HEAD + 30, 660, 60),
      fontSize: 30,
      strokeColor: '#7a2a3c',
      ...middle,
    }),
    box({ name: 'parentBox', x: 0, y: HEAD, solid: true }),
    box({
      name: 'selectBox',
      x: (720 - PLACES * CARD.width) / 2,
      bottom: 124,
      width: PLACES * CARD.width,
      height: CARD.height,
      ghost: true,
    }),
    mark({
      name: 'banner',
      ...at(60, 480, 600, 130),
      fontSize: 76,
      stroke: 14,
      strokeColor: '#a83a58',
      ghost: true,
      // Before the petals.
      zOrder: 1,
      ...middle,
    }),
    skipButton(),
  ),
);
