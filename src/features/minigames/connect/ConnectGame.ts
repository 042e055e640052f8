/*
 * Runs a round of the line-drawing game from layout to verdict. Showing the panel lays out a level
 * with its area locked; starting unlocks it and runs the clock. Press, drag and release then draw
 * one line per hero, and the third finished line sends them walking until two collide or everybody
 * is home. A slot from 0 to 2 ties together hero, home, line and layout point. The timers 'time',
 * 'walk' and 'result' hang on the shown panel by name, and a new layout stops them before anything
 * else is reset.
 */
import { SoundManager } from '../../../base/SoundManager';
import { clock } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import { after, every, stop } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import { BasePanel, Lang, only, set } from '../../../uikit/panel';
import { eachStep } from '../eachStep';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { showVerdict } from '../showVerdict';
import { between, storedNumber } from '../stored';
import { WayOut } from '../WayOut';
import { ConnectGameScene } from './ConnectGame.scene';
import { layouts } from './layouts';
import { draw, isHome, type Point, setOut, touched, type Walker, walk } from './paths';
import { people } from './people';

const FOLDER = 'MiniGame/connectGame';
const file = (name: string) => `${FOLDER}/${name}`;
/**
 * Milliseconds that the walkers advance with each step.
 */
const STEP = 1000 / 60;
/** So long the player sees how it has ended before he is told. */
const LINGER = 700;
/**
 * After the last layout is won no button is shown, and the panel leaves by itself after this time.
 */
const LAST_JOY = 1800;
/** From the fourth level on, whoever wants to go can. */
const LOCKED_LEVELS = 3;

/**
 * The number of the last level won, 0 before the first; the level to play is one more.
 */
const passed = storedNumber('Level', between(0, Number.MAX_SAFE_INTEGER));
/**
 * Becomes 1 at the first start, after which the help no longer opens.
 */
const tips = storedNumber('Tips', between(0, 1));

/**
 * 5 becomes 05; a number with more than two digits is not cut.
 */
const two = (value: number) => String(value).padStart(2, '0');

