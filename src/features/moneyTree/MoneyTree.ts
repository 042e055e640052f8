/*
 * Shows what the three ways bring and cost, and sends the chosen one to the server. The answer to
 * the query is kept in ways before the panel is told that it was answered, and onShow fills the
 * cards from it. A successful shake shows its gift and lets tree and piles play once, after which
 * they idle again.
 */
import { after } from '../../engine/timers';
import { askAfter } from '../../uikit/countdown';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { centerRow } from '../../uikit/places';
import { ServerDay } from '../../uikit/ServerDay';
import { MoneyTreeScene } from './MoneyTree.scene';

/** The hours at which it bears again. */
const SEASONS = [12, 18, 21];
const REACH = 50;
/** How long coins fall. */
const SHAKE = 1700;

/** Shaken three times a day it gives gold: once for free, then for diamonds. */
export class MoneyTree extends BasePanel<typeof MoneyTreeScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MoneyTreeScene;
  /**
   * Unset until the first answer, so nothing may read it before that.
   */
  private ways!: ReceivedFields['GC_JINBI_EXCHANGE_QUERY'];

  protected override query() {
    return Msg.CG_JINBI_EXCHANGE_QUERY();
  }

  GC_JINBI_EXCHANGE_QUERY(ways: ReceivedFields['GC_JINBI_EXCHANGE_QUERY']) {
    this.ways = ways;
    this.answered();
  }

  GC_JINBI_EXCHANGE_DO({ item }: ReceivedFields['GC_JINBI_EXCHANGE_DO']) {
    Toast.showItem([item]);
    // The gift is shown even if the panel was closed meanwhile; the rest needs it open.
    if (!this.inStage()) return;
    this.answered();
    after(this.shown, 'reach', REACH, () => this.play('show'));
  }

  protected override onFirst() {
    this.ui.cards.forEach(({ btn }, i) => {
      // The server counts the ways from 1, the cards from 0.
      this.ask(btn, () => Msg.CG_JINBI_EXCHANGE_DO(i + 1));
    });
  }

  override onShow() {
    const { jinbi, left, costs } = this.ways;
    askAfter(this.shown, 'season', ...SEASONS.map((hour) => ServerDay.at(hour)));
    this.ui.cards.forEach(({ btn, width, icon, iconGold, txtGold, txtLeft, txtCost }, i) => {
      txtGold.rawText = numberFix(jinbi[i] ?? 0);
      txtLeft.rawText = Lang.fill('剩余:{1}', [left[i] ?? 0]);
      // The free way has no entry in costs, so the second card reads costs[0].
      txtCost.rawText = i ? (costs[i - 1] ?? '') : '';
      btn.disabled = !left[i];
      // Only after the texts are set, since their widths decide where the row begins.
      centerRow([iconGold, txtGold], width, 6);
      centerRow([icon, txtCost], width, 4);
    });
  }

  /** Coins may still fall. */
  protected override onHide() {
    this.play('idle');
  }

  private play(action: 'show' | 'idle') {
    const isOnce = action === 'show';
    const { tree, cards } = this.ui;
    for (const figure of [tree, ...cards.map(({ pile }) => pile)]) figure.play(action, !isOnce);
    // Idle sets no timer, so this ends after one turn.
    if (isOnce) after(this.shown, 'still', SHAKE, () => this.play('idle'));
  }
}
