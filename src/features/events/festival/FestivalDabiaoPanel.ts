/*
 * Shows the goals of a festival: the server's answer is turned into task rows, which the shared
 * tasks page then displays. The help button belongs to one of the panel ids that this class
 * serves.
 */
import { Help } from '../../../data/Help';
import { only, Panel, PanelManager, type ReceivedFields, TasksPage } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { AbsDabiaoInfo } from '../../../net/records';
import { FestivalDabiaoPanelScene } from './festival.scene';

/** What can be done during a festival. */
export class FestivalDabiaoPanel extends TasksPage<typeof FestivalDabiaoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FestivalDabiaoPanelScene;

  GC_ABS_DABIAO_QUERY({ tasks, leftTime }: ReceivedFields['GC_ABS_DABIAO_QUERY']) {
    this.tell(tasks.map(taskOf), leftTime);
  }

  protected override onFirst() {
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.FESTIVAL_GOALS));
  }

  override onShow() {
    // Set at each show, because one instance serves several tabs. Without a tab the button is
    // hidden.
    this.ui.btnHelp.visible = this.tab?.panelID === Panel.FESTIVAL_GOALS_3772;
    super.onShow();
  }
}

/**
 * Renames the server's fields to those of a task row, for example nowValue 3 and maxValue 5 become
 * done 3 of 5. A panelID of 0 or none leaves go undefined, so the row leads nowhere.
 */
const taskOf = ({
  id,
  desc: task,
  items: rewards,
  state,
  nowValue: done,
  maxValue: of,
  panelID,
  mainPanelID,
}: AbsDabiaoInfo) => ({
  id,
  task,
  rewards,
  state,
  done,
  of,
  go: panelID ? () => PanelManager.open(panelID, [], mainPanelID) : undefined,
});