/** A line for each hero leads him home. They all set out at once, and must not meet. */
export class ConnectGame extends BasePanel<typeof ConnectGameScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ConnectGameScene;
  override res = [
    `${FOLDER}/gameUI`,
    `${FOLDER}/homeCity`,
    `${FOLDER}/roleHead`,
    // Who comes is not known before.
    ...people.flatMap((_, i) => [`roleHead/role_${i + 1}.png`, `homeCity/home_${i + 1}.png`]).map(file),
    ...layouts.map((_, i) => file(`bg/bg_${i + 1}.jpg`)),
  ];
  layout = layouts[0];
  /**
   * The points by slot. An empty list means that this hero still needs a line.
   */
  private lines: Point[][] = [];
  /** Whose line is being drawn; -1 is nobody's. */
  private chosen = -1;
  private seconds = 0;

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    const { ctrArea } = this.ui;
    this.press('startBtn', () => this.start());
    // Restart, next and continue can share one call: a win has already raised the stored level,
    // and a loss has left it as it was.
    this.press('restartBtn', () => this.again(true));
    this.press('btn_next', () => this.again(true));
    this.press('btn_continue', () => this.again(true));
    this.press('btn_back', () => this.again(false));
    this.press('btn_back1', () => this.again(false));
    this.press('closeTip', () => set(this.ui.TipBox, { visible: false }));
    ctrArea.on('press', this, (finger) => this.onPress(this.placeOf(finger)));
    ctrArea.on('drag', this, (finger) => this.onDrag(this.placeOf(finger)));
    ctrArea.on('release', this, (finger) => this.onRelease(this.placeOf(finger)));
  }

  override onShow() {
    set(this.ui.TipBox, { visible: false });
    this.layOut();
  }

  private again(isStarted: boolean) {
    this.layOut();
    if (isStarted) this.start();
  }

  /** The level after the last one that was passed, with others who live there. */
  private layOut() {
    const { ui } = this;
    const level = passed.value + 1;
    // A restart can come while the heroes walk or a verdict is pending; without this the old round
    // would go on in the new one.
    for (const name of ['time', 'walk', 'result']) stop(this.shown, name);
    // Levels count from 1 and layouts from 0, so level 2 takes layouts[1]. Beyond the last layout
    // a random one is used, while the level shown goes on rising.
    const place = level <= layouts.length ? level - 1 : Math.floor(clock.random() * layouts.length);
    this.layout = layouts[place];
    this.lines = [[], [], []];
    this.chosen = -1;
    this.seconds = 0;
    this.showTime();
    ui.currLevel.label = Lang.getLangArg('第{1}关', [level]);
    ui.currBg.skin = `${FOLDER}/bg/bg_${place + 1}.jpg`;
    ui.ctrArea.locked = true;
    ui.startBtn.visible = true;
    ui.restartBtn.visible = ui.result.visible = ui.bump.visible = false;
    ui.btnSkip.component(WayOut)!.isAtOnce = level > LOCKED_LEVELS;
    // Sorting by a random number shuffles the people, so the first three are different ones. The
    // file number is taken before the sort and stays with its name.
    const drawn = people
      .map((name, i) => ({ name, i: i + 1, order: clock.random() }))
      .sort((a, b) => a.order - b.order);
    for (let slot = 0; slot < 3; slot++) {
      const { name, i } = drawn[slot];
      const [role, home] = [ui.Role[slot], ui.Home[slot]];
      // A hero may still be shrinking into his home; that tween would spoil the values set next,
      // which also undo its scale and alpha.
      stopTweens(role);
      set<Node>(role, { ...this.layout.roles[slot], alpha: 1, scale: 1, rotation: 0 });
      set<Node>(home, this.layout.homes[slot]);
      role.picture.skin = `${FOLDER}/roleHead/role_${i}.png`;
      home.picture.skin = `${FOLDER}/homeCity/home_${i}.png`;
      role.txtName.text = name;
      home.txtName.text = Lang.getLangArg('{1}的家', [Lang.getLang(name)]);
      this.call(home, false);
      this.wipe(slot);
    }
  }

  private start() {
    const { ui } = this;
    // Read before the next line stores 1, or the help would not be seen even once.
    ui.TipBox.visible = !tips.value;
    tips.value = 1;
    ui.startBtn.visible = false;
    ui.restartBtn.visible = true;
    ui.ctrArea.locked = false;
    every(this.shown, 'time', 1000, () => {
      this.seconds++;
      this.showTime();
    });
  }

  private showTime() {
    // 75 seconds are shown as 01:15.
    this.ui.timeText.label = `${two(Math.floor(this.seconds / 60))}:${two(this.seconds % 60)}`;
  }

  /** The layouts stand in the middle of the stage, however high that is. */
  private placeOf({ x, y }: Point): Point {
    // On a stage 1560 high the level begins at 140, so a finger at 500 is at 360 in the layout.
    const zero = this.ui.Level.toStage(0, 0);
    return { x: x - zero.x, y: y - zero.y };
  }

  private onPress(point: Point) {
    const slot = touched(this.layout.roles, point);
    // A finished line cannot be drawn anew; only a new layout clears it.
    if (slot < 0 || this.lines[slot].length) return;
    // Has to be set before follow, which picks the visible line by it.
    this.chosen = slot;
    this.lines[slot] = [point];
    this.follow(point);
    this.call(this.ui.Home[slot], true);
  }

  private onDrag(point: Point) {
    if (this.chosen >= 0 && draw(this.lines[this.chosen], point)) this.follow(point);
  }

  private onRelease(point: Point) {
    const slot = this.chosen;
    if (slot < 0) return;
    this.chosen = -1;
    this.call(this.ui.Home[slot], false);
    // Any other place than his own home discards the line, and he can be pressed again.
    if (touched(this.layout.homes, point) !== slot) {
      this.lines[slot] = [];
      this.wipe(slot);
      return;
    }
    // The line just finished is counted too, so the last value is 1.15, 1.3 and then 1.45.
    SoundManager.playSound('miniGame/hop', 0.4, 1 + 0.15 * this.lines.filter(({ length }) => length).length);
    if (this.lines.every(({ length }) => length)) this.setOut();
  }

  private follow({ x, y }: Point) {
    const { edge, core } = this.ui.lines[this.chosen];
    edge.addPoint(x, y);
    core.addPoint(x, y);
  }

  /**
   * Clears only what is seen; the points in lines are emptied by the caller.
   */
  private wipe(slot: number) {
    const { edge, core } = this.ui.lines[slot];
    edge.clear();
    core.clear();
  }

  /** A home waves to whoever looks for it. */
  private call(home: Node, isCalling: boolean) {
    // A wave stopped halfway leaves the home enlarged, hence the reset to 1.
    stopTweens(home);
    home.scale = 1;
    if (!isCalling) return;
    tween<Node>(this.shown, home, { scale: 1.14 }, 320, {
      times: Number.POSITIVE_INFINITY,
      back: true,
      ease: 'sineInOut',
    });
  }

  private setOut() {
    this.ui.ctrArea.locked = true;
    // This calls the imported setOut, not the method around it.
    const walkers = this.lines.map((line, i) => setOut(this.layout.roles[i], line));
    const arrived = new Set<Walker>();
    eachStep(this.shown, 'walk', () => {
      const pair = walk(walkers, STEP);
      walkers.forEach((walker, i) => {
        // Once he is home his tween moves him; setting his place here as well would work against
        // it.
        if (arrived.has(walker)) return;
        const role = this.ui.Role[i];
        set<Node>(role, { x: walker.x, y: walker.y, rotation: 9 * Math.sin(clock.time / 70 + i) });
        if (!isHome(walker)) return;
        arrived.add(walker);
        this.goIn(i);
      });
      // A collision comes first: if the last hero gets home in the same step, the round is still
      // lost.
      if (pair) this.lose(pair);
      else if (arrived.size === walkers.length) this.win();
    });
  }

  private goIn(slot: number) {
    const role = this.ui.Role[slot];
    role.rotation = 0;
    tween<Node>(this.shown, role, { ...this.layout.homes[slot], scale: 0.4, alpha: 0 }, 350, { ease: 'quadIn' });
    SoundManager.playUISound('get');
  }

  private lose([a, b]: readonly Walker[]) {
    const { bump } = this.ui;
    this.end();
    set<Node>(bump, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, visible: true, scale: 0.3 });
    tween<Node>(this.shown, bump, { scale: 1 }, 260, { ease: 'backOut' });
    SoundManager.playSound('miniGame/thud', 0.7);
    after(this.shown, 'result', LINGER, () => this.showResult(false));
  }

  private win() {
    this.end();
    passed.value++;
    after(this.shown, 'result', LINGER, () => this.showResult(true));
  }

  private end() {
    // If the walk went on after a win, everybody would still be home at the next step and the
    // level would be raised again.
    stop(this.shown, 'walk');
    stop(this.shown, 'time');
  }

  private showResult(isWon: boolean) {
    const { result, result_win, result_fail, banner } = this.ui;
    // The win has already been counted, so this holds just for the level that uses the last
    // layout. Later wins on random layouts offer the next level again.
    const isLast = isWon && passed.value === layouts.length;
    result.visible = true;
    result_win.visible = isWon && !isLast;
    result_fail.visible = !isWon;
    showVerdict(banner, isWon);
    if (isLast) after(this.shown, 'result', LAST_JOY, () => this.leave());
  }

  private leave() {
    if (!SmallGameLauncher.enterFromXYX(true)) this.close();
  }
}
