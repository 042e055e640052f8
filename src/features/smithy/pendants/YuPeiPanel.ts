import { HelpId } from '../../../data/HelpId';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, only } from '../../../uikit/panel';
import { YuPeiMixPanel } from './YuPeiMixPanel';
import { YuPeiPanelScene } from './YuPeiPanel.scene';
import { YuPeiResetPanel } from './YuPeiResetPanel';

const RULES = HelpId.HELP_MISC_208;
const MIX = 0;
const TITLES = ['熔炼', '重置'];

/** Where pendants are melted, or made as they once were. */
export class YuPeiPanel extends BasePanel<typeof YuPeiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiPanelScene;

  show() {
    this.present();
  }

  protected override onFirst() {
    const { ui } = this;
    this.hostPages(ui.boxPanel, ui.tabs, [() => YuPeiMixPanel.instance, () => YuPeiResetPanel.instance]);
    ui.tabs.selected = MIX;
    ui.tabs.on('change', this, () => this.refresh());
    this.press('btnHelp', () => CommonHelpPanel.instance.show(RULES));
  }
  protected override onHide() {
    this.ui.tabs.selected = MIX;
  }

  override onShow() {
    this.ui.txtTitle.text = TITLES[this.ui.tabs.selected];
  }
}
