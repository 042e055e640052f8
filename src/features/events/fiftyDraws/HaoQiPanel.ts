/*
 * Lists the tasks that give out draws, for reaching a level or for logging in on a certain day. A
 * query answer fills all rows, and a claim answer marks a single one as taken.
 */
import { Lang, only, PanelManager, type ReceivedFields, TasksPage } from '../../../gamekit/events/page';
import type { HaoqichouTaskInfo } from '../../../net/records';
import { HaoQiPanelScene } from './HaoQiPanel.scene';

const LEVEL = 1;
const TOMORROW = 2;

/**
 * A level task with needCnt 30 asks for level 30. For logins, 2 gets the wording for tomorrow,
 * while 3 names the third day.
 */
function textOf({ taskType, needCnt }: HaoqichouTaskInfo) {
  if (taskType === LEVEL) return Lang.getLangArg('达到{1}级可领取', [needCnt]);
  return needCnt === TOMORROW ? '次日登录霸王降临领取' : Lang.getLangArg('第{1}日登录可领取', [needCnt]);
}

/** Fifty draws, a few at a time, for whoever grows and comes again. */
export class HaoQiPanel extends TasksPage<typeof HaoQiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HaoQiPanelScene;

  GC_HAOQICHOU_QUERY({ tasks }: ReceivedFields['GC_HAOQICHOU_QUERY']) {
    // Progress is added for level tasks alone; spreading false adds no fields. A login task for
    // day 2 carries the note for tomorrow instead. Without a panelID there is nowhere to go.
    this.tell(
      tasks.map((task) => ({
        id: task.id,
        task: textOf(task),
        rewards: [task.reward],
        state: task.state,
        ...(task.taskType === LEVEL && { done: task.nowCnt, of: task.needCnt }),
        soon: task.taskType !== LEVEL && task.needCnt === TOMORROW ? '(明日)' : undefined,
        go: task.panelID ? () => PanelManager.open(task.panelID) : undefined,
      })),
    );
  }

  GC_HAOQICHOU_GET({ taskId }: ReceivedFields['GC_HAOQICHOU_GET']) {
    this.markTaken(taskId);
  }
}
