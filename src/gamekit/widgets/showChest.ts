import { clock } from '../../engine/clock';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { tween } from '../../engine/tweens';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { Gains } from '../dialogs/Gains';

const CLOSED = 'common/chest.png';
const OPEN = 'common/chest_open.png';
const LIGHT = 10211;
/** Then what was in it comes out. */
const OPENS = 420;
/** Whatever opens later was not opened by that touch. */
const LATEST = 3000;

/** Chests with something in them that the player has touched, and when. */
const touched = new WeakMap<Image, number>();

/**
 * A chest that can be tapped, by itself or with its `box`, and that is open when it is empty. Once the server has given what was
 * in it, it opens before the player's eyes, and its contents are shown after that.
 */
export function showChest(box: Node, chest: Image, isFull: boolean) {
  const opensNow = !isFull && clock.time - (touched.get(chest) ?? Number.NEGATIVE_INFINITY) < LATEST;
  touched.delete(chest);
  box.on('press', chest, () => {
    if (isFull) touched.set(chest, clock.time);
  });
  chest.skin = isFull ? CLOSED : OPEN;
  if (opensNow) openChest(chest);
}

/** Its lid springs up, and light comes out. */
export function openChest(chest: Node) {
  Gains.waitFor(chest, OPENS);
  chest.swell = 1.15;
  tween(chest, chest, { swell: 1 }, OPENS, { ease: 'backOut' });
  playMagicOnce(chest, chest.width / 2, chest.height / 2, LIGHT);
}
