/*
 * Runs one attempt at the climb. On each 'climb' step the model in climb is steered by finger or
 * tilt, advanced, and then copied onto the nodes, which hold no rules of their own. A change of
 * phase is noticed after the step and answered once with a pose, stars, a sound or an ending.
 * Either ending stops the step loop first, plays its closing tweens, darkens the view and only
 * then calls done with the result. Tweens, timers and listeners are registered with this instance
 * as owner, so end has to be called when the attempt is put away.
 */
import { SoundManager } from '../../../base/SoundManager';
import { FrameClip } from '../../../engine/controls/FrameClip';
import { Rect } from '../../../engine/controls/shapes';
import type { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { tilt } from '../../../engine/tilt';
import { after, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BEYOND } from '../../../uikit/kit/room';
import { Global, set } from '../../../uikit/panel';
import { eachStep } from '../eachStep';
import { begin, type Climb, type Floe, jump, type Phase, steer, step, TILT } from './climb';
import { bear, type Clip, clipFile, GROUND, Order, sprite } from './sprites';
import { degreesOf } from './tilted';

/**
 * Given to keepMagic while the bear waits; on each rise enter passes 0 in its place.
 */
const HAND = 10200;
/** A finger beside the bear is worth as much as a phone that is held like this, in degrees. */
const BY_HAND = 30;
/** The bear's middle, from his place on. */
const MIDDLE = 35;
/**
 * Looked up by kind, but only for floes that are named neither 'start' nor 'end'.
 */
const FLOES = { default: 'game_bin.png', super_1: 'game_bin2.png', super_2: 'game_bin3.png' } as const;
/** Higher leaps sound higher. */
const PITCH = { default: 1, super_1: 1.25, super_2: 1.5 };
/**
 * One ring of stars is made once and used again for each landing, 36 degrees apart.
 */
const STARS = 10;
const FADE = 350;
const DARK = 0.5;

/** One way up the sea. */
export class BearGamePlay {
  /**
   * Its coordinates go straight to the nodes, so it is begun with the same width and height as the
   * view.
   */
  readonly climb: Climb = begin(Global.STAGE_WIGTH, Global.SIGHT_HEIGHT);
  /**
   * The ice has a layer of its own, so the win can slide all of it down without changing any floe.
   */
  private readonly floes = set(new Node(), { name: 'floes' });
  private readonly bear: FrameClip;
  private readonly hand = new Node();
  private readonly stars: Image[];
  /**
   * Keyed by the floe object itself, so a floe must stay the same object for as long as it is in
   * the climb.
   */
  private readonly ice = new Map<Floe, Node>();
  /**
   * The last phase that was answered; onStep compares it with climb.phase.
   */
  private phase: Phase = 'waits';
  /** How the phone is held by now, in degrees. */
  private lean = 0;
  /** Where the finger is. */
  private finger?: number;

  constructor(
    private readonly box: Node,
    private readonly done: (isWon: boolean) => void,
  ) {
    // y is half of what the view has more than GROUND; a view 200 lower than GROUND gives -100, so
    // as much is cut above as below.
    const ground = box.add(sprite('game_bg.jpg', { y: (Global.SIGHT_HEIGHT - GROUND) / 2 }));
    tween<Node>(this, ground, { scaleY: 1.03 }, 3400, {
      times: Number.POSITIVE_INFINITY,
      back: true,
      ease: 'sineInOut',
    });
    box.add(set(this.floes, { alpha: 0, y: -60 }));
    tween<Node>(this, this.floes, { alpha: 1, y: 0 }, FADE, { ease: 'quadOut' });
    this.bear = box.add(bear('Tips_bear', 0, 0));
    box.add(set(this.hand, { zOrder: Order.TEXT }));
    this.stars = Array.from({ length: STARS }, () =>
      box.add(sprite('star.png', { anchorX: 0.5, anchorY: 0.5, alpha: 0, zOrder: Order.WATER })),
    );
    // showIce has to come before follow, which skips floes without a node, and iceOf sets no y.
    // The hand comes after both, since it is placed by the bear's x and y.
    this.showIce();
    this.follow();
    keepMagic(this.hand, this.bear.x, this.bear.y - 60, HAND);
    this.listen();
    eachStep(this, 'climb', () => this.onStep());
  }

  end() {
    end(this);
    tilt.rest();
  }

  private listen() {
    // The first alpha counts as straight ahead, and later ones are measured from it. A first
    // reading of 0 is kept, as ??= replaces only null and undefined.
    let start: number | undefined;
    tilt.on('turn', this, (alpha, _beta, gamma) => {
      start ??= alpha;
      this.lean = degreesOf(alpha - start, gamma);
    });
    this.box.on('press', this, ({ x }) => {
      this.finger = x;
      // Only the very first leap needs a press; later presses just move the finger.
      if (this.climb.phase === 'waits') jump(this.climb);
    });
    this.box.on('drag', this, ({ x }) => {
      this.finger = x;
    });
    this.box.on('release', this, () => {
      // Without a finger the next step steers by lean again.
      this.finger = undefined;
    });
  }

  private onStep() {
    const { climb } = this;
    if (this.finger === undefined) steer(climb, this.lean);
    else {
      // The distance from the bear's middle is turned into the degrees steer takes. A finger at
      // climb.bear.x + 35 gives 0, and whatever exceeds 30 either way is cut to 30.
      const way = (this.finger - climb.bear.x - MIDDLE) / TILT;
      steer(climb, Math.max(-BY_HAND, Math.min(BY_HAND, way)));
    }
    step(climb);
    this.follow();
    // Compared after the step, so a phase set from elsewhere is also answered, on the next step.
    if (climb.phase !== this.phase) this.enter(climb.phase);
  }

  /**
   * Phases without a branch, such as 'falls', are only remembered, so the leaping pose stays until
   * he lands.
   */
  private enter(phase: Phase) {
    const { climb } = this;
    // Without a floe he counts as on plain ice: the low leap, few wide stars and pitch 1 follow
    // from that.
    const kind = climb.floe?.kind ?? 'default';
    this.phase = phase;
    if (phase === 'rises') {
      keepMagic(this.hand, 0, 0, 0);
      this.showIce();
      this.pose(kind === 'super_2' ? 'bear_jump3' : 'bear_jump');
    } else if (phase === 'lands') {
      this.pose('Tips_bear');
      this.starShow(kind !== 'default');
      SoundManager.playSound('miniGame/hop', 0.5, PITCH[kind]);
    } else if (phase === 'won') this.gameWinner();
    else if (phase === 'lost') this.gameOver();
  }

  private pose(clip: Clip) {
    this.bear.file = clipFile(clip);
  }

  /** Everything to where it is by now. */
  private follow() {
    const { climb, ice, bear: shown } = this;
    shown.x = climb.bear.x + MIDDLE;
    shown.y = climb.bear.y;
    for (let i = 0; i < climb.floes.length; i++) {
      const floe = climb.floes[i];
      // A floe that joined the climb after the last showIce has no node yet and is passed over
      // until the next rise.
      const image = ice.get(floe);
      if (!image) continue;
      image.y = floe.y;
      // Hidden only when wholly outside the view and its margin: a floe 100 high goes at y = -100
      // - BEYOND.
      image.visible = floe.y > -floe.height - BEYOND && floe.y < climb.height + BEYOND;
    }
  }

  /** With each leap some ice comes, and some has gone by. */
  private showIce() {
    const { climb, ice } = this;
    // A Map may lose the current entry during for...of without skipping the others.
    for (const [floe, image] of ice) {
      if (climb.floes.includes(floe)) continue;
      image.destroy();
      ice.delete(floe);
    }
    for (const floe of climb.floes) if (!ice.has(floe)) ice.set(floe, this.iceOf(floe));
  }

  private iceOf({ name, kind, x, width, height }: Floe) {
    // The name goes before the kind, so the first and last floes keep their own pictures. y is
    // left to follow.
    const skin = name === 'start' ? 'start_di.png' : name === 'end' ? 'end_di.png' : FLOES[kind];
    return this.floes.add(sprite(skin, { x, width, height }));
  }

  private starShow(isLarge: boolean) {
    const { x } = this.bear;
    const y = this.bear.y - 20;
    this.stars.forEach((star, i) => {
      // Star 0 flies straight down and star 5 straight up. With far = 100 they travel 60, as the
      // height is flattened to 0.6, while star 2 goes 95 sideways and 19 down.
      const angle = (i / STARS) * 2 * Math.PI;
      const far = isLarge ? 150 : 100;
      // The last burst left the stars faded, turned and far out, so all of that is set back first.
      set<Node>(star, { x, y, scale: isLarge ? 1.3 : 0.8, alpha: 1, rotation: 0 });
      const to = { x: x + far * Math.sin(angle), y: y + far * Math.cos(angle) * 0.6, alpha: 0, rotation: 160 };
      tween<Node>(this, star, to, 600, { ease: 'quadOut' });
    });
  }

  /** He walks to his house, and everybody is glad. */
  private gameWinner() {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    const { climb, bear: shown, floes } = this;
    // The loop must stop first, or follow would pull the bear and the ice back on each step
    // against the tweens.
    stop(this, 'climb');
    // Relies on climb.floe being the island by the time the phase is 'won'.
    const home = climb.floe!;
    // All of the island comes into sight.
    const down = Math.max(0, 0.3 * height - home.y);
    // In a view 1280 high, an island at y = 100 moves down by 284; one below 384 stays. The bear
    // is not in this layer, so his own target adds down as well.
    tween<Node>(this, floes, { y: down }, 700, { ease: 'quadInOut' });
    this.pose('Tips_bear');
    SoundManager.playUISound('victory');
    tween<Node>(this, shown, { x: 0.42 * width, y: home.y + 0.62 * home.height + down }, 700, {
      ease: 'quadInOut',
      done: () => this.pose('winner_bear'),
    });
    // Each row is x and y as shares of the view, then the scale. They go off after 500, 760 and
    // 1020 ms, before the dark begins at 2400.
    [
      [0.65, 0.15, 1.5],
      [0.3, 0.17, 1.1],
      [0.85, 0.25, 0.9],
    ].forEach(([x, y, scale], i) => {
      after(this, `fire${i}`, 500 + i * 260, () => {
        const look = { file: clipFile('yanhua'), x: x * width, y: y * height, scale, anchorX: 0.5, anchorY: 0.5 };
        this.box.add(set(new FrameClip(), look as Partial<FrameClip>));
      });
    });
    this.darken(2400, true);
  }

  private gameOver() {
    const { bear: shown, box, climb } = this;
    stop(this, 'climb');
    // Anchored at its foot, 20 below the view's edge, so that scaleY makes it shoot up from the
    // water.
    const look = { x: shown.x, y: climb.height + 20, anchorX: 0.5, anchorY: 1, zOrder: Order.WATER, scaleY: 0.1 };
    const splash = box.add(sprite('over_shui.png', look as Partial<Image>));
    SoundManager.playSound('miniGame/splash', 0.6);
    tween<Node>(this, splash, { scaleY: 1 }, 220, { ease: 'quadOut' });
    // Waits 240 ms, so the rise of 220 ms is over before the same scaleY is tweened down.
    tween<Node>(this, splash, { scaleY: 0, alpha: 0 }, 380, { ease: 'quadIn', delay: 240 });
    tween<Node>(this, shown, { y: shown.y + 160, alpha: 0 }, 260);
    this.darken(600, false);
  }

  /**
   * Calls done once the dark is complete: 2800 ms after a win, 1000 ms after a loss.
   */
  private darken(delay: number, isWon: boolean) {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    const dark = this.box.add(
      set(new Rect(), {
        y: -BEYOND,
        width,
        height: height + 2 * BEYOND,
        fill: '#101840',
        alpha: 0,
        zOrder: Order.WATER,
      }),
    );
    tween<Node>(this, dark, { alpha: DARK }, 400, { delay, done: () => this.done(isWon) });
  }
}
