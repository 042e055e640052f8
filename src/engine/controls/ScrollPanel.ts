import type { EaseName } from '../ease';
import { Image } from '../Image';
import { Node } from '../Node';
import type { Point } from '../Place';
import { set } from '../set';
import type { Touch } from '../Touch';
import { eachFrame, isRunning, stop } from '../timers';
import { stopTweens, tween } from '../tweens';
import { Axis } from './Axis';
import { DRAG_START } from './gestures';
import { Rect } from './shapes';

export type Direction = 'vertical' | 'horizontal' | 'both';

/** A content that moves faster is caught by a press, which then taps nothing. */
const CATCH_SPEED = 0.3;
const BAR_WIDTH = 6;
const EDGE_HEIGHT = 20;
/** The shade is full when so much lies beyond the edge. */
const EDGE_FULL = 30;

/** Tells its panel when it takes more or less room. */
class Content extends Node {
  constructor(private readonly changedSize: () => void) {
    super();
  }

  protected override onResize() {
    this.changedSize();
  }
}

/**
 * Shows a part of its content, which the player moves with the finger or the wheel. What is added to the panel goes into
 * the content. Beyond the content's end, presses reach what lies behind; with `through` they do between its parts too.
 */
export class ScrollPanel extends Node {
  readonly content: Node = new Content(() => this.fit());
  direction: Direction = 'vertical';
  /** How far it can be pulled beyond its ends, and in how many milliseconds it comes back. */
  elastic = 200;
  backTime = 260;
  /** It can be pulled even when all of its content is in sight. */
  pullsWhenFits = true;
  private readonly alongX = new Axis();
  private readonly alongY = new Axis();
  private readonly spot = { x: 0, y: 0 };
  /** Pressed, and nobody has taken the press for a drag yet. */
  private pressed = false;
  private dragging = false;
  private lastX = 0;
  private lastY = 0;
  private thumb?: Rect;
  private edges: Image[] = [];

  constructor() {
    super();
    const content = super.add(this.content);
    this.clip = true;
    // The content listens in the panel's name, so that others can still listen in theirs.
    this.on('press', content, (touch) => this.press(touch));
    this.on('drag', content, (touch) => this.drag(touch));
    this.on('release', content, () => this.letGo());
    this.on('wheel', content, (x, y) => this.roll(x, y));
  }

  override add<N extends Node>(child: N, index?: number): N {
    return this.content.add(child, index);
  }
  override removeChildren() {
    this.content.removeChildren();
  }

  /** The place of the content that stands at the panel's edge. Can be set before there is any content. */
  get scrollX() {
    return this.alongX.at;
  }
  set scrollX(value) {
    this.stop();
    this.measure();
    this.alongX.put(value);
    this.shift();
  }
  get scrollY() {
    return this.alongY.at;
  }
  set scrollY(value) {
    this.stop();
    this.measure();
    this.alongY.put(value);
    this.shift();
  }
  get endX() {
    return Math.max(0, this.content.width - this.width);
  }
  get endY() {
    return Math.max(0, this.content.height - this.height);
  }

  /** At once, or moving there. */
  scrollTo(x: number, y: number, ms = 0, ease: EaseName = 'quadOut') {
    this.stop();
    this.measure();
    if (!ms) {
      this.put(x, y);
      return;
    }
    const { spot, content } = this;
    spot.x = this.scrollX;
    spot.y = this.scrollY;
    const to = { x: Math.min(Math.max(x, 0), this.alongX.end), y: Math.min(Math.max(y, 0), this.alongY.end) };
    tween(content, spot, to, ms, { ease, step: () => this.put(spot.x, spot.y) });
  }

  toTop() {
    this.scrollTo(0, 0);
  }

  /**
   * What its content belongs to: a tab, a hero, an event. About something else it begins at its top:
   * `list.about = this.camp.shown`, and then `list.show(...)`.
   */
  override get about() {
    return super.about;
  }
  override set about(value) {
    if (value === super.about) return;
    super.about = value;
    this.beginAnew();
  }

