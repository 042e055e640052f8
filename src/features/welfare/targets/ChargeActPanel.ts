/*
 * Serves two tabs with one page: recharging day by day, and the sum of it. The panel id of the tab
 * decides the pictures, the type sent with query and claim, and the kind of goal. The handler
 * turns each reward into a task and passes the list to tell.
 */
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { TasksPage, takenLast } from '../../../gamekit/events/TasksPage';
import { Lang, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { goalOf } from './charges';
import { ChargeActPanelScene } from './targets.scene';

const Type = { DAILY: 1, TOTAL: 2 } as const;
/**
 * Without a tab the comparison fails, so the daily kind is assumed.
 */
const isTotal = (event?: EventTab) => event?.panelID === Panel.TOTAL_RECHARGE;
const typeOf = (event?: EventTab) => (isTotal(event) ? Type.TOTAL : Type.DAILY);

/** Seven days on which it pays to recharge: each day, and under another tab what comes together on all of them. */
export class ChargeActPanel extends TasksPage<typeof ChargeActPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChargeActPanelScene;
  protected override readonly order = takenLast;

  protected override picturesOf(event: EventTab) {
    const name = isTotal(event) ? 'total' : 'daily';
    return { ground: `center/${name}.jpg`, imgTitle: `cn/center/${name}.png` };
  }

  protected override askAbout(event: EventTab) {
    return Msg.CG_TRANSFER_TOPUP_QUERY(typeOf(event));
  }

  protected override take(id: number) {
    return Msg.CG_TRANSFER_TOPUP_GET(typeOf(this.tab), id);
  }

  GC_TRANSFER_TOPUP_QUERY({ rewards, day, paid, leftTime }: ReceivedFields['GC_TRANSFER_TOPUP_QUERY']) {
    this.tell(
      rewards.map((reward) => {
        // text and args make up the line of the task. The rest goes into it unchanged: done and of
        // for the total, isMissed for a single day.
        const { text, args, ...goal } = goalOf(reward, isTotal(this.tab), day, paid);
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
    // The scene is made without pictures, so they are set here to suit the tab.
    this.showPictures();
    super.onShow();
  }
}
