import { type Filter, Graphics } from 'pixi.js';
import { type Component, rest, wake } from './Component';
import { greyFilter } from './filters';
import { end } from './owner';
import { type Area, Place } from './Place';
import type { TouchEvents } from './Touch';
import { stopTweens } from './tweens';

/** What controls tell besides touches. What has changed is read from the control. */
export type NodeEvents = TouchEvents & {
  /** Another value or text, whoever set it. */
  change: [];
  /** The player has chosen another tab or row. What code selects is no choice: nobody hears of it. */
  choose: [];
  /** He taps the one that is chosen. */
  again: [];
  scroll: [];
  focus: [];
  blur: [];
  /** A link in a rich text, by its address. */
  link: [string];
  /** An animation begins, by its name. */
  started: [string];
  /** An event inside an animation, by its name. */
  mark: [string];
  /** An animation that does not repeat has come to its end. */
  ended: [];
};

let turns = 0;

/** A thing on the stage: a place, a size, children, a look, and perhaps components that give it a behaviour. */
export class Node extends Place {
  name = '';
  parent: Node | null = null;
  readonly children: Node[] = [];
  /** Catches touches on its whole area, also where it has no listener of its own. */
  solid = false;
  /** Its children can be touched, but not itself. */
  through = false;
  /** Touches go through it and all that is in it, and reach what lies behind. */
  ghost = false;
  /** For now it hears no touch, nor do its children, and none reaches what lies behind. It looks as always. */
  locked = false;
  /** Where it can be touched, in its own coordinates, if that is not its size. */
  hitArea: Area | null = null;
  /** Whatever the code wants to find again on this node. */
  data: unknown;
  private _about: unknown;

  private _zOrder = 0;
  /** Among siblings of the same order, those that came earlier have a lower one. */
  private _turn = 0;
  private _active = true;
  private _live = false;
  private _disabled = false;
  private _grey = false;
  private _filters: Filter[] = [];
  private _clip?: Graphics;
  private _mask: Node | null = null;
  private components?: Component[];
  private awake = false;
  private destroyed = false;

  /**
   * What it shows to the player, where that changes: a row has its item here, a button its words, and whether it is
   * selected. Whoever taps twice means the same both times: if this is another one by then, the second tap counts for nothing.
   */
  get about(): unknown {
    return this._about;
  }
  set about(value) {
    this._about = value;
  }

  get alpha() {
    return this.view.alpha;
  }
  set alpha(value) {
    this.view.alpha = value;
  }
  /** Light that falls on the drawing and all that is in it: 0xffffff leaves the colours as they are. */
  get tint() {
    return this.view.tint;
  }
  set tint(value) {
    this.view.tint = value;
  }
  get visible() {
    return this.view.visible && this._active;
  }
  set visible(value) {
    if (value === this.view.visible) return;
    this.view.visible = value;
    this.parent?.contentChanged();
  }
  /** An inactive node is not drawn, not touched, and its components rest. */
  get active() {
    return this._active;
  }
  set active(value) {
    if (value === this._active) return;
    this._active = value;
    this.view.renderable = value;
    this.parent?.contentChanged();
    this.setLive(value && !!this.parent?.live);
  }
  /** Siblings with a higher value are drawn later; equal ones in the order in which they were added. */
  get zOrder() {
    return this._zOrder;
  }
  set zOrder(value) {
    if (value === this._zOrder) return;
    this._zOrder = value;
    const siblings = this.parent?.children;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    let at = siblings.length;
    while (at > 0 && this.isBelow(siblings[at - 1])) at--;
    this.parent!.insertAt(this, at);
  }

  /** Looks grey and hears no touch, nor do its children. What lies around it still does. */
  get disabled() {
    return this._disabled;
  }
  set disabled(value) {
    this._disabled = value;
    this.applyFilters();
  }
  /** Only looks grey. */
  get grey() {
    return this._grey;
  }
  set grey(value) {
    this._grey = value;
    this.applyFilters();
  }
  get filters() {
    return this._filters;
  }
  set filters(value) {
    this._filters = value;
    this.applyFilters();
  }
  /** Shows only what lies under another node, usually a Shape among its children. */
  get mask() {
    return this._mask;
  }
  set mask(node: Node | null) {
    this._mask = node;
    this.view.mask = node?.view ?? null;
  }
  /** Shows nothing outside of its own size. */
  get clip() {
    return !!this._clip;
  }
  set clip(value) {
    if (value === this.clip) return;
    if (value) {
      this._clip = new Graphics();
      this.view.addChild(this._clip);
      this.view.mask = this._clip;
      this.drawClip();
    } else {
      this.view.mask = null;
      this._clip?.destroy();
      this._clip = undefined;
    }
  }

  /** On the stage, with every ancestor active. */
  get live() {
    return this._live;
  }

  // The tree

  /** Puts a child on top, or at a place among its siblings. From elsewhere on the stage it comes without its hooks running. */
  add<N extends Node>(child: N, index = this.children.length): N {
    if (child.parent === this) this.children.splice(this.children.indexOf(child), 1);
    else child.parent?.release(child);
    child.parent = this;
    this.insertChild(child, Math.min(index, this.children.length));
    child.layout();
    this.contentChanged();
    child.setLive(this._live && child._active);
    return child;
  }

  /** Off the stage, ready to be added again. */
  remove() {
    if (!this.parent) return;
    this.parent.release(this);
    this.parent = null;
    this.setLive(false);
  }

