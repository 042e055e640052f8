import { Container, Rectangle, Sprite, Texture, type TextureSource } from 'pixi.js';
import { clock } from './clock';
import { guard } from './errors';
import { type ColorMatrix, colorFilter } from './filters';
import { EngineOrder } from './frameOrder';
import { Node } from './Node';
import type { Picture } from './pictures';
import { POSE_RATE, POSE_SIZE, type Poses, SkeletonData, type SkeletonEvent, type SkeletonSlot } from './SkeletonData';
import { stage } from './stage';

export type { SkeletonEvent, SkeletonSlot } from './SkeletonData';

interface SkeletonAnimation {
  name: string;
  /** In milliseconds. */
  duration: number;
  events: readonly SkeletonEvent[];
}

/** How long an animation that does not exist takes: whoever waits for its end goes on. */
export const MISSING_MS = 100;
/** Nobody sees finer ones. */
const ALPHA_STEPS = 50;
/** No display yet, not even none. */
const UNKNOWN = -2;

/**
 * A part of a figure. Its pose is written straight into the matrix: the usual properties would leave some numbers behind
 * for each of a thousand parts, in every frame.
 */
class PartSprite extends Sprite {
  /** The pose, as it lies in the table: place, rotation, skew, size, opacity. */
  readonly pose = new Float64Array(7);
  private turn = 0;

  constructor(texture: Texture) {
    super(texture);
    this.pose[6] = 1;
  }

  /** The pose has changed. */
  posed() {
    // Any new place makes the drawing look at the matrix again.
    this.turn ^= 1;
    this.position.x = this.turn;
  }

  override updateLocalTransform() {
    const { pose, localTransform: matrix } = this;
    matrix.a = Math.cos(pose[2]) * pose[4];
    matrix.b = Math.sin(pose[2]) * pose[4];
    matrix.c = -Math.sin(pose[2] - pose[3]) * pose[5];
    matrix.d = Math.cos(pose[2] - pose[3]) * pose[5];
    matrix.tx = pose[0];
    matrix.ty = pose[1];
  }
}

/** What all figures of one body share: the parsed file, its sheet, and the poses worked out so far. */
export class SkeletonTemplate {
  /** Poses a second in `path`. */
  readonly frameRate = POSE_RATE;
  readonly animations: readonly SkeletonAnimation[];
  private readonly poses = new Map<string, Poses>();
  private readonly paths = new Map<string, number[][]>();
  private source?: TextureSource;
  private parts = new Map<string, Texture>();

  private constructor(
    private readonly data: SkeletonData,
    readonly picture: Picture,
  ) {
    this.animations = [...data.durations].map(([name, duration]) => ({
      name,
      duration,
      events: data.events.get(name) ?? [],
    }));
  }

  /** From the bytes of a `.sk` file and the picture of its sheet. A cut or foreign file gives nothing. */
  static read(bytes: ArrayBuffer | Uint8Array, picture: Picture): SkeletonTemplate | undefined {
    try {
      return new SkeletonTemplate(SkeletonData.read(bytes), picture);
    } catch {
      return undefined;
    }
  }

  get slots(): readonly SkeletonSlot[] {
    return this.data.slots;
  }
  /** Size of a part on the skeleton for each pixel of its picture. */
  get partScale() {
    return this.data.sheet.scale ?? 1;
  }

  animation(name: string): SkeletonAnimation | undefined {
    return this.animations.find((animation) => animation.name === name);
  }

  /** Where a bone is in every frame of an animation: six numbers each, scale, skew and place (a, b, c, d, x, y). */
  path(bone: string, animation: string): readonly number[][] {
    const key = `${animation}/${bone}`;
    let path = this.paths.get(key);
    if (!path) {
      path = this.animation(animation) ? this.data.path(animation, bone) : [];
      this.paths.set(key, path);
    }
    return path;
  }

