/*
 * Registers two shots of the seven day targets, one as the panel opens and one on the packs.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { SeventargetPanel } from './SeventargetPanel';

const open = () => opened(SeventargetPanel.instance, () => PanelManager.open(Panel.SEVEN_DAY_TARGETS), 300);

shots({
  sevenTargets: open,
  async sevenTargetPacks() {
    await open();
    // Needs the panel to be open already, hence the wait before it. Index 3 is the fourth tab.
    SeventargetPanel.instance.ui.tabs.choose(3);
  },
});
