import { Image } from '../Image';
import type { Touch } from '../Touch';
import { ProgressBar } from './ProgressBar';

/** A bar whose value the player drags. 'change' tells of every value, 'release' of the end of a drag. */
export class Slider extends ProgressBar {
  readonly thumb = this.add(new Image());
  /** Values are whole steps from the least one; 0 allows every value. */
  step = 1;
  /** Where the finger holds the thumb. */
  private grip = 0;

  constructor() {
    super();
    this.max = 100;
    this.on('press', this.thumb, (touch) => this.grab(touch));
    this.on('drag', this.thumb, (touch) => this.follow(touch));
  }

  get thumbSkin() {
    return this.thumb.skin;
  }
  set thumbSkin(value) {
    this.thumb.skin = value;
    this.arrange();
  }

  /** The thumb can stand out over the track. */
  override covers(x: number, y: number) {
    const { thumb } = this;
    return super.covers(x, y) || thumb.covers(x - thumb.x, y - thumb.y);
  }

  protected override allowed(value: number) {
    const { min, step } = this;
    return super.allowed(step ? min + Math.round((value - min) / step) * step : value);
  }

  /** Up to the middle of the thumb. */
  protected override get barWidth() {
    return this.thumb ? Math.max(0, this.thumbX + this.thumb.width / 2 - this.inset) : 0;
  }

  private get thumbX() {
    return (this.width - this.thumb.width) * this.share;
  }

  protected override arrange() {
    super.arrange();
    const { thumb, height } = this;
    if (!thumb) return;
    thumb.x = this.thumbX;
    thumb.y = (height - thumb.height) / 2;
  }

  private grab(touch: Touch) {
    const { thumb } = this;
    // No panel around it takes the press for its own.
    touch.dragged = true;
    const { x } = this.fromStage(touch.x, touch.y);
    const held = x - thumb.x;
    this.grip = held >= 0 && held < thumb.width ? held : thumb.width / 2;
    this.follow(touch);
  }

  private follow(touch: Touch) {
    const travel = this.width - this.thumb.width;
    const { x } = this.fromStage(touch.x, touch.y);
    if (travel > 0) this.value = this.min + ((x - this.grip) / travel) * (this.max - this.min);
  }
}
