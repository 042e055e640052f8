import { opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { DailyTaskPanel } from './DailyTaskPanel';

panels({ [Panel.TASKS]: () => DailyTaskPanel.instance });
opens({ [Panel.TASKS]: () => DailyTaskPanel.instance.show() });
receive(
  receiver(
    () => DailyTaskPanel.instance,
    'GC_DAILYTASK_QUERY',
    'GC_DAILYTASK_GET_HUOYUEBOX',
    'GC_CHENGJIU_QUERY',
    'GC_CHENGJIU_UPDATE',
  ),
);
