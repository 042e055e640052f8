import { ArenaKind } from '../../../data/ArenaKind';
import { AttrId } from '../../../data/attributes';
import { Combat } from '../../../data/Combat';
import { EventBus, type JjcCrossRankInfo, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { RivalsPanel } from '../duels/RivalsPanel';
import { JunZhuAdjustPanel } from './JunZhuAdjustPanel';
import { JunZhuEnemyPanelScene } from './JunZhuEnemyPanel.scene';
import { JunZhuJJPanel } from './JunZhuJJPanel';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { PRICE } from './price';
import { Thirds } from './thirds';

/** Three opponents of the lords' trial: a strong one, one like the player, and a weak one. */
export class JunZhuEnemyPanel extends RivalsPanel<JjcCrossRankInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuEnemyPanelScene;
  protected readonly price = PRICE;
  protected readonly refusal = '竞技场门票不足';
  protected readonly combatType = Combat.LORD_TRIAL;
  protected shownList: readonly JjcCrossRankInfo[] = [];
  private candidates = new Thirds<JjcCrossRankInfo>([]);

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_FIND(ArenaKind.SINGLE);
  }

  GC_JJC_CROSS_TARGET_FIND({ targets, freeCnt }: ReceivedFields['GC_JJC_CROSS_TARGET_FIND']) {
    this.leftFreeCnt = freeCnt;
    this.candidates = new Thirds(targets.length < 3 ? targets : targets.toSorted((a, b) => b.jifen - a.jifen));
    this.shownList = this.candidates.draw();
    this.answered();
  }

  protected override onFirst() {
    super.onFirst();
    EventBus.on('junzhuBattle', this, () => this.close());
  }

  protected get power() {
    return JunZhuJJPanel.instance.myHeroData?.roleBase.zhandouli ?? RoleData.getAttr(AttrId.ZHANDOULI);
  }

  /** The server has told of all of them already. */
  protected refreshList() {
    this.shownList = this.candidates.draw();
    this.refresh();
  }

  protected override headTapped({ roleBase }: JjcCrossRankInfo) {
    JunZhuPlayerInfo.instance.show(roleBase);
  }
  protected override chosen({ roleBase }: JjcCrossRankInfo) {
    JunZhuAdjustPanel.instance.targetRoleBase = roleBase;
  }
}
