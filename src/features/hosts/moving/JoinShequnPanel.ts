/*
 * Keeps the rewards from the server's answer, shows them as not yet taken, and claims them on a
 * press of btnDo. The answer must be stored before answered(), since onShow reads it.
 */
import { EventPage, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import { showPerks } from '../showPerks';
import { JoinShequnPanelScene } from './JoinShequnPanel.scene';

/** The game has a community outside. Whoever joins it is rewarded. */
export class JoinShequnPanel extends EventPage<typeof JoinShequnPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JoinShequnPanelScene;
  private rewards: ReceivedFields['GC_METASTASIS_PF_QUERY']['rewards'] = [];

  GC_METASTASIS_PF_QUERY({ rewards }: ReceivedFields['GC_METASTASIS_PF_QUERY']) {
    this.rewards = rewards;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnDo', () => {
      // Without a tab there is no id to claim with, and the button just closes the panel.
      if (this.tab) Msg.CG_METASTASIS_PF_CLIENT_GET(this.tab.id);
      this.close();
    });
  }

  override onShow() {
    showPerks(this.ui, this.rewards, false);
  }
}
