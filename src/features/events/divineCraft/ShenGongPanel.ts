/*
 * Runs the palace page, where the player picks a prize and opens doors until it turns up. A query
 * answer becomes floor, and onShow draws the page from it. A touched door is noted in asked, moves
 * to opening when its reply comes, and leaves it when the animation ends. Floor already knows the
 * find during that time, so opening keeps the page from telling it too early. A new floor clears
 * both sets, and hiding the page ends what was opening.
 */
import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { Alert, EventPage, Lang, Msg, only, type ReceivedFields, set, Toast } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { hideMoney, revealMoney } from '../../../gamekit/widgets/secretMoney';
import type { ItemInfo } from '../../../net/records';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { cream } from '../../../uikit/kit/colours';
import { itemPicture } from '../../../uikit/pictures';
import { lock } from '../../../uikit/waiting';
import { doorState, type Floor, withFind } from './floor';
import { SGSelectReward } from './SGSelectReward';
import { ShenGongPanelScene } from './ShenGongPanel.scene';

/**
 * Taken from the scene, so a part added to or removed from a door there is checked here as well.
 */
type Door = ShenGongPanel['ui']['doors'][number];

const HINT = 10492;
const WAY_ON = 10491;
const FREED = 'yingxiongzhuangbei_uitx';
/** Of the leaves, and then of what lies behind them. */
const OPENING = 200;
/**
 * Equal to the scale that the scene gives to the thing, so a find that has just popped out and one
 * drawn at once are the same width.
 */
const FIND = 0.76;
/** From one chain that falls to the next. */
const WAVE = 14;
const CLIMB = 480;
const ABOVE = -240;

const PREVIEW = '奖励预览';
const SELECT = '选择通关奖励';
/** Of the names of prizes, by rarity. */
const rarityLight = ['#ededed', '#ededed', '#63eb9d', '#81c3fa', '#cd8cfb', '#ffbb5a', '#ff7575', '#ff7575'];

