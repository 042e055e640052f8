import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { MergePresentPanel } from './MergePresentPanel';
import { SevenPresent2Panel } from './SevenPresent2Panel';
import { SevenPresentPanel } from './SevenPresentPanel';

const lead = (id: Panel) => () => PanelManager.open(id);

shots({
  presents: () => opened(SevenPresentPanel.instance, lead(Panel.LOGIN_GIFTS), 1500),
  dayPacks: () => opened(SevenPresent2Panel.instance, lead(Panel.DAY_GIFTS), 1500),
  mergePresents: () => opened(MergePresentPanel.instance, lead(Panel.MERGE_PRESENTS), 1500),
  mergePacks: () => opened(MergePresentPanel.instance, lead(Panel.MERGE_DAY_GIFTS), 1500),
});
