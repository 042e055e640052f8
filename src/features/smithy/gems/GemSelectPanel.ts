import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { ItemData } from '../../../gamekit/cells/GridDataFactory';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, only } from '../../../uikit/panel';
import { BagUsePanel } from '../../bag/item/BagUsePanel';
import { GemSelectPanelScene } from './GemSelectPanel.scene';
import { bonusOf, type Chosen, gemsInBag, isOdd, leftFor, NONE } from './gems';

const RARITIES = [5, 4, 3];
const ALL = -1;
/** Beyond that nothing comes of them. */
const MOST_RARE = 5;

/** Lets the player choose the gem for one of the four places. */
export class GemSelectPanel extends BasePanel<typeof GemSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GemSelectPanelScene;
  private chosen: Chosen = NONE;
  private gridIndex = 0;
  /** The gem that the player has taken here. */
  private taken = 0;
  private subIndex = ALL;
  private done?: (chosen: Chosen) => void;

  gemShow(chosen: Chosen, gridIndex: number, done: (chosen: Chosen) => void) {
    this.chosen = chosen;
    this.gridIndex = gridIndex;
    this.done = done;
    this.taken = 0;
    this.subIndex = ALL;
    this.present();
  }

  protected override onFirst() {
    followBag(this);
    const { btnSubTab } = this.ui;
    this.press(btnSubTab, () => {
      this.subIndex = btnSubTab.selected === this.subIndex ? ALL : btnSubTab.selected;
      this.refresh();
      this.ui.list.toTop();
    });
    this.press('btnConfirm', () => {
      this.close();
      this.done?.(this.chosen);
    });
  }

  /** Gems can be split meanwhile. */
  updateNeedNum() {
    this.refreshSoon();
  }

  override onShow() {
    const { btnSubTab, list, boxNo } = this.ui;
    btnSubTab.selected = this.subIndex;
    const lying = this.chosen.map((id) => ItemBag.getGridDataByID(id));
    const gems = this.gems();
    boxNo.visible = !gems.length;
    list.show(gems, (row, { gem, left }) => {
      row.item.setData(gem);
      row.item.setCount(left);
      row.item.setGray(isOdd(gem, lying));
      row.item.setClick(() => BagUsePanel.instance.show(gem));
      row.txtName.text = gem.name;
      row.txtName.color = rarityInk[gem.rare];
      row.txtAttr.rawText = bonusOf(gem.source);
      row.ground.visible = row.selected.visible = gem.id === this.taken;
      this.press(row, () => this.take(gem.id));
    });
  }

  /** Under a rarity all of them, and otherwise what the other places leave. */
  private gems(): { gem: ItemData; left: number }[] {
    const all = gemsInBag();
    const wanted = RARITIES[this.subIndex];
    if (wanted) {
      const found = all.filter(({ rare }) => rare === wanted).sort((a, b) => a.id - b.id);
      return found.map((gem) => ({ gem, left: gem.cnt }));
    }
    return leftFor(this.gridIndex, this.chosen, all)
      .filter(({ gem }) => gem.rare <= MOST_RARE)
      .sort((a, b) => a.gem.rare - b.gem.rare);
  }

  /** A second tap takes it back. */
  private take(gem: number) {
    this.taken = gem === this.taken ? 0 : gem;
    this.chosen = this.chosen.with(this.gridIndex, this.taken);
    this.refresh();
  }
}
