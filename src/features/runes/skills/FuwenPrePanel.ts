import type { DataFuwen } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { showRune } from '../../../gamekit/itemInfo/showRune';
import { BasePanel, only } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { FuwenPrePanelScene } from './FuwenPrePanel.scene';
import { FuwenSkillPanel } from './FuwenSkillPanel';

const RAREST = 6;
const BLOCKS = 210;
const BOTTOM = 40;

/** Explains a rune that the player could have: some of it is still left to chance. */
export class FuwenPrePanel extends BasePanel<typeof FuwenPrePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuwenPrePanelScene;
  private fuwen!: DataFuwen;

  show(rune: DataFuwen) {
    this.fuwen = rune;
    this.present();
  }

  protected override onFirst() {
    this.press('btnSkill', () => FuwenSkillPanel.instance.show(FuwenSkillPanel.FUWEN));
  }

  override onShow() {
    const { ui, fuwen: rune } = this;
    showOnCard(ui, rune);
    ui.grid.setCount(0);
    ui.txtScore.rawText = rune.zhandouli;
    showRune(ui, rune);
    ui.boxRandom.visible = rune.rare === RAREST;
    ui.txtDesc2.text = rune.desc2;
    ui.txtPossible.visible = ui.txtDesc2.visible = !!rune.desc2;
    ui.txtDesc2.height = ui.txtDesc2.textHeight;
    const parts = [ui.attributes, ui.boxRandom, ui.abilities, ui.txtPossible, ui.txtDesc2, ui.btnSkill];
    ui.box.height = stack(parts, BLOCKS, 10) + BOTTOM;
  }
}
