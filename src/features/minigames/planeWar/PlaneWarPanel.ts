/*
 * Flies one level on the screen. The rules live in the `Flight` made by `takeOff`; this panel
 * advances it with `step`, passes taps on through `steer`, and then copies positions to the
 * figures in `follow`. Sounds and effects are found by comparing the flight's running counters
 * with the last values seen here. When an outcome appears, `gameOver` ends the loop, stores
 * progress and brings up the result panel, which may call `againGame` for another try.
 */
import { SoundManager } from '../../../base/SoundManager';
import { clock } from '../../../engine/clock';
import { Image } from '../../../engine/Image';
import { after, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BEYOND } from '../../../uikit/kit/room';
import { BasePanel, Global, only, set } from '../../../uikit/panel';
import { eachStep } from '../eachStep';
import { type Flight, isPaused, LANES, Outcome, SPEED, steer, step, takeOff } from './flight';
import { PlaneBuffItem } from './PlaneBuffItem';
import { PlaneEnemyItem } from './PlaneEnemyItem';
import { PlaneHeroItem } from './PlaneHeroItem';
import { PlaneWarConfig } from './PlaneWarConfig';
import { PlaneWarPanelScene } from './PlaneWarPanel.scene';
import { PlaneWarResultPanel } from './PlaneWarResultPanel';
import { cleared, guided } from './progress';

const HAND = 10200;
/** So long the player sees how it has ended before he is told. */
const LINGER = 800;
/** The land below comes back after so many pixels. */
const LAND = 1280;
/**
 * The least clock time between two arrow sounds, as quick volleys would otherwise pile up.
 */
const SHOT_PAUSE = 130;
/** By region: the land lies in another light. */
const lights = [0xffffff, 0xfff0d0, 0xd8e6ff, 0xffdcc0, 0xd8ccff, 0xffc8b0];

