/*
 * Hands the panel to `receive` and fills `choosePet`, passing on just the chosen body to the
 * line-up.
 */
import { choosePet } from '../../../gamekit/fights/entries';
import { receive } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { PetSelectPanel } from './PetSelectPanel';

receive(PetSelectPanel);
choosePet.fill((combatType) =>
  PetSelectPanel.instance.showType(combatType, (body) => LineupPanel.instance.updateFightPet(body)),
);
