import { BasePanel, Lang, only, type WuhunJuexingInfo } from '../../../uikit/panel';
import { wuhunPicture } from './showConstellation';
import { explainSkill, showStarLines, showStarSkill } from './showStarLines';
import { WuHunTipScene } from './WuHunTip.scene';
import type { WarSoul } from './warSouls';

/** One star of a war soul, and what its levels bring. */
export class WuHunTip extends BasePanel<typeof WuHunTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WuHunTipScene;
  private soul!: WarSoul;
  private star!: WuhunJuexingInfo;

  show(soul: WarSoul, star: WuhunJuexingInfo) {
    Object.assign(this, { soul, star });
    this.present();
  }

  protected override onFirst() {
    this.press('icon', () => explainSkill(this.star));
  }

  override onShow() {
    const { ui, soul, star } = this;
    const isDestiny = star === soul.stars.at(-1);
    ui.txtTitle.text = soul.name;
    ui.frame.skin = wuhunPicture(`${isDestiny ? 'icon_max' : 'icon_bg'}${soul.look}`);
    ui.icon.skin = `skill/${star.icon}.png`;
    ui.txtFate.visible = isDestiny;
    ui.txtName.rawText = `${Lang.getLang(star.name)} +${star.lv}`;
    showStarLines(ui.lines, star);
    showStarSkill(ui.txtSkill, soul.name, star, isDestiny);
  }
}
