import { GridPreset } from '../../data/GridPreset';
import { Consent } from '../../uikit/Consent';
import { BasePanel, type ItemInfo, Lang, only } from '../../uikit/panel';
import { GridDataFactory } from '../cells/GridDataFactory';
import { showOnCard } from '../cells/showOnCard';
import { CommonBuyPanelScene } from './CommonBuyPanel.scene';
import { mostFor, showCost } from './prices';

const MOST = 99;

/** Asks how many of something the player wants. Whoever asks hears the number and does the rest. */
export class CommonBuyPanel extends BasePanel<typeof CommonBuyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonBuyPanelScene;
  private target?: ItemInfo;
  private currency = '';
  private price = 0;
  private sum = 0;
  private callback?: (count: number) => void;
  private consent!: Consent;
  private limitCnt = false;
  private showMax = true;
  private stepDisapled = false;
  /** Stays until somebody sets another one. */
  private maxCnt = -1;
  private _desc = '';
  private owned?: number;

  /** The most that the player may have; before `show`. */
  setMaxCnt(count: number) {
    this.maxCnt = count;
  }
  /** Says how many are left, in the next showing. */
  setDesc(text: string) {
    this._desc = text;
  }

  /** How many the player has, in the next showing. It says so only of what was counted. */
  setOwned(count: number | undefined) {
    this.owned = count;
  }

  /**
   * `currency` is a picture, `sum` what the player has of it. `limitCnt` tells how many are left; `showMax` begins with the
   * most; `stepDisapled` leaves no choice.
   */
  show(
    target: ItemInfo,
    currency: string,
    price: number,
    sum: number,
    callback?: (count: number) => void,
    _stepCnt = 1,
    _fixCnt = false,
    limitCnt = false,
    showMax = true,
    stepDisapled = false,
  ) {
    this.target = target;
    this.currency = currency;
    this.price = price;
    this.sum = sum;
    this.callback = callback;
    this.consent = new Consent();
    this.limitCnt = limitCnt;
    this.showMax = showMax;
    this.stepDisapled = stepDisapled;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.target;
  }

  protected override onFirst() {
    const { grid, numberStep1, price } = this.ui;
    grid.setType(GridPreset.ITEM1);
    numberStep1.change = (count) => showCost(price, this.sum, count * this.price);
    this.press('btnSure', () => this.confirm());
  }

  override onShow() {
    const { target, maxCnt, ui } = this;
    const { numberStep1, txtLeftCnt, price } = ui;
    if (!target) return;
    showOnCard(ui, GridDataFactory.getGridData(target), this.owned);
    price.icon.skin = this.currency;
    numberStep1.setBtnDisable(false);
    numberStep1.setMinCount(1);
    numberStep1.setMaxCount(maxCnt < 0 ? mostFor(this.sum, this.price, MOST) : Math.min(maxCnt, MOST));
    if (!this.showMax) numberStep1.setMinCount(1);
    if (this.stepDisapled) numberStep1.setBtnDisable(true);
    txtLeftCnt.visible = this.limitCnt;
    txtLeftCnt.rawText = this._desc || Lang.getLangArg('剩余可兑换次数：{1}', [maxCnt]);
  }

  protected override onLeft() {
    this._desc = '';
    this.owned = undefined;
  }

  private confirm() {
    const { callback, consent } = this;
    const count = this.ui.numberStep1.getCount();
    this.close();
    consent.act(() => callback?.(count));
  }
}
