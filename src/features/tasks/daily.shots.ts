import { opened, shots } from '../../uikit/shots';
import { TaskMoshouPanel } from './chapter/TaskMoshouPanel';
import { OnlineRewardPanel } from './online/OnlineRewardPanel';

shots({
  chapterTasks: () => opened(TaskMoshouPanel.instance, (panel) => panel.open()),
  onlineRewards: () => opened(OnlineRewardPanel.instance, (panel) => panel.open()),
  onlineRewardReady: () => opened(OnlineRewardPanel.instance, (panel) => panel.open(), 62_000),
});
