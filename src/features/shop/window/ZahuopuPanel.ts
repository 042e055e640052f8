import { ItemConst } from '../../../data/ItemConst';
import { System } from '../../../data/System';
import { ShopTab, shopPage } from '../../../gamekit/shop/shopTabs';
import { Money } from '../../../gamekit/widgets/moneySources';
import type { HostedPages } from '../../../uikit/HostedPages';
import { BasePanel, Msg, only, Panel, PanelManager, type ReceivedFields, Subject } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { setDot } from '../../../uikit/rewards';
import { ZahuopuPanelScene } from './ZahuopuPanel.scene';

const TABS = Object.values(ShopTab);
const GAP = 6;

const isOpen: Readonly<Record<ShopTab, (isGateOpen: boolean) => boolean>> = {
  [ShopTab.ZAHUOPU]: () => true,
  [ShopTab.ZHANFA]: () => PanelManager.isOpen(Panel.TACTICS_SHOP),
  [ShopTab.QIANZHUANG]: () => SystemOpen.isOpen(System.BANK, false) && !isPanelClosed(Panel.BANK),
  [ShopTab.HONGXIU]: (isGateOpen) => isGateOpen && !isPanelClosed(Panel.MEMORIAL_GATE),
};

/** The street with the shops, the bank and the memorial gate. Its tabs show panels of their own. */
export class ZahuopuPanel extends BasePanel<typeof ZahuopuPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZahuopuPanelScene;
  protected override readonly showsAtOnce = true;
  private readonly tab = new Subject<ShopTab>(ShopTab.ZAHUOPU);
  private isGateOpen = false;
  /** One bit for each of the first three tabs, from the second bit on. */
  private dots = 0;
  private pages!: HostedPages;

  show(tab: ShopTab = ShopTab.ZAHUOPU) {
    this.tab.wanted = tab;
    this.present();
  }

  protected override query() {
    return Msg.CG_JIESHI_ENTER_QUERY();
  }

  GC_JIESHI_ENTER_QUERY({ isOpen }: ReceivedFields['GC_JIESHI_ENTER_QUERY']) {
    this.isGateOpen = isOpen === 1;
    if (this.inStage()) this.showTabs();
  }

  GC_SHOP_DOT({ dots }: ReceivedFields['GC_SHOP_DOT']) {
    this.dots = dots;
    if (this.inStage()) this.showDots();
  }

  protected override onFirst() {
    const { btnTab, boxPanel } = this.ui;
    this.setFull();
    const pages = TABS.map((tab) => () => shopPage(tab));
    this.pages = this.hostPages(boxPanel, btnTab, this.tab, pages, { turned: (tab) => this.showMoney(tab) });
    this.press('btnReturn', () => this.close());
  }

  override onShow() {
    this.showTabs();
    this.showDots();
    if (!this.pages.shown) this.showMoney(this.tab.wanted);
    else if (this.tab.shown === this.tab.wanted) this.pages.shown.present();
  }

  private showMoney(tab: number) {
    this.ui.moneyBar.setMoneyTypes([tab === ShopTab.ZHANFA ? ItemConst.ITEM_JINGHUA : Money.JINBI, Money.ZUANSHI]);
  }

  private showTabs() {
    const { btnTab } = this.ui;
    for (const tab of TABS) btnTab.item(tab)!.visible = isOpen[tab](this.isGateOpen);
    btnTab.spacing = GAP;
    btnTab.arrange();
  }

  private showDots() {
    const { ZAHUOPU, ZHANFA, QIANZHUANG } = ShopTab;
    for (const tab of [ZAHUOPU, ZHANFA, QIANZHUANG]) {
      setDot(this.ui.btnTab.item(tab), (this.dots & (2 << tab)) !== 0);
    }
  }
}
