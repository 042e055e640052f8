import { Global } from '../../base/Global';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import type { SpriteType } from '../../uikit/figures/SkeletonSprite';

const effects: MagicEffect[] = [];

/**
 * What makers of effects write into the chat while the client is in debug mode: "eff 10211 -1 animation 1 -1 0 50" shows
 * an effect with its kind, action, size, mirrored, so far from the middle; "cleff" takes all of them away.
 */
export function runCommand(text: string): boolean {
  const [command, body, type, action, scale, mirror, dx, dy] = text.split(/\s+/);
  if (command === 'cleff') {
    for (const effect of effects.splice(0)) effect.dispose();
    return true;
  }
  if (command !== 'eff' || !body) return false;
  const x = Global.STAGE_WIGTH / 2 + (Number(dx) || 0);
  const y = Global.SIGHT_HEIGHT / 2 + (Number(dy) || 0);
  const effect = playMagic(Global.unitLayer, x, y, body, {
    action: action || undefined,
    loop: true,
    type: Number(type) >= 0 ? (Number(type) as SpriteType) : undefined,
    scale: Number(scale) || 1,
  });
  if (mirror === '-1') effect.scaleX = -effect.scaleX;
  effects.push(effect);
  return true;
}
