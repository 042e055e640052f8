/*
 * Runs the page that leads to all others, with the money, the daily gift and the draws. onFirst()
 * builds two DrawBoxes and ties the buttons once, while onShow() starts the clock, the sparks and
 * the troupe. A draw takes its price in draw(), lets a DrawBox play on bg2, and ends in take(),
 * which moves the heroes to the bag. Copper and ingots live in HangUpGameData, so code that
 * changes them here calls showMoney() afterwards.
 */
import { SoundManager } from '../../../../base/SoundManager';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Global, Lang, only, Toast } from '../../../../uikit/panel';
import { Chapter } from '../Chapter';
import { Expedition } from '../expedition/Expedition';
import { HangUpGameData } from '../HangUpGameData';
import { HangUpNotice } from '../HangUpNotice';
import { startClock } from '../startClock';
import { Bag } from './Bag';
import { DrawBox } from './DrawBox';
import { addBag } from './draws';
import { floatingSparks } from './floatingSparks';
import { HomeScene } from './Home.scene';
import { Manor } from './Manor';
import { type Player, showTroupe } from './troupe';

const ONE = 220;
const TEN = 2000;
const troupe: readonly Player[] = [
  { body: '101006', x: 150, y: 1070, size: 0.44 },
  { body: '401001', x: 576, y: 1070, size: 0.46, looksLeft: true },
  { body: '202001', x: 290, y: 1084, size: 0.45 },
  { body: '105001', x: 436, y: 1084, size: 0.44, looksLeft: true },
];
const GIFT = { ingots: 2000, copper: 50_000 } as const;

/** Where heroes are drawn, and from where the player goes everywhere else. */
export class Home extends BasePanel<typeof HomeScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HomeScene;
  override res = DrawBox.res;
  private one!: DrawBox;
  private ten!: DrawBox;

  protected override onFirst() {
    this.setFull();
    const { ui, shown } = this;
    // Both boxes get the same ui and therefore share its rays and drawHint, which works as long as
    // one draw is open at a time.
    this.one = new DrawBox(ui, ui.oneBox, ui.oneItem, ui.awardBox, shown);
    this.ten = new DrawBox(ui, ui.tenBox, ui.heroBox, ui.tenAwardBox, shown);
    this.press('oneBtn', () => this.draw(this.one, ONE));
    this.press('tenBtn', () => this.draw(this.ten, TEN));
    this.press('oneOkBtn', () => this.take(this.one));
    this.press('tenOkBtn', () => this.take(this.ten));
    this.press('libateBtn', () => this.showBox('libateBox', true));
    this.press('closeLibateBtn', () => this.showBox('libateBox', false));
    this.press('startLibateBtn', () => this.takeGift());
    this.press('helpBtn', () => this.showBox('helpBox', true));
    this.press('closeBtn', () => this.showBox('helpBox', false));
    const pages = { bagBtn: Bag, expeditionBtn: Expedition, manorBtn: Manor, chapterBtn: Chapter } as const;
    for (const [name, page] of Object.entries(pages)) {
      // The instance is asked for on the press, not while the buttons are tied.
      this.press(name as keyof typeof pages, () => page.instance.open());
    }
    for (const name of ['libateBox', 'helpBox', 'bg2'] as const) this.showBox(name, false);
  }

  override onShow() {
    startClock('M_SECOND');
    // The manor may have paid.
    HangUpNotice.AddNotice('M_SECOND', this.shown, () => this.showMoney());
    floatingSparks(this.shown, this.ui.sparks);
    showTroupe(this.ui.troupe, troupe);
    this.showMoney();
  }

  private showBox(name: 'libateBox' | 'helpBox' | 'bg2', isShown: boolean) {
    this.ui[name].visible = isShown;
  }

  private showMoney() {
    const { copperNum, ingotNum, libateBtn } = this.ui;
    copperNum.text = numberFix(HangUpGameData.Copper);
    ingotNum.text = numberFix(HangUpGameData.Ingot);
    libateBtn.dot.visible = !this.isGiftTaken;
  }

  private get isGiftTaken() {
    // Compares calendar days in local time, not 24 hours: a gift taken at 23:59 can be followed by
    // another at 00:01. A libateTime of 0 lies decades back and counts as not taken.
    return new Date(HangUpGameData.run.libateTime).toDateString() === new Date(Global.now).toDateString();
  }

  private takeGift() {
    // The dialog opens whether or not the gift was taken, so the day is checked here.
    if (this.isGiftTaken) Toast.show('今天已领取！');
    else {
      HangUpGameData.run.libateTime = Global.now;
      HangUpGameData.Copper += GIFT.copper;
      HangUpGameData.Ingot += GIFT.ingots;
      SoundManager.playUISound('coins');
      Toast.show(`${Lang.getLang('元宝')} x${GIFT.ingots}`);
      Toast.show(`${Lang.getLang('铜钱')} x${GIFT.copper}`);
      this.showMoney();
    }
    this.showBox('libateBox', false);
  }

  /** The player pays when the cards are dealt, not when he takes the heroes. */
  private draw(box: DrawBox, price: number) {
    // The exact price is enough: 220 ingots buy one draw and leave 0.
    if (HangUpGameData.Ingot < price) {
      Toast.show('元宝不足');
      return;
    }
    HangUpGameData.Ingot -= price;
    this.showMoney();
    this.showBox('bg2', true);
    box.open();
  }

  private take(box: DrawBox) {
    // The button that leads here lies in the award node, which appears after the last card, so
    // drawn is complete by now.
    addBag(HangUpGameData.run.bagData, box.drawn);
    box.close();
    this.showBox('bg2', false);
  }
}
