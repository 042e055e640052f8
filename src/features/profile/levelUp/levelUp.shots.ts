import { turn } from '../../../../practice/frame';
import { opened, shots } from '../../../uikit/shots';
import { RoleLvupPanel } from './RoleLvupPanel';

shots({ levelUp: () => opened(RoleLvupPanel.instance, () => turn('role.level', ''), 1800) });
