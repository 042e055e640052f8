import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LianbaoPreviewScene } from './LianbaoPreview.scene';

/** All that the souls of gems can bring. */
export class LianbaoPreview extends BasePanel<typeof LianbaoPreviewScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LianbaoPreviewScene;
  private all!: ReceivedFields['GC_LIANBAO_SOUL_PREVIEW'];

  protected override query() {
    return Msg.CG_LIANBAO_SOUL_PREVIEW();
  }
  GC_LIANBAO_SOUL_PREVIEW(all: ReceivedFields['GC_LIANBAO_SOUL_PREVIEW']) {
    this.all = all;
    this.answered();
  }

  override onShow() {
    const { listPanel, listSkill } = this.ui;
    listPanel.show(this.all.attrs, ({ attr }, attribute) => attr.setData(attribute));
    listSkill.show(this.all.skills, ({ skill, txtName }, one) => {
      skill.setSource(one);
      skill.setLv(0);
      txtName.text = one.name;
    });
  }
}
