import { Attr, type Attribute } from '../../data/Attr';
import { attributePicture } from '../../uikit/pictures';
import { SceneWidget } from '../../uikit/SceneWidget';
import { AttrItemScene } from './AttrItem.scene';

/** Where values stand under each other; longer names push theirs away. */
const VALUE_X = 128;

/** An attribute with its picture and its value. */
export class AttrItem extends SceneWidget<typeof AttrItemScene> {
  constructor() {
    super(AttrItemScene);
  }

  setData(attribute: Attribute) {
    const { iconAttr, txtKey, txtValue } = this.ui;
    iconAttr.skin = attributePicture(attribute.key);
    txtKey.text = Attr.getKeyName(attribute.key);
    txtValue.text = Attr.getListValue(attribute);
    txtValue.x = Math.max(VALUE_X, txtKey.x + txtKey.textWidth + 8);
  }
}
