/*
 * Covers the contest page with a countdown until the start. The page below hands over the words
 * and the moment through show, onShow writes them and counts down, and at the end this panel
 * closes by itself. Closing it by hand leaves the whole event instead.
 */
import { countdown } from '../../../uikit/countdown';
import { PanelStack } from '../../../uikit/PanelStack';
import { BasePanel, EventBus, only, Toast } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { KFCrownADPrePanelScene } from './crown.scene';
import { KFCrownEnterPanel } from './KFCrownEnterPanel';

/** The contest has not begun yet. When it does, the page below comes back. */
export class KFCrownADPrePanel extends BasePanel<typeof KFCrownADPrePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KFCrownADPrePanelScene;
  private openText = '';
  private start = 0;

  /**
   * Both values must be in place before present, as onShow reads them.
   */
  show(openText: string, start: number) {
    Object.assign(this, { openText, start });
    this.present();
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnGo', () => Toast.show('稍等一下，活动马上开始了'));
    // Below it there is nothing to see yet.
    this.press('btnClose', () => PanelStack.closeFrom(KFCrownEnterPanel.instance));
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this);
  }

  override onShow() {
    const { ui } = this;
    ui.txtOpen.text = this.openText;
    ui.txtCaption.text = '开始倒计时：';
    const showTime = (left: number) => {
      ui.txtEnd.rawText = toDateTwo(left);
    };
    // Closes this panel alone, while btnClose takes the host along.
    countdown(this.shown, 'start', this.start, showTime, () => this.close());
  }
}
