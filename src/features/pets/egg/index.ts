import { Panel, panel } from '../../../uikit/panel';
import { PetActivePanel } from './PetActivePanel';

panel(PetActivePanel, { [Panel.PET_HATCHING]: (egg) => egg.show() });
