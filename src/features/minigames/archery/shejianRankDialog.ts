/*
 * Shows the ranking that the board works out, the whole of it in the list and the player's row
 * again below. It is asked for on each opening, so a series remembered just before is already in
 * it.
 */
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Head } from '../../../gamekit/cells/Head';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { showPlace } from '../../../uikit/rewards';
import { type Ranked, ranking, worthOf } from './board';
import { shejianRankDialogScene } from './shejianRankDialog.scene';

interface Row {
  place: Parameters<typeof showPlace>[0] & Node;
  head: Head;
  txtName: Label;
  txtTime: Label;
  txtScore: Label;
  txtJin: Label;
  txtYing: Label;
}

function showRanked(row: Row, { name, head, score, usetime }: Ranked, place: number) {
  showPlace(row.place, place);
  row.head.setHead(head);
  row.head.setLv(-1);
  row.txtName.text = name;
  row.txtScore.text = Lang.getLangArg('{1}环', [score]);
  row.txtTime.text = Lang.getLangArg('{1}秒', [usetime]);
  // Both prizes are the same number: 100 for the first place, 45 for the twelfth.
  row.txtJin.text = row.txtYing.text = String(worthOf(place));
}

/** Who shoots best. */
export class shejianRankDialog extends BasePanel<typeof shejianRankDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = shejianRankDialogScene;

  override onShow() {
    const all = ranking();
    // Found in any case, since ranking() puts the player in even with no rings.
    const own = all.findIndex(({ isOwn }) => isOwn);
    this.ui.list.show(all, (row, one, i) => showRanked(row, one, i + 1));
    showRanked(this.ui.own, all[own], own + 1);
  }
}
