import type { Scene } from '../../../engine/scene';
import { BasePanel } from '../../../uikit/panel';
import { isSame, type Place, TouchedSlot } from './tactics';

/** A dialog about one slot. It opens when the player has touched that; later it only follows what has changed. */
export abstract class TacticsDialog<S extends Scene, Told extends Place> extends BasePanel<S> {
  protected told!: Told;

  /** What it shows is about another slot now, or has changed. */
  protected onTold() {}

  hear(told: Told) {
    const isWanted = TouchedSlot.answered(told);
    if (!isWanted && !this.isAbout(told)) return;
    this.told = told;
    this.onTold();
    this.present();
  }

  /** It is done. False when the player has left it already. */
  done(place: Place) {
    const isShown = this.isAbout(place);
    if (isShown) this.close();
    return isShown;
  }

  protected isAbout(place: Place) {
    return this.inStage() && isSame(place, this.told);
  }
}
