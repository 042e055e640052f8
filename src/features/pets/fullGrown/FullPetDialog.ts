import { BasePanel, type PetInfo } from '../../../uikit/panel';
import { showPassives, showSkill } from '../showPet';
import { PetMaxDailogScene } from './PetMaxDailog.scene';

/** Shows what one beast can do, and how it looks. */
export abstract class FullPetDialog extends BasePanel<typeof PetMaxDailogScene> {
  readonly scene = PetMaxDailogScene;
  protected data?: PetInfo;

  protected override onFirst() {
    // Its skill is explained here already.
    this.ui.skillGrid1.isTip = false;
  }

  override onShow() {
    const { ui, data } = this;
    if (!data) return;
    const { body, star, name, skill } = data;
    ui.roleBox.show({ body, camp: 0, star });
    ui.txtName.text = name;
    ui.starBox.setCount(star, true);
    showSkill(ui, skill);
    showPassives(ui.passives, data);
  }

  protected override onHide() {
    this.ui.roleBox.clear();
  }
}
