import { SoundManager } from '../../../base/SoundManager';
import { unveil } from '../../../gamekit/growth/celebrate';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, only } from '../../../uikit/panel';
import { TacticsUnlockSuccessScene } from './TacticsUnlockSuccess.scene';
import { type Place, TouchedSlot } from './tactics';

/** A slot is open, and wants a tactic. */
export class TacticsUnlockSuccess extends BasePanel<typeof TacticsUnlockSuccessScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TacticsUnlockSuccessScene;
  private place!: Place;

  show(place: Place) {
    this.place = place;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.press('btnGrasp', () => {
      this.close();
      TouchedSlot.ask(this.place);
    });
  }

  protected override onAppear() {
    SoundManager.playUISound('breakout');
    turnForever(this.shown, this.ui.rays);
    unveil(this.shown, this.ui.scroll);
  }
}