  posesOf(animation: string): Poses {
    let poses = this.poses.get(animation);
    if (!poses) {
      poses = this.data.poses(animation);
      this.poses.set(animation, poses);
    }
    return poses;
  }

  /** A part of the sheet; nothing while its picture is not loaded. */
  part(name: string): Texture | undefined {
    const source = this.picture.texture?.source;
    if (source !== this.source) {
      this.source = source;
      for (const texture of this.parts.values()) texture.destroy(false);
      this.parts.clear();
      for (const { name, x, y, width, height } of source ? this.data.sheet.SubTexture : []) {
        this.parts.set(name, new Texture({ source, frame: new Rectangle(x, y, width, height) }));
      }
    }
    return this.parts.get(name);
  }
}

/** One figure or effect. It moves while it is on the stage; a name that its body lacks shows nothing. */
export class Skeleton extends Node {
  /** Of the play speed: 2 is twice as fast. */
  rate = 1;
  paused = false;
  private readonly figure = new Container();
  private readonly sprites: (PartSprite | null)[];
  private readonly shown: Int8Array;
  private animation?: SkeletonAnimation;
  private poses?: Poses;
  private loop = true;
  private time = 0;
  private ended = true;
  /** Counts the calls of `play`, so that a step knows when a listener has started something else. */
  private plays = 0;
  private _colors: ColorMatrix | null = null;
  /** In the list of moving figures. */
  private listed = false;
  /** Its pose is of an earlier moment. */
  private isBehind = false;

  constructor(readonly template: SkeletonTemplate) {
    super();
    this.view.addChild(this.figure);
    this.shown = new Int8Array(template.slots.length).fill(UNKNOWN);
    this.sprites = template.slots.map(({ displays, additive }) => {
      if (!displays.length) return null;
      const sprite = new PartSprite(Texture.EMPTY);
      if (additive) sprite.blendMode = 'add';
      sprite.visible = false;
      return this.figure.addChild(sprite);
    });
  }

  /** The name of the animation that was last asked for. */
  get playing() {
    return this.animation?.name ?? '';
  }

  /** From its start. An animation that does not loop holds its last pose and tells 'ended'. */
  play(name: string, loop = true, rate = this.rate) {
    this.plays++;
    this.rate = rate;
    this.loop = loop;
    this.animation = this.template.animation(name) ?? { name, duration: MISSING_MS, events: [] };
    this.poses = this.template.animation(name) && this.template.posesOf(name);
    this.time = 0;
    this.ended = false;
    this.draw();
    this.emit('started', name);
  }

  /** Stands still in its present pose and tells nothing more. */
  stop() {
    this.plays++;
    this.ended = true;
  }

  get slots(): readonly SkeletonSlot[] {
    return this.template.slots.filter((_, i) => this.sprites[i]);
  }

  /** Takes a slot off this figure for good. */
  removeSlot(name: string) {
    const i = this.template.slots.findIndex((slot) => slot.name === name);
    this.sprites[i]?.destroy();
    if (i >= 0) this.sprites[i] = null;
  }

  /** Changes the colours of the whole figure. Plain multipliers cost nothing; all else needs a filter. */
  get colors() {
    return this._colors;
  }
  set colors(matrix) {
    this._colors = matrix;
    const plain = !matrix || matrix.every((value, i) => i % 6 === 0 || value === 0);
    this.figure.filters = plain ? [] : [colorFilter(matrix)];
    this.figure.tint = plain && matrix ? [matrix[0], matrix[6], matrix[12]].map((v) => Math.min(v, 1)) : 0xffffff;
    this.figure.alpha = plain && matrix ? matrix[18] : 1;
  }

  protected override onEnable() {
    this.template.picture.show(this.pictureChanged);
    this.pictureChanged();
    if (!this.listed) moving.push(this);
    this.listed = true;
  }
  protected override onDisable() {
    this.template.picture.hide(this.pictureChanged);
  }

