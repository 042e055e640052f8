/*
 * Plays a draw of heroes as cards that are dealt face down and turned by tapping. open() resets
 * the cards, turn() draws a hero for one of them, and light() then lights his stars in turn. From
 * four stars on, holdBreath() takes over, and triumph() follows for a fifth. Either way the card
 * ends in tell(), which counts secrets down and shows the award node at zero. The heroes gather in
 * drawn for the caller to read, and neither money nor bag is touched here.
 */
import { SoundManager } from '../../../../base/SoundManager';
import type { Image } from '../../../../engine/Image';
import type { Node } from '../../../../engine/Node';
import type { Owner } from '../../../../engine/owner';
import type { Label } from '../../../../engine/text/Label';
import { after } from '../../../../engine/timers';
import { tween } from '../../../../engine/tweens';
import { burst } from '../../../../gamekit/growth/celebrate';
import { turnForever } from '../../../../uikit/motion';
import { set } from '../../../../uikit/panel';
import type { CampSign } from '../../../../uikit/rewards';
import { cardOf, placeStars, showBadge, starX } from '../heroViews';
import { FOLDER, type HangUpHero } from '../tables';
import { getHero } from './draws';

/**
 * Cards start one after another: the tenth waits 45 * 9 = 405 after the first.
 */
const DEAL = 45;
const FLIP = 130;
const STAR = 130;
/** Nobody knows yet whether a fifth one comes. */
const SUSPENSE = 620;
const FALL = 240;
const STAR_STEP = 28;
const GREAT = 5;

const groundOf = (stars: number) => `${FOLDER}/common/img_card_bg${stars}.png`;

interface HeroCard extends Node {
  shine: Image;
  cardNull: Image;
  cardBox: Node;
  cardBg: Image;
  heroIcon: Image;
  eleIcon: CampSign;
  heroName: Label;
  /**
   * Needs GREAT entries, since holdBreath() takes the one at index 4.
   */
  starList: readonly Image[];
}

interface Stage extends Node {
  rays: Node;
  drawHint: Node;
}

/** Cards that lie face down until the player turns them, one by one. */
export class DrawBox {
  static readonly res = [`${FOLDER}/hero`, `${FOLDER}/common`];

  drawn: HangUpHero[] = [];
  /**
   * Cards whose show has not ended yet, rather than cards still face down: it falls in tell(), not
   * in turn().
   */
  private secrets = 0;

  constructor(
    private readonly ui: Stage,
    private readonly box: Node,
    private readonly cards: readonly HeroCard[],
    /** Closes it, once there is no secret left. */
    private readonly award: Node,
    private readonly owner: Owner,
  ) {
    for (const [i, card] of cards.entries()) card.on('tap', this, () => this.turn(card, i));
    box.visible = false;
  }

  open() {
    const { ui, box, cards, award, owner } = this;
    // A fresh array rather than an emptied one, so whoever still holds the last draw keeps it
    // whole.
    this.drawn = [];
    this.secrets = cards.length;
    box.visible = ui.drawHint.visible = true;
    award.visible = false;
    ui.rays.alpha = 0;
    turnForever(owner, ui.rays);
    SoundManager.playUISound('page');
    cards.forEach((card, i) => {
      card.cardNull.visible = true;
      card.cardBox.visible = card.shine.visible = false;
      // Undoes what the last deal left on the card, such as zOrder 1 and swell 1.08 after a great
      // hero.
      set<Node>(card, { scaleX: 1, zOrder: 0, rotation: 0, swell: 0 });
      tween<Node>(owner, card, { swell: 1 }, 240, { delay: DEAL * i, ease: 'backOut' });
    });
  }

  close() {
    this.box.visible = false;
  }

  private turn(card: HeroCard, i: number) {
    // The visible back doubles as the sign that a card is unturned, so a second tap draws no
    // second hero. secrets is 0 until the first open().
    if (!card.cardNull.visible || this.secrets === 0) return;
    const hero = getHero();
    // Pushed on the tap, so drawn follows the order of turning, not that of the cards.
    this.drawn.push(hero);
    this.ui.drawHint.visible = card.cardNull.visible = false;
    this.fill(card, hero);
    SoundManager.playUISound('page', 0.6);
    // The face is filled already, so just the second half of a flip is played, from the edge to
    // full width.
    set<Node>(card, { scaleX: 0 });
    tween<Node>(this.owner, card, { scaleX: 1 }, FLIP, {
      ease: 'backOut',
      done: () => this.light(card, i, hero.star, 0),
    });
  }

