import type { Image } from '../../engine/Image';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';

interface Front {
  wall: Image;
  txtShop: Label;
  keeper: SkeletonSprite;
  txtTalk: RichText;
}

/** Every shop has a place of its own, and somebody who sells there. */
export function showSeller({ wall, txtShop, keeper, txtTalk }: Front, shop: number, name: string, talk: string) {
  wall.skin = `res/image/com/shop/wall_${shop}.jpg`;
  txtShop.text = name;
  txtTalk.text = talk;
  keeper.type = SkeletonSprite.TYPE_PANEL;
  keeper.setScale(0.78);
  keeper.body = `keeper_${shop}`;
}
