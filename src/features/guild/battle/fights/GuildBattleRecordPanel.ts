import { showChange, showMark } from '../../../../gamekit/contests/showMark';
import { BasePanel, Msg, only, type ReceivedFields, type UnionWarReplayInfo } from '../../../../uikit/panel';
import { showGuild } from '../showGuild';
import { GuildBattleDetailPanel } from './GuildBattleDetailPanel';
import { GuildBattleRecordPanelScene } from './GuildBattleRecordPanel.scene';

/** The last fights of the guild, and what they have brought. */
export class GuildBattleRecordPanel extends BasePanel<typeof GuildBattleRecordPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleRecordPanelScene;
  private records: readonly UnionWarReplayInfo[] = [];

  protected override query() {
    return Msg.CG_UNION_WAR_REPLAY_QUERY();
  }

  GC_UNION_WAR_REPLAY_QUERY({ records }: ReceivedFields['GC_UNION_WAR_REPLAY_QUERY']) {
    this.records = records;
    this.answered();
  }

  override onShow() {
    const { ui, records } = this;
    ui.empty.visible = !records.length;
    ui.scroll.show(records, (row, { vestId, bannerID, serName, result, name, score }) => {
      showMark(row.result, result === 1);
      showGuild(row.rival, { bannerID, name, server: serName });
      showChange(row.txtJiFen, score);
      if (!score) row.txtJiFen.rawText = '+0';
      this.press(row.btnMore, () => GuildBattleDetailPanel.instance.show(vestId));
    });
  }
}
