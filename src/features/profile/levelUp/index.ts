import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { RoleLvupPanel } from './RoleLvupPanel';

panels({ [Panel.LEVEL_UP]: () => RoleLvupPanel.instance });
receive(receiver(() => RoleLvupPanel.instance, 'GC_LEVEL_UP'));
