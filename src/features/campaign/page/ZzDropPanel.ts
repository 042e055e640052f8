import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { showReward } from '../../../gamekit/dialogs/reward';
import { helpText } from '../../../gamekit/tips/helpText';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { showRates } from '../income/rates';
import { ZhengZhanPanel } from './ZhengZhanPanel';
import { ZzDropPanelScene } from './ZzDropPanel.scene';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_EXP } = ItemConst;

/** What can be found in the player's stage, and how stages go. */
export class ZzDropPanel extends BasePanel<typeof ZzDropPanelScene> {
  static readonly DROP = 0;
  static readonly HELP = 1;
  static get instance() {
    return only(this);
  }
  readonly scene = ZzDropPanelScene;
  private tab: number = ZzDropPanel.DROP;
  private drops?: ReceivedFields['GC_BATTLE_NODE_DETAIL_QUERY'];
  private help = '';

  show(tab: number) {
    this.tab = tab;
    this.present();
  }

  /** It comes with the drops. */
  protected override query() {
    return (
      Msg.CG_HELP_MISC_QUERY(Help.STAGE_LOOT) && Msg.CG_BATTLE_NODE_DETAIL_QUERY(ZhengZhanPanel.instance.curBattleID)
    );
  }

  GC_BATTLE_NODE_DETAIL_QUERY(drops: ReceivedFields['GC_BATTLE_NODE_DETAIL_QUERY']) {
    this.drops = drops;
    this.answered();
  }

  /** Every panel hears every help text. */
  GC_HELP_MISC_QUERY({ helpId, content }: ReceivedFields['GC_HELP_MISC_QUERY']) {
    if (helpId !== Help.STAGE_LOOT) return;
    this.help = helpText(content);
    this.refresh();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.press('tabs', () => {
      this.tab = tabs.selected;
      this.showTab();
    });
  }

  override onShow() {
    const { ui, drops } = this;
    this.showTab();
    ui.txtHelp.text = this.help;
    if (!drops) return;
    ui.txtLevel.text = Lang.getLang('关卡') + drops.name;
    showRates(ui.rates, [
      [ITEM_GOLD, drops.jinbiRate],
      [ITEM_YINGHUN, drops.yinghunRate],
      [ITEM_EXP, drops.expRate],
    ]);
    ui.list.show(drops.items, ({ cell }, item) => showReward(cell, item), 'top');
  }

  private showTab() {
    const { tabs, boxDrop, boxHelp } = this.ui;
    tabs.selected = this.tab;
    boxDrop.visible = this.tab === ZzDropPanel.DROP;
    boxHelp.visible = this.tab === ZzDropPanel.HELP;
  }
}
