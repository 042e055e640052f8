/*
 * Shows the season's order and lets the player take what its levels bring. The answer to the query
 * and the news of a purchase both go through `take`, which stores the order and calls `answered`;
 * `onShow` then draws from the fields. Whether the order is bought is read from `buyItem`: while
 * it holds an offer, it is not. The buying itself happens in `KingWarOrderBuyPanel`.
 */
import { showPassLevel } from '../../../gamekit/pass/showPassLevel';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import type { KingBattleWarOrderInfo, KingBattleWarOrderLevelInfo } from '../../../net/records';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { gold, inkSoft } from '../../../uikit/kit/colours';
import { SLIDE } from '../../../uikit/openEffects';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { KingWarOrderBuyPanel } from './KingWarOrderBuyPanel';
import { KingWarOrderPanelScene } from './KingWarOrderPanel.scene';

const tokens = {
  free: 'jingji/kingWarling/putongizhanling.png',
  bought: 'jingji/kingWarling/gaojizhanling.png',
};

/** What the season's matches bring, level by level, and once more for whoever has bought the order. */
export class KingWarOrderPanel extends BasePanel<typeof KingWarOrderPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarOrderPanelScene;
  /**
   * Has no value before the first answer, in spite of its type, so `onShow` must not run earlier.
   */
  private order!: KingBattleWarOrderInfo;
  private levels: readonly KingBattleWarOrderLevelInfo[] = [];
  private end = 0;

  show() {
    this.open();
  }

  protected override query() {
    return Msg.CG_KINGBATTLE_WARORDER_QUERY();
  }

  GC_KINGBATTLE_WARORDER_QUERY({ order, levels }: ReceivedFields['GC_KINGBATTLE_WARORDER_QUERY']) {
    // Stored before `take`, which ends in `answered`; what is drawn then has to find the new
    // levels.
    this.levels = levels;
    this.take(order);
  }
  GC_KINGBATTLE_WARORDER_BUY_OK({ order }: ReceivedFields['GC_KINGBATTLE_WARORDER_BUY_OK']) {
    // The news can arrive while this panel isn't on the stage, and is passed over then.
    if (this.inStage()) this.take(order);
  }

  private take(order: KingBattleWarOrderInfo) {
    this.order = order;
    // The time left is turned into a fixed moment on arrival, so the countdown stays right however
    // often the panel is drawn again.
    this.end = momentIn(order.leftTime);
    this.answered();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, SLIDE);
    this.press('btnUnlock', () => KingWarOrderBuyPanel.instance.open());
  }

  override onShow() {
    const { ui, order, levels } = this;
    const { lv, jifen, maxJifen, buyItem } = order;
    const [offer] = buyItem;
    ui.txtLv.rawText = Lang.getLangArg('{1}级', [lv]);
    // A `maxJifen` of 0 means that no level follows: the bar is full and the text says so, and
    // nothing is divided by 0.
    ui.bar.value = maxJifen ? jifen / maxJifen : 1;
    ui.txtPoints.rawText = maxJifen ? `${jifen}/${maxJifen}` : Lang.getLang('已满级');
    ui.btnUnlock.visible = !!offer;
    ui.btnUnlock.label = offer ? Lang.fill('{1}解锁', [PurchaseFlow.getPrice(offer)]) : '';
    ui.unlocked.visible = !offer;
    ui.token.skin = offer ? tokens.free : tokens.bought;
    ui.txtKing.color = offer ? inkSoft : gold;
    showTimeLeft(this.shown, ui.txtLeft, this.end);
    // Level and progress in one number: level 4 with 30 of 120 points is 4.25. At the last level
    // nothing is added, though the bar is full.
    const reached = lv + (maxJifen ? jifen / maxJifen : 0);
    ui.levels.show(levels, (row, level, place) => {
      const { items: free, itemsKing: bought, state, isRed } = level;
      const shown = { need: level.lv, held: lv, free, bought, state, isBought: !offer, isReady: isRed === 1 };
      // The row itself tells what its button is for: 'unlock' leads to buying the order, anything
      // else asks the server for this level's reward.
      if (showPassLevel(row, shown, { place, count: levels.length, reached }) === 'unlock') {
        this.press(row.claim.take, () => KingWarOrderBuyPanel.instance.open());
      } else this.ask(row.claim.take, () => Msg.CG_KINGBATTLE_WARORDER_GET(level.lv));
    });
  }

  /** It begins with what can be taken. */
  protected override onOpened() {
    // Gives -1 when nothing can be taken, and the list then begins at its top.
    const ready = this.levels.findIndex(({ isRed }) => isRed === 1);
    this.ui.levels.scrollToItem(Math.max(0, ready));
  }
}
