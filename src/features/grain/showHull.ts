/*
 * Dresses two nodes that the caller owns, one as hull and one as fire, with the same offset, scale
 * and type. Every status but SAILS counts as a wreck, which picks the hull's action and the fire's
 * name.
 */
import { ActionName } from '../../data/ActionName';
import type { Node } from '../../engine/Node';
import { keepMagic } from '../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { DRAGON } from './kinds';
import { ShipStatus } from './ShipData';

const BURNS = 'animation2';
const type = SkeletonSprite.TYPE_UI;

/** A ship on the water: it sails, or lies on its side and burns. */
export function showHull({ hull, fire }: { hull: Node; fire: Node }, quality: number, status: number, scale = 1) {
  const isWreck = status !== ShipStatus.SAILS;
  const isGreat = quality === DRAGON;
  // With scale 0.5 the dragon ship stays at 0 and the others get -10.
  const y = isGreat ? 0 : -20 * scale;
  const action = isWreck ? ActionName.DEAD : ActionName.STAND;
  keepMagic(hull, 0, y, `caoyun_boat${quality}_2`, { type, scale, action });
  keepMagic(fire, 0, y, isWreck ? `houcanyun_boat2_${isGreat ? 1 : 2}` : 0, { type, scale, action: BURNS });
}
