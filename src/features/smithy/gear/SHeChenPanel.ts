import { CraftTab, craftPage } from '../../../gamekit/growth/craftTabs';
import { NOT_OPEN_YET } from '../../../uikit/entry';
import { fitTabs } from '../../../uikit/fitTabs';
import { BasePanel, only, Panel, Subject, Toast } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { SHeChenPanelScene } from './SHeChenPanel.scene';

const TABS = Object.values(CraftTab);

/** Makes better things out of lesser ones, each kind on a page of its own. */
export class SHeChenPanel extends BasePanel<typeof SHeChenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SHeChenPanelScene;
  private readonly tab = new Subject<CraftTab>(CraftTab.EQUIP);

  /** The next time, or at once if it can be seen. */
  choose(tab: CraftTab) {
    this.tab.wanted = tab;
    this.refresh();
  }

  protected override onFirst() {
    const { btnType, boxPanel } = this.ui;
    const pages = TABS.map((tab) => () => craftPage(tab));
    this.hostPages(boxPanel, btnType, this.tab, pages, { allows: (tab) => this.allows(tab as CraftTab) });
  }

  override onShow() {
    const isClosed = isPanelClosed(Panel.GEMS);
    fitTabs(this.ui.btnType, (tab) => tab !== CraftTab.GEM || !isClosed);
    if (isClosed && this.tab.wanted === CraftTab.GEM) this.tab.wanted = CraftTab.FUWEN;
  }

  private allows(tab: CraftTab) {
    const isThere = !!craftPage(tab);
    if (!isThere) Toast.show(NOT_OPEN_YET);
    return isThere;
  }
}
