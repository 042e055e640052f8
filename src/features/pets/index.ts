import { choosePet } from '../../gamekit/fights/entries';
import { opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { PetActivePanel } from './PetActivePanel';
import { PetCailiaoChoose } from './PetCailiaoChoose';
import { PetMainPanel } from './PetMainPanel';
import { PetMaxDailog } from './PetMaxDailog';
import { PetSelectPanel } from './PetSelectPanel';
import { PetSkinPanel } from './PetSkinPanel';
import { PetSoulPanel } from './PetSoulPanel';

panels({
  [Panel.PETS]: () => PetMainPanel.instance,
  [Panel.PET_HATCHING]: () => PetActivePanel.instance,
});
opens({
  [Panel.PETS]: () => PetMainPanel.instance.show(),
  [Panel.PET_HATCHING]: () => PetActivePanel.instance.show(),
});
choosePet.fill((combatType) =>
  PetSelectPanel.instance.showType(combatType, (body) => LineupPanel.instance.updateFightPet(body)),
);

receive(PetMaxDailog);
receive(PetSelectPanel);
receive(PetSoulPanel);
receive(PetCailiaoChoose);
receive({
  ...receiver(() => PetSkinPanel.instance, 'GC_PET_HUANHUA_ACTIVE', 'GC_PET_HUANHUA_QUERY'),
  ...receiver(
    () => PetMainPanel.instance,
    'GC_PET_ACTIVE',
    'GC_PET_LV_UP_QUERY',
    'GC_PET_QUERY',
    'GC_PET_STAR_UP_QUERY',
    'GC_PET_SWALLOW_QUERY',
  ),
  GC_PET_HUANHUA_SET(skin) {
    PetSkinPanel.instance.GC_PET_HUANHUA_SET(skin);
    PetMainPanel.instance.GC_PET_HUANHUA_SET(skin);
  },
});