  private fill(card: HeroCard, hero: HangUpHero) {
    const { cardBox, cardBg, heroIcon, eleIcon, heroName, starList } = card;
    cardBox.visible = true;
    // The best look like the second best at first.
    const seen = Math.min(hero.star, GREAT - 1);
    cardBg.skin = groundOf(seen);
    heroIcon.skin = cardOf(hero);
    showBadge(eleIcon, hero);
    heroName.text = hero.name;
    // Five stars are laid out as four here. holdBreath() moves them apart when the last one falls.
    placeStars(starList, seen, card.width / 2, STAR_STEP);
    for (const star of starList) star.swell = 0;
  }

  /** One star after another, each higher than the last. */
  private light(card: HeroCard, i: number, count: number, lit: number) {
    // Must come before the next check: a hero of four stars has lit === count here as well, and
    // would otherwise skip the suspense and give away that no fifth star comes.
    if (lit === GREAT - 1) {
      this.holdBreath(card, i, count === GREAT);
      return;
    }
    if (lit === count) {
      this.tell();
      return;
    }
    const next = () => this.light(card, i, count, lit + 1);
    // Semitones turned into a frequency ratio: the fourth star gets 2 ** (7 / 12), about 1.5. lit
    // is at most 3 here, so four entries are enough.
    SoundManager.playUISound('tip', 0.4, 2 ** ([0, 2, 4, 7][lit] / 12));
    tween<Node>(this.owner, card.starList[lit], { swell: 1 }, STAR, { ease: 'backOut', done: next });
  }

  /** With four stars a card trembles. Then a fifth one falls into its place, or none. */
  private holdBreath(card: HeroCard, i: number, isGreat: boolean) {
    const { owner, ui } = this;
    const { starList } = card;
    const star = starList[GREAT - 1];
    card.zOrder = 1;
    tween<Node>(owner, card, { swell: 1.16 }, SUSPENSE, { ease: 'quadOut' });
    // 2 * Math.floor(620 / 90) is 12, an even count that grows with SUSPENSE.
    tween<Node>(owner, card, { rotation: 2.4 }, 45, { times: 2 * Math.floor(SUSPENSE / 90), back: true });
    tween<Node>(owner, ui.rays, { alpha: 0.35 }, SUSPENSE);
    // The index in the key keeps the timers apart when several cards are in suspense at once.
    after(owner, `fifth${i}`, SUSPENSE, () => {
      if (!isGreat) {
        tween<Node>(owner, ui.rays, { alpha: 0 }, FALL);
        tween<Node>(owner, card, { swell: 1, rotation: 0 }, FALL, { done: () => this.tell() });
        return;
      }
      starList.forEach((other, k) => {
        tween<Node>(owner, other, { x: starX(k, GREAT, card.width / 2, STAR_STEP) }, FALL);
      });
      set<Node>(star, { visible: true, swell: 9 });
      tween<Node>(owner, star, { swell: 1 }, FALL, { ease: 'quadIn', done: () => this.triumph(card) });
    });
  }

  private triumph(card: HeroCard) {
    const { owner, ui } = this;
    SoundManager.playUISound('breakout');
    // fill() gave the ground of four stars, so the true one appears only with the fifth star.
    card.cardBg.skin = groundOf(GREAT);
    burst(card, { isGolden: true, scale: 0.9 });
    set<Node>(card, { rotation: 0, swell: 1.34 });
    tween<Node>(owner, card, { swell: 1.08 }, 700, { ease: 'backOut', done: () => this.tell() });
    ui.rays.alpha = 1;
    tween<Node>(owner, ui.rays, { alpha: 0.3 }, 1400);
    set<Node>(card.shine, { visible: true, alpha: 1, scale: 0.6 });
    tween<Node>(owner, card.shine, { scale: 1.25 }, 420, { ease: 'quadOut' });
  }

  private tell() {
    // Of ten cards, the first nine calls leave here and the tenth reaches 0.
    if (--this.secrets) return;
    this.award.visible = true;
    SoundManager.playUISound('get');
  }
}
