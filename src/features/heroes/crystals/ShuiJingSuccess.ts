import { celebrate } from '../../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BasePanel, Global, type ItemInfo, only } from '../../../uikit/panel';
import { ShuiJingSuccessScene } from './ShuiJingSuccess.scene';
import { attributesOf, roomLeft } from './showCrystal';
import { SUCCESS_HEIGHT } from './sizes';

const SHINE = 10152;

/** A crystal has become a better one. */
export class ShuiJingSuccess extends BasePanel<typeof ShuiJingSuccessScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShuiJingSuccessScene;
  private before!: ItemInfo;
  private crystal!: ItemInfo;

  show(before: ItemInfo, crystal: ItemInfo) {
    this.before = before;
    this.crystal = crystal;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.press('btnSure', () => this.close());
  }

  override onShow() {
    const { ui, before, crystal } = this;
    ui.cell.setItemData(crystal);
    ui.txtName.text = crystal.name;
    ui.txtName.color = Global.color2[crystal.rare] ?? Global.color2[0];
    showGrowth(ui.growth, attributeGrowth(attributesOf(before), attributesOf(crystal)));
    ui.board.height = SUCCESS_HEIGHT - roomLeft(crystal);
    celebrate(this.shown, ui, ui.growth);
    playMagicOnce(ui.cell, 53, 57, SHINE, { scale: 0.55 });
  }
}
