import { turnForever } from '../../uikit/motion';
import { BasePanel, EventBus, only } from '../../uikit/panel';
import { GuideGiftPanelScene } from './GuideGiftPanel.scene';

/** What new players are given. The server gives it when the guide's step with the button is done. */
export class GuideGiftPanel extends BasePanel<typeof GuideGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuideGiftPanelScene;

  protected override onFirst() {
    this.setDialog(false);
    this.press('btnGet', () => this.close());
  }

  override onShow() {
    turnForever(this.shown, this.ui.rays);
  }

  /** The step that has opened it is done, and the next one points at the button. */
  protected override onAppear() {
    EventBus.event('nextStep');
  }
}
