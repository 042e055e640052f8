import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { after } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';
import { advances, SIGN_EDGE } from './damageSigns';
import { HitFlag } from './hits';

/** What stands above a number, by the bit of the hit's flag. */
const marks = [
  [HitFlag.CRITICAL, 'baoji'],
  [HitFlag.BLOCKED, 'gedang'],
  [HitFlag.PEERLESS, 'wushuanggedang'],
] as const;
const MARK_HEIGHT = 46;
const MARK_SIZE = 1.25;
/** Of critical values. */
const LARGE = 1.2;

const HEIGHT = 56;
const DROP = 30;
const DROP_TIME = 50;
const STAGGER = 30;
/** How much larger it is when a value has just come. */
const POP = 1.5;
const POP_TIME = 130;
const STAY = 1250;
const FADE = 250;
/** So long it can be read where it stands, before it rises. */
const REST = 250;
const RISE = 80;
/** From the edges of the screen. */
const MARGIN = 8;

export interface Shown {
  value: number;
  flag: number;
  fromBuffer: boolean;
  /** Values of one frame add up. */
  frame: number;
}

/** What a figure loses or gains, above its head: the values of one frame run together to a sum. */
export class DamageNumber extends Node {
  /** The sum that it shows. */
  lastNumber = 0;
  private lastActive = 0;
  private readonly signs: Image[] = [];
  private readonly notes: Image[] = [];
  /** From the first sign to the last. */
  private long = 0;

  /** A value of the other direction begins anew, and so does another frame. */
  setValue({ value, flag, fromBuffer, frame }: Shown) {
    const isNew = frame !== this.lastActive || value * this.lastNumber <= 0;
    if (isNew) this.lastNumber = 0;
    this.lastActive = frame;
    this.lastNumber = Math.floor(this.lastNumber + value);
    const isLarge = (flag & (HitFlag.CRITICAL | HitFlag.FIFTH)) !== 0;
    const isHeal = this.lastNumber > 0;
    this.write(`${isHeal ? '+' : '-'}${Math.abs(this.lastNumber)}`, styleOf(isHeal, flag, fromBuffer));
    this.mark(isHeal ? 0 : flag);
    this.appear(isNew, isLarge ? LARGE : 1);
  }

  /** Puts its middle there, as far as the screen allows. */
  standAt(x: number, y: number) {
    const half = (this.long * LARGE) / 2 + MARGIN;
    this.x = Math.min(Math.max(x, half), Global.STAGE_WIGTH - half);
    this.y = y + this.pivotY;
    tween(this, this as DamageNumber, { y: this.y - RISE }, STAY + FADE - REST, { delay: REST, ease: 'quadOut' });
  }

  private write(text: string, style: string) {
    let x = 0;
    for (const [i, sign] of [...text].entries()) {
      this.signs[i] ??= this.add(new Image());
      set(this.signs[i], { skin: `battle/firstBattle/${style}${sign}.png`, x, visible: true });
      x += advances[sign];
    }
    for (let i = text.length; i < this.signs.length; i++) this.signs[i].visible = false;
    this.long = x + SIGN_EDGE;
    this.pivotX = this.long / 2;
    this.pivotY = HEIGHT / 2;
  }

  private mark(flag: number) {
    let y = -MARK_HEIGHT - 6;
    for (const [i, [bit, name]] of marks.entries()) {
      const isOn = (flag & bit) !== 0;
      if (isOn) this.notes[i] ??= this.add(set(new Image(), { scale: MARK_SIZE }));
      const note = this.notes[i];
      if (!note) continue;
      note.visible = isOn;
      if (!isOn) continue;
      note.skin = `${Lang.getAssetsLang()}/battle/zd_txt_${name}.png`;
      note.x = (this.long - note.width * MARK_SIZE) / 2;
      note.y = y;
      y -= MARK_HEIGHT;
    }
  }

  /**
   * The signs of a new number fall into their places one after another. Each value makes it jump; some time after the last
   * one it goes.
   */
  private appear(isNew: boolean, scale: number) {
    stopTweens(this);
    this.alpha = 1;
    for (const [i, sign] of this.signs.entries()) {
      sign.y = i && isNew ? -DROP : 0;
      if (sign.y) tween(this, sign, { y: 0 }, DROP_TIME, { ease: 'quadIn', delay: i * STAGGER });
    }
    this.scale = scale * POP;
    tween(this, this as DamageNumber, { scale }, POP_TIME, { ease: 'backOut' });
    after(this, 'gone', STAY, () => {
      tween(this, this as DamageNumber, { alpha: 0 }, FADE, { done: () => this.clear() });
    });
  }

  clear() {
    this.lastNumber = 0;
    this.remove();
  }
}

function styleOf(isHeal: boolean, flag: number, fromBuffer: boolean) {
  if (isHeal) return 'n3_';
  if (flag & HitFlag.CRITICAL) return 'n2_';
  if (fromBuffer) return 'n4_';
  return flag & HitFlag.FIFTH ? 'n5_' : 'n1_';
}
