import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { Shop } from '../../../data/Shop';
import { RefreshQuestion, showRefresh } from '../../../gamekit/shop/refreshing';
import { showSeller } from '../../../gamekit/shop/showSeller';
import { type Stock, showStock, stockOf } from '../../../gamekit/shop/showStock';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { moneyOf } from '../../../gamekit/widgets/moneySources';
import { countdown } from '../../../uikit/countdown';
import { NOT_OPEN_YET } from '../../../uikit/entry';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { lock } from '../../../uikit/waiting';
import { ExchangeShopPanelScene } from './ExchangeShopPanel.scene';
import { type Exchange, exchanges } from './exchanges';

/** Changes what was earned somewhere for other things: a tab for each kind of money. */
export class ExchangeShopPanel extends BasePanel<typeof ExchangeShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ExchangeShopPanelScene;
  private all: readonly Exchange[] = [];
  private readonly tab = this.subject(0);
  /** Of the shop that is shown: everything that is pressed is about it. */
  private stock?: Stock;
  private readonly question = new RefreshQuestion();
  private closed?: () => void;

  /** Whoever is in a shop already stays there. `closed` runs when the player leaves. */
  show(type: Shop, closed?: () => void) {
    if (this.inStage()) return;
    this.all = exchanges();
    this.tab.wanted = this.all.findIndex((one) => one.type === type);
    this.closed = closed;
    if (this.tab.wanted >= 0) this.open();
    else Toast.show(NOT_OPEN_YET);
  }

  protected override query() {
    return Msg.CG_SHOP_QUERY(this.all[this.tab.wanted].type);
  }

  GC_SHOP_QUERY(told: ReceivedFields['GC_SHOP_QUERY']) {
    const tab = this.all.findIndex(({ type }) => type === told.shopType);
    if (tab < 0) return;
    const stock = stockOf(told);
    if (tab === this.tab.wanted) {
      this.stock = stock;
      this.answered();
    } else if (this.inStage()) this.awaitGoods(stock);
  }

  protected override onFirst() {
    const { tabs, btnRefresh, moneyBar } = this.ui;
    this.setFull();
    this.askByTab(tabs, this.tab);
    this.press('btnReturn', () => this.close());
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.EXCHANGE_SHOP));
    this.press(btnRefresh.press, () => {
      this.question.ask(
        () => this.stock,
        ({ shopType }) => {
          if (Msg.CG_SHOP_REFRESH(shopType)) lock(btnRefresh.press);
        },
      );
    });
    moneyBar.ui.money[0].bgClkFn = () => ItemConst.CG_ITEM_PATH(this.all[this.tab.shown].money);
  }

  protected override onOpened() {
    this.ui.tabs.scrollToItem(Math.max(0, this.tab.shown - 1));
  }

  protected override onHide(isClosed: boolean) {
    if (!isClosed) return;
    const { closed } = this;
    this.closed = undefined;
    closed?.();
  }

  override onShow() {
    const { ui, stock, all } = this;
    if (!stock) return;
    const { shopType, goods, refreshItemId, refreshPrice } = stock;
    const tab = this.tab.shown;
    const { title, talk, money } = all[tab];
    ui.tabs.selected = tab;
    ui.tabs.show(all, (row, { type }, i) => row.tab.setData(type, i === tab, i < all.length - 1));
    showSeller(ui, shopType, title, talk);
    const paid = goods[0]?.needItemID ?? money;
    ui.moneyBar.setMoneyTypes([...new Set([paid, refreshItemId || paid])].map(moneyOf));
    showStock(this, ui.goods, {
      ...stock,
      goods: goods[0]?.order > 0 ? goods.toSorted((a, b) => a.order - b.order) : goods,
    });
    ui.btnRefresh.visible = refreshItemId > 0;
    showRefresh(ui.btnRefresh, shopType === Shop.WISHING ? '刷新' : '重置', [refreshItemId, refreshPrice]);
    this.awaitGoods(stock);
  }

  /** Every shop that the player has seen says anew what it has when its time has come. */
  private awaitGoods({ shopType, refreshAt }: Stock) {
    const { txtNext, txtTime } = this.ui;
    const isShown = () => shopType === this.stock?.shopType;
    if (isShown()) txtNext.visible = txtTime.visible = refreshAt > 0;
    if (!refreshAt) return;
    const show = (left: number) => {
      if (isShown()) txtTime.rawText = toDateTwo(left);
    };
    countdown(this.shown, `goods${shopType}`, refreshAt, show, () => Msg.CG_SHOP_QUERY(shopType));
  }
}
