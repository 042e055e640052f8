/*
 * Writes one boss onto a prepared node: looks, camp and level come from the first monster, while
 * the life is that of all of them together.
 */
import type { ProgressBar } from '../../engine/controls/ProgressBar';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { HeroBriefInfo } from '../../net/records';
import type { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { showCamp } from '../../uikit/rewards';
import { lifeOf, percentOf } from './life';

interface Boss extends Node {
  hero: SkeletonSprite;
  camp: Node & { badge: Image; camp: Label };
  txtLv: Label;
  bar: ProgressBar;
  txtLife: Label;
}

/** Fills `bossOnRock` with the first of those who make up the boss. */
export function showBoss({ hero, camp, txtLv, bar, txtLife }: Boss, monsters: readonly HeroBriefInfo[]) {
  // The list must not be empty, or this destructuring throws.
  const [{ body, lv, camp: side }] = monsters;
  const life = lifeOf(monsters);
  hero.body = body;
  showCamp(camp, side);
  txtLv.rawText = `Lv ${lv}`;
  // Rounded down as the label is: 0.456 gives 0.45 beside 45%. At 0.004 the bar stands at 0 while
  // the label still reads 1%.
  bar.value = Math.floor(life * 100) / 100;
  txtLife.rawText = percentOf(life);
}
