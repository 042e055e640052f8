import { Global } from '../base/Global';
import { Component } from '../engine/Component';
import { clock } from '../engine/clock';
import type { List } from '../engine/controls/List';
import { Image } from '../engine/Image';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { after, stop } from '../engine/timers';
import { isMoving, type Moves, stopTweens, tween } from '../engine/tweens';
import { ToGlobal } from './places';

/** One movement after another, each as long as the others. */
export function timeline(node: Node, steps: readonly Moves<Node>[], ms: number, done?: () => void) {
  const [next, ...others] = steps;
  if (next) tween(node, node, next, ms, { done: () => timeline(node, others, ms, done) });
  else done?.();
}

const SHAKE = [5, 0, -5, 0, 5, 0, 5, 0, -5, 0, 5, 0].map((rotation) => ({ rotation }));

/** What never comes to an end by itself goes on only as long as the node is on the stage. */
abstract class Restless extends Component {
  abstract move(): void;
  override onEnable() {
    this.move();
  }
  override onDisable() {
    stopTweens(this.node);
  }
}

class Shaking extends Restless {
  isOn = false;
  move() {
    if (this.isOn) timeline(this.node, SHAKE, 50, () => after(this, 'again', 1200, () => this.move()));
  }
  override onDisable() {
    if (this.isOn) this.rest();
  }
  rest() {
    stop(this, 'again');
    stopTweens(this.node);
    this.node.rotation = 0;
  }
}

/** Draws the eye to a control: it shakes, rests, and shakes again until it is told to stop. */
export function setShake(node: Node, on: boolean) {
  const shaking = node.component(Shaking) ?? node.attach(new Shaking());
  if (on === shaking.isOn) return;
  shaking.isOn = on;
  if (!on) shaking.rest();
  else if (node.live) shaking.move();
}

/** Turns round and round for as long as its owner lives: the rays behind what is shown. */
export function turnForever(owner: Owner, node: Node, round = 40_000) {
  node.rotation = 0;
  tween(owner, node, { rotation: 360 }, round, { times: Number.POSITIVE_INFINITY });
}

class Floating extends Restless {
  constructor(
    private readonly y: number,
    private readonly by: number,
    private readonly period: number,
    private readonly longestRest: number,
  ) {
    super();
  }
  move() {
    const { node, y, by, period, longestRest } = this;
    tween(node, node, { y: y - by }, period, {
      delay: clock.random() * longestRest,
      done: () => tween(node, node, { y }, period, { done: () => this.move() }),
    });
  }
}

/** Floats up from `y` and back, again and again. */
export function tweenObject(node: Node, y: number, amplitude = 25, period = 2000, maxDelay = 1000) {
  if (!node.component(Floating)) node.attach(new Floating(y, amplitude, period, maxDelay));
}

/** A picture grows out of one control and vanishes into another. */
export function playFlyAnim(skin: string, from: Node, to: Node, done?: () => void) {
  const layer = Global.broadcastLayer;
  const middleOf = (node: Node) => {
    const { x, y } = ToGlobal(node);
    return layer.fromStage(x, y);
  };
  const image = layer.add(new Image());
  Object.assign(image, { skin, anchorX: 0.5, anchorY: 0.5 }, middleOf(from));
  const arrive = () => {
    image.destroy();
    done?.();
  };
  const leave = () => tween(image, image, { scale: 0, ...middleOf(to) }, 500, { done: arrive });
  image.scale = 0;
  tween(image, image, { scale: 2 }, 300, { done: leave });
}

// How lists and pages come

/** Rows grow out of their middles, one after another. */
export function effect2List(list: Pick<List, 'rows'>) {
  list.rows.forEach((row, i) => {
    row.swell = 0;
    tween(row, row, { swell: 1 }, 90, { delay: 30 * i, ease: 'backOut' });
  });
}

/** Rows drop into their places, one after another. */
export function effect1List(list: Pick<List, 'rows'>) {
  list.rows.forEach((row, i) => {
    if (isMoving(row)) return;
    const { y } = row;
    row.alpha = 0;
    row.y = -10;
    tween(row, row, { y: y + 20, alpha: 0.5 }, 60, {
      delay: 50 * i,
      ease: 'backOut',
      done: () => tween(row, row, { y, alpha: 1 }, 30),
    });
  });
}

/** Comes down into its place. */
export function effectList(node: Node) {
  if (isMoving(node)) return;
  const { y } = node;
  node.alpha = 0;
  node.y = y - node.height / 4;
  tween(node, node, { y, alpha: 1 }, 150);
}

/** Slides in from the left and a little too far. */
export function effect1Panel(node: Node) {
  node.centerX = -180;
  tween(node, node, { centerX: 50 }, 150, { done: () => tween(node, node, { centerX: 0 }, 70) });
}

/** Slides in from the left. */
export function effect2Panel(node: Node) {
  node.centerX = -670;
  tween(node, node, { centerX: 0 }, 80);
}
