import { hold, opened, shots } from '../../uikit/shots';
import { ManhuaPanel } from './ManhuaPanel';

shots({
  async story() {
    const panel = ManhuaPanel.instance;
    await opened(panel, () => panel.open(), 6500);
    hold();
  },
});
