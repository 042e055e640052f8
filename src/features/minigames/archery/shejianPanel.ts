/*
 * Runs a series of ten arrows on the range. A press draws the bow and starts the clock and the
 * tremor, a drag moves cross and bow, and a release freezes the target, sends the arrow off and
 * hands aim, time and direction to the result panel. That panel counts the shot in server_data,
 * and when it closes it changes the wind and calls refreshView and takeUpBow here. The series is
 * one shared object that the other panels read and change in place.
 */
import { SoundManager } from '../../../base/SoundManager';
import { clock } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import { every, stop } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import { BasePanel, Global, Lang, only, set } from '../../../uikit/panel';
import { eachStep } from '../eachStep';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { shejianPanelScene } from './shejianPanel.scene';
import { shejianRankDialog } from './shejianRankDialog';
import { shejianresultPanel } from './shejianresultPanel';
import { newSeries, type Series, Wind } from './shooting';

/**
 * Both are the resting places from the scene, and every drag is reckoned from them.
 */
const CROSS = { x: 360, y: 560 };
const HAND = { x: 216, y: 34 };
/** How far the hand can reach. */
const REACH = { left: 58, right: 361, top: -130, bottom: 180 };
/** The target stands here, or goes to and fro between the other two. */
const STANDS = 277;
const [FROM, TO] = [213, 347];
const WALK = 3000;
const DRAW = 100;
const FLIGHT = 260;
/** How far the hand trembles, and how often. */
const TREMOR = { range: 4, each: 130 };

const winds = {
  [Wind.NONE]: ['wufeng', '风和日丽'],
  [Wind.EAST]: ['dongfeng', '东风 {1}级'],
  [Wind.WEST]: ['xifeng', '西风 {1}级'],
} as const;

/**
 * Whole tenths, so that the times of a series add up without fractions.
 */
const tenths = () => Math.floor(clock.time / 100);

