import { Combat } from '../../../data/Combat';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import type { CombatPosInfo, HeroBriefInfo, RoleBaseInfo } from '../../../net/records';
import { roleName } from '../../../uikit/names';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { orderText, showTeam, swap } from '../showTeam';
import { JunZhuAdjustPanelScene } from './JunZhuAdjustPanel.scene';
import { Kind } from './kinds';

const PLACES = [1, 2, 3, 4, 5, 6];
const NONE = -1;

/** Before an attack: which of the own teams fights which of theirs. */
export class JunZhuAdjustPanel extends BasePanel<typeof JunZhuAdjustPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuAdjustPanelScene;
  /** Against whom it goes. */
  targetRoleBase?: RoleBaseInfo;
  private curCombatType = 0;
  private curCombatPara = '';
  private threeList: readonly (readonly (DataHero | undefined)[])[] = [];
  private targetTeams: readonly (readonly HeroBriefInfo[])[] = [];
  private selectIndex = NONE;
  /** From the moment when it is asked for, whether it can be seen yet or not. */
  private isWanted = false;

  show(combatType: number, para: string) {
    this.isWanted = true;
    this.curCombatType = combatType;
    this.curCombatPara = para;
    this.targetTeams = [];
    this.present();
  }

  private get target() {
    return this.curCombatType === Combat.LORD_TRIAL ? this.targetRoleBase : undefined;
  }

  protected override query() {
    const { target } = this;
    if (target) Msg.CG_JJC_CROSS_TARGET_DETAIL(Kind.SINGLE, target.uuid);
    return Msg.CG_COMBAT_POS_QUERY(this.curCombatPara, this.curCombatType);
  }

  /** The line-up below takes none of these meanwhile. */
  takes({ teamType }: CombatPosInfo) {
    const isMeant = teamType === Combat.LORD_TRIAL || teamType === Combat.LORD_TRIAL_LINEUP;
    return isMeant && this.isWanted;
  }

  GC_COMBAT_POS_QUERY({ lineup }: ReceivedFields['GC_COMBAT_POS_QUERY']) {
    if (!this.takes(lineup)) return;
    const heroes = HeroBag.getActiveHeros();
    this.threeList = lineup.list.slice(0, 3).map(({ netList }) =>
      PLACES.map((place) => {
        const slot = netList.find(({ pos }) => pos === place);
        return slot && heroes.find(({ index }) => index === slot.bagIndex);
      }),
    );
    this.selectIndex = NONE;
    this.answered();
  }

  GC_JJC_CROSS_TARGET_DETAIL({ kind, uuid, teams }: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (kind !== Kind.SINGLE || uuid !== this.target?.uuid) return;
    this.targetTeams = teams.map(({ defence }) => defence);
    this.refresh();
  }

  override close() {
    this.isWanted = false;
    super.close();
  }

  protected override onFirst() {
    this.ui.pairs.forEach((pair, i) => {
      this.press(pair.btnChange, () => this.choose(i));
    });
    this.press('btnComfire', () => {
      const isQuick = Number(Global.IsQuickBattle);
      Msg.CG_COMBAT_POS_UPDATE(this.curCombatType, orderText(this.threeList), isQuick, '');
      this.close();
    });
  }

  override onShow() {
    const { ui, target, threeList, targetTeams, selectIndex } = this;
    const { roleBase } = RoleData;
    ui.head1.setRoleBase(roleBase);
    ui.head1.setTopLeftLv1(roleBase.lv);
    ui.txtName1.rawText = roleBase.name;
    ui.head2.visible = !!target;
    if (target) {
      ui.head2.setRoleBase(target);
      ui.head2.setTopLeftLv1(target.lv);
    }
    ui.txtName2.rawText = target ? roleName(target) : '';
    this.ui.pairs.forEach((pair, i) => {
      pair.txtMyTeam.rawText = Lang.getLangArg('第{1}队', [i + 1]);
      showTeam(pair.item, targetTeams[i]);
      showTeam(pair.myItem, threeList[i]);
      pair.flag.visible = i === selectIndex;
    });
  }

  private choose(team: number) {
    const { selectIndex } = this;
    if (selectIndex !== NONE && selectIndex !== team) this.threeList = swap(this.threeList, selectIndex, team);
    this.selectIndex = selectIndex === NONE ? team : NONE;
    this.refresh();
  }
}
