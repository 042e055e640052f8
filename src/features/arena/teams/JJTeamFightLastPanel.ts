/*
 * Lists the past matches of the player's team on the shared `RecordsPanel`. The answer to `query`
 * fills `records`, `lineOf` turns one record into the line to draw, and `watch` and `avenge` pass
 * a chosen record on to the fight details or to a new attack.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { RecordsPanel } from '../../../gamekit/contests/RecordsPanel';
import { type JjcCrossTeamRecordInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { JJTeamFightDetailPanel } from '../servers/JJTeamFightDetailPanel';
import { attack } from './JJTeamChallengePanel';
import { JJTeamFightLastPanelScene } from './JJTeamFightLastPanel.scene';
import { rolesOf } from './showTeams';

/** The last matches of the player's team, the youngest first. */
export class JJTeamFightLastPanel extends RecordsPanel<JjcCrossTeamRecordInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamFightLastPanelScene;
  protected override readonly plus = '';

  protected override query() {
    return Msg.CG_JJC_CROSS_RECORD_QUERY(ArenaKind.TEAM);
  }

  GC_JJC_CROSS_RECORD_QUERY_TEAM({ records }: ReceivedFields['GC_JJC_CROSS_RECORD_QUERY_TEAM']) {
    // `time` tells how long ago a match was, as `lineOf` hands it on as `ago`; the smallest value
    // is therefore the youngest match. `toSorted` leaves the received list unchanged.
    this.records = records.toSorted((a, b) => a.time - b.time);
    this.answered();
  }

  protected lineOf({ name, member, result, jifenChange, time }: JjcCrossTeamRecordInfo) {
    // Any result other than 1 is shown as lost.
    return { name, members: rolesOf(member), isWon: result === 1, change: jifenChange, ago: time };
  }
  /** Each match has three fights to choose from. */
  protected watch({ identityMax }: JjcCrossTeamRecordInfo) {
    JJTeamFightDetailPanel.instance.show(identityMax, ArenaKind.TEAM);
    return false;
  }
  protected override avenge({ teamIdent }: JjcCrossTeamRecordInfo) {
    // The return fight is aimed at the other team's number, not at that of the match, and is never
    // a quick one.
    attack(teamIdent);
  }
}
