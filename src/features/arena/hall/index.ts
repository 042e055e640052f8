import { Panel, panel } from '../../../uikit/panel';
import { JingJiDoor } from './JingJiDoor';

panel(JingJiDoor, { [Panel.ARENA]: (hall) => hall.open() });
