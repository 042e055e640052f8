import { bonusesOf, showBonuses } from '../../../gamekit/growth/showBonuses';
import { BasePanel, only, type SkinBagInfo } from '../../../uikit/panel';
import { SkinDetailDialogScene } from './SkinDetailDialog.scene';

const MOST = 4;
/** Costumes are shown in the best light. */
const STARS = 6;

/** A costume from near, and what it gives. */
export class SkinDetailDialog extends BasePanel<typeof SkinDetailDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SkinDetailDialogScene;
  private skin!: SkinBagInfo;

  show(skin: SkinBagInfo) {
    this.skin = skin;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
  }

  override onShow() {
    const { stand, txtName, txtSkinDes, attrs } = this.ui;
    const { name, desc, camp, body, attrs: gives } = this.skin.data;
    txtName.text = name;
    txtSkinDes.text = desc;
    stand.show({ body, camp, star: STARS });
    showBonuses(attrs, bonusesOf(gives.slice(0, MOST), []));
  }
}
