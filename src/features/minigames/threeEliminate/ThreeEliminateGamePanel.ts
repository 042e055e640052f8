/*
 * Plays the boards: a Heap holds the truth about which cards lie where, and one view for each card
 * follows it by tweens. A tap passes from onTouchStart() and onTouchEnd() to take(), which changes
 * the heap at once and lets the view fly after it. When it lands, checkClear() chooses between the
 * next board, a loss and going on. From a flight on isBusy is set, and only goOn() or recover()
 * ends that, so each new path that sets it must lead to one of them.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { Node } from '../../../engine/Node';
import { after } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import { BasePanel, Global, Lang, only, set, Toast } from '../../../uikit/panel';
import { fallingPetals } from '../fallingPetals';
import { CARD, type Card, cardAt, clear, type Heap, isFull, newHeap, pick, shuffle, stack, undo } from './heap';
import { PetalBurst } from './PetalBurst';
import { FOOT, HEAD } from './room';
import { middleOf, ThreeEliminateCardItem } from './ThreeEliminateCardItem';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ThreeEliminateGamePanelScene } from './ThreeEliminateGamePanel.scene';
import { ThreeEliminateResultPanel } from './ThreeEliminateResultPanel';
import { COST, ItemId, itemSkin, Said } from './tables';

/**
 * The first board's places are made for a width of 695, so newHeap() moves them right by (712 -
 * 695) / 2 = 8.5.
 */
const WIDTH = 712;
/** Boards are never lower, or they could hardly be won: on a lower page they are shown smaller. */
const LOWEST = 960;

const FLIGHT = 150;
const RETURN = 100;
/**
 * Shorter than FLIGHT, so that the others have made room in the bar before the card lands and
 * checkClear() runs.
 */
const GLIDE = 80;
/**
 * Half of a turn: the cards shrink for so long, and grow again for as long.
 */
const TURN = 100;
/** Until the next board comes. */
const PAUSE = 1000;
/** Triples that follow so soon sound higher and higher. */
const RUN = 4000;

/**
 * The order counts: entry i belongs to items[i] of the scene, for the press as for the label. An
 * entry without a function makes useProp() shuffle.
 */
const props = [
  [ItemId.STACK, stack],
  [ItemId.UNDO, undo],
  [ItemId.SHUFFLE, undefined],
] as const;

