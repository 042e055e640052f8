/*
 * Hosts the three pages of the event under a row of tabs. The method show picks the tab by panel
 * id, hostPages ties the tabs to the pages, and onShow draws the tabs with the chosen one marked.
 * They share the order of one list: the index of a tab is the index of its page.
 */
import { playEntrance } from '../../../uikit/effects/playEntrance';
import { BasePanel, EventBus, only, Panel, PanelManager, Subject } from '../../../uikit/panel';
import { TABS } from '../host/EventHost';
import { showEventTab } from '../host/showEventTab';
import { KFCrownEnterPanelScene } from './crown.scene';

const pages = [
  { id: Panel.CROWN_CONTEST, name: '跨服大奖赛', picture: 'kfcrown/kgdjs_icon_kfdj.png' },
  { id: Panel.CROWN_RANKING, name: '排行榜', picture: 'yunying/sub/1116.png' },
  { id: Panel.CROWN_RECHARGE_RANKING, name: '跨服充值', picture: 'kfcrown/kgdjs_icon_kfcz.png' },
];

/** The great prize of all servers: the contest, who leads in it, and who pays most. */
export class KFCrownEnterPanel extends BasePanel<typeof KFCrownEnterPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KFCrownEnterPanelScene;
  private readonly tab = new Subject(0);

  /** On the tab of one of its pages. */
  show(id: number = Panel.CROWN_CONTEST) {
    // An id that is not in the list gives -1, which becomes 0, the tab of the contest.
    // CROWN_RECHARGE_RANKING gives 2.
    this.tab.wanted = Math.max(
      0,
      pages.findIndex((page) => page.id === id),
    );
    this.present();
  }

  protected override onFirst() {
    const { place, tabs } = this.ui;
    this.setFull();
    // Functions, so that a panel is looked up when its page is wanted and not here.
    const all = pages.map(
      ({ id }) =>
        () =>
          PanelManager.getPanel(id),
    );
    this.hostPages(place, tabs, this.tab, all);
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this);
    playEntrance(this.ui.tabs, TABS);
  }

  override onShow() {
    const { tabs } = this.ui;
    tabs.show(pages, (row, { name, picture }, i) =>
      showEventTab(row, { name, picture, isChosen: i === tabs.selected }),
    );
  }
}
