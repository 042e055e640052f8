/*
 * Shows one river at a time as a valley to be dragged, with tabs, counts and red dots around it.
 * The page asks the server, keeps the answer in info, and takes the ships themselves from
 * ShipData. Later messages change what is kept and then draw again. While it is shown, a quick
 * timer moves the ships along their lanes, and a slow one has ShipData drop those that have
 * arrived. ShipItem objects outlive a redraw where the id is still there.
 */
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { Shop } from '../../../data/Shop';
import { clock } from '../../../engine/clock';
import { stage } from '../../../engine/stage';
import { every } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { openExchange } from '../../../gamekit/shop/openExchange';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { ShipAltarPanel } from '../altar/ShipAltarPanel';
import { ShipInfoPanel } from '../raids/ShipInfoPanel';
import { ShipLogPanel } from '../raids/ShipLogPanel';
import { ShipPlayerListPanel } from '../raids/ShipPlayerListPanel';
import { ShipRankRewardPanel } from '../ranks/ShipRankRewardPanel';
import { ShipTeQuanPanel } from '../ranks/ShipTeQuanPanel';
import { type Ship, ShipData, ShipStatus } from '../ShipData';
import { TransportListPanel } from '../transport/TransportListPanel';
import { LANES, VALLEY } from './lanes';
import { ShipItem } from './ShipItem';
import { ShipPanelScene } from './ShipPanel.scene';

const WATER = 2006;
/** It is drawn for a smaller water. */
const SPREAD = 2;
const ALL = 0;
/**
 * Bits of info.dots: this one is 2 and WRECKS is 4, so 6 lights both dots. Clearing one with &= ~
 * leaves the other bits as they were.
 */
const NEW_LOGS = 1 << 1;
const WRECKS = 1 << 2;
const some = '#bcea56';
const none = '#ff8a7c';
const GLIDE = 600;
const FADE = 400;
/** Ships are slow enough for every second frame. */
const SAIL_STEP = 32;

