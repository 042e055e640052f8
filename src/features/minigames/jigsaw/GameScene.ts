/*
 * Plays one level: the pieces of a picture are dragged to their places before the clock runs out.
 * `begin` lays the pieces and starts the timer named 'time', and that timer is also the state of
 * the round, since dragging, dropping and buying time do nothing unless it runs. A round ends in
 * `win` or in `countTime`, and both stop the timer before they show a board. Level, coins and
 * progress live in the shared purse.
 */
import { SoundManager } from '../../../base/SoundManager';
import { Line, Polygon } from '../../../engine/controls/shapes';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { every, isRunning, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { BasePanel, Lang, only, set, Toast } from '../../../uikit/panel';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { showVerdict } from '../showVerdict';
import { GameSceneScene } from './GameScene.scene';
import { JigsawPaths } from './JigsawPaths';
import { chosen, coins, LEVELS, unlocked } from './purse';
import { edgeOf, FRAME, isInPlace, levels, MAP, piecesOf } from './puzzle';

/**
 * Indexed by level - 1; the list of pictures to load takes its length from here too.
 */
const titles = ['第一关', '第二关', '第三关', '第四关'] as const;
const pictures = ['Game/bg.jpg', ...titles.map((_, i) => `Game/cha${i + 1}.jpg`)];
/**
 * This, the price and the extra seconds are also written out as texts in the layout.
 */
const REWARD = 50;
const PRICE = 300;
const EXTRA = 10;
/** After this one the player has seen enough, and goes on into the city. */
const LAST_BEFORE_CITY = 3;
/**
 * Milliseconds in which a piece slides the last bit into its place.
 */
const SETTLE = 90;

/**
 * A piece on the field, and the position its node has when it fits.
 */
interface Piece {
  node: Node;
  target: { x: number; y: number };
}

/** A picture in pieces, and a clock. */
export class GameScene extends BasePanel<typeof GameSceneScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GameSceneScene;
  pieces: Piece[] = [];
  private left = 0;

  protected override onInit() {
    this.res = [JigsawPaths.skin('Game'), ...pictures.map((name) => JigsawPaths.skin(name))];
  }

  protected override onFirst() {
    this.setFull();
    const { bg, coin, price, gain } = this.ui;
    bg.skin = JigsawPaths.skin('Game/bg.jpg');
    for (const image of [coin, price, gain]) image.skin = JigsawPaths.skin('Game/coin.png');
    this.press('addTimeBtn', () => this.addTime());
    this.press('nextBtn', () => this.goOn());
    this.press('againBtn', () => this.begin());
    // The choice of levels lies below.
    for (const name of ['returnBtn', 'win_homeBtn', 'fail_homeBtn'] as const) this.press(name, () => this.close());
  }

  override onShow() {
    this.begin();
  }

  protected override onHide() {
    this.clear();
  }

  private clear() {
    for (const { node } of this.pieces) node.destroy();
    this.pieces = [];
  }

  /** The chosen level, with all of its time and its pieces where they lie at first. */
  private begin() {
    const { titleText, frame, winPop, failPop } = this.ui;
    const level = chosen.value;
    // The next level and another try begin without the page being hidden, so the old pieces must
    // go here as well.
    this.clear();
    winPop.visible = failPop.visible = false;
    titleText.text = titles[level - 1];
    frame.skin = JigsawPaths.skin(`Game/cha${level}.jpg`);
    this.pieces = piecesOf(levels[level - 1]).map((piece) => this.lay(piece, frame.skin));
    this.left = this.total;
    this.showTime();
    this.showCoins();
    every(this.shown, 'time', 1000, () => this.countTime());
  }

  private get total() {
    return levels[chosen.value - 1].seconds;
  }

  /**
   * Each piece carries the whole picture, cut by a mask to the outline of its cell. The rim is
   * added outside the masked part, so the mask doesn't cut its thickness.
   */
  private lay({ cell, target, start }: ReturnType<typeof piecesOf>[number], skin: string): Piece {
    const node = new Node();
    const edge = edgeOf(cell);
    const part = node.add(new Node());
    part.add(set(new Image(), { skin }));
    part.mask = part.add(set(new Polygon(), { points: edge }));
    const rim = node.add(set(new Line(), { thickness: 4, fill: '#2b1d1a' }));
    for (let i = 0; i < edge.length; i += 2) rim.addPoint(edge[i], edge[i + 1]);
    // With this pivot a node at its target has the picture's corner at target - (target - FRAME) =
    // FRAME, so all pieces in place make up one whole picture.
    set<Node>(node, { ...start, pivotX: target.x - FRAME.x, pivotY: target.y - FRAME.y });
    node.hitArea = cell;
    const piece = { node, target };
    /** From the piece's place to the finger, and to the middle of what can be seen of it. */
    let grip = { x: 0, y: 0 };
    // From the node's position to the middle of its cell, which is what must stay on the field. If
    // it is -40 down and the finger asks for y 20, the middle would be at -20; it is held at 0,
    // and the node stays at y 40.
    const middle = { x: cell.x + cell.width / 2 - node.pivotX, y: cell.y + cell.height / 2 - node.pivotY };
    node.on('press', this, ({ x, y }) => {
      grip = { x: x - node.x, y: y - node.y };
      // Adding it again puts it above the other pieces.
      this.ui.map.add(node);
    });
    node.on('drag', this, ({ x, y }) => {
      if (!this.isRunning) return;
      // Nobody loses a piece beyond the edge.
      node.x = Math.max(0, Math.min(MAP.width, x - grip.x + middle.x)) - middle.x;
      node.y = Math.max(0, Math.min(MAP.height, y - grip.y + middle.y)) - middle.y;
    });
    node.on('release', this, () => this.drop(piece));
    this.ui.map.add(node);
    return piece;
  }

  private get isRunning() {
    return isRunning(this.shown, 'time');
  }

  private drop({ node, target }: Piece) {
    if (!this.isRunning) return;
    const isThere = isInPlace(node, target);
    SoundManager.playSound('miniGame/block', 0.4, isThere ? 1.5 : 1);
    if (!isThere) return;
    // Checked before the slide, which is enough because a piece near its target counts as in
    // place. All are asked every time, since a placed piece can be dragged away again.
    if (this.pieces.every((piece) => isInPlace(piece.node, piece.target))) this.win();
    tween<Node>(this.shown, node, target, SETTLE, { ease: 'quadOut' });
  }

  private countTime() {
    this.left--;
    this.showTime();
    // The test for exactly zero needs whole seconds, in a level's time as well as in what is
    // bought.
    if (this.left) return;
    stop(this.shown, 'time');
    this.ui.failPop.visible = true;
    showVerdict(this.ui.lost, false);
  }

  private showTime() {
    const { timeBar, timeText } = this.ui;
    timeBar.value = this.left / this.total;
    timeText.text = this.left;
  }

  private showCoins() {
    this.ui.txtCoins.text = coins.value;
  }

  private addTime() {
    if (!this.isRunning) return;
    // With no second missing nothing is sold, so a second press right after a refill costs
    // nothing.
    if (this.left === this.total) {
      Toast.show('时间还是满的');
      return;
    }
    if (coins.value < PRICE) {
      Toast.show(Lang.getLangArg('金币不足，每拼好一幅画可得{1}金币', [REWARD]));
      return;
    }
    coins.value -= PRICE;
    // Time never exceeds that of the level: with 25 of 30 seconds left, the full price brings 5.
    this.left = Math.min(this.total, this.left + EXTRA);
    this.showCoins();
    this.showTime();
  }

  private win() {
    const { winPop, won, nextBtn } = this.ui;
    const level = chosen.value;
    // Comes first, so that no later drop can win, and pay, a second time.
    stop(this.shown, 'time');
    // Only a victory in the newest level opens another. The reward below is paid for older levels
    // too.
    if (level === unlocked.value && level < LEVELS) unlocked.value++;
    coins.value += REWARD;
    this.showCoins();
    nextBtn.label = level < LAST_BEFORE_CITY ? '下一关' : '进入三国战场';
    winPop.visible = true;
    showVerdict(won, true);
  }

  /**
   * After levels 1 and 2 the next one begins on this page; from level 3 on the way leads to the
   * city, and if that call reports no success, back to the choice.
   */
  private goOn() {
    if (chosen.value < LAST_BEFORE_CITY) {
      chosen.value++;
      this.begin();
      return;
    }
    if (!SmallGameLauncher.enterFromXYX(true)) this.close();
  }
}
