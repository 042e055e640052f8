import { Attr } from '../../../data/Attr';
import { DataHero } from '../../../gamekit/cells/GridData';
import { showEmptySlot, showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { showSkills } from '../../../gamekit/cells/showSkills';
import { showHeroAttributes, showHeroSkills } from '../../../gamekit/heroes/showHero';
import { BasePanel, type HeroShareInfo, only } from '../../../uikit/panel';
import { openComments } from '../book/HeroBookPanel';
import { HeroAttrInfoDialog } from './HeroAttrInfoDialog';
import { HeroShareTipPanelScene } from './HeroShareTipPanel.scene';
import { showTipHead } from './showTipHead';

const HEIGHT = { plain: 690, empowered: 810 };

/** A hero of any player, with all that he wears. */
export class HeroShareTipPanel extends BasePanel<typeof HeroShareTipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroShareTipPanelScene;
  override res = ['grid'];
  private shared!: HeroShareInfo;

  show(hero: HeroShareInfo) {
    this.shared = hero;
    this.present();
  }

  protected override onFirst() {
    this.press('btnInfo', () => HeroAttrInfoDialog.instance.show(this.shared.heroDynamic));
    this.press('btnComment', () => openComments(new DataHero(this.shared.heroSimple)));
  }

  override onShow() {
    const { ui } = this;
    const { heroSimple: hero, heroStatic: fixed, heroDynamic: now, skill } = this.shared;
    showTipHead(ui, { hero, fixed, now });
    ui.head.setTopText(now.lv);
    showHeroAttributes(ui.attributes, now.attrs, Attr.DEF_SHOW);
    showHeroSkills(ui.skills, [now.skillID, ...now.beSkill], now.quality);
    this.showEquipment();
    showSkills(ui.powers, skill);
    ui.boxPower.visible = skill.length > 0;
    ui.box.height = skill.length ? HEIGHT.empowered : HEIGHT.plain;
  }

  private showEquipment() {
    const { ui } = this;
    const { equips, strengthenLvs, fuWens } = this.shared;
    ui.equips.forEach((cell, i) => {
      const worn = equips.find(({ subType }) => subType === i + 1);
      if (worn) cell.setItemData(worn);
      else showEmptySlot(cell, i + 1);
      if (worn && strengthenLvs[i]) cell.setBottomText(`+${strengthenLvs[i]}`);
    });
    ui.runes.forEach((cell, i) => {
      const rune = fuWens[i]?.fuwen;
      if (rune?.id) cell.setItemData(rune);
      else showOpenSlot(cell);
    });
  }
}
