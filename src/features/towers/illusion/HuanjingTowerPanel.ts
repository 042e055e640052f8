/*
 * Runs the page of the sky tower and of the camps' towers, one panel for all of them. `show` names
 * the wanted tower, `query` asks for it, and the handlers bring both kinds of answer into one
 * `Tower`. `take` loads the pictures before it puts that `Tower` in place, and `onShow` and
 * `showKeys` draw from it. Buttons read `this.tower` when they are pressed, so they act on the
 * tower that is in sight and not on one still loading.
 */
import { ResLoader } from '../../../base/ResLoader';
import { BillboardType } from '../../../data/billboard';
import { Help } from '../../../data/Help';
import { clock } from '../../../engine/clock';
import { stop } from '../../../engine/timers';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { heroFiles } from '../../../gamekit/fighters/files';
import { askFight } from '../../../gamekit/fights/askFight';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { enterTower } from '../../../gamekit/towers/enterTower';
import { floorsOf } from '../../../gamekit/towers/floorsOf';
import { showStoreys } from '../../../gamekit/towers/showStoreys';
import { countdown, momentIn } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, Panel, PanelManager, type ReceivedFields, set } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { setDot } from '../../../uikit/rewards';
import { toClockHMS } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { BillboardMainPanel } from '../../rankings/BillboardMainPanel';
import { SKY, towerAt } from '../kinds';
import { HuanjingInfoPanel } from './HuanjingInfoPanel';
import { HuanjingRewardPanel } from './HuanjingRewardPanel';
import { HuanjingTowerPanelScene } from './HuanjingTowerPanel.scene';

/**
 * The item whose picture stands beside the number of keys.
 */
const KEY = 134;
const HELP = { sky: Help.ILLUSION_TOWER, camp: Help.CAMP_TOWERS };
/** So many storeys fill the highest screen. */
const STOREYS = { sky: 4, camp: 3 };
/**
 * The `state` of a reward that can be fetched now.
 */
const CLAIMABLE = 1;
/** Floors that end in these are always fought before the player's eyes. */
const SHOWN_FIGHTS = [1, 2];

/**
 * A storey of the page. The last one in a list is where the player stands, and `bodyID` is the
 * guardian's figure.
 */
interface Floor {
  lv: number;
  bodyID: string;
}
/**
 * Handed to `floorsOf` as the floor that is none; its `lv` of 0 is what the getter `floor` reports
 * at the tower's end.
 */
const NOTHING: Floor = { lv: 0, bodyID: '' };

interface Tower {
  camp: number;
  floors: readonly Floor[];
  hasReward: boolean;
  /** Each floor of the sky tower wants one. */
  keys: number;
  /** When the next one comes; past when none does. */
  keyAt: number;
  /** Fights that are left today in a tower of a camp. */
  fights: number;
}

/**
 * These names must match the keys in `floors.art.ts` and `skies.art.ts`.
 */
const pictureOf = (camp: number, isLit: boolean) => `huanjing/img_tower${camp}${isLit ? '_1' : ''}.png`;
const skyOf = (camp: number) => `huanjing/sky${camp}.jpg`;

