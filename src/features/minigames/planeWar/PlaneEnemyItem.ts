/*
 * Shows one enemy of the flight and plays what a blow does to him. setData ties the item to an
 * enemy, and follow then copies his height, puts the item on the layer once he is near and notices
 * lost hp by comparing it with the number shown last. The flight decides about hp; the item only
 * reads it.
 */
import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { Label } from '../../../engine/text/Label';
import { after } from '../../../engine/timers';
import { isMoving, tween } from '../../../engine/tweens';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { BEYOND } from '../../../uikit/kit/room';
import { Global, set } from '../../../uikit/panel';
import { ENEMY, type Enemy, HIDDEN } from './flight';

const BURST = 'burst_gold';
const SIZE = 0.5;
const HURT = 0xff9a80;

/** An enemy on his cloud, with the blows that he still bears. One of them serves level after level. */
export class PlaneEnemyItem extends Node {
  private enemy?: Enemy;
  /**
   * The number on show, which may lag behind the enemy's own until the next follow.
   */
  private hp = 0;
  private readonly figure = new SkeletonSprite(SkeletonSprite.TYPE_ROLE);
  private readonly numHp = new Label();

  constructor() {
    super();
    set<Node>(this, { width: ENEMY.width, height: ENEMY.height });
    this.add(set(this.figure, { x: ENEMY.width / 2, y: 62 }));
    this.figure.setScale(SIZE);
    this.add(set(new Image(), { skin: 'planeWar/enemyCloud.png', y: 14 }));
    const look = {
      fontSize: 40,
      color: '#fffdf0',
      stroke: 8,
      strokeColor: '#6e1a2a',
      align: 'center',
      valign: 'middle',
    };
    this.add(
      set(this.numHp, {
        x: ENEMY.width / 2,
        y: 70,
        width: 160,
        height: 50,
        anchorX: 0.5,
        anchorY: 0.5,
        ...look,
      } as Partial<Label>),
    );
  }

  setData(enemy: Enemy) {
    // First lets go of whatever the item did for the enemy before, so that it starts off the
    // layer.
    this.recover();
    this.enemy = enemy;
    this.hp = enemy.hp;
    this.numHp.text = String(enemy.hp);
    // The fade after a defeat ends at alpha 0, so it has to be undone here.
    set<Node>(this, { x: enemy.x, alpha: 1 });
    this.figure.tint = 0xffffff;
    this.figure.body = enemy.body;
    this.figure.play(ActionName.STAND);
  }

  /** To where he is by now. */
  follow(layer: Node) {
    const { enemy } = this;
    if (!enemy || enemy.y < HIDDEN.enemy - BEYOND) return;
    this.y = enemy.y;
    if (enemy.y >= Global.SIGHT_HEIGHT + BEYOND) this.recover();
    else if (!this.parent) layer.add(this);
    if (enemy.hp !== this.hp) this.lostHP(enemy.hp);
  }

  /** Off the stage, until a level needs him. */
  recover() {
    this.enemy = undefined;
    this.remove();
    end(this);
  }

  private lostHP(left: number) {
    // Stored before anything is played: the beaten enemy is still followed while he fades, and the
    // burst must not start again each time.
    this.hp = left;
    this.numHp.text = String(left);
    if (left <= 0) {
      SoundManager.playSound('miniGame/burst', 0.3);
      playMagicOnce(this, ENEMY.width / 2, 30, BURST, { scale: 1.1 });
      tween<Node>(this, this, { alpha: 0 }, 500, { ease: 'circOut', done: () => this.recover() });
      return;
    }
    this.figure.tint = HURT;
    after(this, 'hurt', 70, () => {
      this.figure.tint = 0xffffff;
    });
    // A blow during the swelling changes only the number; the movement is not begun anew.
    if (isMoving(this.numHp)) return;
    const back = () => tween(this, this.numHp, { scale: 1 }, 50, { ease: 'circOut' });
    tween(this, this.numHp, { scale: 1.45 }, 100, { ease: 'circOut', done: back });
  }
}
