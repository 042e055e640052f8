import { opened, shots } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { FamilyTaskPanel } from './FamilyTaskPanel';

shots({
  async guildTasks() {
    await inHall();
    await opened(FamilyTaskPanel.instance, (tasks) => tasks.open(), 300);
  },
});