  removeChildren() {
    for (const child of [...this.children]) child.remove();
  }

  /** For good: with its children, components, listeners, timers and tweens. */
  destroy() {
    if (this.destroyed) return;
    this.remove();
    this.destroyed = true;
    for (const child of [...this.children]) child.destroy();
    for (const component of this.components ?? []) {
      component.onDestroy?.();
      end(component);
    }
    this.onDestroy?.();
    stopTweens(this);
    end(this);
    this.silence();
    this.view.destroy({ children: true });
  }
  get isDestroyed() {
    return this.destroyed;
  }

  get index() {
    return this.parent ? this.parent.children.indexOf(this) : -1;
  }

  /** The first descendant of that name, nearest first. */
  find(name: string): Node | undefined {
    for (const child of this.children) if (child.name === name) return child;
    for (const child of this.children) {
      const found = child.find(name);
      if (found) return found;
    }
    return undefined;
  }

  /** The first descendant of a class, depth first. */
  findOf<N extends Node>(type: abstract new (...args: never[]) => N): N | undefined {
    for (const child of this.children) {
      if (child instanceof type) return child;
      const found = child.findOf(type);
      if (found) return found;
    }
    return undefined;
  }

  /** All of a class, however deep they lie. */
  allOf<N extends Node>(type: abstract new (...args: never[]) => N, found: N[] = []): N[] {
    for (const child of this.children) {
      if (child instanceof type) found.push(child);
      child.allOf(type, found);
    }
    return found;
  }

  contains(other: Node | null): boolean {
    for (let node = other; node; node = node.parent) if (node === this) return true;
    return false;
  }

  // Components

  attach<C extends Component>(component: C): C {
    component.node = this;
    this.components ??= [];
    this.components.push(component);
    if (this.awake) component.onAwake?.();
    if (this._live) wake(component);
    return component;
  }

  component<C extends Component>(type: abstract new (...args: never[]) => C): C | undefined {
    return this.components?.find((component): component is C => component instanceof type);
  }

  // Hooks for subclasses

  /** Once, when first on the stage. */
  protected onAwake?(): void;
  protected onEnable?(): void;
  protected onDisable?(): void;
  protected onDestroy?(): void;
  /** After the size has changed. */
  protected onResize?(): void;

  protected override contentWidth(): number {
    let width = 0;
    for (const child of this.children) {
      if (child.visible) width = Math.max(width, child.x + (child.width - child.pivotX) * Math.abs(child.scaleX));
    }
    return width;
  }
  protected override contentHeight(): number {
    let height = 0;
    for (const child of this.children) {
      if (child.visible) height = Math.max(height, child.y + (child.height - child.pivotY) * Math.abs(child.scaleY));
    }
    return height;
  }

  /** Whether a point, in this node's coordinates, can touch it. */
  covers(x: number, y: number): boolean {
    const area = this.hitArea;
    if (area) return x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  // Inside

  /** For subclasses whose content sets their size: say so when it has changed. */
  protected contentChanged() {
    if (!this.hasOwnWidth || !this.hasOwnHeight) this.resized();
  }

  protected override resized() {
    this.onResize?.();
    this.takePlace();
    for (const child of this.children) child.layout();
    if (this._clip) this.drawClip();
    this.parent?.contentChanged();
  }

  private insertChild(child: Node, index: number) {
    const siblings = this.children;
    let at = index;
    while (at > 0 && siblings[at - 1]._zOrder > child._zOrder) at--;
    while (at < siblings.length && siblings[at]._zOrder < child._zOrder) at++;
    const below = siblings[at - 1];
    const above = siblings[at];
    if (above?._zOrder !== child._zOrder) child._turn = ++turns;
    else child._turn = below?._zOrder === child._zOrder ? (below._turn + above._turn) / 2 : above._turn - 1;
    this.insertAt(child, at);
  }

  private insertAt(child: Node, at: number) {
    const above = this.children[at];
    this.children.splice(at, 0, child);
    if (child.view.parent === this.view) this.view.removeChild(child.view);
    if (above) this.view.addChildAt(child.view, this.view.getChildIndex(above.view));
    else this.view.addChild(child.view);
  }

  private isBelow(other: Node) {
    return this._zOrder < other._zOrder || (this._zOrder === other._zOrder && this._turn < other._turn);
  }

  private release(child: Node) {
    this.children.splice(this.children.indexOf(child), 1);
    this.view.removeChild(child.view);
    this.contentChanged();
  }

  /** The stage is live by itself; everything else follows its parent. */
  protected setLive(live: boolean) {
    if (live === this._live) return;
    this._live = live;
    const { components = [] } = this;
    // Those that a hook attaches begin by themselves.
    const count = components.length;
    if (live && !this.awake) {
      this.awake = true;
      this.onAwake?.();
      for (let i = 0; i < count; i++) components[i].onAwake?.();
    }
    if (live) this.onEnable?.();
    for (let i = 0; i < count; i++) (live ? wake : rest)(components[i]);
    if (!live) this.onDisable?.();
    for (const child of [...this.children]) child.setLive(live && child._active);
  }

  private applyFilters() {
    this.view.filters = this._grey || this._disabled ? [greyFilter(), ...this._filters] : this._filters;
  }

  private drawClip() {
    this._clip?.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
  }
}
