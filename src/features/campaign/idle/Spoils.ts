/*
 * Shows three pictures popping up where somebody fell and then flying into the chest. The same
 * three images serve every drop: they are made once, hidden while idle, and moved by tweens owned
 * by this object. drop() starts the hop, whose end starts the flight, and whose end in turn hides
 * the image and reports the arrival.
 */
import { ItemConst } from '../../../data/ItemConst';
import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import type { Point } from '../../../engine/Place';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { itemPicture } from '../../../uikit/pictures';

const { ITEM_YINGHUN, ITEM_EXP, ITEM_GOLD } = ItemConst;
const KINDS = [ITEM_YINGHUN, ITEM_EXP, ITEM_GOLD];
const APART = 40;
const SIZE = 32;
/** They appear one after another, stay for a moment and fly away. */
const STARTS = [0, 100, 150];
const GROWS = 350;
const STAYS = 1000;
const FLIES = 800;
const HOP = 30;

/** What the fallen leave behind, on its way into the chest. */
export class Spoils {
  private readonly images = KINDS.map((item) =>
    set(new Image(), {
      skin: itemPicture(item),
      width: SIZE,
      height: SIZE,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    }),
  );

  constructor(
    private readonly air: Node,
    private readonly chest: Node,
    private readonly onArrived: () => void,
  ) {
    for (const image of this.images) air.add(image);
  }

  drop({ x, y }: Point) {
    this.images.forEach((image, i) => {
      // Spread to 40 left of the place, on it and 40 right of it.
      set(image, { x: x + (i - 1) * APART, y, scale: 0, visible: true });
      tween(this, image, { scale: 2, y: y - HOP }, GROWS, {
        delay: STARTS[i],
        ease: 'backOut',
        done: () => this.fly(image),
      });
    });
  }

  private fly(image: Image) {
    const { chest, air } = this;
    // Chest and pictures may have different parents, so the chest's middle goes through stage
    // coordinates into those of air.
    const middle = chest.toStage(chest.width / 2, chest.height / 2);
    tween(this, image, { scale: 0, ...air.fromStage(middle.x, middle.y) }, FLIES, {
      delay: STAYS,
      ease: 'quadIn',
      done: () => {
        image.visible = false;
        // Called once per picture, so three times for a drop that runs to its end.
        this.onArrived();
      },
    });
  }

  clear() {
    end(this);
    // A picture caught on its way would stay visible, as otherwise only the end of its flight
    // hides it.
    for (const image of this.images) image.visible = false;
  }
}
