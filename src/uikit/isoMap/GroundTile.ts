import { Image } from '../../engine/Image';
import { isMoving, tween } from '../../engine/tweens';

const SHAKES = 100;
const SINKS = 10;

/** The ground of one cell. It gives way under the finger. */
export class GroundTile extends Image {
  /** Shrinks to this share of its size and comes back. */
  shake(to: number) {
    if (isMoving(this)) return;
    const { x, y, width, height } = this;
    const shrunk = { scaleX: to, scaleY: to, x: x + width * 0.05, y: y + height * 0.05 + SINKS };
    tween<GroundTile>(this, this, shrunk, SHAKES, {
      done: () => tween<GroundTile>(this, this, { scaleX: 1, scaleY: 1, x, y }, SHAKES),
    });
  }
}