/** The river on which grain is brought home. The player drags it, sends his ships, and goes after those of others. */
export class ShipPanel extends BasePanel<typeof ShipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipPanelScene;
  override res = ['ship/ShipItem.scene'];
  /** The river that is shown. */
  private curInd = 1;
  /**
   * The ships of curInd. One that fades out is no longer in here, though it stays a child of
   * boxShip until it is gone.
   */
  private readonly shipList: ShipItem[] = [];
  /**
   * Unset until GC_CAOYUN_INFO has come. The counts and dots read it without a check, so handlers
   * that change a part of it return first when the page is not on the stage.
   */
  private info!: ReceivedFields['GC_CAOYUN_INFO'];

  protected override query() {
    return Msg.CG_CAOYUN_QUERY();
  }

  /** It follows all that the server tells of the rivers. */
  GC_CAOYUN_INFO(info: ReceivedFields['GC_CAOYUN_INFO']) {
    this.info = info;
    this.answered();
  }
  GC_CAOYUN_SHIP_CONF() {
    this.refresh();
  }
  /** The player's own, so he wants to see it. */
  GC_CAOYUN_ADD_SHIP({ river, ship, leftCnt }: ReceivedFields['GC_CAOYUN_ADD_SHIP']) {
    if (!this.inStage()) return;
    this.info.leftCnt = leftCnt;
    // Set before the redraw, so that the new ship is in shipList when it is looked for, and has
    // its place on the lane when lookAt reads it.
    this.curInd = river;
    this.refresh();
    const item = this.shipList.find(({ id }) => id === ship.id);
    if (item) this.lookAt(item);
  }
  GC_CAOYUN_DALAO() {
    if (!this.inStage()) return;
    if (!ShipData.hasWrecks) this.info.dots &= ~WRECKS;
    this.refresh();
  }
  GC_CAOYUN_LOG() {
    if (!this.inStage()) return;
    this.info.dots &= ~NEW_LOGS;
    this.showDots();
  }

  protected override onFirst() {
    this.setFull();
    this.ui.river.direction = 'both';
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.GRAIN_TRANSPORT));
    this.press('btnTransport', () => TransportListPanel.instance.open());
    this.press('btnStop', () => ShipPlayerListPanel.instance.open());
    this.press('btnLog', () => ShipLogPanel.instance.open());
    this.ask('btnOne', () => Msg.CG_CAOYUN_DALAO(ALL));
    this.press('btnZhan', () => LineupPanel.instance.show(Combat.GRAIN_SHIP_LINEUP));
    this.press('btnAltar', () => ShipAltarPanel.instance.open());
    this.press('btnRank', () => ShipRankRewardPanel.instance.open());
    this.press('btnTeQuan', () => ShipTeQuanPanel.instance.open());
    this.press('btnShop', () => openExchange(Shop.GRAIN));
    // Whatever has come while the page slept may not be all that has happened.
    stage.told.on('visibility', this, () => {
      if (stage.isShown) this.renew();
    });
  }

  protected override onAppear() {
    keepMagic(this.ui.spWater1, 0, 0, WATER, { scale: SPREAD });
  }
  protected override onOpened() {
    const { river } = this.ui;
    river.scrollTo((VALLEY.width - river.width) / 2, (VALLEY.height - river.height) / 2);
  }

  protected override onHide() {
    this.shipList.length = 0;
    // Walks boxShip and not shipList, as ships that are fading out are in the first alone. The
    // copy keeps the walk steady while remove() takes children away.
    for (const ship of [...this.ui.boxShip.children]) ship.remove();
  }

  override onShow() {
    if (!ShipData.data.has(this.curInd)) this.curInd = 1;
    this.showRivers();
    this.showShips();
    this.showCounts();
    this.showDots();
    every(this.shown, 'sail', SAIL_STEP, this.sail);
    // A ship that is through rests at the end of its lane for up to a second, then the redraw
    // takes it away.
    every(this.shown, 'arrive', 1000, () => {
      if (ShipData.arrive()) this.refresh();
    });
  }

  private showRivers() {
    const { list } = this.ui;
    list.show([...ShipData.data.keys()], ({ tab }, river) => {
      tab.label = Lang.getLangArg('河道{1}: {2}/{3}舰', [river, ShipData.on(river).length, ShipData.shipMax]);
      tab.selected = river === this.curInd;
      this.press(tab, () => {
        this.curInd = river;
        this.refresh();
      });
    });
  }

  /** Those that are there already sail on. */
  private showShips() {
    const { boxShip } = this.ui;
    const ships = ShipData.on(this.curInd);
    // Empties shipList and keeps the old items at hand. With 1 and 2 there and 2 and 3 due, 1
    // fades, 2 gets its new data and 3 is made.
    const before = this.shipList.splice(0);
    for (const item of before) if (!ships.some(({ id }) => id === item.id)) this.leave(item);
    for (const ship of ships) {
      const known = before.find(({ id }) => id === ship.id);
      const item = known ?? boxShip.add(new ShipItem(ship));
      if (known) known.setData(ship);
      // Bound again for known ships too: touch decides by the status in the record it was given,
      // which may have been sailing before and sunk now.
      this.ask(item.ui.btnClick, () => this.touch(ship));
      this.shipList.push(item);
    }
    // Gives new ships their place at once, and not only at the next step of the timer.
    this.sail();
  }
  private leave(item: ShipItem) {
    item.ghost = true;
    tween(this.shown, item, { alpha: 0 }, FADE, { done: () => item.remove() });
  }
  private readonly sail = () => {
    const { shipList } = this;
    for (let i = 0; i < shipList.length; i++) shipList[i].sail(clock.now);
  };

  private touch({ id, status }: Ship) {
    if (status === ShipStatus.SUNK) return Msg.CG_CAOYUN_DALAO(id);
    ShipInfoPanel.instance.show(id);
    return false;
  }

  /**
   * A ship's place is counted from LANES, the scroll from the valley's corner. At x 470 in a view
   * 720 wide that is 120 + 470 - 360 = 230, which puts the ship in the middle.
   */
  private lookAt({ x, y }: ShipItem) {
    const { river } = this.ui;
    river.scrollTo(LANES.x + x - river.width / 2, LANES.y + y - river.height / 2, GLIDE);
  }

  private showCounts() {
    const { leftCnt, maxCnt, leftLanjieCnt, maxLanjieCnt, beLanjieCnt } = this.info;
    const [trips, raids, raided] = this.ui.counts;
    for (const [line, text, count, most] of [
      [trips, '今日可运输：', leftCnt, maxCnt],
      [raids, '今日可拦截：', leftLanjieCnt, maxLanjieCnt],
    ] as const) {
      line.rawText = `${Lang.getLang(text)}${count}/${most}`;
      line.color = count ? some : none;
    }
    raided.rawText = Lang.getLang('今日被拦截：') + beLanjieCnt;
  }

  private showDots() {
    const { redTransport, btnLog, btnOne } = this.ui;
    const { leftCnt, dots } = this.info;
    redTransport.visible = leftCnt > 0;
    btnLog.dot.visible = (dots & NEW_LOGS) !== 0;
    btnOne.dot.visible = (dots & WRECKS) !== 0;
  }
}
