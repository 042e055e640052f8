/*
 * Tells the player that the master of patterns has risen. The server's message is kept, and after
 * a pause the dialog opens, compares old and new values and plays the celebration.
 */
import { after } from '../../../engine/timers';
import { celebrate } from '../../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { ValhallaLingwenLvupDialogScene } from './ValhallaLingwenLvupDialog.scene';

/** The pattern that has raised him is celebrated first. */
const PATIENCE = 1200;

/** The master of patterns has another level. */
export class ValhallaLingwenLvupDialog extends BasePanel<typeof ValhallaLingwenLvupDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaLingwenLvupDialogScene;
  private master!: ReceivedFields['GC_VALHALLA_LINGWEN_MASTER_ACTIVE'];

  GC_VALHALLA_LINGWEN_MASTER_ACTIVE(master: ReceivedFields['GC_VALHALLA_LINGWEN_MASTER_ACTIVE']) {
    this.master = master;
    // The message is read when the dialog is shown, so a second one during the pause replaces what
    // the first would have told.
    after(this, 'risen', PATIENCE, () => this.open());
  }

  protected override onFirst() {
    this.closeOnTap();
  }

  override onShow() {
    const { oldLv, newLv, oldAttrs, newAttrs } = this.master;
    // Three lines at most: the level, then two attributes.
    showGrowth(this.ui.growth, [
      { name: '灵纹大师等级：', now: oldLv, next: newLv },
      ...attributeGrowth(oldAttrs, newAttrs).slice(0, 2),
    ]);
  }

  protected override onAppear() {
    celebrate(this.shown, this.ui, this.ui.growth);
  }
}
