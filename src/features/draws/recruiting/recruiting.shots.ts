import { opened, passed, shots } from '../../../uikit/shots';
import { DrawcardPanel } from './DrawcardPanel';

const pool = (tab: number) => async () => {
  await opened(DrawcardPanel.instance, (panel) => panel.open());
  DrawcardPanel.instance.onChange(tab);
  await passed(300);
};

shots({ recruitsOrdinary: pool(0), recruitsAdvanced: pool(1), recruitsFriends: pool(2) });
