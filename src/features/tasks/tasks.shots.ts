import { opened, shots } from '../../uikit/shots';
import { DailyTaskPanel } from './DailyTaskPanel';

const ANSWER = 500;
const page = (tab: number) => async () => {
  await opened(DailyTaskPanel.instance, (panel) => panel.show(), ANSWER);
  DailyTaskPanel.instance.ui.btnSelect.selected = tab;
};

shots({
  tasks: page(DailyTaskPanel.TASK),
  weeklyTasks: page(DailyTaskPanel.WEEK),
  achievements: page(DailyTaskPanel.ACHIEVE),
});