  /** What it shows next begins at its top. */
  beginAnew() {
    this.toTop();
  }

  /** It stays where it is, also under a finger. */
  stop() {
    stopTweens(this.spot);
    stop(this.content, 'scroll');
    this.dragging = this.pressed = false;
    this.alongX.rest();
    this.alongY.rest();
  }

  get isMoving() {
    return isRunning(this.content, 'scroll');
  }

  /** A thin bar at the edge that shows the place. */
  get bar() {
    return !!this.thumb;
  }
  set bar(shown) {
    if (shown === this.bar) return;
    if (shown) {
      this.thumb = super.add(new Rect());
      this.thumb.fill = '#802b1d1a';
      this.thumb.radius = BAR_WIDTH / 2;
      this.placeBar();
    } else {
      this.thumb?.destroy();
      this.thumb = undefined;
    }
  }

  /** A picture of a shade for both ends, drawn for the upper one: it shows that there is more beyond them. */
  get edgeSkin() {
    return this.edges[0]?.skin ?? '';
  }
  set edgeSkin(skin) {
    for (const edge of this.edges) edge.destroy();
    this.edges = skin ? [0, 1].map(() => super.add(set(new Image(), { skin, ghost: true, alpha: 0 }))) : [];
    this.fit();
  }

  override covers(x: number, y: number) {
    if (!super.covers(x, y)) return false;
    const { content, direction } = this;
    return (
      (direction === 'vertical' || x < content.x + content.width) &&
      (direction === 'horizontal' || y < content.y + content.height)
    );
  }

  /** After each movement, before those who listen to 'scroll' are told. */
  protected onScroll?(): void;

  protected override contentWidth() {
    return this.content.width;
  }
  protected override contentHeight() {
    return this.content.height;
  }
  protected override onResize() {
    this.fit();
  }
  protected override onEnable() {
    this.fit();
  }
  protected override onDisable() {
    this.stop();
    this.shift();
  }

  /** The content or the panel has another size. */
  private fit() {
    this.measure();
    this.shift();
    this.placeBar();
    this.placeEdges();
  }

  /** Parts of the content may have moved without a word. */
  private measure() {
    this.alongX.fit(this.endX);
    this.alongY.fit(this.endY);
  }

  private put(x: number, y: number) {
    this.alongX.put(x);
    this.alongY.put(y);
    this.shift();
  }

  private shift() {
    const { content } = this;
    // On whole pixels, or texts blur. Taken from 0, for there is no -0 then.
    const x = 0 - Math.round(this.alongX.at);
    const y = 0 - Math.round(this.alongY.at);
    if (x === content.x && y === content.y) return;
    content.x = x;
    content.y = y;
    this.placeBar();
    this.shadeEdges();
    this.onScroll?.();
    this.emit('scroll');
  }

  private placeBar() {
    const { thumb, width, height, content } = this;
    if (!thumb) return;
    const upright = this.direction !== 'horizontal';
    const room = upright ? height : width;
    const length = upright ? content.height : content.width;
    thumb.visible = length > room;
    if (!thumb.visible) return;
    const size = Math.max((room * room) / length, BAR_WIDTH * 4);
    const axis = upright ? this.alongY : this.alongX;
    const along = ((room - size) * Math.min(Math.max(axis.at, 0), axis.end)) / (axis.end || 1);
    thumb.width = upright ? BAR_WIDTH : size;
    thumb.height = upright ? size : BAR_WIDTH;
    thumb.x = upright ? width - BAR_WIDTH : along;
    thumb.y = upright ? along : height - BAR_WIDTH;
  }

  private placeEdges() {
    const [first, last] = this.edges;
    if (!first) return;
    const { width, height } = this;
    if (this.direction === 'horizontal') {
      set(first, { width: height, height: EDGE_HEIGHT, y: height, rotation: -90 });
      set(last, { width: height, height: EDGE_HEIGHT, x: width, rotation: 90 });
    } else {
      set(first, { width, height: EDGE_HEIGHT });
      set(last, { width, height: EDGE_HEIGHT, y: height, scaleY: -1 });
    }
    this.shadeEdges();
  }

