import { RuneBag } from '../../../gamekit/bags/RuneBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { showRuneLines, showRuneSkills } from '../showRuneParts';
import { FuWenListPanelScene } from './FuWenListPanel.scene';

/** Chooses a rune for a hero's slot. It closes when the hero wears it. */
export class FuWenListPanel extends BasePanel<typeof FuWenListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuWenListPanelScene;
  private hero!: DataHero;
  private slot = 1;

  show(hero: DataHero, slot: number) {
    this.hero = hero;
    this.slot = slot;
    this.present();
    if (this.inStage()) this.ui.list.toTop();
  }

  override onShow() {
    const { list, empty } = this.ui;
    const runes = RuneBag.getDatasByType();
    empty.visible = !runes.length;
    list.show(runes, ({ ItemSkill, attributes, skills, btnWear }, rune) => {
      ItemSkill.setData(rune);
      ItemSkill.setTopText(`+${rune.lv}`);
      showRuneLines(attributes, rune.attrs);
      showRuneSkills(skills, rune.skills);
      this.ask(btnWear, () => Msg.CG_FUWEN_PUTON(this.hero.id, this.hero.index, this.slot, rune.index));
    });
  }

  GC_FUWEN_PUTON({ heroIndex, slot }: ReceivedFields['GC_FUWEN_PUTON']) {
    if (this.isOpened && heroIndex === this.hero.index && slot === this.slot) this.close();
  }
}
