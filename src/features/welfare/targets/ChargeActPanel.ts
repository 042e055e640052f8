import type { EventTab } from '../../../gamekit/events/EventGroups';
import { TasksPage, takenLast } from '../../../gamekit/events/TasksPage';
import type { TransferTopupInfo } from '../../../net/records';
import { Lang, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { ChargeActPanelScene, ChargeTotalPanelScene } from './targets.scene';

const DAILY = 1;
const TOTAL = 2;
/** As an amount: whatever is paid counts. */
const ANY = 1;

/** Seven days on which it pays to recharge. */
abstract class ChargeDays extends TasksPage {
  protected abstract readonly type: number;
  protected override readonly order = takenLast;

  protected override askAbout(_tab: EventTab) {
    return Msg.CG_TRANSFER_TOPUP_QUERY(this.type);
  }

  protected override take(id: number) {
    return Msg.CG_TRANSFER_TOPUP_GET(this.type, id);
  }

  GC_TRANSFER_TOPUP_QUERY({ rewards, day, paid, leftTime }: ReceivedFields['GC_TRANSFER_TOPUP_QUERY']) {
    this.tell(
      rewards.map((reward) => ({
        ...this.goalOf(reward, day, paid),
        id: reward.id,
        rewards: reward.items,
        state: reward.status,
        go: () => PanelManager.open(Panel.RECHARGE),
      })),
      leftTime,
    );
  }

  protected abstract goalOf(
    reward: TransferTopupInfo,
    day: number,
    paid: number,
  ): { task: string; done?: number; of?: number; isMissed?: boolean };
}

/** A reward for each day. */
export class ChargeActPanel extends ChargeDays {
  static get instance() {
    return only(ChargeActPanel);
  }
  readonly scene = ChargeActPanelScene;
  protected readonly type = DAILY;

  protected goalOf({ id, amount, status }: TransferTopupInfo, day: number) {
    const task = amount === ANY ? '第{1}天充值任意金额' : '第{1}天充值{2}元';
    return { task: Lang.getLangArg(task, [id, amount]), isMissed: !status && id < day };
  }
}

/** Rewards for what is paid on all of them. */
export class ChargeTotalPanel extends ChargeDays {
  static get instance() {
    return only(ChargeTotalPanel);
  }
  readonly scene = ChargeTotalPanelScene;
  protected readonly type = TOTAL;

  protected goalOf({ amount: of }: TransferTopupInfo, _day: number, done: number) {
    return { task: Lang.getLangArg('七日累计充值{1}元', [of]), done, of };
  }
}
