import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { showLine } from '../../../gamekit/contests/showLine';
import { orderText } from '../../../gamekit/contests/showTeam';
import { type HeroBriefInfo, RoleBaseInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { LineupPanel } from '../../lineup/LineupPanel';
import { FightOrder } from '../FightOrder';
import { JunZhuChangePanelScene } from './JunZhuChangePanel.scene';

const NOT_QUICK = 0;
const FIRST = 1;

/** The player's own three teams that defend, and the order in which they do. */
export class JunZhuChangePanel extends BasePanel<typeof JunZhuChangePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuChangePanelScene;
  private role = new RoleBaseInfo();
  private power = 0;
  private readonly order = new FightOrder<readonly HeroBriefInfo[]>();

  show(role: RoleBaseInfo) {
    this.role = role;
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_DETAIL(ArenaKind.SINGLE, this.role.uuid);
  }

  /** Others' teams are no business of this dialog, which could save them. */
  GC_JJC_CROSS_TARGET_DETAIL({ kind, uuid, zhandouli, teams }: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (kind !== ArenaKind.SINGLE || uuid !== RoleData.uuid) return;
    this.power = zhandouli;
    this.order.three = teams.map(({ defence }) => defence);
    this.answered();
  }

  protected override onFirst() {
    this.ui.lines.forEach((line, i) => {
      this.ask(line.btnChange, () => {
        this.order.touch(i);
        this.refresh();
        return false;
      });
    });
    this.press('btnAllChange', () => {
      this.close();
      LineupPanel.instance.show(Combat.LORD_TRIAL_LINEUP, '', FIRST);
    });
    this.ask('btnComfire', () => {
      const text = orderText(this.order.three);
      const isSent = Msg.CG_COMBAT_POS_UPDATE(Combat.LORD_TRIAL_LINEUP, text, NOT_QUICK, '');
      // Only the server knows whether they defend in this order now.
      this.renew();
      return isSent;
    });
  }

  override onShow() {
    const { ui, order } = this;
    ui.txtZDL.rawText = numberFix(this.power);
    ui.btnComfire.visible = order.isChanged;
    centerRow([ui.btnAllChange, ui.btnComfire], ui.box.width);
    this.ui.lines.forEach((line, i) => {
      showLine(line, order.three[i], i);
      line.teamFlag.visible = order.isMarked(i);
    });
  }
}
