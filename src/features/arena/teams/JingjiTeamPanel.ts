/*
 * Runs the main screen of the team arena: season ranking, podium, and what the player can do next.
 * Two sources meet here: the answer to `query` brings the ranking with the own rank, score and
 * power, while `MyTeam` holds members, leader and attempts, which other messages update. `onShow`
 * draws everything; `showOwn` redraws just the own row and the main button when only the team has
 * changed. `isRanked` joins both sources and decides between challenging others and looking for a
 * team.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { System } from '../../../data/System';
import { showFaces } from '../../../gamekit/contests/showFaces';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { showPodium } from '../../../gamekit/widgets/showRanking';
import { numberFix } from '../../../uikit/numbers';
import { EventBus, type JjcCrossTeamInfo, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { setDot, showPlace } from '../../../uikit/rewards';
import { LineupPanel } from '../../lineup/LineupPanel';
import { ContestPanel } from '../ContestPanel';
import { JunZhuRewardPanel } from '../servers/JunZhuRewardPanel';
import { JJTeamHallPanel } from './hall/JJTeamHallPanel';
import { JJTeamInfoPanel } from './info/JJTeamInfoPanel';
import { JJTeamRoleInfoPanel } from './info/JJTeamRoleInfoPanel';
import { JingjiTeamPanelScene } from './JingjiTeamPanel.scene';
import { JJTeamChallengePanel } from './JJTeamChallengePanel';
import { JJTeamFightLastPanel } from './JJTeamFightLastPanel';
import { MyTeam } from './MyTeam';
import { JJMyTeamPanel } from './own/JJMyTeamPanel';
import { JJTeamChangePanel } from './own/JJTeamChangePanel';
import { showAttempts } from './showAttempts';
import { rolesOf, showTeams } from './showTeams';

const THIS_SEASON = 0;
/** The three who swore to be brothers, as they stand where heroes are called. */
const BROTHERS = 'zhaojiangbg03';

