import { BasePanel, only, type PetInfo } from '../../uikit/panel';
import { FogInfoPanelScene } from './FogInfoPanel.scene';

/** What a beast of the draft can do for the whole line-up. */
export class FogInfoPanel extends BasePanel<typeof FogInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FogInfoPanelScene;
  override res = ['grid'];
  private pet!: PetInfo;

  show(pet: PetInfo) {
    this.pet = pet;
    this.present();
  }

  override onShow() {
    const { ui, pet } = this;
    const { name, lv, desc } = pet.skill;
    ui.cell.setItemData(pet);
    ui.txtName.rawText = pet.name;
    ui.skill.setSource(pet.skill);
    ui.skill.setLv(0);
    ui.txtSkill.text = name;
    ui.txtLv.rawText = `Lv${lv}`;
    ui.txtDesc.text = desc;
  }
}