/** The range: press anywhere, aim from there, and let go. */
export class shejianPanel extends BasePanel<typeof shejianPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = shejianPanelScene;
  override res = ['shejian'];
  readonly server_data: Series = newSeries();
  /** Where the finger went down and when, as long as it is there. */
  private arrow_press?: { x: number; y: number; time: number };
  /** The target moves to the right. */
  private bazi_direction = true;

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    const { move } = this.ui;
    this.press('btnRank', () => shejianRankDialog.instance.open());
    this.press('btnReturn', () => this.leave());
    move.on('press', this, ({ x, y }) => this.onPress(x, y));
    move.on('drag', this, ({ x, y }) => this.onDrag(x, y));
    move.on('release', this, () => this.onRelease());
  }

  override onShow() {
    this.begin();
    eachStep(this.shown, 'leaves', () => this.drift());
  }

  protected override onHide() {
    this.arrow_press = undefined;
  }

  /** Ten new arrows. */
  begin() {
    // Filled anew, not replaced: the other panels reach the series through this one object.
    Object.assign(this.server_data, newSeries());
    this.arrow_press = undefined;
    stop(this.shown, 'tremor');
    this.takeUpBow();
    this.refreshView();
  }

  /** The next arrow lies on the string. */
  takeUpBow() {
    const { player, playerArrow, playerDrawn, arrow, flying } = this.ui;
    // A bow let go within the first 100 ms may still be shrinking the cross, which would undo the
    // scale set next.
    for (const node of [player, arrow]) stopTweens(node);
    set<Node>(arrow, { ...CROSS, scale: 1, visible: true });
    set<Node>(player, HAND);
    // This is also the sign that a shot may begin: onPress refuses while the resting bow is
    // hidden.
    playerArrow.visible = true;
    playerDrawn.visible = flying.visible = false;
  }

  refreshView() {
    const { countText, totalScoreText, totalTimeText, fengIcon, fengText, bazi, hint } = this.ui;
    const { score, use, have, useTime, isFeng, fengLv, isMove } = this.server_data;
    hint.visible = !use;
    countText.text = `${have - use}/${have}`;
    totalScoreText.text = Lang.getLangArg('{1}环', [score]);
    totalTimeText.text = Lang.getLangArg('{1}秒', [useTime / 10]);
    const [icon, text] = winds[isFeng];
    fengIcon.skin = `shejian/${icon}.png`;
    // A level of 25 reads as 2.5. The text for still air has no gap to fill.
    fengText.text = Lang.getLangArg(text, [fengLv / 10]);
    // Without this a second walk would pull at the target beside the first one, and a target that
    // should stand would go on.
    stopTweens(bazi);
    if (isMove) this.walk(true);
    else bazi.x = STANDS;
  }

  private walk(isRightward: boolean) {
    const { bazi } = this.ui;
    this.bazi_direction = isRightward;
    bazi.x = isRightward ? FROM : TO;
    // Each way starts the next one in the other direction, until stopTweens cuts the chain.
    const done = () => this.walk(!isRightward);
    tween<Node>(this.shown, bazi, { x: isRightward ? TO : FROM }, WALK, { done });
  }

  private leave() {
    // Before the login nothing would be left.
    if (!SmallGameLauncher.enterFromXYX(true)) this.close();
  }

  private onPress(x: number, y: number) {
    const { use, have } = this.server_data;
    const { arrow, playerArrow, playerDrawn } = this.ui;
    // Refused are a second press during a shot, a press while an arrow flies or its result is
    // shown, and one after the last arrow, when takeUpBow has already made the bow visible again.
    if (this.arrow_press || !playerArrow.visible || use >= have) return;
    this.arrow_press = { x, y, time: tenths() };
    // It is there by the time that he lets go.
    shejianresultPanel.instance.fetch();
    playerArrow.visible = false;
    playerDrawn.visible = true;
    tween<Node>(this.shown, arrow, { scale: 0.8 }, DRAW);
    every(this.shown, 'tremor', TREMOR.each, () => this.tremble());
  }

  /** Nobody's hand is quite still. */
  private tremble() {
    const { arrow, player } = this.ui;
    const [x, y] = [clock.random(), clock.random()].map((chance) => (chance - 0.5) * TREMOR.range);
    // The steps add up while the finger rests. The next drag sets both places afresh from the
    // finger and so wipes them out.
    for (const node of [arrow, player]) set<Node>(node, { x: node.x + x, y: node.y + y });
  }

  private onDrag(x: number, y: number) {
    const { arrow_press: start } = this;
    if (!start) return;
    const [dx, dy] = [x - start.x, y - start.y];
    const { arrow, player } = this.ui;
    // The cross follows the finger without a limit, while the bow stops at its reach: 200 to the
    // right brings the cross to 560, but the bow only to 361 instead of 416.
    set<Node>(arrow, { x: CROSS.x + dx, y: CROSS.y + dy });
    player.x = Math.max(REACH.left, Math.min(REACH.right, HAND.x + dx));
    player.y = Math.max(REACH.top, Math.min(REACH.bottom, HAND.y + dy));
  }

  private onRelease() {
    const { arrow_press: start } = this;
    if (!start) return;
    // Forgotten at once, so that a later drag cannot move the cross that the arrow is flying to.
    this.arrow_press = undefined;
    stop(this.shown, 'tremor');
    const { arrow, bazi, player, playerDrawn, flying } = this.ui;
    // The target has to stand before the aim is taken, and it stays so during the flight. How far
    // it would have moved on is added by the rules, from the direction kept in bazi_direction.
    stopTweens(bazi);
    const aim = { x: arrow.x - bazi.x, y: arrow.y - bazi.y };
    const time = tenths() - start.time;
    playerDrawn.visible = false;
    SoundManager.playSound('miniGame/bowstring', 0.6);
    set<Node>(flying, { x: player.x + 144, y: player.y + 640, scale: 1, visible: true });
    tween<Node>(this.shown, flying, { x: arrow.x, y: arrow.y, scale: 0.12 }, FLIGHT, {
      ease: 'quadOut',
      done: () => {
        flying.visible = arrow.visible = false;
        // Only now is the shot counted, so the counters do not change while the arrow is in the
        // air.
        shejianresultPanel.instance.show(aim, time, this.bazi_direction);
      },
    });
  }

  /** Leaves fall with the wind. */
  private drift() {
    const { isFeng, fengLv } = this.server_data;
    const way = isFeng === Wind.EAST ? -1 : 1;
    // An east wind of 30 gives -7 a step, to the left, the same side to which it carries an arrow.
    const speed = isFeng ? way * (1 + fengLv / 5) : 0.2;
    const { leaves } = this.ui;
    for (let i = 0; i < leaves.length; i++) {
      const leaf = leaves[i];
      leaf.x += speed * leaf.scaleX;
      leaf.y += 0.9 * leaf.scaleX;
      leaf.rotation += speed;
      // A leaf comes back 30 beyond the edge and is sent over only at 40, so the next line does
      // not throw it straight back.
      if (leaf.x < -40) leaf.x = Global.STAGE_WIGTH + 30;
      if (leaf.x > Global.STAGE_WIGTH + 40) leaf.x = -30;
      if (leaf.y > 1200) leaf.y = 180;
    }
  }
}
