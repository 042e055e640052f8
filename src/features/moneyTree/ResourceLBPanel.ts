import { isTAMRIK } from '../../uikit/edition';
import { BasePanel, only } from '../../uikit/panel';
import { ResourceLBPanelScene } from './ResourceLBPanel.scene';

const resources = ['武将经验', '进阶石', '灵兽丹', '水晶', '公会币'];

/** Where packs of the things that heroes grow by will be sold. */
export class ResourceLBPanel extends BasePanel<typeof ResourceLBPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ResourceLBPanelScene;
  /** From 1. */
  private type = 1;

  show(type: number) {
    if (isTAMRIK()) return;
    this.type = type;
    this.present();
  }

  override onShow() {
    const { btnMainType, imgItem } = this.ui;
    imgItem.skin = `resourceLB/image${this.type}_4.png`;
    btnMainType.show(resources, ({ tab }, name, i) => {
      tab.label = name;
      tab.selected = i + 1 === this.type;
      this.press(tab, () => this.show(i + 1));
    });
  }

  protected override onOpened() {
    this.ui.btnMainType.scrollToItem(this.type - 1);
  }
}
