/*
 * Runs the page of the prize wheel, from the server's account of the wheel to the prizes of a
 * spin. A query answer is kept in wheel and drawn by onShow. A press on a draw button asks the
 * server through spin, and the reply begins the spin: the sword turns to the target, strike lights
 * it up, and showWon opens the reward panel. Meanwhile wins holds back new records, so the list
 * does not give the result away before the sword does.
 */
import { Help } from '../../../data/Help';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { LuckyDraw } from '../../../gamekit/draws/LuckyDraw';
import { PrizePointer } from '../../../gamekit/draws/PrizePointer';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { showPrizes } from '../../../gamekit/draws/showPrizes';
import { EventPage, Msg, only, Panel, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { DrawTreasureRecordInfo, ItemInfo } from '../../../net/records';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BR, replaceColor } from '../../../uikit/markup';
import { itemPicture } from '../../../uikit/pictures';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { XuyuanGetRecordDialog } from '../../draws/wishes/XuyuanGetRecordDialog';
import { SGDrawScene } from './SGDraw.scene';
import { placeOf } from './wheelPlaces';

const DRIFT = 36;
const BEFORE_PRIZES = 500;
const HAMMER = 10332;
/** Who brings the records along. */
const OWN = -1;
const DARK = 1;

/**
 * What one reply needs until its end. The same value that is passed to begin comes back in strike
 * and in showWon, so neither has to look up the target or the items again.
 */
interface Spin {
  items: readonly ItemInfo[];
  target: number;
}

/** A wheel of bronze in the forge, and a sword that points at what is won. */
export class SGDraw extends EventPage<typeof SGDrawScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SGDrawScene;
  private wheel?: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_QUERY'];
  /** As they stood before the last spin, until its prizes are shown. */
  private wins?: readonly DrawTreasureRecordInfo[];
  private readonly spin = new LuckyDraw<Spin>(this, {
    reach: (won) => this.strike(won),
    pause: BEFORE_PRIZES,
    show: (won) => this.showWon(won),
  });
  /**
   * Made in onFirst because it needs the ui. The other methods use it without a check, so onFirst
   * must have run before them.
   */
  private sword!: PrizePointer;

  GC_ABS_ACT_DRAWTREASURE_QUERY(wheel: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_QUERY']) {
    this.wheel = wheel;
    this.answered(wheel.leftTime);
  }

  /** The player has bought some stones. */
  updateNeedNum() {
    this.refreshSoon();
  }

  protected override onFirst() {
    const { ui } = this;
    followBag(this);
    this.sword = new PrizePointer(ui, this.spin);
    ui.moneyAll.init();
    this.press(ui.btnOne.press, () => this.onXuyuan(1));
    this.press(ui.btnTen.press, () => this.onXuyuan(10));
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.DIVINE_WHEEL));
    this.press('btnTanhao', () => CommonHelpPanel.instance.show(Help.DIVINE_WHEEL_PRIZES));
    // The dialog gets the records that the list shows at the time of the press, so during a spin
    // it does not reveal the new ones either.
    this.press('btnRecord', () => XuyuanGetRecordDialog.instance.show(OWN, this.wins));
    this.ask('btnPreview', () => !!this.tab && Msg.CG_ABS_ACT_DRAWTREASURE_PREVIEW(this.tab.id));
  }

  protected override onAppear() {
    this.sword.drift(this.shown, DRIFT);
  }

  /**
   * Forgetting the records here lets the next showing take whatever the wheel holds by then.
   */
  protected override onHide() {
    this.wins = undefined;
  }

  override onShow() {
    const { ui, wheel } = this;
    // Before the first query answer there is neither a price nor a prize to draw.
    if (!wheel) return;
    const skin = itemPicture(wheel.costItem.icon);
    this.showEnd(ui.txtEnd);
    ui.moneyAll.setIcon(skin);
    ui.moneyAll.hideAdd(false);
    ui.moneyAll.showHeld(wheel.costItem.id);
    showDrawPrice(ui.btnOne, skin, 1);
    showDrawPrice(ui.btnTen, skin, 10);
    const items = wheel.slots.map(({ item }) => item);
    showPrizes(ui.prizes, items);
    this.showWins(wheel.records);
  }

  /**
   * Fills the list only while no records are held. An answer that arrives during a spin therefore
   * leaves the text alone, and showWon must clear wins to let new records in. An empty list of
   * records also counts as held.
   */
  private showWins(records: readonly DrawTreasureRecordInfo[]) {
    if (this.wins) return;
    this.wins = records;
    this.ui.txtWins.text = records.map(({ record }) => replaceColor(record, DARK)).join(BR);
    this.ui.list.toTop();
  }

  // Spins

  /** Says whether the server was asked. */
  onXuyuan(times: 1 | 10): boolean {
    const { tab } = this;
    if (this.spin.isOpen) Toast.show('请稍后,正在抽奖中...');
    return !!tab && this.spin.ask(() => Msg.CG_ABS_ACT_DRAWTREASURE_DRAW(tab.id, times));
  }

  /**
   * The target is looked up among the slots of the last query answer, since the wheel on the
   * screen was drawn from them.
   */
  GC_ABS_ACT_DRAWTREASURE_DRAW({ items, slots }: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_DRAW']) {
    const target = placeOf(this.wheel?.slots ?? [], slots);
    this.spin.begin({ items, target }, () => this.sword.turnTo(target));
  }

  /** The hammer falls on the prize. */
  private strike({ target }: Spin) {
    // The page may have been left while the sword was turning, and then there is nothing to light
    // up.
    if (!this.inStage()) return;
    this.sword.light(target);
    playMagicOnce(this.ui.prizes[target], 62, 62, HAMMER, { scale: 0.9 });
  }

  private showWon({ items }: Spin) {
    // This has to come before the refresh, or showWins would keep the old records.
    this.wins = undefined;
    this.refresh();
    const icon = this.wheel?.costItem.icon ?? 0;
    // The count passed on is worked out from the prizes: one item gives 1, and ten items give 10.
    RewardSuccessPanel.instance.show(Panel.DIVINE_CRAFT_DRAW, items, icon, items.length > 1 ? 10 : 1, '');
  }

  GC_ABS_ACT_DRAWTREASURE_PREVIEW({ items }: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_PREVIEW']) {
    if (this.inStage()) RewardPanel.instance.show(items);
  }
  /**
   * The palace page handles the same message. The stage check keeps whichever page is not on the
   * stage from opening a panel for it.
   */
  GC_ABS_ACT_SHENGONG_REWARD_PREVIEW({ items }: ReceivedFields['GC_ABS_ACT_SHENGONG_REWARD_PREVIEW']) {
    if (this.inStage()) RewardPanel.instance.show(items);
  }
}
