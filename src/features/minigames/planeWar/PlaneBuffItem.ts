/*
 * Shows one find of the flight: setData ties the item to it, follow copies its height and puts the
 * item on the layer or takes it off, and recover lets go of it.
 */
import { clock } from '../../../engine/clock';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { BEYOND } from '../../../uikit/kit/room';
import { Global, Lang, set } from '../../../uikit/panel';
import { FIND, type Find, HIDDEN } from './flight';

const MIDDLE = { x: FIND.width / 2, y: FIND.height / 2, anchorX: 0.5, anchorY: 0.5 };

/** Something in a bubble that makes the hero stronger. */
export class PlaneBuffItem extends Node {
  private shown?: Find;
  private readonly light = this.add(set(new Image(), { skin: 'planeWar/bgBuffType1_0.png', ...MIDDLE }));
  private readonly bubble = this.add(set(new Image(), { skin: 'planeWar/bgBuffType1_1.png', ...MIDDLE }));
  private readonly icon = this.add(new Image());

  constructor() {
    super();
    set<Node>(this, { width: FIND.width, height: FIND.height });
    this.add(set(new Image(), { skin: 'planeWar/bgBuffType1_2.png' }));
  }

  setData(find: Find) {
    this.shown = find;
    this.x = find.x;
    this.icon.skin = `${Lang.getAssetsLang()}/planeWar/buffType${find.buff}_1.png`;
  }

  follow(layer: Node) {
    const { shown: find } = this;
    // A find still too far up leaves the item off the layer, and so does having none.
    if (!find || find.y < HIDDEN.find - BEYOND) return;
    this.y = find.y;
    this.light.rotation = clock.time / 20;
    // Breathes between 0.95 and 1.05 of its size, by the clock and not by frames.
    this.bubble.scale = 1 + 0.05 * Math.sin(clock.time / 200);
    if (find.isTaken || find.y >= Global.SIGHT_HEIGHT + BEYOND) this.recover();
    else if (!this.parent) layer.add(this);
  }

  recover() {
    this.shown = undefined;
    this.remove();
  }
}
