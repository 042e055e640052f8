/*
 * Dresses the front of a shop with the wall, name, words and keeper that belong to its number, and
 * lets a new keeper talk for a moment before he stands still.
 */
import { ActionName } from '../../data/ActionName';
import type { Image } from '../../engine/Image';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { after } from '../../engine/timers';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';

interface Front {
  wall: Image;
  txtShop: Label;
  keeper: SkeletonSprite;
  txtTalk: RichText;
}

/** How long somebody greets. */
const TALKING = 2400;

/** Every shop has a place of its own, and somebody who sells there. */
export function showSeller({ wall, txtShop, keeper, txtTalk }: Front, shop: number, name: string, talk: string) {
  wall.skin = `shop/wall_${shop}.jpg`;
  txtShop.text = name;
  txtTalk.text = talk;
  const body = `keeper_${shop}`;
  // Wall and words are set anew each time, but a keeper who already stands there isn't loaded
  // again and doesn't repeat his greeting.
  if (keeper.bodyID === body) return;
  keeper.type = SkeletonSprite.TYPE_PANEL;
  keeper.setScale(0.78);
  keeper.body = body;
  keeper.play(ActionName.TALK);
  after(keeper, 'silence', TALKING, () => keeper.play(ActionName.STAND));
}