/** The contest of teams from all servers, and the player's way to one. */
export class JingjiTeamPanel extends ContestPanel<typeof JingjiTeamPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JingjiTeamPanelScene;
  private topList: readonly JjcCrossTeamInfo[] = [];
  /** Of the player's team; 0 until it was handed in. */
  private ownRank = 0;
  /**
   * Score and power come with the ranking like the rank, and stay as they are until the next one
   * arrives.
   */
  private ownJifen = 0;
  private ownZDL = 0;

  protected override query() {
    return Msg.CG_JJC_CROSS_QUERY(ArenaKind.TEAM, THIS_SEASON);
  }

  GC_JJC_CROSS_QUERY_TEAM(ranking: ReceivedFields['GC_JJC_CROSS_QUERY_TEAM']) {
    // `JJTeamLastRankPanel` asks for the ended season with the same message; without this test its
    // answer would replace the running ranking.
    if (ranking.kind !== ArenaKind.TEAM || ranking.isLastSeason) return;
    this.leftTime = ranking.leftTime;
    this.topList = ranking.teams;
    this.ownRank = ranking.rank;
    this.ownJifen = ranking.jifen;
    this.ownZDL = ranking.zhandouli;
    this.answered();
  }

  GC_JJC_CROSS_TEAM_QUERY() {
    // The message itself is not read here: `MyTeam` takes it too and must have done so before this
    // redraw.
    if (this.inStage()) this.showOwn();
  }
  GC_JJC_CROSS_TEAM_TARGET_FIND() {
    if (this.inStage()) this.showOwn();
  }

  /** The player has no team any more. */
  GC_JJC_CROSS_TEAM_EXIT({ message }: ReceivedFields['GC_JJC_CROSS_TEAM_EXIT']) {
    // Off stage nothing has to be redrawn.
    if (!this.inStage()) return;
    Toast.show(message);
    // The panel of the own team would go on showing a team the player has left.
    if (JJMyTeamPanel.instance.isOpened) JJMyTeamPanel.instance.close();
    // The own rank came with the ranking, so a redraw would not be enough; it has to be asked for
    // again.
    this.renew();
  }

  protected override onFirst() {
    super.onFirst();
    this.ui.own.alone.brothers.body = BROTHERS;
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.TEAM_ARENA));
    this.press('btnReward', () => JunZhuRewardPanel.instance.show(ArenaKind.TEAM));
    this.press('btnRecord', () => JJTeamFightLastPanel.instance.open());
    this.press('btnDefind', () => LineupPanel.instance.show(Combat.TEAM_ARENA_LINEUP));
    this.press('btnCombat', () => this.goOn());
    // Read at the press, so the panel gets the power from the latest ranking.
    this.press(this.ui.own.ranked.btnSetting, () => JJTeamChangePanel.instance.show(this.ownZDL));
    EventBus.on('refresh_red', this, () => this.refreshRed());
  }

  override onShow() {
    const { ui, topList } = this;
    this.showSeason();
    // Rank 0 means no place: such teams stay off the podium but remain in the list below.
    const taken = topList.filter(({ rank }) => rank);
    showPodium(ui.podium, taken, {
      // A team is represented by its leader, or by its first member if none is marked as such.
      role: ({ member }) => (member.find(({ isMaster }) => isMaster) ?? member[0])?.roleBase,
      name: ({ teamName }) => teamName,
      value: ({ jifen }) => jifen,
      press: ({ identityMax }) => JJTeamInfoPanel.instance.show(identityMax),
    });
    showTeams(
      ui.ranks,
      topList,
      ({ jifen }) => jifen,
      ({ identityMax }) => JJTeamInfoPanel.instance.show(identityMax),
    );
    this.showOwn();
    this.showRank(this.ownRank, ui.own);
    // `refreshRed` skips events that come while the panel is off stage, so the dot is set afresh
    // here.
    this.refreshRed();
  }

  /** The player's team was handed in. */
  private get isRanked() {
    // Both halves are needed because they arrive in different messages: a rank may be left over
    // from a team that is gone, and a team may exist without having been handed in.
    return this.ownRank > 0 && MyTeam.isThere;
  }

  /** Only its leader can do something for it. */
  private showOwn() {
    const { ui, isRanked } = this;
    const { ranked, alone } = ui.own;
    const { isThere, isLed } = MyTeam;
    ranked.visible = isRanked;
    alone.visible = !isRanked;
    // The button has three cases. Without a ranked team it leads to the hall, for members and
    // leaders alike; with one, the leader sees the challenge. For the other members it disappears,
    // and `txtWait` tells them to wait for the leader.
    ui.btnCombat.label = isRanked ? '挑战' : '组队大厅';
    ui.btnCombat.visible = !isRanked || isLed;
    ui.txtWait.visible = isRanked && !isLed;
    ranked.btnSetting.visible = isLed;
    // Not being ranked has two reasons, a team that was not handed in yet or no team at all, and
    // the hint names the next step for each.
    alone.txtAlone.text = isThere ? '队伍尚未提交' : '还没有队伍';
    alone.txtHint.text = isThere ? '集齐三人后由队长提交，即可参加排名' : '去组队大厅，找两位战友并肩作战';
    // The `ranked` group is hidden in this case, so its old contents can stay.
    if (!isRanked) return;
    showPlace(ranked.place, this.ownRank);
    showFaces(ranked.faces, rolesOf(MyTeam.members), (role) => JJTeamRoleInfoPanel.instance.show(role, true, false));
    ranked.txtID.rawText = `ID:${MyTeam.id}`;
    ranked.txtName.rawText = MyTeam.name;
    ranked.txtZdl.rawText = numberFix(this.ownZDL);
    ranked.txtJiFen.rawText = Lang.fill('积分：{1}', [this.ownJifen]);
    // No callback here, unlike in the challenge panel: this row has no line for the countdown.
    showAttempts(this.shown, ranked.txtTili);
  }

  private refreshRed() {
    // The event can also come while the panel is not shown.
    if (this.inStage()) setDot(this.ui.btnCombat, SystemOpen.isRed(System.TEAM_ARENA));
  }

  /** To the opponents, or first to comrades. */
  private goOn() {
    // Follows the label set in `showOwn`, with one difference: under the label of the hall, a team
    // that was not handed in opens its own panel instead.
    if (this.isRanked) this.challenge(JJTeamChallengePanel.instance);
    else if (MyTeam.isThere) JJMyTeamPanel.instance.open();
    else JJTeamHallPanel.instance.open();
  }
}
