import type { Node } from '../../../../engine/Node';
import type { Held } from '../../../../engine/scene';
import { showMark } from '../../../../gamekit/contests/showMark';
import { showTeam } from '../../../../gamekit/contests/showTeam';
import { numberFix } from '../../../../uikit/numbers';
import { type KingWarGodTeamInfo, Lang } from '../../../../uikit/panel';
import type { duel } from './duel';

type View = Held<[ReturnType<typeof duel<'duel'>>]>['duel'] & Node;

/** Fills a `duel`. Whoever looks at one of the teams goes on looking at it, as long as the match is the same. */
export class DuelView {
  private players: readonly KingWarGodTeamInfo[] = [];

  constructor(private readonly view: View) {
    view.teams.selected = 0;
    view.teams.on('choose', this, () => this.showTeams());
  }

  /** `win` is 1 for the left one, 2 for the right one, and 0 for nobody yet. */
  show(players: readonly KingWarGodTeamInfo[], win: number) {
    const isSame = players.every((one, i) => uuidOf(one) === uuidOf(this.players[i]));
    this.players = players;
    for (const [i, side] of this.view.sides.entries()) {
      side.visible = i in players;
      if (!side.visible) continue;
      const { roleBase, zhuWeiCnt } = players[i];
      const { roleBase: role, svrName } = roleBase;
      side.head.setRole(role);
      side.head.setHeadGray(win > 0 && win !== i + 1);
      side.txtName.rawText = role.name;
      side.txtServer.rawText = svrName;
      side.txtPower.rawText = numberFix(role.zhandouli);
      side.txtCheers.rawText = Lang.getLangArg('被助威{1}次', [zhuWeiCnt]);
      side.win.visible = win === i + 1;
      showMark(side.win, true);
    }
    if (!isSame) this.view.teams.selected = 0;
    this.showTeams();
  }

  private showTeams() {
    const { sides, teams } = this.view;
    sides.forEach(({ team }, i) => {
      showTeam(team, this.players[i]?.teamList[teams.selected]?.heroList);
    });
  }
}

const uuidOf = (player?: KingWarGodTeamInfo) => player?.roleBase.roleBase.uuid;
