import type { EventTab } from '../../../gamekit/events/EventGroups';
import { TasksPage, takenLast } from '../../../gamekit/events/TasksPage';
import { Lang, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { goalOf } from './charges';
import { ChargeActPanelScene } from './targets.scene';

const Type = { DAILY: 1, TOTAL: 2 } as const;
const picturesOf = (name: string) => [`res/image/com/center/${name}.jpg`, `res/image/cn/center/${name}.png`];
const daily = picturesOf('daily');
const total = picturesOf('total');

/** Seven days on which it pays to recharge: each day, and under another tab what comes together on all of them. */
export class ChargeActPanel extends TasksPage<typeof ChargeActPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChargeActPanelScene;
  override res = total;
  protected override readonly order = takenLast;

  private get isTotal() {
    return this.tab?.panelID === Panel.TOTAL_RECHARGE;
  }
  private get type() {
    return this.isTotal ? Type.TOTAL : Type.DAILY;
  }

  protected override askAbout({ panelID }: EventTab) {
    return Msg.CG_TRANSFER_TOPUP_QUERY(panelID === Panel.TOTAL_RECHARGE ? Type.TOTAL : Type.DAILY);
  }

  protected override take(id: number) {
    return Msg.CG_TRANSFER_TOPUP_GET(this.type, id);
  }

  GC_TRANSFER_TOPUP_QUERY({ rewards, day, paid, leftTime }: ReceivedFields['GC_TRANSFER_TOPUP_QUERY']) {
    this.tell(
      rewards.map((reward) => {
        const { text, args, ...goal } = goalOf(reward, this.isTotal, day, paid);
        return {
          ...goal,
          id: reward.id,
          task: Lang.getLangArg(text, args),
          rewards: reward.items,
          state: reward.status,
          go: () => PanelManager.open(Panel.RECHARGE),
        };
      }),
      leftTime,
    );
  }

  override onShow() {
    const { ground, imgTitle } = this.ui;
    [ground.skin, imgTitle.skin] = (this.isTotal ? total : daily).map((path) => resourceOf(path).url);
    super.onShow();
  }
}
