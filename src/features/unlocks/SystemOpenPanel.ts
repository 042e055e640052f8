import { SessionHandler } from '../../boot/SessionHandler';
import { type Announcement, announcements } from '../../data/announcements';
import { PopupQueue } from '../../data/PopupQueue';
import { turnForever } from '../../uikit/motion';
import { PanelStack } from '../../uikit/PanelStack';
import { BasePanel, EventBus, Global, Lang, only, Panel, PanelManager } from '../../uikit/panel';
import { SystemOpenPanelScene } from './SystemOpenPanel.scene';

/** Something new has opened for the player. */
export class SystemOpenPanel extends BasePanel<typeof SystemOpenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SystemOpenPanelScene;
  override showLoading = false;
  private iconId = 0;
  private des = '';

  /** It waits for its turn, and each announcement has its own. */
  show(iconId: number, des = '') {
    PopupQueue.push(this, PopupQueue.SYSTEM, () => {
      this.iconId = iconId;
      this.des = des;
      this.present();
    });
  }

  protected override onFirst() {
    this.setDialog();
    this.setParent(Global.broadcastLayer);
    this.press('bg', () => this.close());
  }

  override onShow() {
    const { imgIcon, txtTitle, txtDes, bgEffect } = this.ui;
    imgIcon.skin = Lang.getPath(`rolelvup/${this.iconId}.png`);
    txtTitle.text = announcements[this.iconId as Announcement] ?? '';
    txtDes.text = this.des;
    turnForever(this.shown, bgEffect);
  }

  /** Back to the city, whatever was open. What waits behind this comes only then, or it would be swept away too. */
  protected override onHide(fromClose: boolean) {
    if (!fromClose) return;
    PanelStack.clear();
    PanelManager.getPanel(Panel.MAIN_SCREEN)?.open();
    SessionHandler.GC_ENTER_CITY();
    EventBus.event('nextStep');
  }
}
