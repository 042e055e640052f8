import { ArenaKind } from '../../../data/ArenaKind';
import { AttrId } from '../../../data/attributes';
import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { JjcCrossRankInfo, RoleBaseInfo } from '../../../net/records';
import { Msg, only, type ReceivedFields, RoleData, set } from '../../../uikit/panel';
import { DuelsPanel } from '../duels/DuelsPanel';
import { JunZhuRewardPanel } from '../servers/JunZhuRewardPanel';
import { JunZhuChangePanel } from './JunZhuChangePanel';
import { JunZhuEnemyPanel } from './JunZhuEnemyPanel';
import { JunZhuJJPanelScene } from './JunZhuJJPanel.scene';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { JunZhuRecordPanel } from './JunZhuRecordPanel';

const THIS_SEASON = 0;

/** The contest of all servers, three teams against three. */
export class JunZhuJJPanel extends DuelsPanel<JjcCrossRankInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuJJPanelScene;

  show() {
    this.open();
  }

  /** The player's own place, as the server has told it last. */
  get myHeroData(): JjcCrossRankInfo | undefined {
    return this.own;
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_QUERY(ArenaKind.SINGLE, THIS_SEASON);
  }

  GC_JJC_CROSS_QUERY({ isLastSeason, leftTime, ranks, ownRank }: ReceivedFields['GC_JJC_CROSS_QUERY']) {
    if (isLastSeason) return;
    this.leftTime = leftTime;
    this.ranks = ranks;
    const listed = ranks.find(({ roleBase }) => roleBase.uuid === RoleData.uuid);
    if (!listed) set(ownRank.roleBase, { lv: RoleData.getAttr(AttrId.LEVEL) });
    this.own = listed ?? ownRank;
    this.answered();
  }

  protected override onFirst() {
    super.onFirst();
    // Some fights cost nothing, which only the opponents' list tells.
    this.press('btnCombat', () => this.challenge(JunZhuEnemyPanel.instance));
    this.press('btnReward', () => JunZhuRewardPanel.instance.show(ArenaKind.SINGLE));
    this.press('btnRecord', () => JunZhuRecordPanel.instance.open());
    this.press('btnDefind', () => JunZhuChangePanel.instance.show(this.own.roleBase));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.LORD_TRIAL));
  }

  protected showRole(role: RoleBaseInfo) {
    JunZhuPlayerInfo.instance.show(role);
  }
  protected override extra({ svrName }: JjcCrossRankInfo) {
    return svrName;
  }
}
