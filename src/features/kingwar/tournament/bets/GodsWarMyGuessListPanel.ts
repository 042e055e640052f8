/*
 * Asks for the player's bets and lists each with both players, the winner, the stake and the
 * outcome.
 */
import { showMark } from '../../../../gamekit/contests/showMark';
import type { KingWarJingcaiRecordInfo } from '../../../../net/records';
import { gain, lack } from '../../../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { getStateName } from '../stages';
import { GodsWarMyGuessListPanelScene } from './GodsWarMyGuessListPanel.scene';

/** What the player has bet on, and what has come of it. */
export class GodsWarMyGuessListPanel extends BasePanel<typeof GodsWarMyGuessListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GodsWarMyGuessListPanelScene;
  private list: readonly KingWarJingcaiRecordInfo[] = [];

  protected override query() {
    return Msg.CG_KINGWAR_GOD_JINGCAI_RECORD();
  }

  GC_KINGWAR_GOD_JINGCAI_RECORD({ records }: ReceivedFields['GC_KINGWAR_GOD_JINGCAI_RECORD']) {
    // The highest state comes first; toSorted makes a new array and leaves the one in the message
    // alone.
    this.list = records.toSorted((a, b) => b.state - a.state);
    this.answered();
  }

  override onShow() {
    this.ui.empty.visible = !this.list.length;
    this.ui.listPanel.show(this.list, (row, { state, roles, win, yaCnt, yaWinCnt, yaLosCnt }) => {
      // The loop goes over the two places of the row, not over the roles, so a place without a
      // player is hidden instead of showing someone else.
      row.players.forEach((side, i) => {
        const one = roles[i];
        side.visible = !!one;
        if (!one) return;
        side.head.setRole(one.roleBase);
        side.txtName.rawText = one.roleBase.name;
        side.txtServer.rawText = `[${one.svrName}]`;
        // The winner counts from 1: 1 marks the left player, 2 the right. With 0 neither is marked
        // and the ribbon for a running match shows.
        side.win.visible = win === i + 1;
        showMark(side.win, true);
      });
      row.txtState.text = getStateName(state);
      row.running.visible = !win;
      row.txtStake.rawText = Lang.getLangArg('下注：{1}', [yaCnt]);
      // A loss other than 0 decides both words and colour. Without one the row shows the gain,
      // which may be 0.
      row.txtOutcome.rawText = Lang.getLang(yaLosCnt ? '失去竞猜币：' : '获得竞猜币：') + (yaLosCnt || yaWinCnt);
      row.txtOutcome.color = yaLosCnt ? lack : gain;
    });
  }
}
