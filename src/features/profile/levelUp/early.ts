import { Panel, panel } from '../../../uikit/panel';
import { RoleLvupPanel } from './RoleLvupPanel';

panel(RoleLvupPanel, { [Panel.LEVEL_UP]: (levelUp) => levelUp.open() });
