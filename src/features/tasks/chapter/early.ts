import { Panel, panel } from '../../../uikit/panel';
import { TaskMoshouPanel } from './TaskMoshouPanel';

panel(TaskMoshouPanel, { [Panel.CHAPTER_TASKS]: (tasks) => tasks.open() });
