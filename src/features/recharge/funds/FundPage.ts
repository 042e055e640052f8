import { type EventTask, TasksPage } from '../../../gamekit/events/TasksPage';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { type BuyItemInfo, Lang } from '../../../uikit/panel';
import type { FundScene } from './funds.scene';

interface Fund {
  product: BuyItemInfo;
  isBought: boolean;
  /** What is paid back, all in all. */
  worth: string;
  /** What stands beside the price. */
  extra?: string;
  desc?: string;
}

/** Bought once, a fund pays for what the player reaches. */
export abstract class FundPage extends TasksPage<FundScene> {
  protected fund!: Fund;

  /** Before it is bought, what has been reached leads to that. */
  protected tellFund(fund: Fund, goals: readonly EventTask[]) {
    this.fund = fund;
    const offered = goals.map((goal): EventTask => {
      const isReached = goal.state > 0 || (goal.of ?? 0) <= (goal.done ?? -1);
      return { ...goal, state: 0, way: '购买可领取', go: isReached ? () => this.buy() : undefined };
    });
    this.tell(fund.isBought ? goals : offered);
  }

  protected buy() {
    PurchaseFlow.payItem(this.fund.product);
  }

  protected override onFirst() {
    this.press('btnCharge', () => this.buy());
  }

  override onShow() {
    const { ui } = this;
    const { product, isBought, worth, extra = '', desc = '' } = this.fund;
    ui.txtWorth.rawText = worth;
    ui.txtDesc.text = desc;
    ui.btnCharge.label = PurchaseFlow.getPrice(product);
    ui.btnCharge.visible = !isBought;
    ui.exp.label = extra;
    ui.exp.visible = !isBought && !!extra;
    ui.done.visible = isBought;
    ui.btnReward.visible = false;
    super.onShow();
  }
}

export const vipExpText = (exp: number) => (exp > 0 ? Lang.fill('+{1}VIP经验', [exp]) : '');
