import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { SkinBagInfo } from '../../../net/records';
import type { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';

interface Card extends Node {
  body: SkeletonSprite;
  txtName: Label;
  txtHero: Label;
  worn: Node;
}

const SIZE = 0.56;

export function showSkin({ body, txtName, txtHero, worn }: Card, { data, isOn }: SkinBagInfo) {
  body.body = data.body;
  body.setScale(SIZE);
  txtName.text = data.name;
  txtHero.text = data.heroName;
  worn.visible = isOn === 1;
}
