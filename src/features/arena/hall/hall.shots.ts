import { opened, shots } from '../../../uikit/shots';
import { JingJiDoor } from './JingJiDoor';

shots({ arenaHall: () => opened(JingJiDoor.instance, (hall) => hall.open(), 300) });
