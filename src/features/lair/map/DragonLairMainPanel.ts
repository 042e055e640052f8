/*
 * Shows one zone of the map with the player on it, and turns presses into requests to the server.
 * The answers arrive in the GC_ methods, which redraw only while the panel is in the stage. A move
 * is shown before it is confirmed: travel starts the walk and keeps a goal, and GC_LONGXUE_INFO
 * clears that goal once the server's place matches it. The zone on view and the zone the player is
 * in are kept apart, so he can look at one while he digs in another.
 */
import { skeletonFiles } from '../../../base/SkeletonResource';
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { clock } from '../../../engine/clock';
import { every } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { DragonLairCityInfo, DragonLairSimpleRankInfo } from '../../../net/records';
import { askAfter, secondsTo } from '../../../uikit/countdown';
import { ifSure } from '../../../uikit/ifSure';
import { LoadingOverlay } from '../../../uikit/LoadingOverlay';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { toClockHMS, toDateTwo } from '../../../uikit/times';
import { topDialog } from '../../../uikit/topDialog';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { LineupPanel } from '../../lineup/LineupPanel';
import { citiesIn, guildSeatsIn, isDigging, zones } from '../cities';
import { DragonLairData } from '../DragonLairData';
import { DragonLairInfoPanel } from '../log/DragonLairInfoPanel';
import { gathered, showable } from '../output';
import { DragonLairRankPanel } from '../ranks/DragonLairRankPanel';
import { DragonLairListPanel } from '../seats/DragonLairListPanel';
import { GIVE_UP, OVER } from '../words';
import { DragonLairItem, veinBody } from './DragonLairItem';
import { DragonLairMainPanelScene } from './DragonLairMainPanel.scene';
import { Traveller } from './Traveller';

/** One knows from afar what a vein is worth: its light is there when the map is. */
const veinFiles = [1, 2, 3, 4].flatMap((kind) => skeletonFiles(`res/spine/${veinBody(kind)}`).map(({ url }) => url));
/** What a move is for; there is only one reason. */
const MOVES = 2;
/**
 * In milliseconds.
 */
const SLIDE = 200;
/**
 * These three are bits of one number: 2 lights the dot for rewards, 4 the one for messages, 8
 * both.
 */
const NEW_REWARDS = 1 << 1;
const NEW_LOGS = 1 << 2;
const BOTH = 1 << 3;

const [chosen, others] = ['#8dff5a', '#ededed'];

/** Where the map lies when a city is to be seen. */
const sightOf = ({ x }: DragonLairCityInfo) => ({ x: x < 464 ? 0 : x <= 756 ? 320 : 640, y: 132 });

interface Place {
  zone: number;
  cityId: number;
}