/** A tower with a guardian on each floor: `HuanjingTowerPanel.instance.show(2)`. Without a number it is the sky tower. */
export class HuanjingTowerPanel extends BasePanel<typeof HuanjingTowerPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HuanjingTowerPanelScene;
  private readonly camp = this.subject(SKY);
  private tower: Tower = { camp: SKY, floors: [], hasReward: false, keys: 0, keyAt: 0, fights: 0 };
  /** Where the player has stood at the last look, in each of them. */
  private readonly seen = new Map<number, number>();
  /**
   * Arrives in a message of its own, before or after the tower, and may be unset when the page is
   * drawn.
   */
  private offer?: ReceivedFields['GC_HUANGJINGTOWER_BUY_TILI_QUERY'];

  show(camp = SKY) {
    this.camp.wanted = camp;
    this.present();
  }

  /** Shows who holds the floor on which the player stands, or first of all the tower. */
  lookAround() {
    // Needs a page in stage and a floor above 0; otherwise the tower is opened instead.
    if (this.inStage() && this.floor) HuanjingInfoPanel.instance.show(this.floor, this.tower.camp);
    else PanelManager.open(Panel.ILLUSION_TOWER);
  }

  /** Where the player stands; 0 at the end of the tower. */
  private get floor() {
    // Also 0 before the first answer, when the list is still empty.
    return this.tower.floors.at(-1)?.lv ?? 0;
  }

  protected override query() {
    const camp = this.camp.wanted;
    if (camp !== SKY) return Msg.CG_CAMPTOWER_QUERY(camp);
    // Two messages go out for the sky tower, the second only if the first call gives a true value.
    // The page waits for the tower alone; the offer is drawn in when it comes.
    return Msg.CG_HUANGJINGTOWER_BUY_TILI_QUERY() && Msg.CG_HUANGJINGTOWER_QUERY();
  }

  // Messages

  GC_HUANGJINGTOWER_QUERY({ tili, leftTime, floors, hasReward }: ReceivedFields['GC_HUANGJINGTOWER_QUERY']) {
    // `momentIn` turns the time left into a fixed moment, so the countdown stays right however
    // long the pictures take to load. `fights` has no meaning here and is 0.
    this.take({
      camp: SKY,
      floors: floorsOf(floors, NOTHING, STOREYS.sky),
      hasReward: hasReward === 1,
      keys: tili,
      keyAt: momentIn(leftTime),
      fights: 0,
    });
  }

  GC_CAMPTOWER_QUERY({ tower }: ReceivedFields['GC_CAMPTOWER_QUERY']) {
    const { copyID: camp, list, leftCnt: fights, hasReward } = tower;
    const floors = floorsOf(list, NOTHING, STOREYS.camp);
    // The camps' towers know no keys. A `keyAt` of 0 lies in the past, so `showKeys` starts no
    // countdown for them.
    this.take({ camp, floors, hasReward: hasReward === 1, keys: 0, keyAt: 0, fights });
  }

  GC_HUANGJINGTOWER_BUY_TILI_QUERY(offer: ReceivedFields['GC_HUANGJINGTOWER_BUY_TILI_QUERY']) {
    this.offer = offer;
    // Out of stage there is nothing to draw; `onShow` calls `showKeys` later with the stored
    // offer.
    if (this.inStage()) this.showKeys();
  }

  GC_HUANGJINGTOWER_REWARD_GET({ hasReward }: ReceivedFields['GC_HUANGJINGTOWER_REWARD_GET']) {
    this.markRewards(SKY, hasReward === 1);
  }
  /** Of the camps' towers there is no such word. */
  GC_CAMPTOWER_TONGGUAN_QUERY({ copyId, rewards }: ReceivedFields['GC_CAMPTOWER_TONGGUAN_QUERY']) {
    // The same answer fills `HuanjingRewardPanel`. Here it only settles whether the dot on the
    // reward button stays.
    const isAnyLeft = rewards.some(({ state }) => state === CLAIMABLE);
    this.markRewards(copyId, isAnyLeft);
  }

  /** The page comes with its pictures. What belongs to another tower than the player wants to see is too late. */
  private take(tower: Tower) {
    const { camp, floors } = tower;
    // A function and not a value, because the answer can change while the pictures load: it is
    // asked once before loading and again after it.
    const isWanted = () => camp === this.camp.wanted;
    if (!isWanted()) return;
    const pictures = [skyOf(camp), pictureOf(camp, false), pictureOf(camp, true)];
    ResLoader.load([...pictures, ...heroFiles([floors.at(-1)?.bodyID ?? ''])], {
      priority: 0,
      done: () => {
        if (!isWanted()) return;
        // Must be worked out before `this.tower` is replaced, or the two camps would always be
        // equal.
        const isOther = this.inStage() && camp !== this.tower.camp;
        this.tower = tower;
        this.answered();
        // `onAppear` enters the tower when the page comes up. A page already in stage that changes
        // to another tower has to be entered from here, after `answered`.
        if (isOther) this.enter();
      },
    });
  }

  private markRewards(camp: number, hasReward: boolean) {
    // Rewards may be claimed for a tower that has since left the page; its dot must not be set on
    // this one.
    if (camp !== this.tower.camp) return;
    this.tower.hasReward = hasReward;
    this.refresh();
  }

  // The page

  protected override onFirst() {
    const { keys } = this.ui;
    this.setFull();
    keys.init(undefined, () => this.buyKeys(), itemPicture(KEY));
    this.press('btnReturn', () => this.close());
    // Relies on the sky tower's number being falsy, as does the search for it in
    // `HuanjingMainPanel`.
    this.press('btnRule', () => CommonHelpPanel.instance.show(this.tower.camp ? HELP.camp : HELP.sky));
    this.press('btnReward', () => HuanjingRewardPanel.instance.show(this.tower.camp));
    this.press('btnPaihang', () => BillboardMainPanel.instance.show(BillboardType.ROLE_PATA, this.tower.camp));
    this.press('btnSkip', () => this.fightQuickly());
  }

  override onShow() {
    const { ui, tower } = this;
    const { title, colour, outline } = towerAt(tower.camp);
    set(ui.txtTitle, { text: title, color: colour, strokeColor: outline });
    ui.sky.skin = skyOf(tower.camp);
    // Both callbacks for the guards use the tower in sight: `fight` takes the player's own floor,
    // `look` the floor it is given.
    showStoreys(ui.list, tower.floors, {
      picture: (isLit) => pictureOf(tower.camp, isLit),
      guardsOf: ({ bodyID }) => (bodyID ? [bodyID] : []),
      fight: () => this.fight(),
      look: ({ lv }) => HuanjingInfoPanel.instance.show(lv, tower.camp),
    });
    setDot(ui.btnReward, tower.hasReward);
    // At the end of the tower no floor is left to fight for.
    ui.btnSkip.visible = this.floor > 0;
    this.showKeys();
  }

  protected override onAppear() {
    this.enter();
  }

  private enter() {
    const { camp } = this.tower;
    // True only if the player has climbed since the last look: seen at 5 and now on 6 gives true.
    // On the first visit the floor is compared with itself, which gives false. The new floor must
    // be noted after this, or the climb would be lost.
    enterTower(this.shown, this.ui, this.floor > (this.seen.get(camp) ?? this.floor));
    this.seen.set(camp, this.floor);
  }

  /**
   * Draws keys or fights left. It runs with the page and again when the offer arrives, so it must
   * bear being called twice.
   */
  private showKeys() {
    const { ui, tower, offer } = this;
    const { camp, keys, keyAt, fights } = tower;
    const isComing = keyAt > clock.now;
    ui.boxYaoshi.visible = camp === SKY;
    ui.boxCount.visible = camp !== SKY;
    ui.txtCount.text = Lang.getLangArg('今日可挑战次数：{1}', [fights]);
    ui.keys.updateMoney(keys);
    ui.keys.hideAdd(!!offer);
    ui.imgTimeDi.visible = ui.txtTime.visible = isComing;
    // Comes before the early return, so that a countdown begun for the sky tower does not run on
    // once no key is due or a camp's tower is shown.
    stop(this.shown, 'key');
    if (!isComing) return;
    const showTime = (left: number) => {
      ui.txtTime.rawText = toClockHMS(left);
    };
    countdown(this.shown, 'key', keyAt, showTime);
  }

  private buyKeys() {
    const { offer } = this;
    if (!offer) return;
    const { item, price, priceItemId: money } = offer;
    // A function, so that the dialog can read the number anew if the keys change while it is open.
    const owned = () => this.tower.keys;
    // The tower is asked for again only if the purchase could be sent.
    buyItem(item, { price, money, owned }, (count) => Msg.CG_HUANGJINGTOWER_BUY_TILI_DO(count) && this.renew());
  }

  private fight() {
    const { combat, camp } = towerAt(this.tower.camp);
    // `this.floor` goes along as text, with the kind of combat and the camp that `towerAt` gives
    // for this tower.
    LineupPanel.instance.show(combat, String(this.floor), -1, camp);
  }

  private fightQuickly() {
    const { floor } = this;
    const { camp } = this.tower;
    // The last digit decides: floors 21 and 32 lead to the line-up, while 20 and 33 are fought
    // quickly.
    if (SHOWN_FIGHTS.includes(floor % 10)) this.fight();
    else {
      // Floor and camp were read when the button was pressed, so a change of tower before
      // `askFight` calls this does not alter what is sent.
      const ask = () => (camp === SKY ? Msg.CG_HUANGJINGTOWER_SAODANG(floor) : Msg.CG_CAMPTOWER_SAODANG(camp, floor));
      askFight(ask, { isQuick: true });
    }
  }
}
