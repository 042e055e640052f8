import { SoundManager } from '../../base/SoundManager';
import type { Node } from '../../engine/Node';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';

const [VICTORY, DEFEAT] = [10100, 10101];

const banners = new WeakMap<Node, MagicEffect>();

/** A banner that says how a game has ended, in place of the last one there. It stays. */
export function showVerdict(place: Node, isWon: boolean) {
  banners.get(place)?.dispose();
  const banner = playMagic(place, 0, 0, isWon ? VICTORY : DEFEAT, {
    type: SkeletonSprite.TYPE_LANG,
    autoDispose: false,
  });
  banners.set(place, banner);
  SoundManager.playUISound(isWon ? 'victory' : 'fail');
}
