/*
 * Shows the player's own match inside the main panel, or a notice why there is none. The answer is
 * stored first and then drawn; `noticeOf` decides between the two versions, and a `DuelView` made
 * once in `onFirst` fills the duel.
 */
import { Combat } from '../../../../data/Combat';
import { BasePanel, Msg, only, type ReceivedFields, RoleData } from '../../../../uikit/panel';
import { LineupPanel } from '../../../lineup/LineupPanel';
import type { KWDFMainPanel } from '../KWDFMainPanel';
import { Phase } from '../stages';
import { DuelView } from './DuelView';
import { KWDFMyPanelScene } from './KWDFMyPanel.scene';
import { canChooseTeams, noticeOf } from './ownMatch';

/** Where the line-up is chosen: on the player's side. */
const LEFT = 66;
/**
 * Used when the player is the second of the match.
 */
const RIGHT = 568;

/** The player's own match, or why he has none. */
export class KWDFMyPanel extends BasePanel<typeof KWDFMyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFMyPanelScene;
  match!: ReceivedFields['GC_KINGWAR_GOD_MYMATCH_QUERY'];
  /**
   * Optional, since it is set only once the panel has been hosted.
   */
  private host?: KWDFMainPanel;
  private duel!: DuelView;

  protected override onHosted(host: BasePanel) {
    this.host = host as KWDFMainPanel;
  }

  protected override query() {
    return Msg.CG_KINGWAR_GOD_MYMATCH_QUERY();
  }

  GC_KINGWAR_GOD_MYMATCH_QUERY(match: ReceivedFields['GC_KINGWAR_GOD_MYMATCH_QUERY']) {
    this.match = match;
    this.answered();
  }

  protected override onFirst() {
    const { boxMyBattle, btnMy } = this.ui;
    this.duel = new DuelView(boxMyBattle.duel);
    this.press(btnMy, () => LineupPanel.instance.show(Combat.TOURNAMENT_LINEUP));
    // The match is read at the tap, so a newer answer is respected. The reply goes to
    // `KWDFVideoDialog`, which opens itself.
    this.ask(boxMyBattle.btn_video, () =>
      Msg.CG_KINGWAR_GOD_COMBATVIDEO_QUERY(this.match.pairsState, this.match.pairsIndex),
    );
  }

  override onShow() {
    const { ui, match } = this;
    const notice = noticeOf(match);
    ui.boxFail.visible = !!notice;
    ui.boxMyBattle.visible = !notice;
    this.host?.loadBg(notice ? 1 : 0);
    // A notice is a pair: the large line first, the small one second.
    if (notice) [ui.boxFail.txt1.text, ui.boxFail.txt2.text] = notice;
    else {
      this.duel.show(match.teams, match.end32Win);
      ui.boxMyBattle.btn_video.visible = match.round >= Phase.FIGHTS;
    }
    ui.btnMy.visible = canChooseTeams(match);
    // Also covers a match without a second team: the comparison fails and the button stands on the
    // left.
    ui.btnMy.x = match.teams[1]?.roleBase.roleBase.uuid === RoleData.uuid ? RIGHT : LEFT;
  }
}
