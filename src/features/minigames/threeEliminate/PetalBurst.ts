/*
 * Shows a flash and nine petals at a place on the stage, then keeps their images for the next
 * burst. An image goes from the pool into flying when taken, and back when it has faded or when
 * end clears the box. Bursts may overlap, as each takes images of its own.
 */
import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Owner } from '../../../engine/owner';
import { tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import { FOLDER } from './tables';

const PETALS = 9;
const REACH = 130;
const LAST = 620;

/** Light and petals that fly apart where three cards have met. */
export class PetalBurst {
  private readonly pool: Image[] = [];
  private readonly flying = new Set<Image>();

  constructor(
    private readonly box: Node,
    private readonly owner: Owner,
  ) {}

  /** At a place on the stage. */
  play(x: number, y: number) {
    const place = this.box.fromStage(x, y);
    const light = this.take('light', place);
    set<Node>(light, { scale: 0.3 });
    this.fly(light, { scale: 1.5 }, 300);
    for (let i = 0; i < PETALS; i++) {
      // The petals stand 40 degrees apart, and x turns the whole ring by part of a step: at x 10
      // it is 3/7, about 17 degrees. Bursts in different places thus look different without
      // chance.
      const angle = ((i + (x % 7) / 7) / PETALS) * 2 * Math.PI;
      // The factor runs through 0.6, 0.8, 1, 0.7 and 0.9, so the petals fly 78, 104, 130, 91 and
      // 117 far, and then again from the start.
      const reach = REACH * (0.6 + 0.4 * ((i * 7) % 5) * 0.25);
      const petal = this.take(`petal${i % 3}`, place);
      const to = { x: place.x + Math.cos(angle) * reach, y: place.y + Math.sin(angle) * reach, rotation: 200 + 40 * i };
      this.fly(petal, to, LAST);
    }
  }

  end() {
    for (const image of this.flying) this.putAway(image);
  }

  private putAway(image: Image) {
    image.remove();
    this.flying.delete(image);
    this.pool.push(image);
  }

  private take(picture: string, { x, y }: { x: number; y: number }) {
    const image = this.pool.pop() ?? new Image();
    image.skin = `${FOLDER}/Public/${picture}.png`;
    // Everything a flight changes is set anew, since an image from the pool comes back faded,
    // turned and far from here.
    set<Node>(image, { x, y, anchorX: 0.5, anchorY: 0.5, scale: 1.1, alpha: 1, rotation: 0, ghost: true });
    this.flying.add(image);
    return this.box.add(image);
  }

  private fly(image: Image, to: { x?: number; y?: number; rotation?: number; scale?: number }, ms: number) {
    tween<Node>(this.owner, image, to, ms, { ease: 'quadOut' });
    // Only the fading has a done, so an image at the end of its flight is not put away twice.
    tween<Node>(this.owner, image, { alpha: 0 }, ms, { ease: 'quadIn', done: () => this.putAway(image) });
  }
}
