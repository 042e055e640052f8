import { Panel, panel } from '../../../uikit/panel';
import { FamilyTaskPanel } from './FamilyTaskPanel';

panel(FamilyTaskPanel, { [Panel.GUILD_TASKS]: (tasks) => tasks.open() });
