/*
 * Runs a sliding-block board from its layout to the way out. startGame builds the items from the
 * stored progress; a press on an item starts a Drag, which asks checkItemMove about each way, and
 * the release settles the item and then ends the game or carries the lesson on. Items, drag and
 * the named timers belong to one board, so clearItem has to drop them together before the next one
 * is laid.
 */
import { SoundManager } from '../../../base/SoundManager';
import { after, every, stop } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, only, set } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { between, storedNumber } from '../stored';
import { BOARD, checkItemMove, Drag, lessons, steps, type Way } from './board';
import { CommonHelpHrdPanel } from './CommonHelpHrdPanel';
import { HRDGamePanelScene } from './HRDGamePanel.scene';
import { HRDHeroItem } from './HRDHeroItem';
import { HRDResultPanel } from './HRDResultPanel';
import { HrdConfig, HrdPieceType, isSolved, pieceOf } from './HrdConfig';

const { HERO_ITEM_WIDTH: CELL, CONFIG_LIST } = HrdConfig;
const HAND = 10200;
const GLIDE = 1000;
const PAUSE = 200;
/** The boss goes out through the gate. */
const LEAVING = 700;

/** The last board that was solved. */
const solved = storedNumber('hrdLevel', between(0, CONFIG_LIST.length));
const guided = storedNumber('hrdGameGuide', between(0, 1));

/** A board of blocks, which the player slides until the largest one is out. */
export class HRDGamePanel extends BasePanel<typeof HRDGamePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HRDGamePanelScene;
  override res = ['hrdGame'];
  private level = 1;
  private items: HRDHeroItem[] = [];
  /**
   * Set from press to release; without it, drag and release events do nothing.
   */
  private drag?: Drag;
  /** How much of the lesson is done. */
  private step: number = lessons.length;
  private seconds = 0;

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    // While the first board is played.
    HRDResultPanel.instance.fetch();
    this.press('btnReset', () => this.startGame());
    this.press('btnHelp', () => CommonHelpHrdPanel.instance.open());
  }

  override onShow() {
    this.startGame();
  }

  protected override onHide() {
    this.clearItem();
  }

  get pieces() {
    return this.items.map(({ piece }) => piece);
  }

  /** The board after the last one that was solved. */
  startGame() {
    // Goes first, because a 'result' timer still waiting from the old board would open the result
    // over the new one.
    this.clearItem();
    const { labName, boxContent } = this.ui;
    // A step equal to lessons.length means that there is no lesson: lessons[step] is then
    // undefined, and moves are not tied to one.
    this.step = solved.value || guided.value ? lessons.length : 0;
    // With ten boards, 3 solved gives level 4, and 10 solved gives 10 % 10 + 1 = 1, the first
    // again.
    this.level = (solved.value % CONFIG_LIST.length) + 1;
    labName.text = Lang.getLangArg('第{1}关', [this.level]);
    this.items = CONFIG_LIST[this.level - 1].siteModel.map((text) => this.lay(new HRDHeroItem(pieceOf(text))));
    // gameOver has locked it.
    boxContent.locked = false;
    this.seconds = 0;
    this.showTime();
    every(this.shown, 'time', 1000, () => {
      this.seconds++;
      this.showTime();
    });
    this.showGuideEffect();
  }

  private showTime() {
    this.ui.labCountdown.text = Lang.getLang('已用时间：') + toClockHMS(this.seconds);
  }

  private clearItem() {
    for (const name of ['time', 'guide', 'result']) stop(this.shown, name);
    this.drag = undefined;
    for (const item of this.items) item.destroy();
    this.items = [];
  }

  private lay(item: HRDHeroItem) {
    const { piece } = item;
    // Looks up the pieces and the lesson at each call, so it follows a lesson that moves on after
    // the item was laid.
    const canMove = (way: Way) => checkItemMove(this.pieces, piece, way, lessons[this.step]);
    item.on('press', this, ({ x, y }) => {
      this.drag = new Drag(piece, canMove, x, y);
    });
    item.on('drag', this, ({ x, y }) => {
      if (!this.drag) return;
      this.drag.to(x, y);
      item.follow(this.drag.shift);
    });
    item.on('release', this, () => this.drop(item));
    return this.ui.boxContent.add(item);
  }

  private drop(item: HRDHeroItem) {
    const { drag } = this;
    if (!drag) return;
    this.drag = undefined;
    drag.end();
    item.settle();
    // A mere tap makes no sound and doesn't count as a step of the lesson.
    if (!drag.isMoved) return;
    SoundManager.playSound('miniGame/block', 0.5);
    if (item.piece.type === HrdPieceType.BOSS && isSolved(item.piece)) this.gameOver(item);
    else if (this.step < lessons.length) {
      this.step++;
      this.showGuideEffect();
    }
  }

  /** A hand goes from the piece to where it belongs, again and again. */
  private showGuideEffect() {
    const { hand } = this.ui;
    const lesson = lessons[this.step];
    stop(this.shown, 'guide');
    stopTweens(hand);
    keepMagic(hand, 0, 0, lesson ? HAND : 0);
    if (!lesson) return;
    const [col, row, way] = lesson;
    const [x, y] = steps[way];
    // The middle of the cell: with cells of 150, column 1 lies 225 to the right of BOARD.x.
    const from = { x: BOARD.x + (col + 0.5) * CELL, y: BOARD.y + (row + 0.5) * CELL };
    set(hand, from);
    tween(this.shown, hand, { x: from.x + x * CELL, y: from.y + y * CELL }, GLIDE, {
      done: () => after(this.shown, 'guide', PAUSE, () => this.showGuideEffect()),
    });
  }

  private gameOver(boss: HRDHeroItem) {
    // Stored before the result opens, since its button calls startGame, which reads this value to
    // choose the board. After a full round, solving the first board sets it back to 1.
    solved.value = this.level;
    if (this.level === 1) guided.value = 1;
    this.step = lessons.length;
    this.showGuideEffect();
    stop(this.shown, 'time');
    this.ui.boxContent.locked = true;
    // Two cells are the boss's whole height, so it slides fully out of the grid from its last
    // rows.
    tween(this.shown, boss, { y: boss.y + 2 * CELL, alpha: 0 }, LEAVING, { ease: 'quadIn', delay: 100 });
    after(this.shown, 'result', LEAVING, () => HRDResultPanel.instance.show(this.level === CONFIG_LIST.length));
  }
}
