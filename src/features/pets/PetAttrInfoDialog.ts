import type { Attribute } from '../../data/Attr';
import { BasePanel, only } from '../../uikit/panel';
import { attributePicture } from '../../uikit/pictures';
import { PetAttrInfoDialogScene } from './PetAttrInfoDialog.scene';
import { totalsOf } from './totals';

/** All of the dialog but its rows, in which two attributes stand side by side. */
const AROUND = 142;

/** What all beasts together give to the team. */
export class PetAttrInfoDialog extends BasePanel<typeof PetAttrInfoDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetAttrInfoDialogScene;
  private data: readonly Attribute[] = [];

  show(attributes: readonly Attribute[]) {
    this.data = attributes;
    this.present();
  }

  override onShow() {
    const { box, rows } = this.ui;
    const totals = totalsOf(this.data);
    box.height = AROUND + Math.ceil(totals.length / 2) * rows.cellHeight;
    rows.show(totals, (row, { key, name, value }) => {
      row.icon.skin = attributePicture(key);
      row.txtKey.rawText = name;
      row.txt.rawText = value;
    });
  }
}
