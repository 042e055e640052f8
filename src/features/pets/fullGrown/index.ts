import { receive } from '../../../uikit/panel';
import { PetMaxDailog } from './PetMaxDailog';

receive(PetMaxDailog);
