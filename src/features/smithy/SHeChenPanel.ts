import { NOT_OPEN_YET } from '../../uikit/entry';
import { BasePanel, only, Panel, Toast } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { CraftTab, craftPage } from './craftTabs';
import { SHeChenPanelScene } from './SHeChenPanel.scene';

const TABS = Object.values(CraftTab);
const GAP = 6;

/** Makes better things out of lesser ones, each kind on a page of its own. */
export class SHeChenPanel extends BasePanel<typeof SHeChenPanelScene> {
  static get instance() {
    return only(SHeChenPanel);
  }
  readonly scene = SHeChenPanelScene;
  private curType: CraftTab = CraftTab.EQUIP;

  /** The next time, or at once if it can be seen. */
  choose(tab: CraftTab) {
    this.curType = tab;
    this.refresh();
  }

  protected override onFirst() {
    const { btnType, boxPanel } = this.ui;
    btnType.on('change', this, () => this.onTab());
    this.hostPages(
      boxPanel,
      btnType,
      TABS.map((tab) => () => craftPage(tab)),
    );
  }

  override onShow() {
    const { btnType } = this.ui;
    btnType.item(CraftTab.GEM)!.visible = !!craftPage(CraftTab.GEM) && !isPanelClosed(Panel.GEMS);
    btnType.spacing = GAP;
    btnType.arrange();
    btnType.selected = this.curType;
  }

  protected override onHide() {
    this.curType = CraftTab.EQUIP;
  }

  private onTab() {
    const { btnType } = this.ui;
    const tab = btnType.selected as CraftTab;
    if (craftPage(tab)) this.curType = tab;
    else {
      Toast.show(NOT_OPEN_YET);
      if (!craftPage(this.curType)) this.curType = CraftTab.EQUIP;
      btnType.selected = this.curType;
    }
  }
}
