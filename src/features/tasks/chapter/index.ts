import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { TaskMoshouPanel } from './TaskMoshouPanel';

panels({ [Panel.CHAPTER_TASKS]: () => TaskMoshouPanel.instance });
receive(receiver(() => TaskMoshouPanel.instance, 'GC_MAINTASK_QUERY', 'GC_MAINTASK_ICON'));
