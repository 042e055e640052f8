import { only, type PetInfo } from '../../../uikit/panel';
import { FullPetDialog } from './FullPetDialog';

/** A beast as it is now, with its own stars. */
export class PetMaxSelectDailog extends FullPetDialog {
  static get instance() {
    return only(this);
  }

  show(pet: PetInfo) {
    this.data = pet;
    this.present();
  }
}
