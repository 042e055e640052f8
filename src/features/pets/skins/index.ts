import { receive } from '../../../uikit/panel';
import { PetSkinPanel } from './PetSkinPanel';
import { PetSoulPanel } from './PetSoulPanel';

receive(PetSkinPanel);
receive(PetSoulPanel);
