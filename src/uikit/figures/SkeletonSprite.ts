import { Lang } from '../../base/Lang';
import { SkeletonCache } from '../../base/SkeletonCache';
import type { SkeletonResource } from '../../base/SkeletonResource';
import { ActionName } from '../../data/ActionName';
import { clock } from '../../engine/clock';
import { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { MISSING_MS, Skeleton } from '../../engine/Skeleton';
import { after, eachFrame, stop } from '../../engine/timers';
import { stopTweens } from '../../engine/tweens';

/** An id, or an id and twenty numbers that change its colours: "1011|0.5,0,0,0,0,...". */
export type BodyText = string | number;

/** Between two words to the cache that the body is still in use, in milliseconds: some phones draw few frames. */
const KEEPING = 500;

/** One of the `TYPE_` constants below: it decides where a body's files lie. */
export type SpriteType = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/**
 * Shows a body: a hero, a beast, an effect. Its skeleton comes by itself, and the body stands on the stage as soon as it
 * is there. What is missing shows nothing.
 *
 *     const hero = box.add(new SkeletonSprite(SkeletonSprite.TYPE_ROLE_UI));
 *     hero.body = 1011;
 *     hero.play('attack1', false);
 */
export class SkeletonSprite extends Node {
  static readonly TYPE_ROLE = 0;
  static readonly TYPE_MAGIC = 1;
  static readonly TYPE_ROLE_UI = 2;
  static readonly TYPE_SKILL = 3;
  static readonly TYPE_MAP = 4;
  static readonly TYPE_PANEL = 5;
  static readonly TYPE_CITY = 6;
  /** With a text in it, in the player's language. */
  static readonly TYPE_LANG = 7;
  static readonly TYPE_MINI_GAME = 8;
  static readonly TYPE_UI = 9;

  /** Given by its user. */
  id = 0;
  action: string = ActionName.STAND;
  actionLoop = true;
  /** The body is a story's picture. */
  isCg = false;
  /** Holds the body; what is added to it moves with the sprite, but not with the body. */
  readonly inner = this.add(new Node());
  res?: SkeletonResource;
  skeleton?: Skeleton;
  protected _bodyID = '';
  private colors: number[] | null = null;
  /** What it should play once can't be shown. */
  private gaveUp = false;
  private _playSpeed = 1;
  private _scale = 1;
  private _px = 0;
  private _py = 0;
  private _isShowShadow = false;

  constructor(public type: SpriteType = SkeletonSprite.TYPE_ROLE_UI) {
    super();
    this.inner.through = true;
  }

  get bodyID() {
    return this._bodyID;
  }

  /** The same id in other colours keeps the old ones until the body is built anew. */
  set body(body: BodyText) {
    const [id, matrix] = String(body || '').split('|');
    if (!id) return;
    this.colors = matrix ? matrix.split(',').map(Number) : null;
    if (id === this._bodyID) return;
    this._bodyID = id;
    const res = SkeletonCache.getRes(`res/${this.isCg ? 'cg' : 'spine'}/${folderOf(this.type)}${id}.sk`);
    const keepsPlayer = res === this.res && this.skeleton && this.skeleton.template === res.getTemplet();
    this.res = res;
    this.expectEnd();
    if (keepsPlayer) this.updateSkeleton();
    else this.clearSk();
  }

  get playSpeed() {
    return this._playSpeed;
  }
  set playSpeed(speed) {
    this._playSpeed = speed;
    if (this.skeleton) this.skeleton.rate = speed;
  }

  /** Of the body alone; `scale` also changes what else hangs on the sprite. */
  getScale() {
    return this._scale;
  }
  setScale(scale: number) {
    this._scale = scale;
    if (this.skeleton) this.skeleton.scale = scale;
  }

  /** Where the body stands in the sprite. */
  get px() {
    return this._px;
  }
  set px(x) {
    this._px = x;
    if (this.skeleton) this.skeleton.x = x;
  }
  get py() {
    return this._py;
  }
  set py(y) {
    this._py = y;
    if (this.skeleton) this.skeleton.y = y;
  }

  /** From the start; what is not built yet begins when it is. */
  play(action: string, loop = true, speed = this._playSpeed) {
    this.action = action;
    this.actionLoop = loop;
    this._playSpeed = speed;
    this.expectEnd();
    this.skeleton?.play(action, loop, speed);
  }

  show() {
    this.visible = true;
  }
  hide() {
    this.visible = false;
  }

  /** Heroes and beasts have one. */
  hasShadow() {
    return this.type === SkeletonSprite.TYPE_ROLE || this.type === SkeletonSprite.TYPE_ROLE_UI;
  }
  get isShowShadow() {
    return this._isShowShadow;
  }
  /** A shadow that was taken off comes back with the next body. */
  showShadow(on = true) {
    this._isShowShadow = on;
    this.showSkeletonShadow();
  }

  /** Every frame on the stage; before that, for whoever wants the body built early. */
  update() {
    const { res } = this;
    if (!res) return;
    res.update();
    if (this.skeleton) return;
    const template = res.getTemplet();
    if (template) {
      this.skeleton = this.inner.add(new Skeleton(template), 0);
      this.showSkeletonShadow();
      this.onInitSkeleton();
      this.updateSkeleton();
      // Whoever waits for the end of something that can't be shown goes on.
    } else if (res.isMissing && !this.actionLoop && !this.gaveUp) {
      this.gaveUp = true;
      after(this, 'missing', MISSING_MS, () => this.onEndEvent());
    }
  }

  /** Off the stage and without a body, ready for another one. */
  dispose() {
    this.remove();
    this.clearSk();
    this.silence();
    this.res = undefined;
    this._bodyID = '';
    this.scale = this._scale = 1;
    this._px = this._py = 0;
    end(this);
    stopTweens(this);
  }

  /** A body was built. */
  protected onInitSkeleton() {}
  /** An animation that does not repeat has come to its end. */
  protected onEndEvent() {}

  protected override onEnable() {
    eachFrame(this, 'update', this.updateShown);
    this.update();
  }
  protected override onDisable() {
    stop(this, 'update');
  }
  private readonly updateShown = () => {
    const { visible, skeleton, res } = this;
    // Once it is built there is little to do: its skeleton is kept much longer than that.
    if (visible && res && (!skeleton || clock.now - res.lastUseTime >= KEEPING)) this.update();
  };

  private expectEnd() {
    stop(this, 'missing');
    this.gaveUp = false;
  }

  private clearSk() {
    this.skeleton?.destroy();
    this.skeleton = undefined;
  }

  private updateSkeleton() {
    const { skeleton } = this;
    if (!skeleton) return;
    skeleton.x = this._px;
    skeleton.y = this._py;
    skeleton.scale = this._scale;
    skeleton.colors = this.colors;
    skeleton.on('ended', this, () => this.onEndEvent());
    skeleton.play(this.action, this.actionLoop, this._playSpeed);
  }

  private showSkeletonShadow() {
    if (!this.hasShadow() || this._isShowShadow) return;
    const shadow = this.skeleton?.slots.find((slot) => slot.bone === 'bone_Shadow');
    if (shadow) this.skeleton?.removeSlot(shadow.name);
  }
}

const FOLDERS = ['hero/', '', 'hero/', 'skill/', 'map/', 'panel/', 'city/', '', 'miniGame/', 'ui/'];
const folderOf = (type: SpriteType) => (type === SkeletonSprite.TYPE_LANG ? `${Lang.getAssetsLang()}/` : FOLDERS[type]);