/** One level: the hero flies up, and the player moves him from lane to lane. */
export class PlaneWarPanel extends BasePanel<typeof PlaneWarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PlaneWarPanelScene;
  override res = ['planeWar', 'cn/planeWar', 'res/spine/hero/205012.sk', 'res/spine/hero/205012.png'];
  /**
   * Counts from 1, so the level's entry in CONFIG_LIST is at `level - 1`.
   */
  private level = 1;
  flight!: Flight;
  /**
   * The flight's `volleys` when the arrow sound was last played.
   */
  private shots = 0;
  private lastShot = 0;
  /**
   * How many of the flight's `taken` have already been shown and heard.
   */
  private finds = 0;
  private readonly hero = new PlaneHeroItem();
  /**
   * Enemies, finds and arrows are pools: they grow to the largest number needed and are used again
   * by later flights.
   */
  private readonly enemies: PlaneEnemyItem[] = [];
  private readonly buffs: PlaneBuffItem[] = [];
  private readonly arrows: Image[] = [];

  show(level = 1) {
    this.level = level;
    this.open();
  }

  /** The same level once more. */
  againGame() {
    this.initGame();
  }

  protected override onFirst() {
    this.setFull();
    // While the first level is flown.
    PlaneWarResultPanel.instance.fetch();
    const { sky, heroNode } = this.ui;
    heroNode.add(this.hero);
    sky.on('press', this, ({ x }) => {
      // Left half is lane 0, right half lane 1. Steering comes first, so that a tap which ends a
      // lesson also takes the hand away at once.
      steer(this.flight, x > Global.STAGE_WIGTH / 2 ? 1 : 0);
      this.showLesson();
    });
  }

  override onShow() {
    SoundManager.playBattleMusic();
    this.initGame();
  }

  protected override onHide() {
    this.recover();
    SoundManager.playLoginMusic();
  }

  private initGame() {
    // The pools may hold more items than the new level needs, and `follow` runs over whole pools,
    // so everything is recovered before the new data is set.
    this.recover();
    const level = PlaneWarConfig.CONFIG_LIST[this.level - 1];
    const { bg, labName } = this.ui;
    this.flight = takeOff(level, Global.SIGHT_HEIGHT, this.level === 1 && !guided.value);
    // These must start again together with the new flight's counters, or the first finds and
    // volleys would be compared with the old flight's.
    this.shots = this.finds = 0;
    // One LAND more than is seen, because the picture slides by up to that much, and BEYOND at
    // both ends.
    bg.height = Global.SIGHT_HEIGHT + LAND + 2 * BEYOND;
    // Four levels share a light: 1 to 4 take the first, 5 to 8 the second.
    bg.tint = lights[Math.floor((this.level - 1) / 4)];
    this.flight.enemies.forEach((enemy, i) => {
      this.enemies[i] ??= new PlaneEnemyItem();
      this.enemies[i].setData(enemy);
    });
    this.flight.finds.forEach((find, i) => {
      this.buffs[i] ??= new PlaneBuffItem();
      this.buffs[i].setData(find);
    });
    this.hero.init();
    labName.text = level.level;
    set(labName, { alpha: 1 });
    tween(this.shown, labName, { alpha: 0 }, 600, { delay: 1400 });
    // Puts everything in place before the first step of the loop.
    this.follow();
    eachStep(this.shown, 'flight', () => this.onLoop());
  }

  private onLoop() {
    if (isPaused(this.flight)) return;
    step(this.flight);
    this.follow();
    this.showLesson();
    if (this.flight.outcome) this.gameOver(this.flight.outcome);
  }

  /** Everything to where it is by now. */
  private follow() {
    const { flight, enemies, buffs } = this;
    const { bg, boxEnd, enemyNode, buffNode } = this.ui;
    // Slides down and jumps back by one LAND. At step 319 the offset is 1276, at step 320 it is 0
    // again, which is not noticed because the picture repeats after 1280.
    bg.y = ((flight.step * SPEED) % LAND) - LAND - BEYOND;
    boxEnd.y = flight.end.y;
    for (let i = 0; i < enemies.length; i++) enemies[i].follow(enemyNode);
    for (let i = 0; i < buffs.length; i++) buffs[i].follow(buffNode);
    this.hero.follow(flight);
    this.showBullets();
    // Nothing below this line runs unless a find was taken. Two taken in one step give one effect
    // and one sound.
    if (flight.taken === this.finds) return;
    this.finds = flight.taken;
    this.hero.showBuffEffect();
    SoundManager.playUISound('get');
  }

  private showBullets() {
    const { bullets, volleys } = this.flight;
    const { arrows } = this;
    // Arrows are matched to bullets by index alone. A bullet that ends lets the later ones move
    // up, so an image may stand for another bullet in the next step; images left over are hidden.
    for (let i = arrows.length; i < bullets.length; i++) {
      arrows.push(this.ui.bulletNode.add(set(new Image(), { skin: 'planeWar/bullet1.png' })));
    }
    for (let i = 0; i < arrows.length; i++) {
      arrows[i].visible = i < bullets.length;
      if (i >= bullets.length) continue;
      arrows[i].x = bullets[i].x;
      arrows[i].y = bullets[i].y;
    }
    // A volley within the pause leaves `shots` behind, so its sound comes at a later step, one for
    // all volleys since.
    if (volleys === this.shots || clock.time - this.lastShot < SHOT_PAUSE) return;
    this.shots = volleys;
    this.lastShot = clock.time;
    SoundManager.playSound('miniGame/arrow', 0.16);
  }

  /** The hand lies on the lane where a beginner shall tap. */
  private showLesson() {
    const { lesson, line } = this.flight;
    // Lane 0 is a real lane, so the checks below are against undefined and not for truth.
    const lane = lesson?.lane;
    keepMagic(this.ui.hand, 0, 0, lane === undefined ? 0 : HAND);
    if (lane !== undefined) set(this.ui.hand, { x: LANES[lane], y: line - 150 });
  }

  private gameOver(outcome: Outcome) {
    // The loop stops first, so an outcome is handled once.
    stop(this.shown, 'flight');
    if (outcome === Outcome.CLEARED) {
      // Progress never falls: winning level 2 again with 5 cleared leaves 5.
      if (cleared.value < this.level) cleared.value = this.level;
      if (this.level === 1) guided.value = 1;
      tween(this.shown, this.hero, { y: this.hero.y - 260, alpha: 0 }, LINGER, { ease: 'quadIn' });
    } else {
      this.hero.fall();
      tween(this.shown, this.hero, { y: this.hero.y + 200, alpha: 0 }, LINGER, { ease: 'quadIn' });
    }
    after(this.shown, 'result', LINGER, () => PlaneWarResultPanel.instance.show(outcome));
  }

  private recover() {
    for (const item of [...this.enemies, ...this.buffs]) item.recover();
    for (const arrow of this.arrows) arrow.visible = false;
  }
}
