import { Image } from '../Image';

/** A picture that fills up from the left. */
export class ProgressBar extends Image {
  /** The filled part: a picture as wide as its value. */
  readonly bar = this.add(new Image());
  private _min = 0;
  private _max = 1;
  private _value = 0;

  get min() {
    return this._min;
  }
  set min(value) {
    this._min = value;
    this.value = this._value;
    this.arrange();
  }
  get max() {
    return this._max;
  }
  set max(value) {
    this._max = value;
    this.value = this._value;
    this.arrange();
  }
  get value() {
    return this._value;
  }
  set value(value) {
    const allowed = this.allowed(value);
    if (allowed === this._value) return;
    this._value = allowed;
    this.arrange();
    this.emit('change');
  }

  get barSkin() {
    return this.bar.skin;
  }
  set barSkin(value) {
    this.bar.skin = value;
    this.arrange();
  }
  get barSlice() {
    return this.bar.slice;
  }
  set barSlice(value) {
    this.bar.slice = value;
  }
  /** The frame around the bar. */
  get inset() {
    return this.bar.x;
  }
  set inset(value) {
    this.bar.x = this.bar.y = value;
    this.arrange();
  }

  /** From 0 to 1. */
  protected get share() {
    return this._max > this._min ? (this._value - this._min) / (this._max - this._min) : 0;
  }

  /** How much of the bar shows for the value. */
  protected get barWidth() {
    return (this.width - 2 * this.inset) * this.share;
  }

  /** The value that can be shown instead. */
  protected allowed(value: number) {
    return Math.max(Math.min(value, this._max), this._min) || 0;
  }

  protected arrange() {
    const { bar } = this;
    bar.width = this.barWidth;
    bar.height = this.height - 2 * this.inset;
    // Nothing at all is narrower than the shortest picture with rounded ends.
    bar.visible = bar.width > 0;
  }

  protected override onResize() {
    super.onResize();
    if (this.bar) this.arrange();
  }
}
