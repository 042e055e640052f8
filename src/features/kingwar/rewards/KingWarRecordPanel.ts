/*
 * Lists the player's last matches on the ladder; `RecordsPanel` does the common part, and this
 * class supplies the query, the lines and what a tap leads to. The fights of a match open in
 * `JJTeamFightDetailPanel`. When `showFights` has named a match, the list opens first and
 * `onAppear` puts that match's fights above it.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { clock } from '../../../engine/clock';
import { showLord } from '../../../gamekit/contests/entries';
import { RecordsPanel } from '../../../gamekit/contests/RecordsPanel';
import { type KingBattleLogInfo, Msg, only, type ReceivedFields, type RoleBaseInfo } from '../../../uikit/panel';
import { JJTeamFightDetailPanel } from '../../arena/servers/JJTeamFightDetailPanel';
import { KingWarRecordPanelScene } from './KingWarRecordPanel.scene';

/**
 * Shares its name with the method below. A call without `this` means this function, which opens
 * the fights directly; the method opens the list first.
 */
const showFights = (videoUuid: string) => JJTeamFightDetailPanel.instance.show1(videoUuid, ArenaKind.SINGLE);

/** The player's last matches on the ladder. */
export class KingWarRecordPanel extends RecordsPanel<KingBattleLogInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarRecordPanelScene;
  protected override readonly hasLevels = false;
  /** Its fights open above the list. */
  private wanted = '';

  /** The player comes back from a fight of this match. */
  showFights(videoUuid: string) {
    // Set before opening, for `onAppear` to find it.
    this.wanted = videoUuid;
    this.open();
  }

  protected override query() {
    return Msg.CG_KINGBATTLE_LOGS();
  }

  GC_KINGBATTLE_LOGS({ logs }: ReceivedFields['GC_KINGBATTLE_LOGS']) {
    this.records = logs;
    this.answered();
  }

  protected override onAppear() {
    const { wanted } = this;
    // Cleared before use, so that the fights don't open again the next time the list appears.
    this.wanted = '';
    if (wanted) showFights(wanted);
  }

  protected lineOf({ roleBase, isWin, jifenChange: change, time }: KingBattleLogInfo) {
    // `clock.now` is in milliseconds and `time` is counted in seconds: 1000000 and 940 give 60
    // seconds ago.
    return { name: roleBase.name, members: [roleBase], isWon: isWin === 1, change, ago: clock.now / 1000 - time };
  }
  /** Each match has up to three fights to choose from. */
  protected watch({ videoUuid }: KingBattleLogInfo) {
    showFights(videoUuid);
    return false;
  }
  protected override showRole(role: RoleBaseInfo) {
    showLord(role);
  }
}
