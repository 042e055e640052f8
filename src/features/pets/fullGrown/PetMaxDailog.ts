import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { FullPetDialog } from './FullPetDialog';

/** What a beast will be when it is full-grown: `PetMaxDailog.instance.show(pet.petID)` */
export class PetMaxDailog extends FullPetDialog {
  static get instance() {
    return only(this);
  }
  private petID = 0;

  show(petID: number) {
    this.petID = petID;
    this.present();
  }

  protected override query() {
    return Msg.CG_PET_MAX_PREVIEW(this.petID);
  }

  GC_PET_MAX_PREVIEW({ pet }: ReceivedFields['GC_PET_MAX_PREVIEW']) {
    if (pet.petID !== this.petID) return;
    this.data = pet;
    this.answered();
  }
}
