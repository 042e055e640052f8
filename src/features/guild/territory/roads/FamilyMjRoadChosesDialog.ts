import { BasePanel, Lang, Msg, only } from '../../../../uikit/panel';
import { Territory } from '../Territory';
import { FamilyMjRoadChosesDialogScene } from './FamilyMjRoadChosesDialog.scene';

/** Whose team stands nowhere yet chooses one of the three roads. */
export class FamilyMjRoadChosesDialog extends BasePanel<typeof FamilyMjRoadChosesDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjRoadChosesDialogScene;

  protected override onFirst() {
    this.ui.roads.forEach((road, i) => {
      this.press(road, () => {
        if (!Territory.canPrepare() || Msg.CG_UNION_TERR_CHANGE_WAY(i + 1)) this.close();
      });
    });
  }

  override onShow() {
    const placed = Territory.told?.ourUnion.teamCnt ?? [];
    this.ui.roads.forEach(({ txtCnt }, i) => {
      txtCnt.rawText = Lang.getLangArg('{1}支队伍', [Math.max(0, placed[i] ?? 0)]);
    });
  }

  /** The time of choosing is over. */
  GC_UNION_TERR_WAR_QUERY() {
    if (Territory.isPrepared) this.refresh();
    else if (this.isOpened) this.close();
  }
}
