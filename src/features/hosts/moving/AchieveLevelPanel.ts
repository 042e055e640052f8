import { EventPage, Msg, only } from '../../../gamekit/events/page';
import { AchieveLevelPanelScene } from './AchieveLevelPanel.scene';

/** A present for those who have come so far: it waits in the game's community. */
export class AchieveLevelPanel extends EventPage<typeof AchieveLevelPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = AchieveLevelPanelScene;

  GC_METASTASIS_PF_QUERY() {
    this.answered();
  }

  protected override onFirst() {
    this.press('btnCancel', () => this.close());
    this.ask('btnConfirm', () => {
      if (this.tab) Msg.CG_METASTASIS_PF_CLIENT_GET(this.tab.id);
      this.close();
    });
  }
}
