/*
 * The common base of panels that present income. A subclass sends its request through claim() and
 * passes the answer to hear(), which stores the gain and opens the panel through Gains. From the
 * request until the panel closes or hides, other pop-ups are held back, and each way out has to
 * release them, or they would stay stuck. The experience from before the claim is kept so that the
 * bar can run from there.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { ProgressBar } from '../../../engine/controls/ProgressBar';
import type { Node } from '../../../engine/Node';
import type { Scene } from '../../../engine/scene';
import type { Label } from '../../../engine/text/Label';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { Head } from '../../../gamekit/cells/Head';
import { Gains } from '../../../gamekit/dialogs/Gains';
import { greatest, shineAbove } from '../../../gamekit/dialogs/splendour';
import { coinsIn, fillPurse } from '../../../gamekit/widgets/fillPurse';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, type ItemInfo, Lang, RoleData } from '../../../uikit/panel';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { expNow, runExpBar } from './expBar';
import { holdPopups, releasePopups } from './popupHold';

interface GainView {
  rays: Node;
  board: Node;
  list: ScrollViewRoll<Node & { grid: Grid }>;
  head: Head;
  txtLv: Label;
  expBar: ProgressBar;
  txtExp: Label;
  txtVip: Label;
  txtNextVip: Label;
  btnGuide: Node;
}

/** With what VIPs get more of it, now and on the next level. */
interface Gained {
  items: readonly ItemInfo[];
  vipLv: number;
  vipExtra: number;
  nextVipLv: number;
  nextVipExtra: number;
}

/** Shows what income has brought, and how far it has taken the player. */
export abstract class GainPanel<V extends GainView, Gain extends Gained> extends BasePanel<Scene<V>> {
  override showLoading = false;
  protected gain?: Gain;
  /** Until the server has answered, a refusal included. */
  private readonly asked = {};
  private before = expNow();

  /** Asks for it. Whatever comes with it, such as a new level, is shown afterwards. */
  protected claim(send: () => boolean) {
    // Read before sending, since the answer changes the player's experience. It is kept only if
    // the request really went out.
    const before = expNow();
    if (!send()) return false;
    this.before = before;
    holdPopups(this);
    // Without an answer nothing will open or close, so the pop-ups are released here. With one
    // they stay held, as hear() carries on.
    awaitServer(this.asked, (isAnswered) => isAnswered || releasePopups(this));
    return true;
  }

  protected hear(gain: Gain) {
    unlockOf(this.asked);
    this.gain = gain;
    // Held here too, so that a gain which was heard without a claim also keeps other pop-ups
    // waiting.
    holdPopups(this);
    Gains.show(this, gain.items, () => this.present());
  }

  /** Nothing to show yet, nothing opens. */
  protected override get canOpen() {
    return this.gain;
  }

  protected override onFirst() {
    this.setDialog(true, 0.85);
    this.closeOnTap();
    this.press(this.ui.btnGuide, () => this.close());
  }

  protected levelText(lv: number) {
    return `Lv${lv}`;
  }

  override onShow() {
    const { ui, gain } = this;
    if (!gain) return;
    ui.head.setRoleBase(RoleData.roleBase);
    ui.head.setLv(-1);
    runExpBar(this.shown, ui, this.before, (lv) => this.levelText(lv));
    // An extra of -1 marks the highest VIP level: the line about the next one stays empty and the
    // present one changes its colour.
    const hasNext = gain.nextVipExtra !== -1;
    ui.txtVip.text = Lang.getLangArg('当前VIP{1}额外收益为：{2}%', [gain.vipLv, gain.vipExtra]);
    ui.txtVip.color = hasNext ? '#fbdfb2' : '#ffd75d';
    ui.txtNextVip.text = hasNext
      ? Lang.getLangArg('下级VIP{1}额外收益为：{2}%', [gain.nextVipLv, gain.nextVipExtra])
      : '';
  }

  protected override onAppear() {
    const { rays, board } = this.ui;
    SoundManager.playUISound('get');
    turnForever(this.shown, rays);
    shineAbove(board, board.width / 2, 0, greatest(this.gain?.items ?? []));
  }

  /** Also when it never came, because its files did not. */
  override close() {
    // The coins are looked up in the list while the panel is still on stage, before closing takes
    // it away. A panel that never appeared has none to show.
    const coins = this.inStage() ? coinsIn(this.ui.list) : [];
    super.close();
    fillPurse(coins);
    releasePopups(this);
  }
  /**
   * A panel can also be hidden without close(), and the pop-ups must not wait for it then.
   */
  protected override onHide() {
    releasePopups(this);
  }
}
