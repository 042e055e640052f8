import { disconnected } from '../../base/moments';
import { arePopupsHeld } from '../../data/PopupQueue';
import { Panel, panel } from '../../uikit/panel';
import { LineupPanel } from './LineupPanel';

panel(LineupPanel, { [Panel.LINEUP]: (lineup) => lineup.open() });
arePopupsHeld.when(() => LineupPanel.instance.inStage());
disconnected.add(() => LineupPanel.instance.giveUp());
