import { Combat } from '../../../data/Combat';
import { type HeroBriefInfo, RoleBaseInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { LineupPanel } from '../../lineup/LineupPanel';
import { orderText, swap } from '../showTeam';
import { JunZhuChangePanelScene } from './JunZhuChangePanel.scene';
import { Kind } from './kinds';
import { showLine } from './showLine';

const NOT_QUICK = 0;
const FIRST = 1;
const NONE = -1;

/** The player's own three teams that defend, and the order in which they do. */
export class JunZhuChangePanel extends BasePanel<typeof JunZhuChangePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuChangePanelScene;
  private role = new RoleBaseInfo();
  private power = 0;
  private teams: readonly (readonly HeroBriefInfo[])[] = [];
  /** The team that shall change its place. */
  private selectIndex = NONE;
  private isChanged = false;

  show(role: RoleBaseInfo) {
    this.role = role;
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_DETAIL(Kind.SINGLE, this.role.uuid);
  }

  /** Others' teams are no business of this dialog, which could save them. */
  GC_JJC_CROSS_TARGET_DETAIL({ kind, uuid, zhandouli, teams }: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (kind !== Kind.SINGLE || uuid !== RoleData.uuid) return;
    this.power = zhandouli;
    this.teams = teams.map(({ defence }) => defence);
    this.selectIndex = NONE;
    this.isChanged = false;
    this.answered();
  }

  protected override onFirst() {
    this.ui.lines.forEach((line, i) => {
      this.press(line.btnChange, () => this.choose(i));
    });
    this.press('btnAllChange', () => {
      this.close();
      LineupPanel.instance.show(Combat.LORD_TRIAL_LINEUP, '', FIRST);
    });
    this.press('btnComfire', () => {
      Msg.CG_COMBAT_POS_UPDATE(Combat.LORD_TRIAL_LINEUP, orderText(this.teams), NOT_QUICK, '');
      this.isChanged = false;
      this.refresh();
    });
  }

  override onShow() {
    const { ui, teams, selectIndex } = this;
    ui.txtZDL.rawText = numberFix(this.power);
    ui.btnComfire.visible = this.isChanged;
    centerRow([ui.btnAllChange, ui.btnComfire], ui.box.width);
    this.ui.lines.forEach((line, i) => {
      showLine(line, teams[i], i);
      line.teamFlag.visible = i === selectIndex;
    });
  }

  private choose(team: number) {
    if (this.selectIndex === NONE) this.selectIndex = team;
    else {
      this.teams = swap(this.teams, this.selectIndex, team);
      this.selectIndex = NONE;
      this.isChanged = true;
    }
    this.refresh();
  }
}
