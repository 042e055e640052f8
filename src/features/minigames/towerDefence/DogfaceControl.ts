/*
 * Shows one foe of the siege on the field. `begin` takes him over, and `follow` copies his place,
 * step and health from the rules each time it is called, until he falls or reaches the end of the
 * road. Either way the emitter is told, the foe is let go, and the figure fades out into
 * `recover`, ready for the next.
 */
import { Rect } from '../../../engine/controls/shapes';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import { foeSkin } from './files';
import type { Foe } from './rules/siege';
import { towerDefenceEmitter } from './TowerDefenceGame';

const HURT = 0xffa890;
const BAR = { width: 48, height: 6 };
/** Pixels of the road from one step to the next. */
const STRIDE = 15;
/** They don't walk in each other's footsteps. */
const rows = [0, 13, -12, 6, -6];

/** Somebody who comes up the road. One of them serves enemy after enemy. */
export class DogfaceControl extends Node {
  foe?: Foe;
  private hp = 0;
  private foot = -1;
  private row = 0;
  private readonly figure = this.add(new Image());
  private readonly bar = this.add(new Node());
  private readonly life: Rect;

  constructor() {
    super();
    set(this.figure, { anchorX: 0.5, anchorY: 1, y: 10 });
    this.bar.x = -BAR.width / 2;
    this.bar.add(set(new Rect(), { x: -2, y: -2, width: BAR.width + 4, height: BAR.height + 4, fill: '#2b1d1a' }));
    this.life = this.bar.add(set(new Rect(), { ...BAR, fill: '#e8452e' }));
  }

  begin(foe: Foe, order: number) {
    // The fading tween and the hurt timer belong to this node. Left running, a late `done` would
    // call `recover` and take the new foe off the field.
    end(this);
    this.foe = foe;
    this.hp = foe.hp;
    this.foot = -1;
    this.row = rows[order % rows.length];
    set<Node>(this, { alpha: 1, rotation: 0, scale: 1, visible: true });
    this.figure.tint = 0xffffff;
    this.bar.visible = false;
    this.life.scaleX = 1;
    this.follow();
    // This comes after `follow`, which sets the skin whose height counts here.
    this.bar.y = 4 - this.figure.height;
  }

  /** To where he is by now. */
  follow() {
    const { foe, figure } = this;
    if (!foe) return;
    if (foe.way >= foe.road.length) this.goIn();
    else if (foe.hp <= 0) this.fall(foe);
    else {
      const way = foe.x - this.x;
      // Moves of 0.1 or less don't turn him, so on a stretch straight up or down he keeps facing
      // as before.
      if (Math.abs(way) > 0.1) figure.scaleX = Math.sign(way);
      this.x = foe.x;
      this.y = foe.y + this.row;
      this.zOrder = Math.round(this.y / 8);
      // The foot changes every 15 pixels: 20 along the road gives 1, 31 gives 0 again.
      const foot = Math.floor(foe.way / STRIDE) % 2;
      if (foot !== this.foot) {
        this.foot = foot;
        figure.skin = foeSkin(foe.kind, foot as 0 | 1);
      }
      if (foe.hp !== this.hp) this.Hit(foe);
    }
  }

  /** Off the field, until somebody else comes. */
  recover() {
    end(this);
    this.foe = undefined;
    this.visible = false;
  }

  private Hit({ hp, strength }: Foe) {
    this.hp = hp;
    this.bar.visible = true;
    this.life.scaleX = Math.max(0, hp / strength);
    this.figure.tint = HURT;
    after(this, 'hurt', 80, () => {
      this.figure.tint = 0xffffff;
    });
  }

  private fall(foe: Foe) {
    // Cleared first, so that further calls of `follow` do nothing and the death is reported once.
    this.foe = undefined;
    this.bar.visible = false;
    towerDefenceEmitter.emit('DogfaceDeath', foe);
    const away = { rotation: 70 * -this.figure.scaleX, alpha: 0 };
    tween<Node>(this, this, away, 320, { ease: 'quadIn', done: () => this.recover() });
  }

  private goIn() {
    this.foe = undefined;
    this.bar.visible = false;
    towerDefenceEmitter.emit('DogfaceAttack');
    tween<Node>(this, this, { alpha: 0, scale: 0.6 }, 260, { done: () => this.recover() });
  }
}
