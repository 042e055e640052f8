import { ActionName } from '../../../data/ActionName';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { set } from '../../../uikit/panel';
import { type Flight, HERO } from './flight';

const BODY = '205012';
const SIZE = 0.45;
const GROWTH = 10160;
/** How far he leans over on his way to the other lane, in degrees for each pixel of it. */
const LEAN = 0.1;

/** The player's hero on his cloud. */
export class PlaneHeroItem extends Node {
  private readonly figure = new SkeletonSprite(SkeletonSprite.TYPE_ROLE);

  constructor() {
    super();
    set<Node>(this, { width: HERO.width, height: HERO.height, pivotX: HERO.width / 2, pivotY: HERO.height });
    this.add(set(this.figure, { x: 40, y: 100 }));
    this.figure.setScale(SIZE);
    this.add(set(new Image(), { skin: 'planeWar/heroCloud.png', x: -35, y: 66 }));
  }

  /** Ready to take off. */
  init() {
    set<Node>(this, { alpha: 1, rotation: 0 });
    this.figure.body = BODY;
    this.figure.play(ActionName.RUN);
  }

  follow({ hero }: Flight) {
    this.x = hero.x + HERO.width / 2;
    this.y = hero.y + HERO.height;
    this.rotation = (hero.to - hero.x) * LEAN;
  }

  showBuffEffect() {
    playMagicOnce(this, 40, 60, GROWTH, { scale: 0.5 });
  }

  fall() {
    this.figure.play(ActionName.DEAD, false);
  }
}
