import { Container } from 'pixi.js';
import { Emitter } from './Emitter';
import type { NodeEvents } from './Node';

export interface Point {
  x: number;
  y: number;
}

export interface Area extends Point {
  width: number;
  height: number;
}

type Edge = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY';

/**
 * Where a node is and how large, in its parent's coordinates, and what that means for its drawing (`view`). The drawing is
 * only ever written to.
 */
export abstract class Place extends Emitter<NodeEvents> {
  abstract readonly parent: Place | null;
  readonly view = new Container();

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
  private _edges?: Partial<Record<Edge, number>>;

  /** What the content takes, for nodes without a size of their own. */
  protected abstract contentWidth(): number;
  protected abstract contentHeight(): number;
  /** It has another size. */
  protected abstract resized(): void;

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

  /** From this node's coordinates to the stage's. */
  toStage(x: number, y: number): Point {
    const point = { x, y };
    for (let node: Place | null = this; node?.parent; node = node.parent) node.outwards(point);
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

  /** In its place, which may follow from its size. */
  protected takePlace() {
    if (this._edges && this.parent) this.layout();
    else this.moved();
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
}
