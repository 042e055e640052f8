import type { DataFuwen } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { showRune } from '../../../gamekit/itemInfo/showRune';
import { BasePanel, only } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { BagFuwenPanelScene } from './BagFuwenPanel.scene';

const GAP = 12;
const BLOCKS = 210;
const BOTTOM = 46;

/** Its third attribute stays open until it is refined. */
const UNREFINED = 80008;
const THIRD = 2;

/** Explains a rune: its attributes, its skills and what it is worth. */
export class BagFuwenPanel extends BasePanel<typeof BagFuwenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BagFuwenPanelScene;
  private data?: DataFuwen;
  private showWenHaoIn3rd = false;

  /** The flag is for what refining will give: nobody knows its third attribute yet. */
  show(rune: DataFuwen, showWenHaoIn3rd = false) {
    this.data = rune;
    this.showWenHaoIn3rd = showWenHaoIn3rd;
    this.present();
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    showOnCard(ui, data);
    ui.txtScore.rawText = data.zhandouli;
    const isThirdOpen = this.showWenHaoIn3rd && data.id === UNREFINED;
    showRune(ui, data, isThirdOpen ? THIRD : undefined);
    ui.box.height = stack([ui.attributes, ui.abilities], BLOCKS, GAP) + BOTTOM;
  }
}
