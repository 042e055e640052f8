import { Container, type Filter, Graphics } from 'pixi.js';
import { clock } from './clock';
import type { Component } from './component';
import { Emitter } from './emitter';
import { greyFilter } from './filters';
import { end } from './owner';
import { eachFrame, stop } from './timers';
import type { TouchEvents } from './touch';
import { stopTweens } from './tweens';

export interface Point {
  x: number;
  y: number;
}

export interface Area extends Point {
  width: number;
  height: number;
}

/** What controls tell besides touches. What has changed is read from the control. */
export type NodeEvents = TouchEvents & {
  /** Another value, selection or text, whoever set it. */
  change: [];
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

type Edge = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY';

/**
 * A thing on the stage: a place, a size, children, and a drawing. The tree, the layout and the touches are ours; the
 * drawing (`view`) is only ever written to.
 */
export class Node extends Emitter<NodeEvents> {
  name = '';
  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly view = new Container();
  /** Catches touches on its whole area, also where it has no listener of its own. */
  solid = false;
  /** Its children can be touched, but not itself. */
  through = false;
  /** Hears no touch, nor do its children, but looks as always. */
  deaf = false;
  /** Where it can be touched, in its own coordinates, if that is not its size. */
  hitArea: Area | null = null;
  /** Whatever the code wants to find again on this node. */
  data: unknown;

  private _x = 0;
  private _y = 0;
  private _width: number | undefined;
  private _height: number | undefined;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _pivotX = 0;
  private _pivotY = 0;
  private _swell = 1;
  private _zOrder = 0;
  private _active = true;
  private _live = false;
  private _disabled = false;
  private _grey = false;
  private _filters: Filter[] = [];
  private _edges?: Partial<Record<Edge, number>>;
  private _clip?: Graphics;
  private _mask: Node | null = null;
  private components?: Component[];
  private awake = false;
  private destroyed = false;

  get x() {
    return this._x;
  }
  set x(value) {
    this._x = value;
    this.moved();
  }
  get y() {
    return this._y;
  }
  set y(value) {
    this._y = value;
    this.moved();
  }
  /** The size that was set, or else what the content takes. */
  get width() {
    return this._width ?? this.contentWidth();
  }
  set width(value) {
    if (value === this._width) return;
    this._width = value;
    this.resized();
  }
  get height() {
    return this._height ?? this.contentHeight();
  }
  set height(value) {
    if (value === this._height) return;
    this._height = value;
    this.resized();
  }
  get hasOwnWidth() {
    return this._width !== undefined;
  }
  get hasOwnHeight() {
    return this._height !== undefined;
  }
  /** Takes its size from the content again. */
  fitContent() {
    this._width = undefined;
    this._height = undefined;
    this.resized();
  }
  get scaleX() {
    return this._scaleX;
  }
  set scaleX(value) {
    this._scaleX = value;
    this.moved();
  }
  get scaleY() {
    return this._scaleY;
  }
  set scaleY(value) {
    this._scaleY = value;
    this.moved();
  }
  get scale() {
    return this._scaleX;
  }
  set scale(value) {
    this._scaleX = value;
    this._scaleY = value;
    this.moved();
  }
  /** In degrees, clockwise. */
  get rotation() {
    return this._rotation;
  }
  set rotation(value) {
    this._rotation = value;
    this.moved();
  }
  /** The point of the node that stands at x and y, as a share of its size ... */
  get anchorX() {
    return this._anchorX;
  }
  set anchorX(value) {
    this._anchorX = value;
    this.resized();
  }
  get anchorY() {
    return this._anchorY;
  }
  set anchorY(value) {
    this._anchorY = value;
    this.resized();
  }
  /** ... or in pixels. */
  get pivotX() {
    return this._anchorX ? this._anchorX * this.width : this._pivotX;
  }
  set pivotX(value) {
    this._anchorX = 0;
    this._pivotX = value;
    this.moved();
  }
  get pivotY() {
    return this._anchorY ? this._anchorY * this.height : this._pivotY;
  }
  set pivotY(value) {
    this._anchorY = 0;
    this._pivotY = value;
    this.moved();
  }
  /** Scales the drawing about its middle and nothing else: place, size, scale and touch area stay what they are. */
  get swell() {
    return this._swell;
  }
  set swell(value) {
    this._swell = value;
    this.moved();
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
    const parent = this.parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.insertChild(this, parent.children.length);
  }

  get left() {
    return this._edges?.left;
  }
  set left(value) {
    this.setEdge('left', value);
  }
  get right() {
    return this._edges?.right;
  }
  set right(value) {
    this.setEdge('right', value);
  }
  get top() {
    return this._edges?.top;
  }
  set top(value) {
    this.setEdge('top', value);
  }
  get bottom() {
    return this._edges?.bottom;
  }
  set bottom(value) {
    this.setEdge('bottom', value);
  }
  /** How far the node's middle lies from the parent's. */
  get centerX() {
    return this._edges?.centerX;
  }
  set centerX(value) {
    this.setEdge('centerX', value);
  }
  get centerY() {
    return this._edges?.centerY;
  }
  set centerY(value) {
    this.setEdge('centerY', value);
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
    if (this._live) this.enable(component);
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

  protected contentWidth(): number {
    let width = 0;
    for (const child of this.children) {
      if (child.visible) width = Math.max(width, child._x + (child.width - child.pivotX) * Math.abs(child._scaleX));
    }
    return width;
  }
  protected contentHeight(): number {
    let height = 0;
    for (const child of this.children) {
      if (child.visible) height = Math.max(height, child._y + (child.height - child.pivotY) * Math.abs(child._scaleY));
    }
    return height;
  }

  // Places

  /** From this node's coordinates to the stage's. */
  toStage(x: number, y: number): Point {
    const point = { x, y };
    for (let node: Node | null = this; node?.parent; node = node.parent) node.outwards(point);
    return point;
  }

  fromStage(x: number, y: number): Point {
    const point = this.parent ? this.parent.fromStage(x, y) : { x, y };
    if (this.parent) this.inwards(point);
    return point;
  }

  /** From the parent's coordinates to this node's, in place. */
  inwards(point: Point) {
    const x = point.x - this._x;
    const y = point.y - this._y;
    const angle = (-this._rotation * Math.PI) / 180;
    const cos = angle ? Math.cos(angle) : 1;
    const sin = angle ? Math.sin(angle) : 0;
    point.x = (x * cos - y * sin) / (this._scaleX || 1) + this.pivotX;
    point.y = (x * sin + y * cos) / (this._scaleY || 1) + this.pivotY;
  }

  private outwards(point: Point) {
    const x = (point.x - this.pivotX) * this._scaleX;
    const y = (point.y - this.pivotY) * this._scaleY;
    const angle = (this._rotation * Math.PI) / 180;
    const cos = angle ? Math.cos(angle) : 1;
    const sin = angle ? Math.sin(angle) : 0;
    point.x = x * cos - y * sin + this._x;
    point.y = x * sin + y * cos + this._y;
  }

  /** Whether a point, in this node's coordinates, can touch it. */
  covers(x: number, y: number): boolean {
    const area = this.hitArea;
    if (area) return x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  // Inside

  /** Places the node by its distances from the parent's edges. */
  layout() {
    const edges = this._edges;
    const parent = this.parent;
    if (!edges || !parent) return;
    const { left, right, top, bottom, centerX, centerY } = edges;
    // A parent that is as large as its content can't also give the content its size.
    if (left !== undefined && right !== undefined && parent.hasOwnWidth) {
      this.width = (parent.width - left - right) / this._scaleX;
    }
    if (top !== undefined && bottom !== undefined && parent.hasOwnHeight) {
      this.height = (parent.height - top - bottom) / this._scaleY;
    }
    const w = this.width * this._scaleX;
    const h = this.height * this._scaleY;
    const px = this.pivotX * this._scaleX;
    const py = this.pivotY * this._scaleY;
    if (centerX !== undefined) this._x = (parent.width - w) / 2 + centerX + px;
    else if (left !== undefined) this._x = left + px;
    else if (right !== undefined) this._x = parent.width - right - w + px;
    if (centerY !== undefined) this._y = (parent.height - h) / 2 + centerY + py;
    else if (top !== undefined) this._y = top + py;
    else if (bottom !== undefined) this._y = parent.height - bottom - h + py;
    this.moved();
  }

  /** For subclasses whose content sets their size: say so when it has changed. */
  protected contentChanged() {
    if (this._width === undefined || this._height === undefined) this.resized();
  }

  private resized() {
    this.onResize?.();
    if (this._edges) this.layout();
    else this.moved();
    for (const child of this.children) child.layout();
    if (this._clip) this.drawClip();
    this.parent?.contentChanged();
  }

  private moved() {
    const view = this.view;
    const pivotX = this.pivotX;
    const pivotY = this.pivotY;
    let x = this._x;
    let y = this._y;
    if (this._swell !== 1) {
      x += (this.width / 2 - pivotX) * this._scaleX * (1 - this._swell);
      y += (this.height / 2 - pivotY) * this._scaleY * (1 - this._swell);
    }
    view.position.set(x, y);
    view.pivot.set(pivotX, pivotY);
    view.scale.set(this._scaleX * this._swell, this._scaleY * this._swell);
    view.angle = this._rotation;
  }

  private setEdge(edge: Edge, value: number | undefined) {
    this._edges = { ...this._edges, [edge]: value };
    this.layout();
  }

  private insertChild(child: Node, index: number) {
    const siblings = this.children;
    let at = index;
    while (at > 0 && siblings[at - 1]._zOrder > child._zOrder) at--;
    while (at < siblings.length && siblings[at]._zOrder < child._zOrder) at++;
    siblings.splice(at, 0, child);
    const above = siblings[at + 1];
    if (child.view.parent === this.view) this.view.removeChild(child.view);
    if (above) this.view.addChildAt(child.view, this.view.getChildIndex(above.view));
    else this.view.addChild(child.view);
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
    if (live) {
      if (!this.awake) {
        this.awake = true;
        this.onAwake?.();
        for (const component of this.components ?? []) component.onAwake?.();
      }
      this.onEnable?.();
      for (const component of this.components ?? []) this.enable(component);
    } else {
      for (const component of this.components ?? []) {
        if (component.onUpdate) stop(component, 'update');
        component.onDisable?.();
      }
      this.onDisable?.();
    }
    for (const child of [...this.children]) child.setLive(live && child._active);
  }

  private enable(component: Component) {
    component.onEnable?.();
    if (component.onUpdate) eachFrame(component, 'update', () => component.onUpdate?.(clock.delta));
  }

  private applyFilters() {
    const filters = this._grey || this._disabled ? [greyFilter(), ...this._filters] : this._filters;
    this.view.filters = filters.length ? filters : [];
  }

  private drawClip() {
    this._clip?.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
  }
}
