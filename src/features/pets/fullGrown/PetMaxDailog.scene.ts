import { scene } from '../../../gamekit/kit';
import { fullPet } from './fullPet';

export const PetMaxDailogScene = scene('pet/PetMaxDailog', fullPet);
