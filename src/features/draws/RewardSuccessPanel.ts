import { SoundManager } from '../../base/SoundManager';
import { GridPreset } from '../../data/GridPreset';
import { PopupQueue } from '../../data/PopupQueue';
import { end } from '../../engine/owner';
import { after } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';
import { type DrawResult, thingOf } from '../../gamekit/draws/drawnThing';
import { drawMore, thousandDraws } from '../../gamekit/draws/drawSources';
import { TakenApart } from '../../gamekit/draws/TakenApart';
import { inLight } from '../../uikit/figures/inLight';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { turnForever } from '../../uikit/motion';
import { Alert, BasePanel, Global, HeroBriefInfo, Lang, only, Panel, set } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { cardFiles, DrawCard } from './DrawCard';
import { cardPlace, type Draw, isPresented, offerOf } from './drawRules';
import { NiceHeroPanel } from './NiceHeroPanel';
import { RewardSuccessPanelScene } from './RewardSuccessPanel.scene';
import { drawAgain, HINT, questionBefore } from './thousandDraws';

const OPENING = 1800;
const NEXT = 120;
const BEFORE_HERO = 800;
const BEFORE_BUTTONS = 500;
const FLIGHT = 130;

const OMEN = 10192;
const ARRIVAL = 10210;

const MIDDLE = { x: 360, y: 350 };
const BOARD = 118;
/** Where the board ends below a single row; below more rows, where it would end without any. */
const BELOW_ONE = 575;
const BELOW_NONE = 230;
const ROW = 160;
const IN_ROW = 5;
/** Left free above and below the whole. */
const AIR = 60;

/**
 * What was drawn, card by card. A touch turns all of them over at once, the next one closes it. Whoever opens it gives
 * its own panel id, which decides about the buttons: `RewardSuccessPanel.instance.show(Panel.RECRUITING, results, 118,
 * 10, 'animation', 10)`. Panels that can draw again fill `drawMore`.
 */
