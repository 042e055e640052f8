import { showMark } from '../../../../gamekit/contests/showMark';
import { SeenAgain } from '../../../../gamekit/fights/SeenAgain';
import { BasePanel, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../../uikit/panel';
import { getStateName } from '../stages';
import type { MatchPlace } from '../tree/bracket';
import { KWDFVideoDialogScene } from './KWDFVideoDialog.scene';

/** One match of the tournament, whose three fights can be watched. */
export class KWDFVideoDialog extends BasePanel<typeof KWDFVideoDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFVideoDialogScene;
  private match!: ReceivedFields['GC_KINGWAR_GOD_COMBATVIDEO_QUERY'];
  /** The match whose fight the player has gone to see. */
  readonly again = new SeenAgain<MatchPlace>();

  GC_KINGWAR_GOD_COMBATVIDEO_QUERY(match: ReceivedFields['GC_KINGWAR_GOD_COMBATVIDEO_QUERY']) {
    this.match = match;
    // Whoever has left the tournament meanwhile wants to see something else.
    if (PanelManager.getPanel(Panel.KING_WAR_PEAK)?.inStage()) this.present();
  }

  /** The player has seen a fight, and goes on from where he was. */
  resume() {
    const watched = this.again.takeBack();
    if (watched) Msg.CG_KINGWAR_GOD_COMBATVIDEO_QUERY(watched.state, watched.pairIndex);
  }

  override onShow() {
    const { ui, match } = this;
    const { state, pairIndex, roles, win } = match;
    ui.txtStateName.text = getStateName(state);
    ui.players.forEach((side, i) => {
      const role = roles[i]?.roleBase;
      side.visible = !!role;
      if (!role) return;
      side.head.setRole(role);
      side.txtName.rawText = role.name;
      side.win.visible = win === i + 1;
      showMark(side.win, true);
    });
    ui.fights.forEach(({ btnPlay }, i) => {
      const play = () => Msg.CG_KINGWAR_GOD_COMBATVIDEO(state, pairIndex, i + 1);
      this.press(btnPlay, () => this.again.see({ state, pairIndex }, play));
    });
  }
}