/** The map of the dragon veins. The player drags it, travels over it, and sees by their light what they are worth. */
export class DragonLairMainPanel extends BasePanel<typeof DragonLairMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairMainPanelScene;
  override res = ['dragonlair/DragonLairItem.scene', ...veinFiles];
  /**
   * By city id, and kept when the zone changes. The map itself is also the key under which travel
   * waits for the server and GC_LONGXUE_INFO ends that wait.
   */
  private readonly items = new Map<number, DragonLairItem>();
  /**
   * Made in onFirst, because it needs the player's group from the scene.
   */
  private traveller!: Traveller;
  /** The zone that is shown; whoever comes sees his own. */
  private zone = 0;
  /** Where the player goes, until the server has agreed. Whoever was driven out has not chosen it. */
  private goal?: Place & { isChosen: boolean };
  /**
   * Ranks and dots are stored even while the panel is out of the stage; onShow draws them later.
   */
  private rankList: readonly DragonLairSimpleRankInfo[] = [];
  private dots = 0;
  /** A fight or another page has taken the map away: it comes back as it was. */
  private isCovered = false;

  protected override query() {
    return Msg.CG_LONGXUE_ENTER();
  }
  /** It comes last. */
  GC_LONGXUE_ONCE() {
    this.answered();
  }
  /** Nobody digs here before somebody defends him. The way in goes on when that is said. */
  GC_LONGXUE_FIRST() {
    if (!this.isOpened) return;
    this.close();
    LineupPanel.instance.show(Combat.DRAGON_LAIR);
  }

  /** Only the server knows where the player is. */
  GC_LONGXUE_INFO() {
    // Held in a local, since the field is cleared before the end of the method, where the goal is
    // still needed.
    const { goal } = this;
    // This message may also come while he is still under way. Only a place equal to the goal
    // counts as arrival.
    const hasArrived = !!goal && DragonLairData.isHere(goal.zone, goal.cityId);
    if (hasArrived) {
      this.goal = undefined;
      unlockOf(this.items);
    }
    // The goal is settled before this check, so an answer that comes while the map is away still
    // ends the waiting.
    if (!this.inStage()) return;
    this.refresh();
    // The walk may outlast the answer, so the seats open when it ends. Whoever was driven out sees
    // no list, as his goal was not chosen.
    if (hasArrived && goal.isChosen) this.traveller.whenThere(() => this.enter(goal));
  }
  GC_LONGXUE_MOVE({ toZone: zone, toCityId: cityId }: ReceivedFields['GC_LONGXUE_MOVE']) {
    if (!this.inStage()) return;
    // Zone first: if it changes, the player's group is hidden and he is put down there instead of
    // running across the map.
    this.look(zone);
    this.travel({ zone, cityId, isChosen: false });
  }

  GC_LONGXUE_CITY_CHANGE({ zone, city }: ReceivedFields['GC_LONGXUE_CITY_CHANGE']) {
    if (!this.inStage()) return;
    // A city of a zone that is not on view needs no redraw, but the zone list does, since it
    // counts guild mates in all the zones it lists.
    if (zone === this.zone) this.items.get(city.id)?.show(zone);
    this.showZones();
  }
  GC_LONGXUE_SIMPLE_BOARD({ ranks }: ReceivedFields['GC_LONGXUE_SIMPLE_BOARD']) {
    this.rankList = ranks;
    if (this.inStage()) this.showBest();
  }
  GC_LONGXUE_DOT({ dots }: ReceivedFields['GC_LONGXUE_DOT']) {
    this.dots = dots;
    if (this.inStage()) this.showDots();
  }
  GC_LONGXUE_BUYCNT_QUERY({ item, price, boughtCnt, maxCnt }: ReceivedFields['GC_LONGXUE_BUYCNT_QUERY']) {
    if (!this.inStage()) return;
    // With 5 allowed and 2 bought, 3 are left. What he owns is passed as a function, so the dialog
    // can read the current number.
    const terms = { price, left: maxCnt - boughtCnt, owned: () => DragonLairData.tiliCnt };
    buyItem(item, terms, (count) => Msg.CG_LONGXUE_BUYCNT(count));
  }

  protected override onFirst() {
    const { bg, imgIcon, me } = this.ui;
    bg.direction = 'both';
    imgIcon.skin = itemPicture(ItemConst.ITEM_LONGMAITILIICON);
    this.traveller = new Traveller(me);
    // This only asks for the price; the dialog opens when GC_LONGXUE_BUYCNT_QUERY comes back.
    this.ask('btnAdd', () => Msg.CG_LONGXUE_BUYCNT_QUERY());
    this.ask('btnGet', () => Msg.CG_LONGXUE_GET_REWARD());
    this.press('btnMsg', () => DragonLairInfoPanel.instance.open());
    this.press('btnReward', () => DragonLairRankPanel.instance.open());
    this.press('btnRank', () => DragonLairRankPanel.instance.open());
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.DRAGON_LAIR));
    this.press('btnInfoHide', () => this.slide(false));
    this.press('btnInfoShow', () => this.slide(true));
  }

  override onShow() {
    // Zone 0 stands for none yet. A zone he has been looking at is kept when the panel is drawn
    // again.
    this.zone ||= DragonLairData.zone;
    this.showZones();
    this.showCities();
    this.showMe();
    this.showBest();
    this.showDots();
    this.showTimes();
    every(this.shown, 'times', 1000, () => this.showTimes());
    askAfter(this.shown, 'times', DragonLairData.tiliAt, DragonLairData.closesAt, DragonLairData.settlesAt);
  }

  protected override onAppear() {
    const city = DragonLairData.baseListDatas.get(DragonLairData.cityId);
    // Scrolls only on a fresh opening. After a cover the map stays where the player had dragged
    // it.
    if (city && !this.isCovered) {
      const { x, y } = sightOf(city);
      this.ui.bg.scrollTo(x, y);
      this.slide(true);
    }
    this.isCovered = false;
  }

  protected override onHide() {
    this.isCovered = true;
    // Without a goal a late answer cannot open the seats over another page. Standing nowhere stops
    // the walk and hides him, so he is put down anew on return.
    this.goal = undefined;
    this.traveller.stand(undefined, '');
  }
  protected override onLeft() {
    this.isCovered = false;
    // Lets onShow begin with his own zone next time.
    this.zone = 0;
    Msg.CG_LONGXUE_LEAVE();
  }

  // The way

  private choose(cityId: number) {
    // The zone is noted at the press, so the question he confirms is about the city he pressed.
    // Whether the lair is open is asked twice, as it may close while the dialog is up.
    const place = { zone: this.zone, cityId };
    if (!DragonLairData.isOpen) Toast.show(OVER);
    else if (DragonLairData.isHere(place.zone, cityId)) DragonLairListPanel.instance.show(place.zone, cityId);
    else {
      ifSure([GIVE_UP], () => {
        if (DragonLairData.isOpen) this.travel({ ...place, isChosen: true });
        else Toast.show(OVER);
      });
    }
  }

  /** He sets out at once, and turns back if the server says no. */
  private travel(place: Place & { isChosen: boolean }) {
    // If the request was not sent, nothing has changed yet and nothing must be taken back.
    if (!Msg.CG_LONGXUE_MOVE(place.zone, place.cityId, MOVES)) return;
    awaitServer(this.items, (isAnswered) => {
      if (isAnswered) return;
      // With the goal gone, showMe finds the city the server last named, and he walks back to it.
      this.goal = undefined;
      if (this.inStage()) this.showMe();
    });
    this.goal = place;
    this.showMe();
  }

  /** What he came for opens by itself, unless he looks at something else by now, or waits for it. */
  private enter({ zone, cityId }: Place) {
    if (!topDialog() && !LoadingOverlay.instance.parent) DragonLairListPanel.instance.show(zone, cityId);
  }

  private showMe() {
    const { zone, cityId, baseListDatas } = DragonLairData;
    const { ui, goal, traveller } = this;
    // Into another zone there is no way to be seen.
    const there = goal?.zone === zone ? goal.cityId : cityId;
    // No city when another zone is on view, which hides him.
    const city = zone === this.zone ? baseListDatas.get(there) : undefined;
    if (city && ui.me.visible) traveller.walk(this.shown, city);
    else traveller.stand(city, RoleData.roleBase.body);
  }

  // What is shown

  private look(zone: number) {
    if (zone === this.zone) return;
    this.zone = zone;
    // An invisible player is put down by showMe. Left visible, he would walk in from a spot that
    // belonged to the old zone.
    this.ui.me.visible = false;
    this.refresh();
  }

  private showZones() {
    const { list } = this.ui;
    // Renamed because chosen is already the colour for the shown zone's name.
    list.show(zones(), ({ body, chosen: ground, txtLair, imgMe, boxGuild }, zone) => {
      const isShown = zone === this.zone;
      const mates = guildSeatsIn(zone);
      ground.visible = isShown;
      txtLair.text = Lang.getLangArg('脉区-{1}', [zone]);
      txtLair.color = isShown ? chosen : others;
      imgMe.visible = zone === DragonLairData.zone;
      boxGuild.visible = mates > 0;
      boxGuild.label = Lang.getLangArg('公{1}', [mates]);
      this.press(body, () => this.look(zone));
    });
  }

  /** A city has the same mark in every zone. */
  private showCities() {
    const { zone, items } = this;
    const here = citiesIn(zone);
    // Items that this zone lacks are hidden, not destroyed, so they are there when he comes back.
    for (const [id, item] of items) item.visible = here.some((city) => city.id === id);
    for (const city of here) {
      let item = items.get(city.id);
      // An item reads place, type and name only when it is made, so a new record for the same id
      // needs a new item. The press stays right in other zones, since choose reads the zone at
      // that moment.
      if (item?.city !== city) {
        item?.destroy();
        item = this.ui.cities.add(new DragonLairItem(city));
        items.set(city.id, item);
        this.press(item.ui.body, () => this.choose(city.id));
      }
      item.show(zone);
    }
  }

  private showBest() {
    this.ui.best.forEach(({ txtRank }, i) => {
      txtRank.rawText = this.rankList[i]?.name ?? '';
    });
  }

  private showDots() {
    const { btnReward, btnMsg } = this.ui;
    // With dots at 10, which is 2 + 8, both buttons are lit; with 2 only this one.
    btnReward.dot.visible = (this.dots & (NEW_REWARDS | BOTH)) !== 0;
    btnMsg.dot.visible = (this.dots & (NEW_LOGS | BOTH)) !== 0;
  }

  private showTimes() {
    const { tiliCnt, tiliCntMax, tiliAt, canBuy, closesAt, settlesAt } = DragonLairData;
    const { ui } = this;
    ui.txtIcon.rawText = `${tiliCnt}/${tiliCntMax}`;
    ui.btnAdd.disabled = !canBuy;
    ui.htmlRefresh.rawText = tiliAt > clock.now ? Lang.fill('恢复次数:{1}', [toClockHMS(secondsTo(tiliAt))]) : '';
    const isOpen = closesAt > clock.now;
    // Open time comes first, then the time until settlement; when both have passed the box is
    // hidden.
    ui.boxTime.visible = isOpen || settlesAt > clock.now;
    ui.htmlTime.rawText = isOpen
      ? Lang.fill('剩余时间:{1}', [toDateTwo(secondsTo(closesAt))])
      : Lang.fill('结算时间:{1}', [toDateTwo(secondsTo(settlesAt))]);
    this.showOutput(isOpen);
  }

  private showOutput(isOpen: boolean) {
    const { rewardTime, toldAt, rewardMaxTime } = DragonLairData;
    const { txtGetTime, imgFull, redGet, btnGet } = this.ui;
    const { seconds, isFull, isReady } = showable(
      gathered(rewardTime, toldAt, isDigging() ? clock.now : toldAt),
      rewardMaxTime,
    );
    btnGet.visible = isOpen && seconds > 0;
    txtGetTime.rawText = toClockHMS(seconds);
    imgFull.visible = isFull;
    redGet.visible = isReady;
  }

  private slide(isShown: boolean) {
    const { bgInfo1, bgInfo2, btnInfoHide, btnInfoShow } = this.ui;
    for (const info of [bgInfo1, bgInfo2]) {
      tween(this.shown, info, { x: isShown ? 0 : info.width }, SLIDE, {
        ease: 'quadOut',
        // Runs once for each of the two panels, with the same result, so the second call changes
        // nothing.
        done() {
          btnInfoHide.visible = isShown;
          btnInfoShow.visible = !isShown;
        },
      });
    }
  }
}
