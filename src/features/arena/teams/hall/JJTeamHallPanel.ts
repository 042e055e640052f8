/*
 * Lets a player page through teams and apply to one, and opens the ways to found a team or answer
 * invitations. `applyIndex` carries the place in the list from one answer to the next `query`, so
 * refreshing brings further teams instead of the same ones. Invitations are asked for separately
 * and change nothing but the dot on their button.
 */
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, type JjcCrossTeamInfo, Lang, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { Question } from '../../../../uikit/Question';
import { setDot } from '../../../../uikit/rewards';
import { JJTeamInfoPanel } from '../info/JJTeamInfoPanel';
import { showTeamRow } from '../showTeamRow';
import { JJTeamCreatePanel } from './JJTeamCreatePanel';
import { JJTeamHallPanelScene } from './JJTeamHallPanel.scene';
import { nearlyWholeFirst, startAfter } from './pages';
import { TeamReceiveInvatePanel } from './TeamReceiveInvatePanel';

/** Where players without a team find one: they apply, are invited, or found their own. */
export class JJTeamHallPanel extends BasePanel<typeof JJTeamHallPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamHallPanelScene;
  /**
   * Remembers the start that was asked for, which the answer needs to work out the next one.
   */
  private readonly page = new Question((start: number) => Msg.CG_JJC_CROSS_TEAM_QUERY_LIST(start));
  /** Where the next page begins. */
  private applyIndex = 0;
  private teams: readonly JjcCrossTeamInfo[] = [];
  /** Somebody waits for the player's answer. */
  private isInvited = false;

  override open() {
    // Coming from outside begins with the first page; opening the panel while it is on stage keeps
    // its place.
    if (!this.inStage()) this.applyIndex = 0;
    Msg.CG_JJC_CROSS_QUEST_INIV_LIST();
    super.open();
  }

  protected override query() {
    return this.page.ask(this.applyIndex);
  }

  GC_JJC_CROSS_TEAM_QUERY_LIST({ teams }: ReceivedFields['GC_JJC_CROSS_TEAM_QUERY_LIST']) {
    const start = this.page.answered();
    // 0 is a valid start, so the test must be for `undefined` and not for a falsy value.
    if (start === undefined) return;
    // An empty page after the start sends the question back to 0 and leaves the old rows standing
    // until that answer. An empty page at 0 is drawn, since there really are no teams.
    this.applyIndex = startAfter(start, teams.length);
    // The last page was a whole one.
    if (!teams.length && start && this.page.ask(0)) return;
    this.teams = nearlyWholeFirst(teams);
    this.answered();
  }

  GC_JJC_CROSS_QUEST_INIV_LIST({ teams }: ReceivedFields['GC_JJC_CROSS_QUEST_INIV_LIST']) {
    this.isInvited = teams.length > 0;
    // The list may arrive before the panel is on stage; `isInvited` is kept, and `onShow` sets the
    // dot then.
    if (this.inStage()) this.showDot();
  }

  protected override onFirst() {
    this.press('btnRefresh', () => this.renew());
    this.press('btnCreate', () => JJTeamCreatePanel.instance.open());
    this.press('btnInvite', () => TeamReceiveInvatePanel.instance.open());
    this.ask('btnFind', () => {
      const id = this.ui.txtID.text;
      if (!id) Toast.show('请输入要搜索的队伍ID号');
      // An empty field gives `false` and sends nothing; otherwise `Number('')` would apply to team
      // 0.
      return !!id && Msg.CG_JJC_CROSS_TEAM_APPLY(Number(id));
    });
  }

  override onShow() {
    const { empty, scroll } = this.ui;
    this.showDot();
    empty.visible = !this.teams.length;
    scroll.show(
      this.teams,
      (row, team) => {
        const { identityMax, joinZdl } = team;
        const needed = Lang.getLang('战力要求：') + numberFix(joinZdl);
        showTeamRow(row, team, needed, () => JJTeamInfoPanel.instance.show(identityMax));
        // Applies with the same number that the field above takes by hand, so both ways send the
        // same message.
        this.ask(row.btnApply, () => Msg.CG_JJC_CROSS_TEAM_APPLY(identityMax));
      },
      'top',
    );
  }

  private showDot() {
    setDot(this.ui.btnInvite, this.isInvited);
  }
}
