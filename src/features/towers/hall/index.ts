/*
 * Lets `Panel.TOWERS` open the hall by way of its `show`.
 */
import { Panel, panel } from '../../../uikit/panel';
import { HuanjingMainPanel } from './HuanjingMainPanel';

panel(HuanjingMainPanel, { [Panel.TOWERS]: (hall) => hall.show() });
