/*
 * Lists one shot for each holiday fair.
 */
import { making } from '../../../../practice/events/holidays/holidayMaking';
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { ChristmasNewPanel } from './ChristmasNewPanel';
import { HappyNewYearPanel } from './HappyNewYearPanel';

/**
 * Sets the shared `making.which` when the shot is taken, just before the panel opens. Set while
 * listing, the last fair would win for both.
 */
const fair = (which: string) => () => {
  making.which = which;
  return opened(HappyNewYearPanel.instance, () => PanelManager.open(Panel.NEW_YEAR), 300);
};

shots({
  snowFair: () => opened(ChristmasNewPanel.instance, () => PanelManager.open(Panel.CHRISTMAS), 300),
  moonFair: fair('moon'),
  lanternFair: fair('nation'),
});
