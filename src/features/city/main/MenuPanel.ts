import { CityState } from '../../../boot/cityEntry';
import { SessionHandler } from '../../../boot/SessionHandler';
import { tween } from '../../../engine/tweens';
import { playMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { PageBar } from '../../../uikit/PageBar';
import { PanelStack } from '../../../uikit/PanelStack';
import { type BasePanel, Global, Msg, only, Panel, PanelManager } from '../../../uikit/panel';
import { MenuTab, menuTabs } from '../../../uikit/panels/menuTabs';
import { showNews } from '../../../uikit/panels/newsDots';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { ToGlobal } from '../../../uikit/places';
import { ActivityIcons, showIconNews } from './ActivityIcons';
import { MenuPanelScene } from './MenuPanel.scene';

const SLIDE = 150;
const SHINE = 10507;
const CHOSEN = '10523';
const GROUND = 'common/bar_bottom.png';
/** Of the newer hall. */
export const NEWER_GROUND = 'main1/dongbu_bg.png';

/**
 * The seven ways along the bottom of the screen. Panels ask for them with "open_menu" whenever they appear, and may say
 * where they belong: what is marked is what the player sees.
 */
export class MenuPanel extends PageBar<typeof MenuPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MenuPanelScene;

  private selected: number = MenuTab.HOME;
  /** Where the player wants to go. Its panel may have to load first, or to ask the server. */
  private wanted = -1;
  /** Marked as soon as it is pressed, until its panel is there, or will not come. */
  private pressed = -1;

  /** For the page that asks. Without a place the last one stays marked. */
  onOpenMenu(page: object, tab = this.selected) {
    this.selected = tab;
    this.pressed = -1;
    this.showOn(page);
  }

  onHomeClick() {
    this.onTab(MenuTab.HOME);
  }

  onTab(tab: number) {
    // Over a fight, the way home leads out of it.
    if (tab === MenuTab.HOME && !CityState.isInCity) {
      SessionHandler.leaveFight();
      return;
    }
    const { panel: id, gate } = menuTabs[tab];
    const panel = PanelManager.getPanel(id);
    if (panel?.inStage()) {
      // What is seen there belongs to the server where players of all servers meet, or to the own one.
      if (!Msg.isConnectM || Global.MIDDLE_LOGIN_PARAM !== 1) return;
      panel.close();
    }
    if (gate && !SystemOpen.isOpen(gate)) return;
    if (tab !== MenuTab.ZZ) this.playChosen(tab);
    this.wanted = this.pressed = tab;
    // Whatever is closed or belongs to an event, the city does not.
    const isComing = tab === MenuTab.HOME ? PanelManager.show(id) : PanelManager.open(id);
    if (isComing) this.refresh();
    else this.onRefused();
  }

  /** The player stays where he is. */
  onRefused() {
    if (this.pressed < 0) return;
    this.pressed = -1;
    this.refresh();
  }

  /** A panel has come onto the stage. If it is where the menu led, the way back from there is to the city. */
  onPanelShown(panel: BasePanel) {
    if (!panel.getFull()) return;
    const isThere = panel === PanelManager.getPanel(menuTabs[this.wanted]?.panel);
    this.wanted = -1;
    if (!isThere) return;
    const home = PanelManager.getPanel(Panel.MAIN_SCREEN);
    PanelStack.panels = PanelStack.panels.filter((other) => other !== panel);
    PanelStack.clear();
    if (home && home !== panel) PanelStack.push(home);
  }

  private isMarked(tab: number) {
    return tab === (this.pressed < 0 ? this.selected : this.pressed);
  }

  private showNews() {
    for (const [tab, { button, gate, news }] of menuTabs.entries()) {
      const { dot, lock, icon } = this.ui[button];
      // Whoever is there sees what there is to do.
      const isShown = !this.isMarked(tab);
      if (button === 'btnCity') showIconNews(dot, ActivityIcons.getDatas(), isShown);
      else showNews(dot, news, isShown);
      lock.visible = icon.grey = !!gate && !SystemOpen.isOpen(gate, false);
      if (gate && lock.visible) lock.when.text = SystemOpen.whenOpen(gate);
    }
  }

  protected override onFirst() {
    const { box } = this.ui;
    this.setParent(Global.topuiLayer);
    menuTabs.forEach(({ button }, tab) => {
      this.press(this.ui[button], () => this.onTab(tab));
    });
    playMagic(this.ui.btnZhengZhan.light, 0, 0, SHINE, { loop: true, scale: 0.28 });
    box.bottom = -box.height;
    tween(this, box, { bottom: 0 }, SLIDE);
  }

  override onShow() {
    const { imgBg, btnZhengZhan } = this.ui;
    const isNewer = Global.HALL_STYLE === 1;
    imgBg.skin = isNewer ? NEWER_GROUND : GROUND;
    btnZhengZhan.light.visible = !isNewer;
    menuTabs.forEach(({ button }, tab) => {
      const { plate, icon } = this.ui[button];
      const isOn = this.isMarked(tab);
      plate.visible = isOn;
      icon.y = isOn ? 20 : 28;
    });
    this.showNews();
  }

  /** Above all panels: the menu itself leaves the stage for a moment when they change. */
  private playChosen(tab: number) {
    const { x, y } = ToGlobal(this.ui[menuTabs[tab].button]);
    const place = Global.broadcastLayer.fromStage(x, y);
    playMagicOnce(Global.broadcastLayer, place.x, place.y, CHOSEN);
  }
}
