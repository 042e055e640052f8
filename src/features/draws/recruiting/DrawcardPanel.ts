import { ResLoader } from '../../../base/ResLoader';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { System } from '../../../data/System';
import { after, every } from '../../../engine/timers';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { owns } from '../../../gamekit/bags/owns';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import { BuyTenPanel } from '../../../gamekit/dialogs/BuyTenPanel';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { Pool } from '../../../gamekit/draws/drawSources';
import { showDrawPrice, showFreeDraw } from '../../../gamekit/draws/showDrawPrice';
import { TakenApart } from '../../../gamekit/draws/TakenApart';
import { recommendLineups } from '../../../gamekit/heroes/recommendLineups';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { DrawCardOpInfo, DrawCardPoolInfo } from '../../../net/records';
import { momentIn } from '../../../uikit/countdown';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import {
  BasePanel,
  EventBus,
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
import { setDot } from '../../../uikit/rewards';
import { toClockHMS } from '../../../uikit/times';
import { RewardSuccessPanel } from '../RewardSuccessPanel';
import { DrawcardPanelScene } from './DrawcardPanel.scene';
import {
  FULL_POINTS,
  ONE,
  POINTS_LEVEL,
  POINTS_VIP,
  pointsFor,
  secondsToFree,
  starsOf,
  TEN,
  TOKEN,
  TOKENS_FOR_TEN,
} from './pools';

/** Until the cards come: time for the light to gather. */
const GATHERING = 400;
const AT_ONCE = 10;
const LIGHT = 10214;

const groundOf = (pool: number) => `cn/drawcard/zj_yqzjbg${pool}.jpg`;
const boardOf = (pool: number) => `drawcard/zj_yqzjbootom${pool}.png`;
const heroesOf = (pool: number) => `zhaojiangbg0${pool}`;
const filesOf = (pool: number) => [
  groundOf(pool),
  boardOf(pool),
  ...['sk', 'png'].map((ending) => `res/spine/${heroesOf(pool)}.${ending}`),
];

/** Where heroes join the player: three pools, with draws that are free now and then. */
export class DrawcardPanel extends BasePanel<typeof DrawcardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DrawcardPanelScene;
  override res = filesOf(Pool.ADVANCED);
  private readonly pools = new Map<number, DrawCardPoolInfo>();
  /** On the clock, by pool. */
  private readonly freeAt = new Map<number, number>();
  private nowID: number = Pool.ADVANCED;
  private jifen = 0;
  private friendHeart = 0;
  /** 0 before the first ten of the advanced pool. */
  private drawSc = 0;
  private last?: DrawCardOpInfo;
  private isAgain = false;
  private readonly request = new DrawRequest();

  protected override query() {
    return Msg.CG_DRAWCARD_QUERY();
  }

  GC_DRAWCARD_QUERY({ pools, jifen, friendHeart, drawSc }: ReceivedFields['GC_DRAWCARD_QUERY']) {
    for (const pool of pools) {
      this.pools.set(pool.id, pool);
      this.freeAt.set(pool.id, momentIn(pool.time));
    }
    this.jifen = jifen;
    this.friendHeart = friendHeart;
    this.drawSc = drawSc;
    this.answered();
  }

  protected override onFirst() {
    const { tabs, diamonds, tokens, one, ten, points } = this.ui;
    this.setFull();
    ResLoader.preLoad([Pool.ORDINARY, Pool.FRIENDSHIP].flatMap(filesOf).map(resourceOf));
    this.press(tabs, () => this.onChange(tabs.selected));
    this.press(one.press, () => this.draw(ONE));
    this.press(ten.press, () => this.draw(TEN));
    this.press(points, () => this.drawForPoints());
    const recharge = () => PanelManager.open(Panel.RECHARGE);
    diamonds.init(recharge, recharge);
    tokens.init(
      () => this.explainToken(),
      () => BuyTenPanel.instance.show(this.price(ONE)?.id ?? 0),
    );
    this.press('btnRecommend', () => recommendLineups());
    this.press('btnChance', () => CommonHelpPanel.instance.show(Help.RECRUITING_CHANCES));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.RECRUITING));
    this.press('btnBack', () => this.close());
  }

  protected override onAppear() {
    EventBus.on('refresh_red', this.shown, () => this.refreshRed());
  }

  protected override onLeft() {
    this.nowID = Pool.ADVANCED;
  }

  /** Shows the pool of a tab, from 0. */
  onChange(tab: number) {
    this.nowID = tab + 1;
    this.refresh();
  }

  // What is shown

  override onShow() {
    const { nowID: pool, ui } = this;
    ui.tabs.selected = pool - 1;
    ui.ground.skin = resourceOf(groundOf(pool)).url;
    ui.board.skin = boardOf(pool);
    ui.heroes.body = heroesOf(pool);
    ui.txtStars.text = Lang.getLangArg('随机招募{1}星武将！', [starsOf(pool)]);
    ui.txtSure.visible = ui.points.visible = pool === Pool.ADVANCED;
    ui.txtStars.y = pool === Pool.ADVANCED ? 26 : 46;
    ui.txtSure.text = this.drawSc ? '必得4星及以上武将' : '首次十连必得五星武将';
    const price = this.price(TEN);
    if (price) showDrawPrice(ui.ten, itemPicture(price.icon), price.cnt);
    turnForever(this.shown, ui.rays, 60_000);
    this.showMoney();
    this.showPoints();
    this.refreshRed();
    every(this.shown, 'free', 1000, () => this.showFree());
    this.showFree();
  }

  private price(op: number, pool = this.nowID) {
    return this.pools.get(pool)?.items[op === ONE ? 0 : 1];
  }
  private secondsToFree(pool: number) {
    return secondsToFree(pool, this.freeAt.get(pool) ?? Number.POSITIVE_INFINITY);
  }

  private showMoney() {
    const { diamonds, tokens } = this.ui;
    const token = this.price(ONE);
    diamonds.showHeld(ItemConst.ITEM_ZUANSHI);
    if (!token) return;
    tokens.setIcon(itemPicture(token.icon));
    tokens.hideAdd(this.nowID === Pool.ADVANCED);
    tokens.updateMoney(this.nowID === Pool.FRIENDSHIP ? this.friendHeart : ItemBag.getCountByID(token.id));
  }

  private showPoints() {
    const { share, count, light } = this.ui.points;
    share.visible = this.jifen > 0;
    share.angle = Math.min((this.jifen / FULL_POINTS) * 360, 360);
    count.rawText = `${this.jifen}/${FULL_POINTS}`;
    light.visible = this.pointsFor() === 'draw';
  }

  /** The free draws come nearer. */
  private showFree() {
    const { one, tabs, txtFree1, txtFree2 } = this.ui;
    const { ORDINARY, ADVANCED } = Pool;
    for (const [pool, line] of [
      [ORDINARY, txtFree1],
      [ADVANCED, txtFree2],
    ] as const) {
      const left = this.secondsToFree(pool);
      line.rawText = pool === this.nowID && left ? Lang.fill('{1}后免费', [toClockHMS(left)]) : '';
      const isRed = left === 0 || (pool === ADVANCED && this.hasTokensForTen());
      setDot(tabs.item(pool - 1), isRed);
    }
    const price = this.price(ONE);
    if (this.secondsToFree(this.nowID) === 0) showFreeDraw(one, '免费招将');
    else if (price) showDrawPrice(one, itemPicture(price.icon), price.cnt);
  }

  private hasTokensForTen() {
    const token = this.price(ONE, Pool.ADVANCED);
    return !!token && owns(token.id, TOKENS_FOR_TEN);
  }

  refreshRed() {
    if (this.inStage()) setDot(this.ui.btnRecommend, SystemOpen.isRed(System.CARD_DRAWS));
  }

  private explainToken() {
    const token = this.price(ONE);
    if (token) EventBus.event('open_tip', GridDataFactory.getGridData(token));
  }

  // Drawing

  private draw(op: number) {
    const pool = this.nowID;
    if (!this.pools.has(pool) || !this.send(pool, op)) return;
    this.isAgain = false;
  }

  /** The same again, for whoever looks at the cards. */
  onBuyAgain() {
    const { last } = this;
    if (!last || !this.send(last.id, last.op)) return false;
    this.isAgain = true;
    return true;
  }

  private pointsFor() {
    return pointsFor(this.jifen, RoleData.roleBase.lv, RoleData.vipLv);
  }

  private drawForPoints() {
    switch (this.pointsFor()) {
      case 'locked':
        Toast.show(Lang.getLangArg('达到{1}级或VIP{2}方可领取', [POINTS_LEVEL, POINTS_VIP]));
        break;
      case 'explain':
        CommonHelpPanel.instance.show(Help.RECRUITING_POINTS);
        break;
      case 'draw':
        this.send(Pool.POINTS, 0);
    }
  }

  private send(pool: number, op: number) {
    const isSent = this.request.send(() => Msg.CG_DRAWCARD_OP(pool, op));
    if (isSent && this.inStage()) playMagicOnce(this.ui.light, 0, 0, LIGHT, { scale: 1.5 });
    return isSent;
  }

  GC_ITEM_BUY({ itemId }: ReceivedFields['GC_ITEM_BUY']) {
    if (itemId === TOKEN) this.refresh();
  }

  /** What has been paid for is shown wherever the player is by now. */
  GC_DRAWCARD_OP({ result }: ReceivedFields['GC_DRAWCARD_OP']) {
    // An event shows what it has brought.
    if (result.id === Pool.LIMITED) return;
    this.last = result;
    after({}, 'cards', result.id === Pool.POINTS ? AT_ONCE : GATHERING, () => this.showCards(result));
  }

  private showCards({ id, op, heros, jifen, time, friendHeart, drawSc, items }: DrawCardOpInfo) {
    this.request.answered();
    this.freeAt.set(id, momentIn(time));
    this.jifen = jifen;
    this.friendHeart = friendHeart;
    this.drawSc = drawSc;
    if (id !== Pool.POINTS && this.inStage()) this.nowID = id;
    this.refresh();
    TakenApart.add(items);
    const cards = RewardSuccessPanel.instance;
    const price = this.price(op, id);
    if (price)
      cards.show(Panel.RECRUITING, heros, price.icon, price.cnt, this.isAgain ? '' : 'animation', op === ONE ? 1 : 10);
    else cards.show(Panel.RECRUITING, heros, 0, 0);
  }
}