/** A palace of many floors. The player says what he looks for, and opens doors until it is there: behind it the stairs begin. */
export class ShenGongPanel extends EventPage<typeof ShenGongPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenGongPanelScene;
  private floor?: Floor;
  private key?: ItemInfo;
  /** The event and the floor that the player has seen last. */
  private place = '';
  /** Doors of this floor that the server was asked to open, and those that are just opening. */
  private readonly asked = new Set<number>();
  /**
   * While a place is in here, onShow leaves its door alone, touches on it do nothing, and isFound
   * does not count a prize behind it.
   */
  private readonly opening = new Set<number>();
  /** Whoever has found the stairs is asked before he opens more doors. */
  private asksToStay = true;
  /** The chains on the doors, as they are seen. */
  private areChained?: boolean;

  /**
   * Turns the answer into a Floor, with the finds in a map by their place. The prize is undefined
   * while none is chosen. comeTo must run before answered, so that whatever belonged to the last
   * floor is cleared before the new one is drawn.
   */
  GC_ABS_ACT_SHENGONG_QUERY(palace: ReceivedFields['GC_ABS_ACT_SHENGONG_QUERY']) {
    const { curLv: level, maxLv: top, itemBig, bigIndex: prizeAt, items } = palace;
    const found = new Map(items.map(({ index, item }) => [index, item]));
    this.floor = { level, top, prize: itemBig[0], prizeAt, found };
    this.key = palace.itemFanpai;
    this.comeTo(`${this.tab?.id}/${level}`);
    this.answered(palace.leftTime);
  }

  /** What was asked on another floor counts no more. */
  private comeTo(place: string) {
    if (place === this.place) return;
    // Nothing has been seen before the first answer, so the player arrives there without a climb.
    const isAbove = !!this.place;
    this.place = place;
    this.asked.clear();
    this.forgetOpening();
    this.asksToStay = true;
    if (isAbove && this.inStage()) this.climb();
  }

  private climb() {
    const { palace } = this.ui;
    SoundManager.playUISound('breakout');
    // The tween needs its start set first: the palace begins above its place and unseen, then
    // comes down as it fades in.
    set(palace, { centerY: ABOVE, alpha: 0 });
    tween(this.shown, palace, { centerY: 0, alpha: 1 }, CLIMB, { ease: 'quadOut' });
  }

  protected override onFirst() {
    const { ui } = this;
    for (const control of [ui.btnSelect, ui.btnReSelect, ui.gridTarget]) this.press(control, () => this.select());
    ui.moneyAll.init(() => CommonHelpPanel.instance.show(Help.DIVINE_CRAFT_KEYS));
    ui.moneyAll.hideAdd(false);
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.DIVINE_CRAFT));
    this.press('btnTanhao', () => CommonHelpPanel.instance.show(Help.DIVINE_CRAFT_KEYS));
    this.ask('btnPrivew', () => !!this.tab && Msg.CG_ABS_ACT_SHENGONG_REWARD_PREVIEW(this.tab.id));
    ui.doors.forEach((door, i) => {
      // Places are counted from 1, while the doors of the scene are counted from 0.
      this.press(door, () => this.touch(i + 1));
    });
  }

  protected override onAppear() {
    // Whoever has left while he climbed is there by now.
    set(this.ui.palace, { centerY: 0, alpha: 1 });
  }

  protected override onHide() {
    // With nothing remembered, the next showing puts the chains on or takes them off at once,
    // without the fall.
    this.areChained = undefined;
    // What lay behind a door that was just opening.
    const { floor } = this;
    // Read before forgetOpening, which empties the set. The animation would have ended by showing
    // this prize, so it is shown now instead; other finds get no panel here.
    const prize = floor && this.opening.has(floor.prizeAt) ? floor.found.get(floor.prizeAt) : undefined;
    this.forgetOpening();
    if (prize) RewardCommonPanel.instance.show([prize]);
  }

  /**
   * turn hides what it is about to show, and an animation cut short would not undo that. Each open
   * entry is revealed here before the set is emptied.
   */
  private forgetOpening() {
    for (const place of this.opening) revealMoney(this.ui.doors[place - 1]);
    this.opening.clear();
  }

  // What is shown

  override onShow() {
    const { ui, floor, key } = this;
    if (!floor || !key) return;
    this.showEnd(ui.txtEnd);
    const { level, top } = floor;
    ui.txtMapName.text = level === top ? '最高层' : Lang.getLangArg('神宫{1}层', [level]);
    ui.moneyAll.setIcon(itemPicture(key.icon));
    ui.moneyAll.updateMoney(key.cnt);
    this.showPrize(floor);
    this.showChains(!floor.prize);
    ui.doors.forEach((door, i) => {
      // A door in motion belongs to turn. Drawing it here would put its leaves back or show the
      // find at once.
      if (!this.opening.has(i + 1)) this.showDoor(door, floor, i + 1);
    });
  }

  /**
   * The prize counts as found only when its door has come to rest. With prizeAt 7 this is false
   * while 7 is still in opening, and a prizeAt of 0 means not found.
   */
  private get isFound() {
    const { prizeAt = 0 } = this.floor ?? {};
    return prizeAt > 0 && !this.opening.has(prizeAt);
  }

  /**
   * There are three cases: no prize yet, with the hint and the plus button; a prize to look for,
   * which can still be swapped; and a found one, grey and stamped, which cannot.
   */
  private showPrize({ prize }: Floor) {
    const { isFound, ui } = this;
    ui.gridTarget.visible = !!prize;
    ui.btnSelect.visible = !prize;
    ui.btnReSelect.visible = !!prize && !isFound;
    ui.imgYLQ.visible = isFound;
    keepMagic(ui.hint, 0, 0, prize ? 0 : HINT, { scale: 0.8 });
    ui.txtNote.text = prize?.name ?? SELECT;
    ui.txtNote.color = prize ? (rarityLight[prize.rare] ?? cream) : cream;
    if (!prize) return;
    ui.gridTarget.setItemData(prize);
    ui.gridTarget.setGray(isFound);
  }

  /**
   * Sets each layer from the state alone, whatever was there before. The widths are reset too,
   * since turn leaves the leaves folded to 0 and the same door objects serve the next floor.
   */
  private showDoor(door: Door, floor: Floor, place: number) {
    const state = doorState(floor, place);
    const item = floor.found.get(place);
    door.leafLeft.visible = door.leafRight.visible = state === 'locked' || state === 'closed';
    door.leafLeft.scaleX = door.leafRight.scaleX = 1;
    door.way.visible = state === 'way';
    keepMagic(door.light, 0, 0, state === 'way' ? WAY_ON : 0, { scale: 0.34 });
    door.thing.visible = state === 'open';
    door.thing.scaleX = FIND;
    if (state === 'open' && item) door.cell.setItemData(item);
  }

  /** They fall one after another, as soon as there is something to look for. */
  private showChains(areThere: boolean) {
    // Called on every showing, so without this check each refresh would start the fall again.
    if (areThere === this.areChained) return;
    // Only chains that were seen before fall. On a first showing, or when chains come back on a
    // new floor, the alpha is simply set to 1 or 0.
    const fall = this.areChained;
    this.areChained = areThere;
    this.ui.doors.forEach(({ chain, light }, i) => {
      if (!fall) chain.alpha = Number(areThere);
      else {
        // Each door waits 14 longer than the one before: the first starts at once, and the sixth
        // after 70.
        after(this.shown, `chain${i}`, WAVE * i, () => {
          playMagicOnce(light, 0, 0, FREED, { action: 'animation_lan', scale: 0.2 });
          tween(this.shown, chain, { alpha: 0 }, OPENING);
        });
      }
    });
  }

  // What the player does

  private select() {
    if (!this.isFound) SGSelectReward.instance.showOver(this);
  }

  /**
   * A door that already stands open falls through all three cases, so touching it does nothing.
   */
  private touch(place: number) {
    const { floor } = this;
    if (!floor || this.opening.has(place)) return;
    const state = doorState(floor, place);
    if (state === 'locked') Toast.show('请先添加本层宝物');
    else if (state === 'way') this.goOn(place);
    else if (state === 'closed') this.ifStays(() => this.openDoor(place));
  }

  private ifStays(run: () => void) {
    // The top floor has no way on, so there is nothing to warn about and the door opens without a
    // question.
    const hasWay = this.isFound && this.floor!.level < this.floor!.top;
    if (!hasWay || !this.asksToStay) {
      run();
      return;
    }
    // The floor can change while the question is on the screen. An answer given for another floor
    // is dropped, since the door number in run would then mean a different door.
    const { place } = this;
    const answered = (answer: number, ticked: boolean) => {
      if (place !== this.place) return;
      // The tick counts whichever button is pressed, and it holds until comeTo resets it on the
      // next floor.
      this.asksToStay = !ticked;
      if (answer === Alert.CONFIRM) run();
    };
    Alert.show('已找到下层入口，是否继续在本层寻宝？', answered, Alert.TWO, true, '本层寻宝不再提示');
  }

  /**
   * The place is noted and the door locked only if the claim went through, so a refused one can be
   * tried again.
   */
  private openDoor(place: number) {
    const door = this.ui.doors[place - 1];
    if (door.locked || !this.claim(place)) return;
    this.asked.add(place);
    lock(door);
  }

  private goOn(place: number) {
    const door = this.ui.doors[place - 1];
    if (!door.locked && this.tab && Msg.CG_ABS_ACT_SHENGONG_GONEXT(this.tab.id)) lock(door);
  }

  // What comes of it

  GC_ABS_ACT_SHENGONG_FANPAI({ slot, item, isBig, leftCnt }: ReceivedFields['GC_ABS_ACT_SHENGONG_FANPAI']) {
    // Only a door asked for on this floor is accepted. delete checks and removes in one step, so a
    // second reply for the same slot is dropped, as is one from a floor already left.
    if (!this.floor || !this.asked.delete(slot)) return;
    // The find enters the floor at once, and only opening, filled in turn, keeps it hidden until
    // the door is open.
    this.floor = withFind(this.floor, slot, item, isBig !== 0);
    // The count comes from the server with the reply, and the refresh in turn shows it.
    if (this.key) this.key.cnt = leftCnt;
    if (this.inStage()) this.turn(slot, item);
    else RewardCommonPanel.instance.show([item]);
  }

  /** Until it stands open, nothing tells what is in there. */
  private turn(place: number, item: ItemInfo) {
    const door = this.ui.doors[place - 1];
    // This must come before the refresh, which would otherwise draw the door as open and mark a
    // prize as found.
    this.opening.add(place);
    hideMoney(door, [item]);
    this.refresh();
    SoundManager.playUISound('drawCard2');
    for (const leaf of [door.leafLeft, door.leafRight])
      tween(this.shown, leaf, { scaleX: 0 }, OPENING, { ease: 'quadIn' });
    // The second half starts when the leaves have folded. Only now is the cell filled and its
    // worth revealed, and the thing widens from 0 to FIND. The done callback then hands the door
    // over to rest.
    after(this.shown, `door${place}`, OPENING, () => {
      door.leafLeft.visible = door.leafRight.visible = false;
      door.thing.visible = true;
      door.thing.scaleX = 0;
      door.cell.setItemData(item);
      revealMoney(door);
      tween(this.shown, door.thing, { scaleX: FIND }, OPENING, { ease: 'backOut', done: () => this.rest(place, item) });
    });
  }

  /**
   * Ends the special handling of the door. Once the place is out of opening, the refresh draws it
   * by its state, and a prize now counts as found. The reward panel opens only for the prize;
   * other finds are just seen in their room.
   */
  private rest(place: number, item: ItemInfo) {
    this.opening.delete(place);
    this.refresh();
    if (this.floor?.prizeAt === place) RewardCommonPanel.instance.show([item]);
  }

  GC_ABS_ACT_SHENGONG_SET_REWARD_BIG({ item }: ReceivedFields['GC_ABS_ACT_SHENGONG_SET_REWARD_BIG']) {
    if (!this.floor) return;
    // The floor is copied and not changed in place. With a prize set, the refresh lets the chains
    // fall.
    this.floor = { ...this.floor, prize: item };
    this.refresh();
  }

  GC_ABS_ACT_SHENGONG_REWARD_PREVIEW({ items }: ReceivedFields['GC_ABS_ACT_SHENGONG_REWARD_PREVIEW']) {
    if (this.inStage()) RewardPanel.instance.show(items, PREVIEW);
  }
}
