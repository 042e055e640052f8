import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import { showRanks } from '../../../gamekit/widgets/showRanking';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, only, RoleData, type UnionCopyDamageInfo } from '../../../uikit/panel';
import { FamilyDamageRankDialogScene } from './FamilyDamageRankDialog.scene';

/** What each member has done to the boss, and gets for it. */
export class FamilyDamageRankDialog extends BasePanel<typeof FamilyDamageRankDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyDamageRankDialogScene;
  private rankList: readonly UnionCopyDamageInfo[] = [];

  show(rankList: readonly UnionCopyDamageInfo[]) {
    this.rankList = rankList;
    this.present();
  }

  override onShow() {
    const all = this.rankList.map((one, i) => ({ ...one, rank: i + 1 }));
    const own = all.find(({ roleBase }) => roleBase.uuid === RoleData.uuid);
    showRanks(this.ui.ranks, all, own ?? { rank: 0, roleBase: RoleData.roleBase, damage: 0, reward: [] }, {
      name: ({ roleBase }) => roleBase.name,
      face(row, { roleBase, reward }) {
        row.head.setRoleBase(roleBase);
        row.head.on('tap', row, () => HeroInfoDialog.instance.show(roleBase));
        row.rewards.setDatas(reward);
      },
      value: () => '',
      note: ({ damage }) => Lang.fill('伤害{1}', [numberFix(damage)]),
    });
  }
}
