/*
 * Hands the material panel to `receive` as soon as it is imported.
 */
import { receive } from '../../../uikit/panel';
import { PetCailiaoChoose } from './PetCailiaoChoose';

receive(PetCailiaoChoose);
