/*
 * Lists the teams that can be attacked and starts a fight against the chosen one. The answer to
 * `query` fills the teams and the quick setting, and `onShow` draws them along with the attempts.
 * Power and attempts are not kept here but come from `MyTeam`, which takes the attempts out of the
 * same answer. `attack` stands outside the class so that the list of past matches can use it for a
 * return fight.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { askFight } from '../../../gamekit/fights/askFight';
import { BasePanel, type JjcCrossTeamInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toClockMS } from '../../../uikit/times';
import { JJTeamInfoPanel } from './info/JJTeamInfoPanel';
import { JJTeamChallengePanelScene } from './JJTeamChallengePanel.scene';
import { MyTeam } from './MyTeam';
import { showAttempts } from './showAttempts';
import { showTeamRow } from './showTeamRow';

/** The teams that the player's can attack, as long as it has attempts left. */
export class JJTeamChallengePanel extends BasePanel<typeof JJTeamChallengePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamChallengePanelScene;
  private teams: readonly JjcCrossTeamInfo[] = [];
  private isQuick = false;

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_FIND(ArenaKind.TEAM);
  }

  GC_JJC_CROSS_TEAM_TARGET_FIND(found: ReceivedFields['GC_JJC_CROSS_TEAM_TARGET_FIND']) {
    // Answers for another kind of arena are ignored.
    if (found.kind !== ArenaKind.TEAM) return;
    this.teams = found.teams;
    this.isQuick = found.isQuick === 1;
    this.answered();
  }

  protected override onFirst() {
    const { checkQuick } = this.ui;
    this.press('btnRefresh', () => this.renew());
    this.press('checkQuick', () => {
      // Kept here as well as sent to the server: `onShow` sets the checkbox from `isQuick` and
      // would otherwise undo the choice at the next drawing.
      this.isQuick = checkQuick.selected;
      Msg.CG_COMBAT_SET_QUICK(Combat.TEAM_ARENA, Number(this.isQuick));
    });
  }

  override onShow() {
    const { ui } = this;
    ui.txtZdl.rawText = MyTeam.power;
    ui.checkQuick.selected = this.isQuick;
    // The callback gets the time left until attempts increase; at zero the line is emptied.
    showAttempts(this.shown, ui.txtTili, (left) => {
      ui.txtTime.rawText = left ? Lang.fill('挑战次数增加：{1}', [toClockMS(left)]) : '';
    });
    ui.scroll.show(this.teams, (row, team) => {
      showTeamRow(row, team, Lang.fill('积分：{1}', [team.jifen]), () =>
        JJTeamInfoPanel.instance.show(team.identityMax),
      );
      this.press(row.btnFight, () => {
        this.close();
        // `isQuick` is read at the press, so a change of the checkbox after the rows were drawn
        // still counts.
        attack(team.identityMax, this.isQuick);
      });
    });
  }
}

/** Everybody has said already with whom he fights. */
export const attack = (teamId: number, isQuick = false) =>
  askFight(() => Msg.CG_COMBAT_BEGIN(String(teamId), Combat.TEAM_ARENA), { isQuick });
