/*
 * Turns material into fireworks and shows the rewards their number brings. A press sends a
 * request; the answer is a fresh state of the event, and the rise in the count made tells how many
 * rockets to let off. Rockets and page are separate: rockets queue up behind those in the air,
 * while texts, prices and rewards are filled in when the page is shown.
 */
import { ItemConst } from '../../../data/ItemConst';
import { after, isRunning } from '../../../engine/timers';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { EventPage, Lang, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import { letOff } from '../../../gamekit/fireworks/letOff';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { AbsActScoreRewardInfo } from '../../../net/records';
import { once } from '../../../uikit/Consent';
import { itemPicture } from '../../../uikit/pictures';
import { Claim, setDot } from '../../../uikit/rewards';
import { isWaiting } from '../../../uikit/waiting';
import { FireworksPanelScene } from './FireworksPanel.scene';

const TEN = 10;
const HELP = 96;
const HELP_MATERIAL = 97;
/** Where the rockets stand, from the middle of the page's lower edge. */
const GROUND = 140;

/** Fireworks are made of a material, one or ten at a time, and so many of them bring six rewards. */
export class FireworksPanel extends EventPage<typeof FireworksPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FireworksPanelScene;
  private event?: ReceivedFields['GC_ABS_ACT_CAKE_QUERY'];
  private readonly request = new DrawRequest();
  /** Made, but not yet let off. */
  private waiting = 0;

  GC_ABS_ACT_CAKE_QUERY(event: ReceivedFields['GC_ABS_ACT_CAKE_QUERY']) {
    // Must be read before the new event is stored, since made looks at this.event. It stays
    // undefined for the first answer or while the page is off stage, so opening the page with 61
    // already made lets nothing off.
    const before = this.event && this.inStage() ? this.made : undefined;
    this.event = event;
    // Ends the request for whichever state arrives, so the next press can be sent.
    this.request.answered();
    if (before !== undefined) this.celebrate(this.made - before);
    this.answered(event.leftTime);
  }

  /** All rewards tell the same. */
  private get made() {
    // Counts as 0 before the first answer and when there are no rewards.
    return this.event?.rewards[0]?.nowScore ?? 0;
  }

  protected override onFirst() {
    const { one, ten, material } = this.ui;
    this.press('btnHelp', () => CommonHelpPanel.instance.show(HELP));
    this.press('txtDesc', () => CommonHelpPanel.instance.show(HELP_MATERIAL));
    this.press(one.press, () => this.make(1));
    this.press(ten.press, () => this.make(TEN));
    material.bgClkFn = () => this.event && ItemConst.CG_ITEM_PATH(this.event.material.id);
  }

  private make(count: number) {
    const { tab } = this;
    // The message is built in a callback, which leaves it to DrawRequest whether it goes out. That
    // is what keeps impatient taps from making more than one.
    if (tab) this.request.send(() => Msg.CG_ABS_ACT_COMPOUND_CAKE(tab.id, count));
  }

  /** What was made is let off at once, or after those that are in the air. When the event begins anew, there is less. */
  private celebrate(count: number) {
    // A fall from 60 to 0 gives -60, which adds nothing.
    this.waiting += Math.max(0, count);
    // While the sky timer runs, the number just waits; the timer's end calls fire.
    if (!isRunning(this.shown, 'sky')) this.fire();
  }

  private fire() {
    const { ui } = this;
    // At most ten rockets rise at once. The queue is emptied either way, so 13 waiting are seen as
    // ten.
    const count = Math.min(TEN, this.waiting);
    this.waiting = 0;
    // Ends the chain: with nothing waiting no timer is set, and the next celebrate fires at once.
    if (!count) return;
    const seen = letOff(ui, { x: ui.width / 2, y: ui.height - GROUND, count });
    // letOff returns how long the rockets are seen, and the next batch starts after that time.
    after(this.shown, 'sky', seen, () => this.fire());
  }

  override onShow() {
    const { ui, event } = this;
    // The page may be shown before any answer has come.
    if (!event) return;
    const { material, rewards } = event;
    const skin = itemPicture(material.icon);
    this.showEnd(ui.txtEnd);
    ui.material.setType(material.id);
    ui.txtMakeCnt.rawText = `${Lang.getLang('已制作烟花：')}${this.made}`;
    showDrawPrice(ui.one, skin, material.cnt);
    // The price of ten is worked out here: a material count of 2 gives 20.
    showDrawPrice(ui.ten, skin, TEN * material.cnt);
    ui.rewards.forEach((view, i) => {
      // Cells beyond the rewards received are hidden, and skipped so that no missing reward is
      // read.
      view.visible = i < rewards.length;
      if (view.visible) this.showReward(view, rewards[i]);
    });
  }

  private showReward(
    view: FireworksPanel['ui']['rewards'][number],
    { id, item, status, needScore, nowScore }: AbsActScoreRewardInfo,
  ) {
    view.picture.skin = `nationalDay/lihua${id}.png`;
    view.picture.alpha = status === Claim.TAKEN ? 0.4 : 1;
    view.ground.skin = `nationalDay/night${status === Claim.READY ? '_on' : ''}.png`;
    view.taken.visible = status === Claim.TAKEN;
    // Capped at what is needed, so 61 made reads 60/60.
    view.txtScore.rawText = `${Math.min(nowScore, needScore)}/${needScore}`;
    setDot(view, status === Claim.READY);
    // A reward that is not ready shows its item instead. A ready one is claimed, unless the page
    // is still waiting for an answer.
    view.on('tap', view, () => {
      if (status !== Claim.READY) RewardPanel.instance.show(item);
      else if (!isWaiting(this)) once(() => this.claim(id));
    });
  }

  protected override onHide() {
    // Rockets still queued are dropped, so they do not rise when the page is opened again.
    this.waiting = 0;
  }
}
