import { WindowEffect } from '../../data/EventBus';
import { Component } from '../../engine/Component';
import { List } from '../../engine/controls/List';
import { ScrollPanel } from '../../engine/controls/ScrollPanel';
import { easeNamed } from '../../engine/ease';
import type { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { Digits } from '../../engine/text/Digits';
import { Label } from '../../engine/text/Label';
import { after, eachFrame } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { panelEvents } from '../BasePanel';
import { NumberRoll } from './NumberRoll';

/** By itself when its panel comes, or when code starts it: as an entrance, or as an exit. */
export type NodeEffectWhen = 'jinru' | 'shoudong' | 'tuichu';

interface Order {
  chirenDelay: number;
  chirenRowDelay: number;
  chirenRowNum: number;
}

/** When a child starts, in milliseconds after the first one, before everything is sped up. */
export function startTime(index: number, { chirenDelay, chirenRowDelay, chirenRowNum }: Order) {
  if (!chirenRowNum) return index * chirenDelay;
  return Math.floor(index / chirenRowNum) * chirenRowDelay + (index % chirenRowNum) * chirenDelay;
}

const MOVED = ['x', 'y', 'alpha', 'scaleX', 'scaleY', 'rotation'] as const;
type State = Pick<Node, (typeof MOVED)[number]>;
const stateOf = ({ x, y, alpha, scaleX, scaleY, rotation }: Node): State => ({ x, y, alpha, scaleX, scaleY, rotation });

/** Where elements rest that an effect has moved. One that was cut off may have left them elsewhere. */
const rests = new WeakMap<Node, State>();

/** A number up to 1 is a share of the size, a larger one is in pixels. */
const far = (offset: number, size: number) => (Math.abs(offset) <= 1 ? offset * size : offset);

/**
 * Lets a control, or its children one after another, come from an offset to where they rest: sliding, fading, growing,
 * turning. Times are for a slow show; the game plays all of them five times as fast.
 */
export class NodeEffectConfig extends Component {
  when: NodeEffectWhen = 'jinru';
  ease = 'linearIn';
  /** Before the first one starts. */
  delay = 50;
  /** Of one element. */
  duration = 500;
  xoff = 0;
  yoff = 0;
  /** How much of its opacity is missing at first. */
  alphaOff = 0;
  /** In degrees. */
  rotationOff = 0;
  scaleXOff = 0;
  scaleYOff = 0;
  /** Its number counts up. */
  textOff = 0;
  /** From where it rests to the offset. */
  isOff = false;
  /** Waits also when what it follows has no effect. */
  acitveUseDelay = false;
  /** The children move, not the control. */
  activeChiren = false;
  /** How many of them; 0 is all. */
  activeChirenNum = 0;
  chirenDelay = 80;
  chirenRowDelay = 200;
  /** Children in a row; 0 for no rows. */
  chirenRowNum = 0;
  /** Names of children that stay as they are. */
  exclude: readonly string[] = [];
  /** Elements may have been placed elsewhere since an effect was cut off. */
  layOut = false;
  /** Name of a control whose effect starts first. */
  floow = '';
  /** Told when all is at rest, or was cut off. */
  onEffectOver?: () => void;
  /** Owner of what runs for one play. */
  private readonly run = {};
  private moved: Node[] = [];
  private playing = false;
  private started = false;
  /** Elements that are not yet where they belong. */
  private moving = 0;

  override onEnable() {
    panelEvents.on('shown', this, ({ ui }) => {
      if (this.when === 'jinru' && !this.playing && ui.contains(this.node)) this.startEffect();
    });
  }
  override onDisable() {
    end(this);
    this.breakEffect();
  }

  isPlaying() {
    return this.playing;
  }

  /** Whoever follows an effect of this kind may start too. */
  isAllStart(when: NodeEffectWhen) {
    return this.started || this.when !== when;
  }

  /** Plays from the start. A panel calls it when its list is filled. */
  startEffect() {
    this.breakEffect();
    this.playing = true;
    this.started = false;
    // Out of sight until the panel has filled it.
    this.hide(this.node);
    const leader = this.floow ? this.leader() : undefined;
    if (leader) {
      eachFrame(this.run, 'follow', () => {
        if (!leader.isAllStart(this.when)) return;
        end(this.run);
        this.startAfter(this.delay);
      });
    } else {
      this.startAfter(this.floow && !this.acitveUseDelay ? 0 : this.delay);
    }
  }

  /** Stops at once. Without `restore` everything stays where it is. */
  breakEffect(restore = true) {
    if (restore) this.moved.forEach(recoverState);
    this.finish();
  }

  private startAfter(delay: number) {
    after(this.run, 'start', delay * WindowEffect.playSpeed, () => this.doStartEffect());
  }

  private doStartEffect() {
    const { node, run } = this;
    this.started = true;
    this.moved.forEach(recoverState);
    this.moved = [];
    const elements = this.activeChiren || this.activeChirenNum ? this.children() : [node];
    if (!elements.length) {
      this.finish();
      return;
    }
    if (node instanceof List) node.locked = true;
    this.moving = elements.length;
    elements.forEach((element, i) => {
      this.hide(element);
      const wait = startTime(i, this) * WindowEffect.playSpeed;
      if (wait) after(run, `element${i}`, wait, () => this.aciveNode(element));
      else this.aciveNode(element);
    });
  }

  private children(): Node[] {
    const { node, exclude, activeChirenNum } = this;
    if (node instanceof List) node.toTop();
    const all = node instanceof List ? node.rows : node instanceof ScrollPanel ? node.content.children : node.children;
    const chosen = all.filter(({ name }) => !exclude.includes(name));
    return activeChirenNum ? chosen.slice(0, activeChirenNum) : chosen;
  }

  private aciveNode(element: Node) {
    const rest = rests.get(element) ?? stateOf(element);
    const offset = this.offsetOf(element, rest);
    set(element, this.isOff ? rest : offset);
    if (this.textOff && (element instanceof Label || element instanceof Digits)) this.rollNumber(element);
    tween(this.run, element, this.isOff ? offset : rest, this.time, {
      ease: easeNamed(this.ease, 'linear'),
      done: () => {
        if (!this.isOff) rests.delete(element);
        if (--this.moving === 0) this.finish();
      },
    });
  }

  /** On the way out, an element goes on in the direction in which it came. */
  private offsetOf({ width, height, pivotX, pivotY }: Node, rest: State): State {
    const way = this.isOff ? -1 : 1;
    const { scaleXOff, scaleYOff } = this;
    return {
      x: rest.x - far(this.xoff, width) * way + (width / 2 - pivotX) * rest.scaleX * scaleXOff,
      y: rest.y - far(this.yoff, height) * way + (height / 2 - pivotY) * rest.scaleY * scaleYOff,
      alpha: rest.alpha * (1 - this.alphaOff),
      scaleX: rest.scaleX * (1 - scaleXOff),
      scaleY: rest.scaleY * (1 - scaleYOff),
      rotation: rest.rotation - this.rotationOff * way,
    };
  }

  private rollNumber(text: Label | Digits) {
    const roll = text.component(NumberRoll) ?? text.attach(new NumberRoll());
    roll.duration = this.time;
    roll.ease = this.ease;
    roll.again();
  }

  /** Of one element, as it is played. */
  private get time() {
    return this.duration * SHORTER * WindowEffect.playSpeed;
  }

  /** Until its turn. What leaves stays in sight. */
  private hide(element: Node) {
    const cutOff = rests.get(element);
    const rest = cutOff && !this.layOut ? cutOff : { ...stateOf(element), alpha: cutOff?.alpha ?? element.alpha };
    rests.set(element, rest);
    this.moved.push(element);
    if (this.when !== 'tuichu') element.alpha = 0;
  }

  private finish() {
    const { node, playing } = this;
    end(this.run);
    this.moved = [];
    this.playing = false;
    if (node instanceof List) node.locked = false;
    if (playing) this.onEffectOver?.();
  }

  private leader(): NodeEffectConfig | undefined {
    for (let around = this.node.parent; around; around = around.parent) {
      const found = around.find(this.floow);
      if (found) return found.component(NodeEffectConfig);
    }
    return undefined;
  }
}

/** Scenes give longer times than are played. */
const SHORTER = 0.56;

function recoverState(element: Node) {
  const rest = rests.get(element);
  if (rest) set(element, rest);
  rests.delete(element);
}
