import { SoundManager } from '../../base/SoundManager';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { tween } from '../../engine/tweens';
import { Global } from '../../uikit/panel';

const SLIDE = 200;
const LARGE = 3;

/** Two who will fight slide in from both sides of the screen, and between them falls the sign of their match. */
export function clash(owner: Owner, left: Node, right: Node, sign: Node) {
  const { STAGE_WIGTH: width } = Global;
  left.x = -left.width;
  right.x = width;
  sign.visible = false;
  tween(owner, left, { x: 0 }, SLIDE, { ease: 'expoIn' });
  tween(owner, right, { x: width - right.width }, SLIDE, {
    ease: 'expoIn',
    done() {
      sign.visible = true;
      sign.scale = LARGE;
      const done = () => SoundManager.playUISound('breakout');
      tween(owner, sign, { scale: 1 }, SLIDE, { ease: 'expoIn', done });
    },
  });
}
