import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { Msg } from '../../net/Msg';
import { opened, shots } from '../../uikit/shots';
import { DailyTaskPanel } from './DailyTaskPanel';

const ANSWER = 500;
const page = (tab: number) => async () => {
  await opened(DailyTaskPanel.instance, (panel) => panel.show(), ANSWER);
  DailyTaskPanel.instance.ui.btnSelect.choose(tab);
};

shots({
  tasks: page(DailyTaskPanel.TASK),
  weeklyTasks: page(DailyTaskPanel.WEEK),
  achievements: page(DailyTaskPanel.ACHIEVE),
  /** After the first task of the day a box can be opened. */
  async taskBox() {
    await page(DailyTaskPanel.TASK)();
    await opened(RewardCommonPanel.instance, () => Msg.CG_DAILYTASK_GET_REWARD(1, 0), ANSWER);
    RewardCommonPanel.instance.close();
  },
});