/** A heap of cards, and the bar in which three of a kind meet. */
export class ThreeEliminateGamePanel extends BasePanel<typeof ThreeEliminateGamePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThreeEliminateGamePanelScene;
  /**
   * Unset until the first init(), which is why onResize() asks for it.
   */
  heap!: Heap;
  /** It goes on from here until the page is loaded anew. */
  level = 0;
  /** Cards fly, or the next board is on its way. */
  private isBusy = false;
  /**
   * Where the finger went down. It is taken only if the finger also leaves the page on it.
   */
  private pressed?: Card;
  /** Touched while another card was still flying. */
  private next?: Card;
  /**
   * A step from 0 to 7 in the list of tones in celebrate().
   */
  private run = 0;
  /**
   * Not reset with a new board, so a run may go on into the next one.
   */
  private lastTriple = 0;
  /**
   * Keyed by the card object itself, so the heap has to move the same objects about and never copy
   * them.
   */
  private readonly views = new Map<Card, ThreeEliminateCardItem>();
  private readonly pool: ThreeEliminateCardItem[] = [];
  private burst!: PetalBurst;

  protected override onFirst() {
    this.setFull();
    const { parentBox, items } = this.ui;
    this.burst = new PetalBurst(this.ui, this.shown);
    // The box takes the touches for all cards, and the heap says which card is meant. So what can
    // be touched follows from isFree, not from the views.
    parentBox.on('press', this, ({ x, y }) => this.onTouchStart(x, y));
    parentBox.on('release', this, ({ x, y }) => this.onTouchEnd(x, y));
    for (const [i, [id, bringBack]] of props.entries()) this.press(items[i], () => this.useProp(id, bringBack));
    this.press('btn_back', () => this.close());
    // Ahead of time, as the bar may fill up at any moment.
    ThreeEliminateResultPanel.instance.fetch();
  }

  /**
   * Paid on each showing. Further boards come from finish() through init() and cost nothing.
   */
  override onShow() {
    // Whoever waits for it in vain has lost nothing.
    ThreeEliminateData.SP -= COST;
    fallingPetals(this.shown, this.ui.petals);
    this.refreshPropsLabel();
    this.init();
  }

  /**
   * Giving up after a loss leaves isBusy set; recover() clears it together with the cards.
   */
  protected override onHide() {
    this.burst.end();
    this.recover();
  }

  override onResize() {
    super.onResize();
    // Only the scale changes. The heap keeps the size that it was made with, so the places of its
    // cards stay valid.
    if (this.heap) this.setScaleMin();
  }

  /** A new board. */
  private init() {
    const { txtLevel, hint, banner } = this.ui;
    // Before the deal, since it empties both boxes: the old views go to the pool, from which
    // deal() takes them again.
    this.recover();
    this.heap = newHeap(this.level, WIDTH, Math.max(LOWEST, Global.SIGHT_HEIGHT - HEAD - FOOT));
    this.setScaleMin();
    txtLevel.text = Lang.getLangArg('第{1}局', [this.level + 1]);
    hint.visible = !this.level;
    banner.visible = false;
    for (const [i, card] of this.heap.cards.entries()) this.deal(card, i);
    this.checkOverlay();
    SoundManager.playSound('miniGame/deal', 0.5);
  }

  private deal(card: Card, i: number) {
    const view = this.pool.pop() ?? new ThreeEliminateCardItem();
    this.views.set(card, view);
    view.refreshCard(card.kind);
    set<Node>(view, { ...middleOf(card), scale: 0 });
    this.ui.parentBox.add(view);
    // Each card starts a little after the one below it: the 42nd waits 4 * 41 = 164. Cards can be
    // taken meanwhile, as carry() stops this tween.
    tween<Node>(this.shown, view, { scale: 1 }, 220, { delay: 4 * i, ease: 'backOut' });
  }

  private setScaleMin() {
    const { parentBox } = this.ui;
    const { width, height } = this.heap;
    // With 800 left for a board of 960 the scale is 0.83, and the 712 become about 593, which x
    // then centres. It never grows beyond 1.
    const scale = Math.min(1, (Global.SIGHT_HEIGHT - HEAD - FOOT) / height);
    set<Node>(parentBox, { width, height, scale, x: (Global.STAGE_WIGTH - width * scale) / 2 });
  }

  /**
   * Walks over the children of the boxes and not over the views map, from which celebrate() has
   * already dropped its cards. The lists are copied, since putAway() removes views from the boxes
   * on the way.
   */
  private recover() {
    const { parentBox, selectBox } = this.ui;
    this.isBusy = false;
    this.pressed = this.next = undefined;
    this.views.clear();
    // Those that were about to vanish, too.
    for (const view of [...parentBox.children, ...selectBox.children]) this.putAway(view as ThreeEliminateCardItem);
  }

  /** Nothing flies any more: whatever was touched meanwhile comes next. */
  private goOn() {
    // Read and cleared before take(), which sets isBusy anew if the card can go. If it can't, play
    // is simply open again.
    const { next } = this;
    this.isBusy = false;
    this.next = undefined;
    if (next) this.take(next);
  }

  private putAway(view: ThreeEliminateCardItem) {
    // A tween left running would go on moving the view after deal() has given it to another card.
    stopTweens(view);
    view.remove();
    this.pool.push(view);
  }

  private checkOverlay() {
    for (const card of this.heap.cards) this.views.get(card)?.setTouch(card.isFree);
  }

  private cardAt(x: number, y: number) {
    // The heap counts in units of the unscaled box, so the point on the stage is converted first.
    const place = this.ui.parentBox.fromStage(x, y);
    return cardAt(this.heap, place.x, place.y);
  }

  private onTouchStart(x: number, y: number) {
    this.pressed = this.cardAt(x, y);
    if (this.pressed) this.swell(this.pressed, 1.2);
  }

  private onTouchEnd(x: number, y: number) {
    const card = this.pressed;
    this.pressed = undefined;
    // A card tapped twice during a flight may be taken by goOn() between the second press and its
    // release. It is in the bar then and must not be swollen or taken again.
    if (!card || !this.heap.cards.includes(card)) return;
    this.swell(card, 1);
    // A finger that has slid off the card takes nothing.
    if (this.cardAt(x, y) !== card) return;
    // Only the last card touched is remembered; an earlier one is replaced.
    if (this.isBusy) this.next = card;
    else this.take(card);
  }

  private swell(card: Card, scale: number) {
    tween<Node>(this.shown, this.views.get(card)!, { scale }, 100);
  }

  take(card: Card) {
    const { heap } = this;
    // A card in the bar still has isFree set, so being free is not enough: it must also lie on the
    // board.
    if (!card.isFree || !heap.cards.includes(card) || isFull(heap)) return;
    // The heap changes before the flight, so the cards below open at once and can be touched as
    // the next ones. With 1 2 3 in the bar another 1 gets place 1, and its slot begins at x 95.
    const place = pick(heap, card);
    const view = this.views.get(card)!;
    this.isBusy = true;
    this.ui.hint.visible = false;
    this.carry(view, this.ui.selectBox);
    this.checkOverlay();
    this.refreshSelectPos(card);
    // The bar already counts this card: the pitch climbs from 1.04 for the first to 1.28 for the
    // seventh.
    SoundManager.playSound('miniGame/tile', 0.6, 1 + 0.04 * heap.bar.length);
    const to = middleOf({ x: place * CARD.width, y: 0 });
    tween<Node>(this.shown, view, { ...to, scale: 1 }, FLIGHT, { done: () => this.checkClear() });
  }

  /** Into another box, without a change of what is seen. */
  private carry(view: Node, box: Node) {
    // Goes by way of the stage, the one system both boxes share. A card at 1.2 on a board at 0.8
    // gets 0.96 in a box at scale 1, so nothing jumps.
    const from = view.parent!;
    const place = from.toStage(view.x, view.y);
    const { x, y } = box.fromStage(place.x, place.y);
    const scale = (view.scale * from.scale) / box.scale;
    // Or a swell or deal still under way would overwrite the new scale.
    stopTweens(view);
    box.add(view);
    set<Node>(view, { x, y, scale });
  }

  /** The others in the bar make room, or close up. */
  private refreshSelectPos(flying?: Card) {
    this.heap.bar.forEach((card, place) => {
      const to = middleOf({ x: place * CARD.width, y: 0 });
      // The flying card is left out, as take() gives it a longer tween of its own to the same row.
      if (card !== flying) tween<Node>(this.shown, this.views.get(card)!, to, GLIDE);
    });
  }

  /** A card has come into the bar. */
  private checkClear() {
    const { heap } = this;
    // Before isFull() is asked: a seventh card that completes three leaves four, and that is no
    // loss.
    const gone = clear(heap);
    if (gone.length) this.celebrate(gone);
    // Each kind comes in multiples of three, so when the board is empty the last triple has just
    // left the bar empty too.
    if (!heap.cards.length) this.finish();
    else if (isFull(heap)) this.lose();
    else this.goOn();
  }

  private celebrate(gone: readonly Card[]) {
    this.run = Global.now - this.lastTriple < RUN ? Math.min(this.run + 1, 7) : 0;
    this.lastTriple = Global.now;
    // The steps are semitones: the first triple sounds at 1, the second in a run at 2 ** (2 / 12)
    // = 1.12, the sixth at 2, an octave higher.
    SoundManager.playSound('miniGame/triple', 0.7, 2 ** ([0, 2, 4, 7, 9, 12, 14, 16][this.run] / 12));
    for (const card of gone) {
      const view = this.views.get(card)!;
      const { x, y } = view.parent!.toStage(view.x, view.y);
      this.burst.play(x, y);
      this.views.delete(card);
      tween<Node>(this.shown, view, { scale: 0 }, GLIDE, { done: () => this.putAway(view) });
    }
    this.refreshSelectPos();
  }

  /** Nothing moves until the player has decided. */
  private lose() {
    // Otherwise a card touched during the last flight would be taken by goOn() right after a
    // revival.
    this.next = undefined;
    ThreeEliminateResultPanel.instance.open();
  }

  private finish() {
    const { banner } = this.ui;
    // Counted before the pause, so leaving the page during it doesn't lose the step. isBusy stays
    // set until init() recovers, and no prop can be used meanwhile.
    this.level++;
    SoundManager.playUISound('victory');
    set(banner, { text: '清空', visible: true, alpha: 0 });
    tween(this.shown, banner, { alpha: 1 }, 160);
    for (let i = 0; i < 5; i++) this.burst.play(120 + 120 * i, 560 + (i % 2) * 90);
    after(this.shown, 'next', PAUSE, () => this.init());
  }

  private useProp(id: ItemId, bringBack?: (heap: Heap) => readonly Card[]) {
    if (this.isBusy) return;
    if (!ThreeEliminateData.countOf(id)) {
      Toast.show(Said.zero_prop);
      return;
    }
    // This already changes the heap. An empty list means that the bar held nothing and nothing has
    // changed, so the item is not used up.
    const back = bringBack?.(this.heap);
    if (back && !back.length) {
      Toast.show(Said.can_not_use_prop);
      return;
    }
    ThreeEliminateData.addItem(id, -1);
    this.refreshPropsLabel();
    if (back) this.returnCards(back);
    else this.shuffleCards();
  }

  /** After a loss: the first cards of the bar go back, and it goes on. */
  rebornGame() {
    ThreeEliminateData.addItem(ItemId.REVIVE, -1);
    // The bar is full here, so three cards go and four stay. isBusy is still set from the loss
    // until returnCards() goes on.
    this.returnCards(stack(this.heap));
  }

  /**
   * The heap has put the cards back already; here the views follow. carry() adds them last to the
   * box, as putBack() adds the cards last to the heap.
   */
  private returnCards(cards: readonly Card[]) {
    const { parentBox } = this.ui;
    this.isBusy = true;
    for (const card of cards) {
      const view = this.views.get(card)!;
      this.carry(view, parentBox);
      tween<Node>(this.shown, view, { ...middleOf(card), scale: 1 }, RETURN);
    }
    this.refreshSelectPos();
    SoundManager.playSound('miniGame/tile', 0.6, 0.8);
    // Cards that are covered again change only when those above them have landed, and before a
    // waiting card is taken.
    after(this.shown, 'returned', RETURN, () => {
      this.checkOverlay();
      this.goOn();
    });
  }

  private shuffleCards() {
    // Only the kinds change hands. Places and cover stay as they are, so checkOverlay() isn't
    // needed, and the bar is left alone.
    shuffle(this.heap);
    this.isBusy = true;
    SoundManager.playSound('miniGame/deal', 0.5);
    const turn = (scale: number) => {
      for (const card of this.heap.cards) tween<Node>(this.shown, this.views.get(card)!, { scale }, TURN);
    };
    turn(0);
    // The new faces are put on at scale 0, where nobody sees the change.
    after(this.shown, 'turned', TURN, () => {
      for (const card of this.heap.cards) this.views.get(card)!.refreshCard(card.kind);
      turn(1);
    });
    after(this.shown, 'returned', 2 * TURN, () => this.goOn());
  }

  private refreshPropsLabel() {
    const { items } = this.ui;
    const held = ThreeEliminateData.ItemList;
    props.forEach(([id], i) => {
      // An item that isn't held has no entry here: its icon and name stay empty and its count is
      // ×0.
      const item = held.find(({ ID }) => ID === id);
      items[i].icon.skin = item ? itemSkin(item) : '';
      items[i].txtName.text = item?.name ?? '';
      items[i].num.text = `×${item?.num ?? 0}`;
    });
  }
}
