import { CraftTab, craftPage } from '../../gamekit/growth/craftTabs';
import { NOT_OPEN_YET } from '../../uikit/entry';
import { fitTabs } from '../../uikit/fitTabs';
import { BasePanel, only, Panel, Toast } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { SHeChenPanelScene } from './SHeChenPanel.scene';

const TABS = Object.values(CraftTab);

/** Makes better things out of lesser ones, each kind on a page of its own. */
export class SHeChenPanel extends BasePanel<typeof SHeChenPanelScene> {
  static get instance() {
    return only(this);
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
    const isClosed = isPanelClosed(Panel.GEMS);
    fitTabs(btnType, (tab) => tab !== CraftTab.GEM || !isClosed);
    if (isClosed && this.curType === CraftTab.GEM) this.curType = CraftTab.FUWEN;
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
