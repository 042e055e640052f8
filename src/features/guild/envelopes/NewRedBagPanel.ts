/*
 * Queues the envelopes that the server announces and shows one shaking icon for whichever is at
 * the head. A new one is appended and opens the panel. The head leaves when its ten seconds are
 * over or when a check answer carries its id, and the panel closes on an empty queue. Pressing the
 * icon just opens the description; the answer to that request is what moves the queue on.
 */
import { after } from '../../../engine/timers';
import { setShake } from '../../../uikit/motion';
import { BasePanel, Global, only, type ReceivedFields, type UnionRedbagInfo } from '../../../uikit/panel';
import { NewRedBagPanelScene } from './NewRedBagPanel.scene';
import { RedEnvelopeDescPanel } from './RedEnvelopeDescPanel';

const HOLD = 10_000;

/** Somebody has sent an envelope: it shakes above everything until the player takes it, or it is the next one's turn. */
export class NewRedBagPanel extends BasePanel<typeof NewRedBagPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = NewRedBagPanelScene;
  override showLoading = false;
  /** The oldest first. */
  private redBag: readonly UnionRedbagInfo[] = [];

  GC_UNION_REDBAG_NEW({ redbag }: ReceivedFields['GC_UNION_REDBAG_NEW']) {
    this.redBag = [...this.redBag, redbag];
    this.open();
  }

  /** The player has looked into one. */
  GC_UNION_REDBAG_CHECK({ redbag }: ReceivedFields['GC_UNION_REDBAG_CHECK']) {
    if (this.inStage() && this.redBag[0]?.id === redbag.id) this.next();
  }

  protected override onFirst() {
    this.setParent(Global.broadcastLayer);
    this.press('icon', () => {
      const [envelope] = this.redBag;
      if (envelope) RedEnvelopeDescPanel.instance.show(envelope.id);
    });
  }

  protected override onAppear() {
    setShake(this.ui.icon, true);
    this.hold();
  }
  protected override onHide() {
    setShake(this.ui.icon, false);
    this.redBag = [];
  }

  private hold() {
    after(this.shown, 'hold', HOLD, () => this.next());
  }

  /**
   * With two waiting, the first call leaves one and gives it a full ten seconds of its own; the
   * second call closes.
   */
  private next() {
    this.redBag = this.redBag.slice(1);
    if (this.redBag.length) this.hold();
    else this.close();
  }
}
