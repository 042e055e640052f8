/*
 * Runs the battlefield page between the server's messages and the map. Answers are stored in
 * fields such as `field` and `tokens`, and `onShow` draws the cards, the countdowns, the tokens
 * and lastly the map from them. `showMap` loads a map when its number differs from `mapID` and
 * otherwise only refreshes it; both ways end in `onMapComplete`, which places enemies, walls and
 * hero. In the other direction the map calls `meet` when the hero comes beside somebody, and that
 * asks the server about the enemy.
 */
import { ResLoader } from '../../../base/ResLoader';
import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import { stop } from '../../../engine/timers';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { heroFiles } from '../../../gamekit/fighters/files';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { type BattlefieldMapInfo, ItemInfo } from '../../../net/records';
import { Curtain } from '../../../uikit/Curtain';
import { countdown, endIn, momentIn } from '../../../uikit/countdown';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import {
  BasePanel,
  EventBus,
  Global,
  Lang,
  Msg,
  only,
  type ReceivedFields,
  RoleData,
  set,
  Toast,
} from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { toClockHMS, toDateTwo } from '../../../uikit/times';
import { lock } from '../../../uikit/waiting';
import { BattlefieldHelpPanel } from '../assists/BattlefieldHelpPanel';
import { BattleFieldRankPanel } from '../rewards/BattleFieldRankPanel';
import { BattlefieldLogPanel } from '../rewards/BattlefieldLogPanel';
import { BattlefieldRewardPanel } from '../rewards/BattlefieldRewardPanel';
import { BattlefieldMainPanelScene } from './BattlefieldMainPanel.scene';
import { BattlefieldMap, WALL } from './BattlefieldMap';
import type { BattlefieldObject } from './BattlefieldObject';
import { lookOf } from './looks';

const FIRST_MAP = 10_001;
/**
 * Progress is counted in percent; from here on a map counts as won.
 */
const WHOLE = 100;
const CLOUDS = 20_000;
const MUSIC = 'bgm/login';
const percent = (map: BattlefieldMapInfo) => `${map.progress}%`;

