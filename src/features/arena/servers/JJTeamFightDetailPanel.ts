import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { showDuel } from '../../../gamekit/contests/showDuel';
import { askFight } from '../../../gamekit/fights/askFight';
import { SeenAgain } from '../../../gamekit/fights/SeenAgain';
import type { FightTeamInfo, RoleBaseInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { JJTeamFightDetailPanelScene } from './JJTeamFightDetailPanel.scene';

/** A match that was recorded: by its number, or by its name if it was one of the ladder. */
interface Recorded {
  id: number | string;
  kind: number;
}

interface Side {
  role?: RoleBaseInfo;
  team?: FightTeamInfo;
}
interface Fought {
  attacker: Side;
  defender: Side;
  isWon: boolean;
}

const isLadder = (match: Recorded): match is Recorded & { id: string } => typeof match.id === 'string';

/** The fights of one match, each of which can be seen again. */
export class JJTeamFightDetailPanel extends BasePanel<typeof JJTeamFightDetailPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamFightDetailPanelScene;
  private readonly match = this.subject<Recorded | undefined>(undefined);
  private fightList: readonly Fought[] = [];
  /** The match of the ladder to whose fights its own panel leads back. */
  readonly again = new SeenAgain<string>();
  private readonly question = new Question((match: Recorded) =>
    typeof match.id === 'string'
      ? Msg.CG_KINGBATTLE_LOG_QUERY(match.id)
      : Msg.CG_JJC_CROSS_RECORD_QUERY_LIST(match.kind, match.id),
  );

  /** A match of the arenas across servers. */
  show(id: number, kind: number) {
    this.match.wanted = { id, kind };
    this.present();
  }
  /** A match of the ladder. */
  show1(videoUuid: string, kind: number) {
    this.match.wanted = { id: videoUuid, kind };
    this.present();
  }

  /** Whoever comes back from a fight finds the others of its match. */
  protected override query() {
    const { wanted } = this.match;
    return !!wanted && this.question.ask(wanted);
  }

  /** The same two players fight every time. */
  GC_JJC_CROSS_RECORD_QUERY_LIST({
    role,
    target,
    teams,
    targetTeams,
    results,
  }: Omit<ReceivedFields['GC_JJC_CROSS_RECORD_QUERY_LIST'], 'kind'>) {
    this.take(
      teams.map((team, i) => ({
        attacker: { role, team },
        defender: { role: target, team: targetTeams[i] },
        isWon: !!results[i]?.result,
      })),
    );
  }

  GC_KINGBATTLE_LOG_QUERY(match: ReceivedFields['GC_KINGBATTLE_LOG_QUERY']) {
    this.GC_JJC_CROSS_RECORD_QUERY_LIST(match);
  }

  /** Two others each time. */
  GC_JJC_CROSS_RECORD_QUERY_LIST_TEAM({
    members,
    targetMembers,
    teams,
    targetTeams,
    results,
  }: ReceivedFields['GC_JJC_CROSS_RECORD_QUERY_LIST_TEAM']) {
    this.take(
      members.map(({ roleBase }, i) => ({
        attacker: { role: roleBase, team: teams[i] },
        defender: { role: targetMembers[i]?.roleBase, team: targetTeams[i] },
        isWon: !!results[i]?.result,
      })),
    );
  }

  private take(fights: readonly Fought[]) {
    if (this.question.answered() !== this.match.wanted) return;
    this.fightList = fights;
    this.answered();
  }

  override onShow() {
    const match = this.match.shown!;
    this.ui.scroll.about = match;
    this.ui.scroll.show(this.fightList, (row, { attacker, defender, isWon }, i) => {
      row.txtNo.label = `${Lang.getLang('队伍')}${i + 1}`;
      const left = { role: attacker.role, team: attacker.team?.defence, isWon };
      const right = { role: defender.role, team: defender.team?.defence, isWon: !isWon };
      showDuel(row, [left, right], !isLadder(match));
      this.press(row.btnRecord, () => this.watch(i + 1));
    });
  }

  private watch(fight: number) {
    const match = this.match.shown!;
    const { id, kind } = match;
    const isSingle = kind === ArenaKind.SINGLE;
    const text = [id, fight, kind].join('|');
    if (isLadder(match)) {
      const combat = isSingle ? Combat.LADDER : Combat.LADDER_LINEUP;
      this.again.see(match.id, () => Msg.CG_COMBAT_REPEAT(combat, text));
    } else askFight(() => Msg.CG_COMBAT_REPEAT(isSingle ? Combat.LORD_TRIAL : Combat.TEAM_ARENA, text));
  }
}
