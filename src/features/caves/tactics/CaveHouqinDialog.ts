import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, type CaveBufferInfo, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Cave } from '../scene/Cave';
import { CaveHouqinDialogScene } from './CaveHouqinDialog.scene';
import { CaveTrophyDetailDialog } from './CaveTrophyDetailDialog';
import { showTrophy } from './showTrophy';

const STRATEGIES = 0;
const ITEMS = 1;

/** What the player has gathered in a campaign: strategies, and things that somebody there may want. */
export class CaveHouqinDialog extends BasePanel<typeof CaveHouqinDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveHouqinDialogScene;
  private readonly tab = this.subject(STRATEGIES);
  private strategies: readonly CaveBufferInfo[] = [];
  private items: readonly ItemInfo[] = [];
  private marked?: CaveBufferInfo;

  protected override query() {
    const { mapID } = Cave;
    return this.tab.wanted === ITEMS ? Msg.CG_CAVE_ITEM_LIST(mapID) : Msg.CG_CAVE_BUFFER_LIST(mapID);
  }

  GC_CAVE_BUFFER_LIST({ buffers }: ReceivedFields['GC_CAVE_BUFFER_LIST']) {
    this.strategies = buffers.toSorted((a, b) => a.bufferID - b.bufferID);
    if (this.tab.wanted === STRATEGIES) this.answered();
  }

  GC_CAVE_ITEM_LIST({ items }: ReceivedFields['GC_CAVE_ITEM_LIST']) {
    this.items = items;
    if (this.tab.wanted === ITEMS) this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.CAVE_TACTICS));
    this.press(tabs, () => {
      if (tabs.selected === this.tab.wanted) return;
      this.tab.wanted = tabs.selected;
      this.present();
    });
  }

  override onShow() {
    const { ui, tab, marked } = this;
    const areItems = tab.shown === ITEMS;
    ui.tabs.selected = tab.shown;
    ui.strategies.visible = !areItems;
    ui.items.visible = areItems;
    ui.empty.visible = !(areItems ? this.items : this.strategies).length;
    ui.empty.hint.text = areItems ? '还没有物品' : '还没有策略';
    ui.items.show(this.items, ({ grid }, item) => grid.setItemData(item));
    ui.strategies.show(this.strategies, ({ card }, strategy) => {
      showTrophy(card, strategy, strategy === marked);
      this.press(card, () => this.look(strategy));
    });
  }

  /** The first tap marks it, the next one shows it large. */
  private look(strategy: CaveBufferInfo) {
    if (this.marked === strategy) CaveTrophyDetailDialog.instance.show(strategy);
    this.marked = strategy;
    this.refresh();
  }

  /** The next time it begins with the strategies. */
  protected override onLeft() {
    this.marked = undefined;
  }
}
