import { Attr, type Attribute } from '../../data/Attr';
import { BasePanel, only } from '../../uikit/panel';
import { attributePicture } from '../../uikit/pictures';
import { ShenBingInfoDialogScene } from './ShenBingInfoDialog.scene';
import { sumOf, sumText } from './weapons';

/** What all divine weapons give together. */
export class ShenBingInfoDialog extends BasePanel<typeof ShenBingInfoDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenBingInfoDialogScene;
  private total: readonly Attribute[] = [];
  private power = 0;

  show(total: readonly Attribute[], power: number) {
    this.total = total;
    this.power = power;
    this.present();
  }

  override onShow() {
    const { list1, list2, txtZdl } = this.ui;
    const { base, matchless } = sumOf(this.total);
    txtZdl.rawText = Math.round(this.power);
    for (const [list, attributes] of [
      [list1, base],
      [list2, matchless],
    ] as const) {
      list.show(attributes, (row, attribute) => {
        row.icon.skin = attributePicture(attribute.key);
        row.txtKey.rawText = Attr.getAttrName(attribute);
        row.txtValue.rawText = sumText(attribute);
      });
    }
  }
}
