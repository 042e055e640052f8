import { Panel, panel } from '../../../uikit/panel';
import { SimpleSharePanel } from './SimpleSharePanel';

panel(SimpleSharePanel, { [Panel.DAILY_SHARE]: (share) => share.show() });
