import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { gain, ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { countries } from './countries';
import { StockBuyPanelScene } from './StockBuyPanel.scene';
import { mostToTrade, refusalOf, type Trade, TradeType } from './trading';

const GROUND = 'grid/image_gridBg5.png';

/** How many vouchers of a country the player wants to buy or sell. Its price follows the market. */
export class StockBuyPanel extends BasePanel<typeof StockBuyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = StockBuyPanelScene;
  private type: TradeType = TradeType.BUY;
  private trade!: Trade;

  show(type: TradeType, trade: Trade) {
    this.type = type;
    this.trade = trade;
    this.present();
  }

  /** The market tells anew what things cost. */
  follow(trade?: Trade) {
    if (!this.inStage() || !trade || trade.country !== this.trade.country) return;
    const chosen = this.ui.stepper.getCount();
    this.trade = trade;
    this.onShow();
    this.ui.stepper.setCount(Math.min(chosen, this.ui.stepper.getMaxCount()));
  }

  done(country: number) {
    if (this.isOpened && country === this.trade.country) this.close();
  }

  protected override onFirst() {
    this.ui.stepper.change = (count) => this.showSum(count);
    this.ask('btnSure', () => this.exchange());
  }

  override onShow() {
    const { ui, type, trade } = this;
    const isSale = type === TradeType.SALE;
    const { name, voucher } = countries[trade.country - 1];
    ui.txtTitle.text = isSale ? '批量兑出' : '批量兑入';
    ui.grid.setData();
    ui.grid.setIcon(itemPicture(voucher));
    ui.grid.setGridBg(GROUND);
    ui.txtItemName.text = name;
    ui.txtType.rawText = Lang.fill('单价:{1}', [trade.price]);
    ui.txtValue.rawText = Lang.fill('拥有：{1}', [trade.held]);
    const most = mostToTrade(type, trade, this.gold);
    ui.stepper.setMaxCount(most);
    ui.stepper.setCount(Math.min(1, most));
    ui.txtCap.visible = !isSale;
    ui.txtCap.rawText = Lang.fill('仓储上限：{1}{2}', [trade.inAll, `/${trade.cap}`]);
    ui.txtCap.color = trade.inAll < trade.cap ? ink : lack;
  }

  private get gold() {
    return ItemBag.getCountByID(ItemConst.ITEM_GOLD);
  }

  private showSum(count: number) {
    const { txtSum } = this.ui;
    const sum = Math.max(1, count) * this.trade.price;
    txtSum.rawText = `${Lang.getLang('总价：')}${numberFix(this.gold)}/${sum}`;
    txtSum.color = this.gold >= sum ? gain : lack;
  }

  private exchange() {
    const { type, trade } = this;
    const count = this.ui.stepper.getCount();
    const refusal = refusalOf(type, trade, count);
    if (refusal) Toast.show(refusal);
    return !refusal && Msg.CG_STOCK_EXCHANGE(trade.country, type === TradeType.SALE ? -count : count);
  }
}
