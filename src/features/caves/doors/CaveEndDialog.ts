/*
 * Tells the player that he has won and lets him stay or leave. show() stores the map and the name
 * before presenting, because canOpen tests the map's id and onShow reads the name. An id of 0
 * counts as nothing to show.
 */
import { turnForever } from '../../../uikit/motion';
import { BasePanel, only } from '../../../uikit/panel';
import { CavePanel } from '../scene/CavePanel';
import { CaveEndDialogScene } from './CaveEndDialog.scene';

/** The campaign is won. Whoever stays can still look for what he has missed. */
export class CaveEndDialog extends BasePanel<typeof CaveEndDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveEndDialogScene;
  private mapID = 0;
  private copyName = '';

  show(mapID: number, copyName: string) {
    this.mapID = mapID;
    this.copyName = copyName;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.mapID;
  }

  protected override onFirst() {
    this.setDialog(false);
    this.press('btnStay', () => this.close());
    this.press('btnLeave', () => {
      // If asking to leave returns something falsy, the dialog stays open and both choices remain.
      if (CavePanel.instance.askToLeave()) this.close();
    });
  }

  override onShow() {
    this.ui.txtName.text = this.copyName;
    turnForever(this.shown, this.ui.rays);
  }
}
