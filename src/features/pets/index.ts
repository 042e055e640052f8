import { choosePet } from '../../gamekit/fights/entries';
import { Panel, panel, receive } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { PetActivePanel } from './PetActivePanel';
import { PetCailiaoChoose } from './PetCailiaoChoose';
import { PetMainPanel } from './PetMainPanel';
import { PetMaxDailog } from './PetMaxDailog';
import { PetSelectPanel } from './PetSelectPanel';
import { PetSkinPanel } from './PetSkinPanel';
import { PetSoulPanel } from './PetSoulPanel';

panel(PetMainPanel, { [Panel.PETS]: (pets) => pets.show() });
panel(PetActivePanel, { [Panel.PET_HATCHING]: (egg) => egg.show() });
receive(PetSkinPanel);
receive(PetMaxDailog);
receive(PetSelectPanel);
receive(PetSoulPanel);
receive(PetCailiaoChoose);

choosePet.fill((combatType) =>
  PetSelectPanel.instance.showType(combatType, (body) => LineupPanel.instance.updateFightPet(body)),
);
