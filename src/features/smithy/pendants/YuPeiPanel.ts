import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, only, Subject } from '../../../uikit/panel';
import { YuPeiMixPanel } from './YuPeiMixPanel';
import { YuPeiPanelScene } from './YuPeiPanel.scene';
import { YuPeiResetPanel } from './YuPeiResetPanel';

const MIX = 0;
const TITLES = ['熔炼', '重置'];

/** Where pendants are melted, or made as they once were. */
export class YuPeiPanel extends BasePanel<typeof YuPeiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiPanelScene;
  private readonly tab = new Subject(MIX);

  show() {
    this.present();
  }

  protected override onFirst() {
    const { ui } = this;
    const pages = [() => YuPeiMixPanel.instance, () => YuPeiResetPanel.instance];
    this.hostPages(ui.boxPanel, ui.tabs, this.tab, pages, { turned: () => this.refresh() });
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.PENDANTS));
  }

  override onShow() {
    this.ui.txtTitle.text = TITLES[this.tab.shown];
  }
}
