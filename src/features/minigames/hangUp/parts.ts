import type { Image } from '../../../engine/Image';
import {
  at,
  BEYOND,
  box,
  campSign,
  image,
  mark,
  middle,
  type Named,
  type Part,
  piece,
  rect,
  several,
  signButton,
  storyTitle,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { FOLDER } from './tables';

export const cover = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** A whole page: its picture, the way back, what the player has, and the way out of the game. */
export const ground = (skin: string) => image({ skin: `${FOLDER}/${skin}`, centerX: 0, centerY: 0 });
export const wayBack = () => signButton('back', { name: 'backBtn', left: 20, top: 20 });
export const wayOut = () => skipButton();

/**
 * A board that opens over its page, which lies in the dark then, with its title and the button `closes` at its corner:
 * `over('helpBox', { title: '玩法', width: 640, height: 830, closes: 'closeBtn' }, ...)`
 */
export const over = <const N extends string, const X extends string, const C extends Part[]>(
  name: N,
  { title, width, height, closes }: { title: string; width: number; height: number; closes: X },
  ...content: C
) =>
  box(
    { name, left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, solid: true },
    rect({ ...cover, fill: '#b0100620' }),
    box(
      { width, height, centerX: 0, centerY: 0, solid: true },
      piece('common/panel.png', { width, height }),
      storyTitle({ text: title, ...at(80, 42, width - 160, 60), ...middle, stroke: 0, color: '#a35610' }),
      ...content,
      signButton('close', { name: closes, x: width - 58, y: -12 }),
    ),
  );

/** How much of a currency there is. */
export const purse = <const N extends string>(name: N, coin: 'coin' | 'gold', left: number) =>
  box(
    { left, top: 28, width: 178, height: 52 },
    image({ skin: `${FOLDER}/common/img_purse.png` }),
    image({ skin: `${FOLDER}/common/img_${coin}.png`, x: -2, y: -1, width: 54, height: 54 }),
    mark({ name, ...at(54, 0, 116, 50), ...middle, fontSize: 26 }),
  );

/** Above the pages that begin at home: the way back, what the player has, and the way out of the game. */
export const topRow = () =>
  [wayBack(), purse('copperNum', 'coin', 124), purse('ingotNum', 'gold', 318), wayOut()] as const;

/** Fallen out of the lamp's light: `floatingSparks(this.shown, ui.sparks)` */
export const sparks = () =>
  several('sparks', 12, () =>
    image({ skin: `${FOLDER}/common/img_spark.png`, anchorX: 0.5, anchorY: 0.5, ghost: true }),
  );

/** As many stars as a hero can have, in a row of a card that is so wide. */
export const starList = (y: number, size: number) =>
  several('starList', 5, () =>
    image({ skin: 'common/star.png', y, width: size, height: size, anchorX: 0.5, anchorY: 0.5 } as Named<Image, ''>),
  );

/** A hero of the bag, with his badge, his stars and how many of him there are: 110 by 110. */
export const heroItem = () =>
  [
    image({ name: 'heroBg', width: 110, height: 110 }),
    image({ name: 'heroIcon', x: 9, y: 7, width: 92, height: 92 }),
    campSign('eleIcon', { x: 3, y: 1, scale: 0.66 }),
    starList(98, 24),
    mark({ name: 'heroNum', ...at(56, 62, 48, 26), align: 'right', fontSize: 22 }),
  ] as const;
