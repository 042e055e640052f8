import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { FamilyTaskPanel } from './FamilyTaskPanel';

panels({ [Panel.GUILD_TASKS]: () => FamilyTaskPanel.instance });
receive(receiver(() => FamilyTaskPanel.instance, 'GC_UNION_DAILY_TASK_QUERY'));
