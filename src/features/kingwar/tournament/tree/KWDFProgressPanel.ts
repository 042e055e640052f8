import type { Button } from '../../../../engine/controls/Button';
import type { Image } from '../../../../engine/Image';
import type { Node } from '../../../../engine/Node';
import type { Label } from '../../../../engine/text/Label';
import type { Head } from '../../../../gamekit/cells/Head';
import type { KingWarRoleInfo } from '../../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../../uikit/panel';
import { KWDFMyPanel } from '../match/KWDFMyPanel';
import { KWDFVideoDialog } from '../match/KWDFVideoDialog';
import { Tournament } from '../stages';
import {
  advanced,
  firstGroupOf,
  groupBeside,
  groupOf,
  letterOf,
  matchIn,
  plainName,
  View,
  viewAt,
  viewOf,
  widthOf,
} from './bracket';
import { KWDFProgressPanelScene } from './KWDFProgressPanel.scene';

const line = (isBright: boolean) => `jingji/kingWarSaicheng/line_guanjun_${isBright ? 'down1' : 'norma2l'}.png`;

interface Tree {
  seats: readonly (Node & { ground: Image; txtName: Label; txtServer: Label; head?: Head })[];
  lines: readonly { along: Image; across: Image }[];
  checks: readonly (Node & { vs: Image; btn_check: Button })[];
}

/** The tree of the tournament, group by group: who is still in it, and every fight that can be watched. */
export class KWDFProgressPanel extends BasePanel<typeof KWDFProgressPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFProgressPanelScene;
  private readonly fenzuID = this.subject(1);
  private tree!: ReceivedFields['GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY'];

  protected override onHosted() {
    const watched = KWDFVideoDialog.instance.again.takeBack();
    this.fenzuID.wanted = watched ? groupOf(watched) : this.groupIn(viewAt(Tournament.state));
  }

  /** The player's own group, or the first one. */
  private groupIn(view: number) {
    const { pairsState: state, pairsIndex: pairIndex } = KWDFMyPanel.instance.match ?? {};
    const isOwn = state > 0 && viewAt(state) === view;
    return isOwn ? groupOf({ state, pairIndex }) : firstGroupOf(view);
  }

  protected override query() {
    return Msg.CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(this.fenzuID.wanted);
  }

  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(tree: ReceivedFields['GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY']) {
    if (tree.groupId !== this.fenzuID.wanted) return;
    this.tree = tree;
    this.answered();
  }

  protected override onFirst() {
    const { tab, boxGroup } = this.ui;
    this.press(tab, () => this.turnTo(this.groupIn(tab.selected)));
    this.press(boxGroup.btnLeft, () => this.turnTo(groupBeside(this.fenzuID.wanted, -1)));
    this.press(boxGroup.btnRight, () => this.turnTo(groupBeside(this.fenzuID.wanted, 1)));
  }

  private turnTo(group: number) {
    this.fenzuID.wanted = group;
    this.present();
  }

  override onShow() {
    const { tab, boxGroup, boxFinal } = this.ui;
    const group = this.fenzuID.shown;
    const view = viewOf(group);
    tab.selected = view;
    boxGroup.visible = view !== View.FINALS;
    boxFinal.visible = view === View.FINALS;
    if (view === View.FINALS) {
      this.showTree(boxFinal);
      this.showChampion(this.tree.roles[6]);
      return;
    }
    boxGroup.txtGroup.label = Lang.getLangArg('{1}组', [letterOf(group)]);
    this.showTree(boxGroup);
    // Two of the last sixteen go on from each group.
    const hasEnd = view === View.GROUPS;
    boxGroup.checks[6].visible = hasEnd;
    for (const { along, across } of boxGroup.lines.slice(12)) along.visible = across.visible = hasEnd;
  }

  private showTree({ seats, lines, checks }: Tree) {
    const { roles, pairIndexes, groupId } = this.tree;
    const isIn = advanced(
      roles.map(({ roleBase }) => roleBase.uuid),
      groupId,
    );
    seats.forEach((seat, i) => {
      const role: KingWarRoleInfo | undefined = roles[i];
      const isOwn = role?.roleBase.uuid === RoleData.uuid;
      seat.grey = !isIn[i];
      seat.ground.skin = `common/row${isOwn ? '_on' : ''}.png`;
      seat.txtName.rawText = role ? plainName(role.roleBase.name) : Lang.getLang('虚位以待');
      seat.txtServer.rawText = role?.svrName ?? '';
      if (seat.head) {
        seat.head.visible = !!role;
        if (role) seat.head.setRoleBase(role.roleBase);
      }
      lines[i].along.skin = lines[i].across.skin = line(!!isIn[i]);
    });
    checks.forEach((check, i) => {
      // Its winner stands there.
      const isOver = widthOf(groupId) + i < roles.length;
      check.vs.visible = !isOver;
      check.btn_check.visible = isOver;
      const { state, pairIndex } = matchIn(groupId, i, pairIndexes);
      this.ask(check.btn_check, () => Msg.CG_KINGWAR_GOD_COMBATVIDEO_QUERY(state, pairIndex));
    });
  }

  private showChampion(winner?: KingWarRoleInfo) {
    const { champion, txtChampion } = this.ui.boxFinal;
    txtChampion.rawText = winner ? plainName(winner.roleBase.name) : Lang.getLang('虚位以待');
    champion.visible = !!winner;
    if (winner && champion.bodyID !== winner.roleBase.body) champion.body = winner.roleBase.body;
  }
}
