import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { SimpleSharePanel } from './SimpleSharePanel';

panels({ [Panel.DAILY_SHARE]: () => SimpleSharePanel.instance });
opens({ [Panel.DAILY_SHARE]: () => SimpleSharePanel.instance.show() });
receive(receiver(() => SimpleSharePanel.instance, 'GC_DAILYSHARE_QUERY'));
