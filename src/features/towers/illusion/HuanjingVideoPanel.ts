import { askFight } from '../../../gamekit/fights/askFight';
import { roleName } from '../../../uikit/names';
import { BasePanel, type HuanjingTowerVideoInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HuanjingVideoPanelScene } from './HuanjingVideoPanel.scene';

/** Where a fight is shown that was found in no records. */
const FROM_HERE = 0;

/** Who has got past a floor of the sky tower, and how. */
export class HuanjingVideoPanel extends BasePanel<typeof HuanjingVideoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HuanjingVideoPanelScene;
  private readonly lv = this.subject(0);
  private videos: readonly HuanjingTowerVideoInfo[] = [];

  show(lv: number) {
    this.lv.wanted = lv;
    this.present();
  }

  protected override query() {
    return Msg.CG_HUANGJINGTOWER_QUERY_FIGHT_DATA(this.lv.wanted);
  }

  GC_HUANGJINGTOWER_QUERY_FIGHT_DATA({ lv, videos }: ReceivedFields['GC_HUANGJINGTOWER_QUERY_FIGHT_DATA']) {
    if (lv !== this.lv.wanted) return;
    this.videos = videos;
    this.answered();
  }

  override onShow() {
    this.ui.empty.visible = !this.videos.length;
    this.ui.list.show(this.videos, (row, { videoUuid, roleBase }) => {
      row.head.setRoleBase(roleBase);
      row.txtName.rawText = roleName(roleBase);
      row.txtLv.rawText = `Lv.${roleBase.lv}`;
      this.press(row.btnVideo, () => askFight(() => Msg.CG_COMBAT_LOOK_VIDEO(videoUuid, FROM_HERE)));
    });
  }
}
