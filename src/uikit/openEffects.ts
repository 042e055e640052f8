import { afterimage } from '../engine/afterimage';
import { Node } from '../engine/Node';
import { set } from '../engine/set';
import { tween } from '../engine/tweens';
import { COMES, Shade } from './DarkMask';

export const ZOOM = 1;
export const SLIDE = 2;

/** What still moves when a dialog has come is only looks: the player can press already. */
const SETTLES = 150;
const GOES = 120;

/** How a dialog's frame comes onto the stage; any other kind is simply there. */
export function playOpenEffect(kind: number, frame: Node, done: () => void) {
  if (kind === ZOOM) {
    frame.swell = 0.6;
    frame.alpha = 0;
    tween(frame, frame, { alpha: 1 }, COMES / 2);
    tween(frame, frame, { swell: 1.04 }, COMES, {
      ease: 'quadOut',
      done: () => {
        tween(frame, frame, { swell: 1 }, SETTLES, { ease: 'sineInOut' });
        done();
      },
    });
  } else if (kind === SLIDE) {
    frame.centerX = -670;
    tween(frame, frame, { centerX: 30 }, COMES, {
      ease: 'quadOut',
      done: () => {
        tween(frame, frame, { centerX: 0 }, SETTLES, { ease: 'sineInOut' });
        done();
      },
    });
  } else {
    done();
  }
}

/** A dialog that closes is gone at once; what the player sees of it sinks back. */
export function playCloseEffect(view: Node, frame: Node, { alpha }: Node) {
  const image = afterimage(frame);
  if (!image || !view.parent) return;
  const { x, y, width, height } = view;
  const last = view.parent.add(set(new Node(), { x, y, width, height, ghost: true }), view.index);
  const dark = last.add(set(new Shade(), { alpha }));
  dark.cover(last);
  last.add(image);
  tween(last, image, { swell: 0.9 }, GOES, { ease: 'quadIn' });
  tween(last, last, { alpha: 0 }, GOES, { ease: 'quadIn', done: () => last.destroy() });
}