  private shadeEdges() {
    const [first, last] = this.edges;
    if (!first) return;
    const { at, end } = this.direction === 'horizontal' ? this.alongX : this.alongY;
    first.alpha = Math.min(Math.max(at / EDGE_FULL, 0), 1);
    last.alpha = Math.min(Math.max((end - at) / EDGE_FULL, 0), 1);
  }

  private canMove(axis: Axis) {
    const own = axis === this.alongX ? 'horizontal' : 'vertical';
    return (
      (this.direction === own || this.direction === 'both') &&
      (axis.end > 0 || (this.pullsWhenFits && this.elastic > 0))
    );
  }

  private press(touch: Touch) {
    const caught = Math.max(Math.abs(this.alongX.speed), Math.abs(this.alongY.speed)) > CATCH_SPEED;
    stopTweens(this.spot);
    this.alongX.speed = this.alongY.speed = 0;
    this.measure();
    this.pressed = true;
    if (caught && !touch.dragged) this.take(touch, this.fromStage(touch.x, touch.y));
  }

  private drag(touch: Touch) {
    if (this.pressed) {
      // Whoever takes the press first has it: a strip inside this panel, a slider, a panel around this one.
      if (touch.dragged) this.pressed = false;
      else this.watch(touch);
    }
    if (!this.dragging) return;
    const place = this.fromStage(touch.x, touch.y);
    if (this.canMove(this.alongX)) this.alongX.pull(this.lastX - place.x, this.elastic);
    if (this.canMove(this.alongY)) this.alongY.pull(this.lastY - place.y, this.elastic);
    this.shift();
  }

  private watch(touch: Touch) {
    const x = touch.x - touch.startX;
    const y = touch.y - touch.startY;
    const far = Math.max(Math.abs(x), Math.abs(y));
    if (far < DRAG_START || !this.canMove(Math.abs(x) > Math.abs(y) ? this.alongX : this.alongY)) return;
    const share = DRAG_START / far;
    this.take(touch, this.fromStage(touch.startX + x * share, touch.startY + y * share));
  }

  /** The press moves the content from now on, as if it had begun at this place. */
  private take(touch: Touch, from: Point) {
    touch.dragged = true;
    this.pressed = false;
    this.dragging = true;
    this.lastX = from.x + this.alongX.pulled(this.elastic);
    this.lastY = from.y + this.alongY.pulled(this.elastic);
    this.spot.x = this.scrollX;
    this.spot.y = this.scrollY;
    eachFrame(this.content, 'scroll', this.move);
  }

  private letGo() {
    this.pressed = this.dragging = false;
  }

  private roll(x: number, y: number) {
    const { alongX, alongY, direction, scrollX, scrollY } = this;
    const outer = this.outerPanel();
    this.measure();
    // Most wheels turn one way only. A panel that goes sideways takes that, unless one around it needs it.
    if (direction !== 'vertical') alongX.pull(scrollX + (direction === 'horizontal' && !outer ? x + y : x), 0);
    if (direction !== 'horizontal') alongY.pull(scrollY + y, 0);
    if (this.scrollX === scrollX && this.scrollY === scrollY) outer?.emit('wheel', x, y);
    else this.shift();
  }

  private outerPanel() {
    let node = this.parent;
    while (node && !(node instanceof ScrollPanel)) node = node.parent;
    return node;
  }

  private readonly move = (ms: number) => {
    const { alongX, alongY, spot, elastic, backTime } = this;
    if (this.dragging) {
      // The speed that it will have when the finger lets go.
      if (ms) {
        alongX.speed += ((alongX.at - spot.x) / ms - alongX.speed) * 0.6;
        alongY.speed += ((alongY.at - spot.y) / ms - alongY.speed) * 0.6;
      }
      spot.x = alongX.at;
      spot.y = alongY.at;
      return;
    }
    const movesX = alongX.coast(ms, elastic, backTime);
    const movesY = alongY.coast(ms, elastic, backTime);
    this.shift();
    if (!movesX && !movesY) stop(this.content, 'scroll');
  };
}
