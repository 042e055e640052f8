import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { orderText, showTeam } from '../../../gamekit/contests/showTeam';
import type { CombatPosInfo, HeroBriefInfo, RoleBaseInfo } from '../../../net/records';
import { roleName } from '../../../uikit/names';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { isWaiting } from '../../../uikit/waiting';
import { FightOrder } from '../FightOrder';
import { JunZhuAdjustPanelScene } from './JunZhuAdjustPanel.scene';

const PLACES = [1, 2, 3, 4, 5, 6];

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
  private readonly order = new FightOrder<readonly (DataHero | undefined)[]>();
  private targetTeams: readonly (readonly HeroBriefInfo[])[] = [];

  show(combatType: number, para: string) {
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
    if (target) Msg.CG_JJC_CROSS_TARGET_DETAIL(ArenaKind.SINGLE, target.uuid);
    return Msg.CG_COMBAT_POS_QUERY(this.curCombatPara, this.curCombatType);
  }

  /** The line-up below takes none of these meanwhile. */
  takes({ teamType }: CombatPosInfo) {
    const isMeant = teamType === Combat.LORD_TRIAL || teamType === Combat.LORD_TRIAL_LINEUP;
    return isMeant && (this.inStage() || isWaiting(this));
  }

  GC_COMBAT_POS_QUERY({ lineup }: ReceivedFields['GC_COMBAT_POS_QUERY']) {
    if (!this.takes(lineup)) return;
    const heroes = HeroBag.getActiveHeros();
    this.order.three = lineup.list.map(({ netList }) =>
      PLACES.map((place) => {
        const slot = netList.find(({ pos }) => pos === place);
        return slot && heroes.find(({ index }) => index === slot.bagIndex);
      }),
    );
    this.answered();
  }

  GC_JJC_CROSS_TARGET_DETAIL({ kind, uuid, teams }: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (kind !== ArenaKind.SINGLE || uuid !== this.target?.uuid) return;
    this.targetTeams = teams.map(({ defence }) => defence);
    this.refresh();
  }

  protected override onFirst() {
    this.ui.pairs.forEach((pair, i) => {
      this.press(pair.btnChange, () => {
        this.order.touch(i);
        this.refresh();
      });
    });
    this.press('btnComfire', () => {
      const isQuick = Number(Global.IsQuickBattle);
      Msg.CG_COMBAT_POS_UPDATE(this.curCombatType, orderText(this.order.three), isQuick, '');
      this.close();
    });
  }

  override onShow() {
    const { ui, target, order, targetTeams } = this;
    const { roleBase } = RoleData;
    ui.head1.setRole(roleBase);
    ui.txtName1.rawText = roleBase.name;
    ui.head2.visible = !!target;
    if (target) {
      ui.head2.setRole(target);
    }
    ui.txtName2.rawText = target ? roleName(target) : '';
    this.ui.pairs.forEach((pair, i) => {
      pair.txtMyTeam.rawText = Lang.getLangArg('第{1}队', [i + 1]);
      showTeam(pair.item, targetTeams[i]);
      showTeam(pair.myItem, order.three[i]);
      pair.flag.visible = order.isMarked(i);
    });
  }
}
