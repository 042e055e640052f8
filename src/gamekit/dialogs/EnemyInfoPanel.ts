import { Msg, only, type RoleBaseInfo } from '../../uikit/panel';
import { PlayerCard } from './PlayerCard';

const ARENA = 1;

/** The card of an opponent: `EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, role)`. */
export class EnemyInfoPanel extends PlayerCard {
  /** Only to look at. */
  static readonly QUNYING = 0;
  /** With all that one can do about another player. */
  static readonly KING = 1;
  /** Of a server that only the one between the servers knows. */
  static readonly DIANFENG = 2;

  static get instance() {
    return only(this);
  }
  protected override readonly takesMail = true;
  private mode: number = EnemyInfoPanel.QUNYING;

  show(mode: number, roleBase: RoleBaseInfo) {
    this.mode = mode;
    this.showRole(roleBase);
  }

  protected override query() {
    const { uuid, svrIndex } = this.roleBase;
    return this.mode === EnemyInfoPanel.DIANFENG ? Msg.CG_CHAT_MID_PLAYER_INFO(ARENA, uuid, svrIndex) : super.query();
  }

  protected override get isSocial() {
    return this.mode === EnemyInfoPanel.KING && super.isSocial;
  }
  protected override get friendId() {
    return this.roleBase.identity;
  }
}
