import { BasePanel, Global, only } from '../../uikit/panel';
import { CommonTipPanelScene } from './CommonTipPanel.scene';

const LOWEST = 200;
const BOTTOM = 44;

/** A title and what there is to say about it. */
export class CommonTipPanel extends BasePanel<typeof CommonTipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonTipPanelScene;
  private title = '';
  private desc = '';

  /** The second text may have colours and links. */
  show(title: string, desc: string) {
    this.title = title;
    this.desc = desc;
    this.present();
  }

  protected override onFirst() {
    if (Global.isFlindor()) this.ui.txtDesc.color = '#6583b6';
  }

  override onShow() {
    const { box, txtTitle, txtDesc } = this.ui;
    txtTitle.text = this.title;
    txtDesc.text = this.desc;
    box.height = Math.max(LOWEST, txtDesc.y + txtDesc.textHeight + BOTTOM);
  }
}