/** Where the event happens: the player leads his hero from enemy to enemy, and from map to map. */
export class BattlefieldMainPanel extends BasePanel<typeof BattlefieldMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldMainPanelScene;
  override res = ['battlefield', 'cn/battlefield'];
  private readonly map = new BattlefieldMap((enemy) => this.meet(enemy));
  /** The map that stands or is on its way; 0 for none. */
  private mapID = 0;
  /**
   * Unset until the first answer comes. Point lists are written into this same object, so it holds
   * the latest known state between two full answers.
   */
  private field!: ReceivedFields['GC_GARDEN_BATTLE_QUERY'];
  /** The server has told anew where the hero is. */
  private isMoved = false;
  /** The enemy whom the player knows to be the next. */
  private aimedAt = 0;
  /**
   * Stays set until the clouds could really be played, so they aren't lost when the answer comes
   * before the map stands.
   */
  private showCloud = false;
  private end = 0;
  /** When the next maps open. */
  private opensAt: readonly number[] = [];
  private tokens?: ReceivedFields['GC_GARDEN_BATTLE_ZCL_QUERY'];
  /**
   * A moment like `end`, but 0 means that no refill is awaited, and then the clock stays hidden.
   */
  private refillAt = 0;
  private redFlag = 0;

  /**
   * The page waits for the second message: its handler calls `answered`, while that of the tokens
   * only stores them and redraws.
   */
  protected override query() {
    // Its answer comes first, so the page knows how many there are.
    Msg.CG_GARDEN_BATTLE_ZCL_QUERY();
    return Msg.CG_GARDEN_BATTLE_QUERY();
  }

  // What the server tells

  GC_GARDEN_BATTLE_QUERY(field: ReceivedFields['GC_GARDEN_BATTLE_QUERY']) {
    this.field = field;
    this.end = momentIn(field.leftTime);
    this.opensAt = field.nextMaps.map(({ openLeftTime }) => momentIn(openLeftTime));
    // A full answer may move the hero. A mere point list doesn't set this, so it leaves him where
    // the player has led him.
    this.isMoved = true;
    this.showCloud = field.cloud === 1;
    // The page comes with its map.
    if (field.map.mapID !== this.mapID) Curtain.instance.fallFor(this);
    this.answered();
  }
  GC_GARDEN_BATTLE_POINT_LIST({ points }: ReceivedFields['GC_GARDEN_BATTLE_POINT_LIST']) {
    if (!this.field) return;
    // Only the points are new here; `nextPointId` remains that of the last full answer.
    this.field.points = points;
    // Out of the stage nothing is drawn, but the points wait in `field` until `onShow` comes to
    // the map.
    if (this.inStage()) this.onMapComplete();
  }
  GC_GARDEN_BATTLE_ZCL_QUERY(tokens: ReceivedFields['GC_GARDEN_BATTLE_ZCL_QUERY']) {
    this.tokens = tokens;
    this.refillAt = endIn(tokens.leftTime);
    if (this.inStage()) this.showTokens();
  }
  GC_GARDEN_BATTLE_BUY_ZCL_QUERY({ price, maxCnt, boughtCnt }: ReceivedFields['GC_GARDEN_BATTLE_BUY_ZCL_QUERY']) {
    const tokens = this.tokens?.item;
    if (!this.inStage() || !tokens) return;
    // With `maxCnt` 10 and `boughtCnt` 3, 7 exchanges are left for today.
    const terms = { price, left: maxCnt - boughtCnt, leftText: '今日可兑换次数：{1}', owned: () => tokens.cnt };
    // The offer is for a single piece, so `cnt` 1 goes into a new ItemInfo. Writing it into
    // `tokens` would spoil the count that `showTokens` displays.
    buyItem(set(new ItemInfo(), { ...tokens, cnt: 1 }), terms, (count) => Msg.CG_GARDEN_BATTLE_BUY_ZCL_DO(count));
  }
  GC_GARDEN_BATTLE_REWARD_RED({ dots }: ReceivedFields['GC_GARDEN_BATTLE_REWARD_RED']) {
    this.redFlag = dots;
    if (this.inStage()) this.showDots();
  }

  // The view

  protected override onFirst() {
    const { ui } = this;
    const log = BattlefieldLogPanel.instance;
    ui.ground.add(this.map);
    this.press('btnTip', () => CommonHelpPanel.instance.show(Help.BATTLEFIELD));
    this.press('btnBillboard', () => BattleFieldRankPanel.instance.open());
    this.press('btnReward', () => BattlefieldRewardPanel.instance.open());
    this.press('btnHelp', () => BattlefieldHelpPanel.instance.open());
    this.press('btnLog', () => log.open());
    this.press('imgIcon', () => {
      if (this.tokens) EventBus.event('open_tip', GridDataFactory.getGridData(this.tokens.item));
    });
    this.ask('btnAdd', () => Msg.CG_GARDEN_BATTLE_BUY_ZCL_QUERY());
    this.ask('btnQuick', () => this.sweep());
    // `field` is read at the moment of the tap, so these buttons follow each new answer without
    // being bound again.
    this.ask('imgBefore', () => this.goTo(this.field.lastMaps[0]));
    this.ask('imgIcon1', () => this.goTo(this.field.nextMaps[0]));
    this.ask('imgIcon2', () => this.goTo(this.field.nextMaps[1]));
    // Whatever takes the log away, the way to it comes back.
    log.pushShowedCallback(() => this.showLogButton(false));
    log.pushHidedCallback(() => this.showLogButton(true));
  }

  private showLogButton(isShown: boolean) {
    this.ui.btnLog.visible = isShown;
  }

  /**
   * The toast belongs to the first map alone: at 60% there nothing is sent and the result is
   * false, while at 60% on a later map the query goes out.
   */
  private sweep() {
    const { mapID, progress } = this.field.map;
    if (mapID !== FIRST_MAP || progress >= WHOLE) return Msg.CG_GARDEN_BATTLE_SAODANG_BATCH_QUERY();
    Toast.show('通关第一张地图后解锁');
    return false;
  }
  /**
   * False when there is no such map, for example `nextMaps[1]` in a list of one.
   */
  private goTo(map: BattlefieldMapInfo | undefined) {
    return !!map && Msg.CG_GARDEN_BATTLE_MAP_CHANGE(map.mapID);
  }

  override onShow() {
    const { ui, field } = this;
    const { map, lastMaps } = field;
    const look = lookOf(map.mapBinID);
    const [last] = lastMaps;
    ui.txtName.text = map.mapName;
    ui.txtProgress.rawText = Lang.fill('进度：{1}', [percent(map)]);
    ui.shade.skin = look.shade;
    keepMagic(ui.weather, 0, 0, look.weather);
    ui.imgBefore.visible = !!last;
    if (last) {
      this.showCard(ui.imgBefore, last);
      ui.imgBefore.txtProgress.rawText = percent(last);
    }
    // Called for both places even if the list is shorter, since `showNext` also hides the card and
    // stops its old countdown.
    this.showNext(ui.imgIcon1, 0);
    this.showNext(ui.imgIcon2, 1);
    countdown(this.shown, 'end', this.end, (left) => {
      ui.boxTime.visible = left > 0;
      ui.txtTime.rawText = left ? Lang.fill('结束倒计时：{1}', [toDateTwo(left)]) : '';
    });
    // The callbacks from `onFirst` only hear changes; the log may already be open when the page is
    // drawn.
    this.showLogButton(!BattlefieldLogPanel.instance.inStage());
    this.showTokens();
    this.showDots();
    this.showMap();
  }

  /**
   * Cards are used again for other maps, so lock, grey and opening time are put back here before
   * `showNext` sets its own.
   */
  private showCard(card: MapCard, { mapName, mapBinID }: BattlefieldMapInfo) {
    card.thumb.skin = lookOf(mapBinID).thumb;
    card.thumb.grey = card.lock.visible = card.locked = false;
    card.txtName.text = mapName;
    card.txtOpens.visible = false;
  }

  /** A map that the player can't enter yet says when it opens, or is grey until this one is won. */
  private showNext(card: MapCard, place: number) {
    const map = this.field.nextMaps[place];
    const name = `next${place}`;
    // Has to come before the early return: an old countdown would go on writing the former map's
    // state to the card.
    stop(this.shown, name);
    card.visible = !!map;
    if (!map) return;
    this.showCard(card, map);
    const isWon = this.field.map.progress >= WHOLE;
    countdown(this.shown, name, this.opensAt[place], (left) => {
      // Time locks a card, but an unfinished map only greys it. With 30 seconds left it is locked,
      // grey and shows the time; with 0 left and 60% progress on the present map it is grey
      // without a lock; with 0 left and 100% it shows its own progress.
      card.locked = card.lock.visible = left > 0;
      card.thumb.grey = left > 0 || !isWon;
      card.txtProgress.rawText = left > 0 || !isWon ? '' : percent(map);
      card.txtOpens.visible = left > 0;
      card.txtOpens.label = Lang.fill('{1}后开启', [toDateTwo(left)]);
    });
  }

  private showTokens() {
    const { ui, tokens, refillAt } = this;
    // Stopped first, because without a new `refillAt` nothing would take the place of the old
    // clock.
    stop(this.shown, 'refill');
    ui.txtZCL.rawText = tokens ? `${tokens.item.cnt}/${tokens.maxCnt}` : '';
    ui.imgIcon.skin = tokens ? itemPicture(tokens.item.icon) : '';
    ui.imgCountDown.visible = refillAt > 0;
    if (!refillAt) return;
    const show = (left: number) => {
      ui.txtCountDown.rawText = toClockHMS(left);
    };
    // The tokens aren't counted up here. When the time is over the server is asked, and its answer
    // leads back to this method with a new count and time.
    countdown(this.shown, 'refill', refillAt, show, () => {
      ui.imgCountDown.visible = false;
      Msg.CG_GARDEN_BATTLE_ZCL_QUERY();
    });
  }

  private showDots() {
    this.ui.btnReward.dot.visible = this.redFlag !== 0;
  }

  // The map

  private showMap() {
    const { map, mapID, field } = this;
    const { mapID: wanted, mapBinID } = field.map;
    // The same map is not loaded again, for example after a fight. If it is still on its way,
    // `onMapComplete` does nothing yet and `enterMap` calls it later.
    if (mapID === wanted) {
      this.onMapComplete();
      return;
    }
    // Noted before loading begins, so that `done` can tell whether this map is still the wanted
    // one.
    this.mapID = wanted;
    // Enemy numbers start afresh on another map; the old one could equal the new and keep the view
    // from gliding to him.
    this.aimedAt = 0;
    Curtain.instance.fallFor(this);
    // With `nextPointId` 3 these are the enemies 2, 3 and 4; when it is 0 and there are 9 points,
    // 8 and 9.
    const figures = heroFiles([RoleData.roleBase.body, WALL, ...bodiesNear(field)]);
    // The figures are fetched alongside the map's file, so less is left to wait for in `done`.
    ResLoader.preLoad(figures);
    map.load(mapBinID, {
      ...lookOf(mapBinID),
      // After `close`, `mapID` is 0, and after a change it is another number; a late load then
      // puts no hero on the ground.
      done: () => ResLoader.load(figures, { priority: 0, done: () => this.mapID === wanted && this.enterMap() }),
      // `close` sets `mapID` back to 0, so opening the page again tries the load again.
      failed: () => {
        Toast.show('地图加载失败，请重试');
        this.close();
      },
    });
  }

  /** Whoever is near the hero can be seen from the start. */
  private enterMap() {
    const { map, field } = this;
    // Takes the place from `field` as it is now, which may be newer than the one that started the
    // load.
    map.begin(RoleData.roleBase.body, field.col, field.row);
    Curtain.instance.riseFor(this);
    this.onMapComplete();
  }

  /** Enemies and walls come onto their own map as soon as it stands. */
  private onMapComplete() {
    const { map, field, isMoved } = this;
    if (!map.isBuilt) return;
    map.show(field.points, field.nextPointId);
    // For 0 and 1 the hero isn't moved. Otherwise `putHero` does nothing if he already stands
    // there.
    if (isMoved && field.nextPointId > 1) map.putHero(field.col, field.row);
    this.isMoved = false;
    // Only a change of the next enemy, say from 3 to 4, sends the view ahead; otherwise every
    // point list would do so again.
    if (field.nextPointId !== this.aimedAt) map.lookAhead(field.nextPointId);
    this.aimedAt = field.nextPointId;
    if (!this.showCloud || !this.inStage()) return;
    this.showCloud = false;
    playMagicOnce(this.ui, Global.STAGE_WIGTH / 2, Global.SIGHT_HEIGHT / 2, CLOUDS);
  }

  /** The hero is beside somebody. */
  private meet({ id, point }: BattlefieldObject) {
    const { nextPointId } = this.field;
    const { hero } = this.map;
    // Walls have no `point`, and before `begin` there is no hero whose place could be sent.
    if (!point || !hero) return;
    // With 3 as the next, 4 is refused, while 3 and the beaten 2 are asked about. When
    // `nextPointId` is 0 nobody is refused.
    if (nextPointId && nextPointId < id) Toast.show('请先打败眼前的敌人');
    // Nobody walks on before he is told whom he has met.
    else if (Msg.CG_GARDEN_BATTLE_MONSTER_DEATIL(id, hero.col, hero.row)) lock(this.map);
  }

  protected override onAppear() {
    SoundManager.playMusic(MUSIC);
  }

  /** A fight only covers the map: the player wants to see what becomes of the wall. */
  override close() {
    super.close();
    // The page may be closed while its map is still loading and the curtain is down for it.
    Curtain.instance.riseFor(this);
    this.map.clear();
    // Makes `showMap` load and enter the map anew next time, since the ground has just been
    // cleared.
    this.mapID = 0;
  }

  override onResize() {
    super.onResize();
    if (this.map.isBuilt) this.map.camera.resize();
  }
}

/** Of the enemy who is to be fought, and of those before and after him. */
const bodiesNear = ({ points, nextPointId }: ReceivedFields['GC_GARDEN_BATTLE_QUERY']) =>
  points.filter(({ id }) => Math.abs(id - (nextPointId || points.length)) <= 1).map(({ body }) => body);

/**
 * The cards for the next maps are handed over as this type too, so all three need the same parts
 * in the scene.
 */
type MapCard = BattlefieldMainPanel['ui']['imgBefore'];
