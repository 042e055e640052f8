/*
 * Lists the calls for help in the guild and leads from a tapped row to the panel where help is
 * given. The answer to query is stored in helps before answered() is called, and onShow builds the
 * rows from it. A notice of rewards asks for the list again through renew().
 */
import { roleName } from '../../../../uikit/names';
import { BasePanel, Msg, only, type ReceivedFields, type UnionRelicHelpInfo } from '../../../../uikit/panel';
import { toClockHMSBefore } from '../../../../uikit/times';
import { FamilyMjMonsterInfo, FoundIn } from '../statues/FamilyMjMonsterInfo';
import { FamilyMjAssistScene } from './FamilyMjAssist.scene';
import { FamilyMjHeroAssistDialog } from './FamilyMjHeroAssistDialog';
import { showWanted, wantedIn } from './wantedHero';

const GUARDS = 1;
const HERE = '#24774b';
const GONE = '#89858d';

/** Members of the guild who need help: with the guards of their statues, or with heroes whom those want to see. */
export class FamilyMjAssist extends BasePanel<typeof FamilyMjAssistScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjAssistScene;
  private helps: readonly UnionRelicHelpInfo[] = [];

  protected override query() {
    return Msg.CG_UNION_TERR_RELIC_HELP_LIST();
  }
  GC_UNION_TERR_RELIC_HELP_LIST({ helps }: ReceivedFields['GC_UNION_TERR_RELIC_HELP_LIST']) {
    this.helps = helps;
    this.answered();
  }
  /** Somebody was helped. */
  GC_UNION_TERR_RELIC_REWARD_TIPS() {
    this.renew();
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.helps.length;
    list.show(this.helps, (row, { type, roleBase, time, grid, uuid, gridId }) => {
      // Every type but GUARDS is treated as a wish for a hero, in the text, the badge and the tap
      // alike.
      const isFight = type === GUARDS;
      const wanted = wantedIn(grid);
      row.head.setRoleBase(roleBase);
      row.txtName.rawText = roleName(roleBase);
      // A time of 0 or less means the member is online now.
      row.txtTime.text = time > 0 ? toClockHMSBefore(time) : '在线';
      row.txtTime.color = time > 0 ? GONE : HERE;
      row.txtKind.text = isFight ? '挑战雕像求助' : '英雄收集求助';
      row.badge.skin = `familyMj/gh_icon_${isFight ? 'tiaozhan' : 'yingxiong'}.png`;
      showWanted(row.cell, wanted);
      row.on('tap', row, () => {
        // The two panels want different ids: the fight takes the uuid of the member, the lending
        // that of the call itself, with the slot the statue's wish belongs to.
        if (isFight) FamilyMjMonsterInfo.instance.show2({ uuid: roleBase.uuid, gridId, type: FoundIn.LIST });
        else FamilyMjHeroAssistDialog.instance.show({ uuid, gridId, slot: wanted.index });
      });
    });
  }
}
