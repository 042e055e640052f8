/*
 * Slides a text on a red plate in from the left, holds it and lets it fade out to the right. show
 * sets the text and starts pass on BattleTime, so the banner keeps pace with the battle's speed,
 * and it removes itself at the end.
 */
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { BattleTime } from './BattleTime';
import type { Script } from './Timeline';

const WIDTH = 188;

/** Passes above a figure with the name of what its weapon does. */
export class WeaponBanner extends Node {
  private readonly label = new Label();

  constructor() {
    super();
    this.add(set(new Image(), { skin: 'common/plate_red.png', x: -WIDTH / 2, width: WIDTH, height: 42 }));
    set(this.add(this.label), { x: -WIDTH / 2, width: WIDTH, height: 42, align: 'center', valign: 'middle' });
    set(this.label, { fontSize: 22, color: '#ffe117', stroke: 4 });
  }

  show(text: string) {
    this.label.text = text;
    BattleTime.run(this.pass());
  }

  private *pass(): Script {
    this.x = -150;
    this.alpha = 0;
    // glide gives back its 150 ms for yield to wait; with the 700 between, a pass takes 1000 ms at
    // speed 1.
    yield BattleTime.glide(this as WeaponBanner, { x: 0, alpha: 1 }, 150);
    yield 700;
    yield BattleTime.glide(this as WeaponBanner, { x: 150, alpha: 0 }, 150);
    this.remove();
  }
}
