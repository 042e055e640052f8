import { Global } from '../../base/Global';
import { FrameOrder } from '../../base/moments';
import { ActionName } from '../../data/ActionName';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { onReset } from '../../engine/store';
import { Label } from '../../engine/text/Label';
import { afterFrames } from '../../engine/timers';
import { stopTweens } from '../../engine/tweens';
import { panelEvents } from '../BasePanel';
import { SkeletonSprite, type SpriteType } from './SkeletonSprite';

/** An effect that plays once or goes on. Free ones wait in a pool, by their bodies. `playMagic` does all this in one line. */
export class MagicEffect extends SkeletonSprite {
  static readonly pool = new Map<string, MagicEffect[]>();
  /** Battles number their effects with it. */
  static ID = 1000;

  /** Goes back to its pool when it is disposed of. */
  isPool = true;
  /** Disposes of itself at the end of an animation that does not repeat ... */
  autoDispose = true;
  /** ... and when it leaves the stage, unless it is back in the next frame. */
  disposeOffStage = false;
  isUse = false;
  /** Told at the end of an animation that does not repeat, and when something takes the effect away before: whoever waits goes on. */
  onEnd?: (effect: this) => void;
  private zlNum?: Label;

  constructor(type: SpriteType = SkeletonSprite.TYPE_MAGIC) {
    super(type);
    this.action = ActionName.DEFAULT;
  }

  /** A free effect of that body if there is one. Its user says what it plays and sets its body last. */
  static getMagic(body: string | number, type: SpriteType = SkeletonSprite.TYPE_MAGIC): MagicEffect {
    const effect = MagicEffect.pool.get(String(body).split('|')[0])?.pop() ?? new MagicEffect();
    effect.type = type;
    effect._bodyID = '';
    effect.isUse = true;
    effect.isPool = true;
    effect.autoDispose = true;
    effect.disposeOffStage = false;
    effect.onEnd = undefined;
    return effect;
  }

  static sendPool(effect: MagicEffect) {
    const free = MagicEffect.pool.get(effect.bodyID) ?? [];
    if (!free.includes(effect)) free.push(effect);
    MagicEffect.pool.set(effect.bodyID, free);
  }

  /** Frees everything that waits in the pools. */
  static dispose() {
    for (const free of MagicEffect.pool.values()) {
      for (const effect of free) {
        effect.isPool = false;
        effect.dispose();
      }
    }
    MagicEffect.pool.clear();
  }

  /** What waits in the pools keeps its skeleton. */
  static update() {
    MagicEffect.pool.forEach(keep);
  }

  override dispose() {
    const { onEnd } = this;
    this.onEnd = undefined;
    this.free();
    onEnd?.(this);
  }

  private free() {
    this.rotation = 0;
    this.scale = this.alpha = 1;
    this.isUse = false;
    this.id = 0;
    this.setZLNum();
    if (!this.isPool || !this.bodyID || (this.hasShadow() && !this.isShowShadow)) {
      super.dispose();
      return;
    }
    this.remove();
    this.silence();
    stopTweens(this);
    end(this);
    MagicEffect.sendPool(this);
  }

  /** A number above the effect; 0 takes it away. The first one decides on the colour. */
  setZLNum(value = 0, color = '#ffffff') {
    if (!value) {
      this.zlNum?.remove();
      return;
    }
    this.zlNum ??= set(new Label(), {
      font: 'title',
      fontSize: 30,
      color,
      stroke: 4,
      strokeColor: '#ffffff',
      y: -80,
      width: 100,
      height: 30,
      align: 'center',
    });
    const mirrored = this.scaleX < 0;
    this.zlNum.text = value;
    this.zlNum.scaleX = mirrored ? -1 : 1;
    this.zlNum.x = mirrored ? -10 : -100;
    this.add(this.zlNum);
  }

  protected override onEndEvent() {
    const isKeptByBattle = this.id > 0 && this.parent === Global.unitLayer;
    if (this.autoDispose && !isKeptByBattle) this.dispose();
    else this.onEnd?.(this);
  }

  protected override onDisable() {
    super.onDisable();
    if (this.disposeOffStage) {
      afterFrames(this, 'left', 1, () => {
        if (!this.live) this.dispose();
      });
    }
  }
}

/** Without an iterator, which every frame would leave behind. */
const keep = (free: MagicEffect[]) => {
  for (let i = 0; i < free.length; i++) free[i].res?.update();
};

stage.onFrame(() => MagicEffect.update(), FrameOrder.EFFECTS);
panelEvents.on('hidden', MagicEffect, () => MagicEffect.dispose());
onReset(() => MagicEffect.pool.clear());