  private readonly pictureChanged = () => {
    this.shown.fill(UNKNOWN);
    for (const sprite of this.sprites) if (sprite) sprite.visible = false;
    this.draw();
  };

  /** Called once a frame by the loop below. */
  step(ms: number) {
    const { animation, plays, time: from } = this;
    if (!this.live || !animation || this.ended || this.paused) return;
    const { duration, events } = animation;
    const to = from + ms * this.rate;
    if (to < duration) {
      this.time = to;
      if (this.tell(events, from, to, plays)) this.isBehind = true;
      return;
    }
    this.time = this.loop ? to % duration : duration;
    this.ended = !this.loop;
    if (!this.tell(events, from, Number.POSITIVE_INFINITY, plays)) return;
    if (this.loop && !this.tell(events, 0, this.time, plays)) return;
    this.isBehind = true;
    if (!this.loop) this.emit('ended');
  }

  /** Whether it moves on; a figure off the stage has to be listed again. */
  stays(): boolean {
    this.listed = this.live;
    return this.live;
  }

  /** Tells the events of a stretch of time. False when a listener has started something else. */
  private tell(events: readonly SkeletonEvent[], from: number, to: number, plays: number): boolean {
    for (let i = 0; i < events.length; i++) {
      const { name, time } = events[i];
      if (time < from || time >= to) continue;
      this.emit('mark', name);
      if (plays !== this.plays) return false;
    }
    return true;
  }

  /** Takes the pose of this moment, if it has another. */
  pose() {
    if (this.isBehind && this.live) this.draw();
  }

  private draw() {
    const { poses, sprites, animation } = this;
    this.isBehind = false;
    this.figure.visible = !!poses && this.template.picture.ready;
    if (!poses || !animation || !this.figure.visible) return;
    const { values, displays, tints, count } = poses;
    const at = (this.time / animation.duration) * (count - 1);
    const frame = Math.min(Math.floor(at), count - 2);
    const share = at - frame;
    const slots = sprites.length;
    const size = this.template.partScale;
    for (let i = 0; i < slots; i++) {
      const sprite = sprites[i];
      if (!sprite) continue;
      const index = frame * slots + i;
      if (displays[index] !== this.shown[i]) this.change(sprite, i, displays[index]);
      if (!sprite.visible) continue;
      const a = index * POSE_SIZE;
      const b = a + slots * POSE_SIZE;
      const { pose } = sprite;
      for (let k = 0; k < 6; k++) pose[k] = values[a + k] + (values[b + k] - values[a + k]) * share;
      pose[4] *= size;
      pose[5] *= size;
      sprite.posed();
      const alpha = Math.round((values[a + 6] + (values[b + 6] - values[a + 6]) * share) * ALPHA_STEPS) / ALPHA_STEPS;
      if (alpha !== pose[6]) {
        pose[6] = alpha;
        sprite.alpha = alpha;
      }
      sprite.tint = tints[index];
    }
  }

  private change(sprite: PartSprite, slot: number, display: number) {
    const shown = this.template.slots[slot].displays[display];
    const texture = shown && this.template.part(shown.part);
    this.shown[slot] = display;
    sprite.visible = !!texture;
    if (!texture) return;
    sprite.texture = texture;
    sprite.anchor.set(shown.pivotX, shown.pivotY);
  }
}

const moving: Skeleton[] = [];
const step = (figure: Skeleton) => figure.step(clock.delta);

/** Moves every figure on the stage, after timers and tweens. Those that have left it rest until they come back. */
stage.onFrame(() => {
  const count = moving.length;
  for (let i = 0; i < count; i++) guard(step, moving[i]);
  let kept = 0;
  for (let i = 0; i < moving.length; i++) if (moving[i].stays()) moving[kept++] = moving[i];
  moving.length = kept;
}, EngineOrder.SKELETONS);

/** Before the stage is drawn: a moment that nobody sees needs no poses. */
export function poseFigures() {
  for (const figure of moving) figure.pose();
}
