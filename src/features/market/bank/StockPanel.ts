import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import { clock } from '../../../engine/clock';
import type { Label } from '../../../engine/text/Label';
import { stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { burst } from '../../../gamekit/growth/celebrate';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { StockInfo } from '../../../net/records';
import { countdown } from '../../../uikit/countdown';
import { gain, ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, PanelManager, type ReceivedFields, set } from '../../../uikit/panel';
import { StockBuyPanel } from './StockBuyPanel';
import { StockPanelScene } from './StockPanel.scene';
import { chartOf, gainOf, type Trade, TradeType } from './trading';

/** Where the news come in, and how long they take for a pixel. */
const NEWS_FROM = 420;
const NEWS_PACE = 10;
const NONE = '/';

type Market = ReceivedFields['GC_STOCK_QUERY'];

/** Vouchers of three countries, whose prices rise and fall. */
export class StockPanel extends BasePanel<typeof StockPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = StockPanelScene;
  /** From 1. */
  private readonly country = this.subject(1);
  private market?: Market;
  /** Where the supreme card is to be had. */
  private goId = 0;

  protected override query() {
    return Msg.CG_STOCK_QUERY(this.country.wanted);
  }

  GC_STOCK_QUERY(market: Market) {
    if (market.country !== this.country.wanted) return;
    this.market = market;
    this.answered();
    StockBuyPanel.instance.follow(this.trade);
  }

  GC_STOCK_EXCHANGE({ country, stock }: ReceivedFields['GC_STOCK_EXCHANGE']) {
    const { market } = this;
    if (!market) return;
    StockBuyPanel.instance.done(country);
    market.stocks = market.stocks.map((one) => (one.countryID === country ? stock : one));
    this.refresh();
    if (!this.inStage()) return;
    const row = this.ui.stocks[market.stocks.indexOf(stock)];
    if (row) burst(row.voucher, { isGolden: true });
    SoundManager.playUISound('get');
  }

  GC_STOCK_BIGYUEKA_TIP_QUERY({ panelId }: ReceivedFields['GC_STOCK_BIGYUEKA_TIP_QUERY']) {
    this.goId = panelId;
  }

  protected override onFirst() {
    const { btnTab } = this.ui;
    this.askByTab(btnTab, this.country, 1);
    this.press('btnBuy', () => this.openTrade(TradeType.BUY));
    this.press('btnSale', () => this.openTrade(TradeType.SALE));
    this.press('btnCard', () => PanelManager.open(this.goId));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.BANK));
  }

  protected override onAppear() {
    Msg.CG_STOCK_BIGYUEKA_TIP_QUERY();
    this.ui.txtMsg.x = 0;
    this.runNews();
  }

  private runNews() {
    const { txtMsg } = this.ui;
    const end = -txtMsg.textWidth;
    tween(this.shown, txtMsg, { x: end }, (txtMsg.x - end) * NEWS_PACE, {
      done: () => {
        txtMsg.x = NEWS_FROM;
        this.runNews();
      },
    });
  }

  override onShow() {
    const { ui, market } = this;
    if (!market) return;
    const { country, isOpen, refreshTime, news, hasMonthCard, openingHours, trend } = market;
    ui.btnTab.selected = country - 1;
    ui.txtMsg.text = news;
    ui.txtOpenTime.text = openingHours;
    this.showChart(chartOf(trend.priceList));
    this.showHoldings(market);
    ui.txtTime.rawText = Lang.fill('下次刷新时间：{1}点', [new Date(refreshTime * 1000).getHours()]);
    ui.btnBuy.visible = ui.btnSale.visible = isOpen > 0;
    ui.txtClosed.visible = isOpen <= 0;
    ui.btnCard.disabled = hasMonthCard === 1;
    ui.btnCard.label = hasMonthCard === 1 ? '已激活' : '激活至尊卡';
    ui.txtCard.visible = hasMonthCard !== 1;
    this.awaitPrices(market);
  }

  /** The server says when prices change, and then what they are. */
  private awaitPrices({ isOpen, refreshTime }: Market) {
    stop(this.shown, 'prices');
    const moment = refreshTime * 1000;
    if (isOpen > 0 && moment > clock.now) countdown(this.shown, 'prices', moment, () => {});
  }

  private showChart(steps: ReturnType<typeof chartOf>) {
    this.ui.steps.forEach(({ line, point }, i) => {
      const step = steps.find(({ place }) => place === i);
      line.visible = point.visible = !!step;
      if (!step) return;
      const { x, y, price, from } = step;
      set(line, { x: from.x, y: from.y, rotation: from.rotation, width: from.length });
      set(point, { x, y });
      point.price.rawText = price;
    });
  }

  private showHoldings({ country, stocks, maxBuy }: Market) {
    const { btnTab, txtStore, store } = this.ui;
    const prices = [btnTab.now0, btnTab.now1, btnTab.now2];
    this.ui.stocks.forEach((row, i) => {
      const stock = stocks[i];
      row.visible = !!stock;
      if (stock) showHolding(row, stock);
      const isShown = i + 1 === country;
      const price = stocks.find(({ countryID }) => countryID === i + 1)?.nowPrice ?? 0;
      prices[i].rawText = isShown ? Lang.fill('当前{1}', [price]) : '';
    });
    const inAll = sumOf(stocks);
    txtStore.rawText = Lang.fill('仓储 {1}/{2}', [inAll, maxBuy]);
    store.value = maxBuy > 0 ? Math.min(1, inAll / maxBuy) : 0;
  }

  /** What there is to trade in the country that is shown. */
  private get trade(): Trade | undefined {
    if (!this.market) return undefined;
    const { country, maxBuy, stocks } = this.market;
    const stock = stocks.find(({ countryID }) => countryID === country);
    return { country, cap: maxBuy, inAll: sumOf(stocks), held: stock?.myGet ?? 0, price: stock?.nowPrice ?? 0 };
  }

  private openTrade(type: TradeType) {
    const { trade } = this;
    if (trade) StockBuyPanel.instance.show(type, trade);
  }
}

const sumOf = (stocks: readonly StockInfo[]) => stocks.reduce((sum, { myGet }) => sum + myGet, 0);

type Row = Record<'txtBuy' | 'txtNow' | 'txtUp' | 'txtHave', Label>;

function showHolding({ txtBuy, txtNow, txtUp, txtHave }: Row, stock: StockInfo) {
  const percent = gainOf(stock);
  txtNow.rawText = numberFix(stock.nowPrice);
  txtHave.rawText = stock.myGet;
  txtBuy.rawText = percent === undefined ? NONE : stock.avgPrice;
  txtUp.rawText = percent === undefined ? NONE : `${percent.toFixed(1)}%`;
  // Here red is what rises.
  txtUp.color = percent === undefined ? ink : stock.nowPrice > stock.avgPrice ? lack : gain;
}
