/*
 * Asks which guild members can help on one cell of the relic, lists them, and starts a fight with
 * the chosen one. show() notes the wanted cell and presents the panel, query() asks about it, and
 * the answer is kept in helpers until onShow() draws it.
 */
import { Combat } from '../../../../data/Combat';
import { EnemyInfoPanel } from '../../../../gamekit/dialogs/EnemyInfoPanel';
import { askFight } from '../../../../gamekit/fights/askFight';
import { roleName } from '../../../../uikit/names';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { FamilyMjMemberAssistScene } from './FamilyMjMemberAssist.scene';

/** Members of the guild who can fight beside the player, each once a day. */
export class FamilyMjMemberAssist extends BasePanel<typeof FamilyMjMemberAssistScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjMemberAssistScene;
  private readonly gridId = this.subject(0);
  private helpers: ReceivedFields['GC_UNION_TERR_RELIC_HELP_UNION_QUERY']['helpers'] = [];

  show(gridId: number) {
    this.gridId.wanted = gridId;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_TERR_RELIC_HELP_UNION_QUERY(this.gridId.wanted);
  }
  GC_UNION_TERR_RELIC_HELP_UNION_QUERY({ gridId, helpers }: ReceivedFields['GC_UNION_TERR_RELIC_HELP_UNION_QUERY']) {
    // An answer about a cell that is no longer wanted is dropped; otherwise its helpers would
    // stand under the wrong cell.
    if (gridId !== this.gridId.wanted) return;
    this.helpers = helpers;
    this.answered();
  }

  override onShow() {
    const { list, empty } = this.ui;
    const gridId = this.gridId.shown;
    empty.visible = !this.helpers.length;
    // A status of 0 reads 0/1 and leaves the button usable; 1 reads 1/1 and disables it.
    list.show(this.helpers, (row, { unionMember: { roleBase }, status }) => {
      row.head.setRoleBase(roleBase);
      row.head.setLv(-1);
      row.head.on('tap', row, () => EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, roleBase));
      row.txtName.rawText = roleName(roleBase);
      row.txtLv.rawText = `Lv ${roleBase.lv}`;
      row.txtCnt.rawText = `${status}/1`;
      row.btnFight.disabled = status === 1;
      // The request names member and cell as uuid|gridId, using the cell whose list is drawn and
      // not one asked for since. It is built when askFight calls back, not at the tap itself.
      row.btnFight.on('tap', row, () =>
        askFight(() => Msg.CG_COMBAT_BEGIN(`${roleBase.uuid}|${gridId}`, Combat.RELIC_HELP)),
      );
    });
  }
}
