import { ResLoader } from '../../../base/ResLoader';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { System } from '../../../data/System';
import { every, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { owns } from '../../../gamekit/bags/owns';
import { CommonBuyXuyuanPanel } from '../../../gamekit/dialogs/CommonBuyXuyuanPanel';
import { LuckyDraw } from '../../../gamekit/draws/LuckyDraw';
import { PrizePointer } from '../../../gamekit/draws/PrizePointer';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { showPrizes } from '../../../gamekit/draws/showPrizes';
import { targetOf } from '../../../gamekit/draws/wheel';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { Money } from '../../../gamekit/widgets/moneySources';
import type { ItemInfo } from '../../../net/records';
import { countdown, momentIn } from '../../../uikit/countdown';
import { cream } from '../../../uikit/kit/colours';
import { BR } from '../../../uikit/markup';
import {
  BasePanel,
  Lang,
  Msg,
  only,
  Panel,
  PanelManager,
  type ReceivedFields,
  RoleData,
  Toast,
} from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { itemPicture } from '../../../uikit/pictures';
import { toClockHMS } from '../../../uikit/times';
import { RewardSuccessPanel } from '../RewardSuccessPanel';
import { isUsedUp, mayWishHigher, prizesOf, Wheel } from './prizes';
import { XuyuanGetRecordDialog } from './XuyuanGetRecordDialog';
import { XuyuanPanelScene } from './XuyuanPanel.scene';

const helpOnPrizes: Readonly<Record<number, number>> = {
  [Wheel.ORDINARY]: Help.WISHES_CHANCES,
  [Wheel.ADVANCED]: Help.WISHES_ADVANCED_CHANCES,
};
const tokenIds: Readonly<Record<number, number>> = {
  [Wheel.ORDINARY]: ItemConst.ITEM_PATH_120,
  [Wheel.ADVANCED]: ItemConst.ITEM_PATH_121,
};

const SHORT = '#ff8a70';
const DRIFT = 12;
const BEFORE_PRIZES = 300;
const FADE = 300;
const SEEN_RECORDS = 3;
const ROLLING = 2500;

const picturesOf = (type: number) => [
  `xuyuan/image_bg_${type}.jpg`,
  `xuyuan/image_rewardBg_${type}.png`,
  `cn/xuyuan/image_title_${type}.png`,
];

type State = ReceivedFields['GC_ZHUANPAN_QUERY'] & {
  /** On the clock. */
  refreshAt: number;
  freeAt: number;
};

/** A wish that was granted. */
interface Wish {
  state: State;
  ids: readonly number[];
  items: readonly ItemInfo[];
}

/** A pool with prizes around it. Whoever throws a token in sees the carp swim to what it brings. */
export class XuyuanPanel extends BasePanel<typeof XuyuanPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = XuyuanPanelScene;
  override res = picturesOf(Wheel.ORDINARY);
  private readonly type = this.subject<number>(Wheel.ORDINARY);
  private readonly states = new Map<number, State>();
  private readonly wish = new LuckyDraw<Wish>(this, {
    reach: (won) => this.light(won),
    pause: BEFORE_PRIZES,
    show: (won) => this.showWon(won),
  });
  private carp!: PrizePointer;
  /** The pool that has brought the cards which the player sees. */
  private wonFrom: number = Wheel.ORDINARY;

  show(type: number) {
    this.type.wanted = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_ZHUANPAN_QUERY(this.type.wanted);
  }

  GC_ZHUANPAN_QUERY(wheel: ReceivedFields['GC_ZHUANPAN_QUERY']) {
    const { type, leftTime, freeTime } = wheel;
    this.states.set(type, { ...wheel, refreshAt: momentIn(leftTime), freeAt: momentIn(freeTime) });
    // The answer to an earlier question.
    if (type !== this.type.wanted) return;
    this.answered();
    // The records would tell too early what a wish brings.
    if (this.wish.isOpen) return;
    Msg.CG_ZHUANPAN_RECORD_QUERY(type);
    if (this.inStage()) this.changeSlots();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.carp = new PrizePointer(ui, this.wish);
    ResLoader.preLoad(picturesOf(Wheel.ADVANCED).map(resourceOf));
    ui.diamonds.setType(Money.ZUANSHI);
    ui.tokens.init(
      () => this.showWays(),
      () => this.buyTokens(),
    );
    this.press('btnBack', () => this.close());
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.WISHES));
    this.press('btnRare', () => CommonHelpPanel.instance.show(helpOnPrizes[this.type.shown]));
    this.press('btnType1', () => this.change(Wheel.ADVANCED));
    this.press('btnType2', () => this.change(Wheel.ORDINARY));
    this.press('btnPath', () => this.showWays());
    this.press('btnExchange', () => PanelManager.open(Panel.WISHING_SHOP));
    this.press('btnRecord', () => !this.wish.isOpen && XuyuanGetRecordDialog.instance.show(this.type.shown));
    this.ask('btnRefresh', () => !this.wish.isOpen && Msg.CG_ZHUANPAN_REFRESH(this.type.shown));
    this.press(ui.btnOne.press, () => this.onXuyuan(1));
    this.press(ui.btnTen.press, () => this.onXuyuan(10));
  }

  protected override onAppear() {
    this.carp.drift(this.shown, DRIFT);
  }

  private get state() {
    return this.states.get(this.type.shown);
  }

  private change(type: number) {
    if (type === Wheel.ADVANCED && !mayWishHigher(RoleData.roleBase.lv, RoleData.vipLv)) {
      Toast.show('等级需要达到50级或者VIP3');
    } else if (!this.wish.isOpen) this.show(type);
  }

  private showWays() {
    ItemConst.CG_ITEM_PATH(tokenIds[this.type.shown]);
  }

  private buyTokens() {
    const { state } = this;
    if (state) CommonBuyXuyuanPanel.instance.show(state.type, state.zuanshi, state.token);
  }

  GC_BUY_ZHUANPAN_CNT() {
    this.refresh();
  }

  // What is shown

  override onShow() {
    const { state, ui } = this;
    if (!state) return;
    const type = this.type.shown;
    const isOrdinary = type === Wheel.ORDINARY;
    [ui.imgBg.skin, ui.imgWheel.skin, ui.imgTitle.skin] = picturesOf(type).map((path) => resourceOf(path).url);
    ui.btnType1.visible = isOrdinary;
    ui.btnType2.visible = !isOrdinary;
    ui.btnType1.dot.visible = SystemOpen.isRed(System.ADVANCED_WISHING);
    ui.btnType2.dot.visible = SystemOpen.isRed(System.ORDINARY_WISHING);
    this.showPrices(state);
    this.showRefresh(state);
    if (this.wish.isOpen) return;
    this.showSlots();
  }

  private showPrices({ token, tokenCosts: [one, ten] }: State) {
    const { tokens, btnOne, btnTen } = this.ui;
    const held = ItemBag.getCountByID(token.id);
    const skin = itemPicture(token.icon);
    tokens.setIcon(skin);
    tokens.hideAdd(this.type.shown === Wheel.ORDINARY);
    tokens.showHeld(token.id);
    showDrawPrice(btnOne, skin, one, held < one ? SHORT : cream);
    showDrawPrice(btnTen, skin, ten, held < ten ? SHORT : cream);
  }

  private showRefresh({ zuanshi, refreshAt, freeAt }: State) {
    const { txtTime, txtPri, iconPri, refreshCost, btnRefresh } = this.ui;
    iconPri.skin = itemPicture(ItemConst.ICON_ZUANSHI);
    txtPri.rawText = zuanshi;
    txtPri.color = owns(ItemConst.ITEM_ZUANSHI, zuanshi) ? cream : SHORT;
    countdown(this.shown, 'refresh', refreshAt, (left) => {
      txtTime.rawText = Lang.fill('{1}后刷新', [toClockHMS(left)]);
    });
    countdown(this.shown, 'free', freeAt, (left) => {
      refreshCost.visible = left > 0;
      btnRefresh.label = left > 0 ? '立即刷新' : '免费刷新';
    });
  }

  private showSlots() {
    const slots = this.state?.slots ?? [];
    const items = slots.map(({ item }) => item);
    showPrizes(this.ui.prizes, items, (place) => isUsedUp(slots[place]));
  }

  /** Other prizes come. */
  private changeSlots() {
    const { slots, pointer, imgSelect } = this.ui;
    pointer.rotation = 0;
    imgSelect.visible = false;
    slots.alpha = 0;
    tween(this.shown, slots, { alpha: 1 }, FADE);
  }

  GC_ZHUANPAN_RECORD_QUERY({ type, records }: ReceivedFields['GC_ZHUANPAN_RECORD_QUERY']) {
    if (!this.inStage() || type !== this.type.shown) return;
    const { txtRecords, records: list } = this.ui;
    txtRecords.text = records.map(({ record }) => record).join(BR);
    list.toTop();
    stop(this.shown, 'roll');
    if (!records.length) return;
    const line = txtRecords.fontSize + txtRecords.leading;
    list.height = SEEN_RECORDS * line;
    every(this.shown, 'roll', ROLLING, () => {
      if (list.isMoving) return;
      const next = Math.round(list.scrollY / line + 1) * line;
      list.scrollTo(0, next > list.endY ? 0 : next, FADE);
    });
  }

  // Wishes

  /** The same again, for whoever looks at the cards. */
  wishAgain(times: 1 | 10) {
    return this.onXuyuan(times, this.wonFrom);
  }

  private onXuyuan(times: 1 | 10, type = this.type.shown) {
    return this.states.has(type) && this.wish.ask(() => Msg.CG_ZHUANPAN_GET_REWARD(type, times));
  }

  GC_ZHUANPAN_GET_REWARD({ type, slotIds: ids }: ReceivedFields['GC_ZHUANPAN_GET_REWARD']) {
    const state = this.states.get(type);
    if (!state) return;
    const items = prizesOf(state.slots, ids);
    this.wish.begin({ state, ids, items }, type === this.type.shown ? () => this.swim(state, ids) : undefined);
  }

  private swim({ slots }: State, ids: readonly number[]) {
    this.ui.pointer.rotation = 0;
    this.carp.turnTo(targetOf(slots, ids));
  }

  private light({ state, ids }: Wish) {
    if (this.inStage() && state.type === this.type.shown) this.carp.light(targetOf(state.slots, ids));
  }

  private showWon({ state, ids, items }: Wish) {
    this.wonFrom = state.type;
    this.refresh();
    if (this.inStage()) Msg.CG_ZHUANPAN_RECORD_QUERY(this.type.shown);
    const price = ids.length > 1 ? state.tokenCosts[1] : 1;
    RewardSuccessPanel.instance.show(Panel.WISHING_POOL, items, state.token.icon, price);
  }
}