export class RewardSuccessPanel extends BasePanel<typeof RewardSuccessPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RewardSuccessPanelScene;
  override showLoading = false;
  override res = cardFiles;

  private dataList: readonly DrawResult[] = [];
  private draw: Draw = { panel: 0, icon: 0, price: 0, cnt: 0 };
  private showOpenMagic = '';
  private cards: readonly DrawCard[] = [];
  private readonly spare: DrawCard[] = [];
  /** Owner of what is still to come, card by card. */
  private readonly steps = {};
  /** The card that is turned over next. */
  private nowIndex = 0;
  private isPlaying = false;
  /** They have waited for their turn, and the queue brings them again if need be. */
  private isAfterAll = false;
  /** A hero is being presented. */
  private isWaiting = false;
  private tishi500 = false;
  /** It closes only until the next cards come. */
  private isAgain = false;

  /** Without the name of an opening effect the cards are there at once. */
  show(panel: number, results: readonly DrawResult[], icon: number, price: number, opening = 'animation2', cnt = 0) {
    this.clear();
    this.isAfterAll = false;
    this.dataList = results.filter(thingOf);
    this.draw = { panel, icon, price, cnt };
    this.showOpenMagic = opening;
    this.isPlaying = true;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.draw.panel > 0;
  }

  protected override onFirst() {
    this.setDialog(true, 0.9);
    this.press('btnOK', () => this.close());
    this.press('btnDrawOK', () => this.close());
    this.press('btnclose', () => {
      thousandDraws()?.drop();
      this.close();
    });
    this.ask('btnAgain', () => this.again());
    this.ask('btnAgain1', () => this.drawThousand());
    this.press('btnSave', () => this.saveGroup());
    // The cards stay in sight until the hero is there. If none comes, a touch goes on.
    const hero = NiceHeroPanel.instance;
    hero.pushShowedCallback(() => {
      if (this.isWaiting) this.ui.alpha = 0;
    });
    hero.pushHidedCallback(() => this.doContinue());
  }

  override onShow() {
    this.setCloseDialogOnSide(this.draw.panel !== Panel.THOUSAND_DRAWS);
    turnForever(this.shown, this.ui.rays);
    if (this.isWaiting) return;
    if (this.nowIndex) this.reveal(this.nowIndex);
    else if (this.showOpenMagic) this.playOpening();
    else this.start();
  }

  protected override onHide(fromClose: boolean) {
    end(this.steps);
    if (!fromClose) return;
    this.nowIndex = 0;
    if (!this.isAgain) TakenApart.show();
  }

  /** With its line the player loses sight of heroes whom he has drawn. They come again when he is back in the city. */
  override withdraw(isForFight?: boolean) {
    const wasOpen = super.withdraw(isForFight);
    const { dataList, draw } = this;
    if (!wasOpen || !this.isPlaying || this.isAfterAll || draw.panel !== Panel.RECRUITING) return wasOpen;
    PopupQueue.push(this, PopupQueue.GAIN, () => {
      this.show(draw.panel, dataList, draw.icon, draw.price, '', draw.cnt);
      this.isAfterAll = true;
    });
    return wasOpen;
  }

  /** While cards lie face down, it turns them over instead. */
  override close() {
    if (this.isPlaying && this.inStage()) this.openAll();
    else super.close();
  }

  /** The hero has gone. */
  doContinue() {
    if (!this.isWaiting || !this.inStage()) return;
    this.isWaiting = false;
    this.ui.alpha = 1;
    this.reveal(this.nowIndex);
  }

  private clear() {
    end(this.steps);
    this.gather();
    this.nowIndex = 0;
    if (!this.isWaiting) return;
    this.isWaiting = false;
    NiceHeroPanel.instance.close();
    this.ui.alpha = 1;
  }

  private gather() {
    for (const card of this.cards) card.clear();
    this.spare.push(...this.cards);
    this.cards = [];
  }

  // The show

  /** One card, of which nobody knows what it will be; but its light tells how good the best one is. */
  private playOpening() {
    const { stageBox, opening, fate, omen } = this.ui;
    const best = Math.max(0, ...this.dataList.map((result) => DrawCard.colourOf(thingOf(result))));
    stageBox.visible = false;
    opening.visible = true;
    set(omen, { alpha: 0, rotation: 0 });
    set(fate, { scale: 0, alpha: 1 });
    tween(this.steps, omen, { alpha: 1, rotation: 90 }, OPENING);
    tween(this.steps, fate, { scaleX: 1.7, scaleY: 1.7 }, 350, { ease: 'backOut' });
    after(this.steps, 'spin', 450, () => {
      tween(this.steps, fate, { scaleX: -1.7 }, 180, { times: 6, back: true, ease: 'sineInOut' });
    });
    after(this.steps, 'leave', 1570, () => {
      tween(this.steps, fate, { scaleX: 3, scaleY: 3, alpha: 0 }, 220, { ease: 'quadIn' });
      playMagicOnce(opening, 0, 0, inLight(OMEN, best));
    });
    playMagicOnce(opening, 0, 0, inLight(OMEN, best), { action: this.showOpenMagic });
    if (this.draw.panel !== Panel.WISHING_POOL) SoundManager.playUISound('drawCard1');
    after(this.steps, 'start', OPENING, () => this.start());
  }

  private start() {
    this.lay();
    playMagicOnce(this.ui.box, 365, 127, ARRIVAL);
    for (const card of this.cards) card.flyFrom(MIDDLE, FLIGHT);
    this.reveal(0);
  }

  /** Lays the cards face down on a board that is large enough for them. */
  private lay() {
    const { stageBox, opening, fate, boxMagics, boxCards } = this.ui;
    const { panel } = this.draw;
    this.gather();
    stopTweens(fate);
    opening.visible = false;
    stageBox.visible = true;
    this.cards = this.dataList.map((result, i) => {
      const card = boxCards.add(this.spare.pop() ?? new DrawCard(boxMagics));
      const isOwnHero = result instanceof HeroBriefInfo && panel !== Panel.ORIGIN_SUMMONS;
      const type = isOwnHero ? GridPreset.HERO1 : GridPreset.ITEM1;
      card.lay(thingOf(result)!, cardPlace(i, this.dataList.length), type);
      return card;
    });
    this.layOut();
  }

  private reveal(index: number) {
    this.nowIndex = index;
    const card = this.cards[index];
    if (!card) {
      this.over();
      return;
    }
    card.turn(() => SoundManager.playUISound('drawCard2'));
    const result = this.dataList[index];
    if (!isPresented(this.draw.panel, result)) {
      after(this.steps, 'next', NEXT, () => this.reveal(index + 1));
      return;
    }
    after(this.steps, 'next', BEFORE_HERO, () => {
      this.nowIndex = index + 1;
      this.isWaiting = true;
      NiceHeroPanel.instance.show(result);
    });
  }

  private openAll() {
    end(this.steps);
    this.isWaiting = false;
    if (!this.cards.length) this.lay();
    for (const card of this.cards) card.open();
    this.nowIndex = this.cards.length;
    this.over();
  }

  private over() {
    this.isPlaying = false;
    after(this.steps, 'buttons', BEFORE_BUTTONS, () => this.showButtons(true));
  }

  // What can be done then

  private layOut() {
    const { stageBox, box, board, boxAgain, boxDraw, boxQianChou, txtHint } = this.ui;
    const rows = Math.ceil(this.dataList.length / IN_ROW);
    const bottom = rows > 1 ? BELOW_NONE + rows * ROW : BELOW_ONE;
    board.height = bottom - BOARD;
    box.height = bottom;
    const offer = offerOf(this.draw);
    const thousand = this.draw.panel === Panel.THOUSAND_DRAWS ? thousandDraws() : undefined;
    boxAgain.visible = !!offer && offer !== 'take';
    boxDraw.visible = offer === 'take' || !!thousand?.status;
    boxQianChou.visible = !!thousand && !thousand.status;
    for (const buttons of [boxAgain, boxDraw, boxQianChou]) buttons.y = bottom + (boxQianChou.visible ? 50 : 20);
    txtHint.visible = this.draw.panel !== Panel.THOUSAND_DRAWS;
    txtHint.y = bottom + (offer ? 130 : 20);
    stageBox.height = bottom + (offer || thousand ? 170 : 60);
    stageBox.scale = Math.min(1, (Global.SIGHT_HEIGHT - AIR) / stageBox.height);
    stageBox.layout();
    this.showButtons(false);
    if (offer && offer !== 'take') this.showAgain(offer.word, offer.times);
    if (thousand) {
      this.ui.cnt_label.rawText = `${Lang.getLang('剩余抽取次数：')}${thousand.leftCnt}`;
      this.ui.btnAgain1.grey = !thousand.leftCnt;
    }
  }

  private showAgain(word: string, times: number) {
    const { againIcon, againCnt, btnAgain } = this.ui;
    againIcon.skin = itemPicture(this.draw.icon);
    againCnt.rawText = this.draw.price;
    btnAgain.label = Lang.getLangArg(times === 1 ? '{1}一次' : '{1}十次', [word]);
  }

  private showButtons(on: boolean) {
    const { btnOK, btnAgain, againCost, btnDrawOK, btnAgain1, btnSave } = this.ui;
    for (const control of [btnOK, btnAgain, againCost, btnDrawOK, btnAgain1, btnSave]) {
      control.visible = on;
      control.alpha = 0;
      if (on) tween(this.shown, control, { alpha: 1 }, 150);
    }
  }

  private again() {
    const { panel } = this.draw;
    const offer = offerOf(this.draw);
    const isAsked = !!offer && offer !== 'take' && drawMore(panel, offer.times);
    // The next cards of the city's pools come into the same panel.
    if (!isAsked || panel === Panel.RECRUITING) return isAsked;
    this.isAgain = true;
    this.close();
    this.isAgain = false;
    TakenApart.wait();
    return false;
  }

  private drawThousand() {
    const draws = thousandDraws();
    if (!draws) return false;
    switch (drawAgain(draws, this.tishi500)) {
      case 'hint':
        this.tishi500 = true;
        Alert.show(HINT, undefined, Alert.ONE);
        return false;
      case 'keep':
        draws.keep();
        this.close();
        return false;
      case 'draw':
        return draws.draw();
    }
  }

  private saveGroup() {
    const draws = thousandDraws();
    if (!draws) return;
    Alert.show(questionBefore(draws), (answer) => {
      if (answer !== Alert.CONFIRM) return;
      draws.keep();
      this.close();
    });
  }
}
