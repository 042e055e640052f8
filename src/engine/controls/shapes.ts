import { Graphics } from 'pixi.js';
import { Node } from '../Node';
import { cssColor } from '../text/print';

/** Something drawn by code. */
abstract class Shape extends Node {
  protected readonly pen = new Graphics();
  private _fill = '#000000';

  constructor() {
    super();
    this.view.addChild(this.pen);
  }

  /** Like the color of a text: "#rrggbb", or "#aarrggbb" with the opacity first. */
  get fill() {
    return this._fill;
  }
  set fill(value) {
    this._fill = value;
    this.redraw();
  }

  protected abstract draw(pen: Graphics, color: string): void;

  /** What is not on the stage is drawn when it comes there. */
  protected redraw() {
    if (this.live) this.draw(this.pen.clear(), cssColor(this._fill));
  }
  protected override onEnable() {
    this.redraw();
  }
  protected override onResize() {
    this.redraw();
  }
}

/** A filled rectangle; with a radius of half its size a disc. */
export class Rect extends Shape {
  private _radius = 0;

  get radius() {
    return this._radius;
  }
  set radius(value) {
    this._radius = value;
    this.redraw();
  }

  protected draw(pen: Graphics, color: string) {
    const { width, height, _radius: radius } = this;
    if (radius) pen.roundRect(0, 0, width, height, Math.min(radius, width / 2, height / 2));
    else pen.rect(0, 0, width, height);
    pen.fill(color);
  }
}

/** A piece of a disc, from an angle on and clockwise; 0 degrees points to the right. */
export class Pie extends Shape {
  private _from = -90;
  private _angle = 360;

  get from() {
    return this._from;
  }
  set from(value) {
    this._from = value;
    this.redraw();
  }
  get angle() {
    return this._angle;
  }
  set angle(value) {
    this._angle = value;
    this.redraw();
  }

  protected draw(pen: Graphics, color: string) {
    const radius = this.width / 2;
    const from = (this._from * Math.PI) / 180;
    const sweep = (Math.min(this._angle, 360) * Math.PI) / 180;
    if (sweep <= 0) return;
    pen
      .moveTo(radius, radius)
      .arc(radius, radius, radius, from, from + sweep)
      .closePath()
      .fill(color);
  }
}

/** Everything between some points: x, y, x, y ... */
export class Polygon extends Shape {
  private _points: readonly number[] = [];

  get points() {
    return this._points;
  }
  set points(value) {
    this._points = value;
    this.redraw();
  }

  protected draw(pen: Graphics, color: string) {
    if (this._points.length > 5) pen.poly([...this._points]).fill(color);
  }
}

/** A line that can grow point by point. */
export class Line extends Shape {
  thickness = 10;
  private readonly points: number[] = [];

  get length() {
    return this.points.length / 2;
  }

  addPoint(x: number, y: number) {
    this.points.push(x, y);
    this.redraw();
  }

  clear() {
    this.points.length = 0;
    this.redraw();
  }

  protected draw(pen: Graphics, color: string) {
    const { points } = this;
    if (points.length < 4) return;
    pen.moveTo(points[0], points[1]);
    for (let i = 2; i < points.length; i += 2) pen.lineTo(points[i], points[i + 1]);
    pen.stroke({ width: this.thickness, color: color, cap: 'round', join: 'round' });
  }
}
