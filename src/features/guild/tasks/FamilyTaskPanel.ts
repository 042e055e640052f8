import type { UnionDailyTaskInfo } from '../../../net/records';
import { shareOf } from '../../../uikit/numbers';
import {
  BasePanel,
  Lang,
  Msg,
  only,
  Panel,
  PanelManager,
  type ReceivedFields,
  RoleData,
  Toast,
} from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { byClaim, Claim, showClaim } from '../../../uikit/rewards';
import { GuildData } from '../GuildData';
import { FamilyTaskPanelScene } from './FamilyTaskPanel.scene';

const workshop: readonly number[] = [Panel.GUILD_WORKSHOP, Panel.GUILD_WORKSHOP_LEVEL];

const byState = byClaim<UnionDailyTaskInfo>(({ state }) => state);
export const inTaskOrder = (tasks: readonly UnionDailyTaskInfo[]) =>
  tasks.toSorted((a, b) => byState(a, b) || a.id - b.id);

/** What the guild wants from each member today. */
export class FamilyTaskPanel extends BasePanel<typeof FamilyTaskPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyTaskPanelScene;
  private told!: ReceivedFields['GC_UNION_DAILY_TASK_QUERY'];

  protected override query() {
    // Some tasks want its level.
    GuildData.fetch();
    return Msg.CG_UNION_DAILY_TASK_QUERY();
  }

  GC_UNION_DAILY_TASK_QUERY(told: ReceivedFields['GC_UNION_DAILY_TASK_QUERY']) {
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    this.ask(this.ui.claim.take, () => Msg.CG_UNION_DAILY_TASK_GET_REWARD(this.told.summary.id));
  }

  override onShow() {
    const { ui } = this;
    const { tasks, summary } = this.told;
    const { desc, nowCnt, needCnt, reward, state } = summary;
    ui.imgFlag.skin = flagPicture(RoleData.bannerID);
    ui.txtSummary.text = desc;
    ui.bar.value = shareOf(nowCnt, needCnt);
    ui.txtDone.rawText = `${nowCnt}/${needCnt}`;
    ui.reward.setItemData(reward[0]);
    showClaim(ui.claim, state);
    ui.list.show(inTaskOrder(tasks), (row, task) => {
      row.cell.setItemData(task.reward[0]);
      row.txtTask.text = task.desc;
      row.bar.value = shareOf(task.nowCnt, task.needCnt);
      row.txtDone.rawText = `${task.nowCnt}/${task.needCnt}`;
      showClaim(row.claim, task.state, '前往');
      this.ask(row.claim.take, () => {
        if (task.state === Claim.READY) return Msg.CG_UNION_DAILY_TASK_GET_REWARD(task.id);
        this.go(task);
        return false;
      });
    });
  }

  private go({ panelID, needLv }: UnionDailyTaskInfo) {
    if (GuildData.lv >= needLv) {
      this.close();
      PanelManager.open(panelID);
    } else if (workshop.includes(panelID)) Toast.show(Lang.getLangArg('工坊需要公会等级达到{1}级才开启', [needLv]));
    else Toast.show('公会等级5级开启');
  }
}
