import type { Node } from '../../engine/Node';
import { MagicEffect } from './MagicEffect';
import type { BodyText, SpriteType } from './SkeletonSprite';

export interface MagicOptions {
  /** An effect has one animation, "animation", unless its body is made for more. */
  action?: string;
  loop?: boolean;
  scale?: number;
  speed?: number;
  /** -1 turns it to the left. */
  facing?: number;
  type?: SpriteType;
}

function start(effect: MagicEffect, parent: Node, x: number, y: number, body: BodyText, options: MagicOptions) {
  const { action = 'animation', loop = false, scale = 1, speed = 1, facing = 1 } = options;
  effect.x = x;
  effect.y = y;
  effect.scaleX = facing;
  effect.setScale(scale);
  effect.play(action, loop, speed);
  effect.body = body;
  effect.visible = true;
  parent.add(effect);
  return effect;
}

/** Plays an effect and forgets it: `playMagicOnce(this.ui.box, 365, 121, 10210)`. */
export function playMagicOnce(parent: Node, x: number, y: number, body: BodyText, options: MagicOptions = {}) {
  const effect = MagicEffect.getMagic(body, options.type);
  effect.disposeOffStage = true;
  start(effect, parent, x, y, body, options);
}

/**
 * Plays an effect that its caller keeps: to move it, to hear its end, and to dispose of it if it repeats. One that does
 * not goes by itself, unless `autoDispose` is off: then it holds its last picture.
 */
export function playMagic(
  parent: Node,
  x: number,
  y: number,
  body: BodyText,
  { autoDispose = true, ...options }: MagicOptions & { autoDispose?: boolean } = {},
): MagicEffect {
  const effect = MagicEffect.getMagic(body, options.type);
  effect.isPool = false;
  effect.autoDispose = autoDispose;
  effect.disposeOffStage = autoDispose && !options.loop;
  return start(effect, parent, x, y, body, options);
}

const kept = new WeakMap<Node, { body: BodyText; action?: string; magic: MagicEffect }>();

/**
 * Repeats an effect in a place for as long as it is wanted there, one at a time and the same one without a break:
 * `keepMagic(row.shine, 0, 0, isReady ? 10440 : 0)`. A body that shall do something else begins anew.
 */
export function keepMagic(place: Node, x: number, y: number, body: BodyText | 0, options: MagicOptions = {}) {
  const last = kept.get(place);
  // One that has left the stage with its place has ended.
  const isPlaying = !!last?.magic.parent;
  if (isPlaying && last.body === body && last.action === options.action) return;
  if (isPlaying) last.magic.dispose();
  kept.delete(place);
  if (!body) return;
  const magic = playMagic(place, x, y, body, { ...options, loop: true });
  magic.disposeOffStage = true;
  kept.set(place, { body, action: options.action, magic });
}

/** The light that runs around a button of these measures. */
const BUTTON_LIGHT = { body: 10030, width: 130, height: 54 };

/** Lets a light run around a button until it is disposed of, or the button leaves the stage. */
export function playBtnMagic(
  button: Node,
  { body = BUTTON_LIGHT.body, ...options }: MagicOptions & { body?: BodyText } = {},
): MagicEffect {
  const { width, height } = button;
  const effect = playMagic(button, width / 2, height / 2, body, { loop: true, ...options });
  effect.disposeOffStage = true;
  effect.scaleX = width / BUTTON_LIGHT.width;
  effect.scaleY = height / BUTTON_LIGHT.height;
  return effect;
}
