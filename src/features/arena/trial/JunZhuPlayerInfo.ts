import { ArenaKind } from '../../../data/ArenaKind';
import { showLine } from '../../../gamekit/contests/showLine';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, RoleBaseInfo } from '../../../uikit/panel';
import { JunZhuPlayerInfoScene } from './JunZhuPlayerInfo.scene';

/** Another lord, with the three teams that defend him. */
export class JunZhuPlayerInfo extends BasePanel<typeof JunZhuPlayerInfoScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuPlayerInfoScene;
  private role = new RoleBaseInfo();
  private lord!: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL'];

  show(role: RoleBaseInfo) {
    this.role = role;
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_TARGET_DETAIL(ArenaKind.SINGLE, this.role.uuid);
  }

  GC_JJC_CROSS_TARGET_DETAIL(lord: ReceivedFields['GC_JJC_CROSS_TARGET_DETAIL']) {
    if (lord.kind !== ArenaKind.SINGLE || lord.uuid !== this.role.uuid) return;
    this.lord = lord;
    this.answered();
  }

  override onShow() {
    const { ui, role, lord } = this;
    ui.head.setRole(role);
    ui.txtName.rawText = lord.name;
    ui.txtZdl.rawText = numberFix(lord.zhandouli);
    ui.teams.forEach((line, i) => {
      showLine(line, lord.teams[i]?.defence, i);
    });
  }
}
