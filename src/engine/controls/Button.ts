import { Image } from '../Image';
import { Label } from '../text/Label';

/** Room beside a long text; small buttons have less of it. */
const MARGIN = 10;
const SMALL = 80;

/** A picture to press, with a text on it and a second look for when it is selected. */
export class Button extends Image {
  private _caption?: Label;
  private _labelX = 0;
  private _labelMargin = 0;
  private _labelY = 0;
  private _selected = false;
  private skinOff = '';
  private _skinOn = '';
  private colorOff = '#ffffff';
  private _colorOn = '';

  /** The text on the button, for looks that have no property here. */
  get caption(): Label {
    if (!this._caption) {
      const caption = new Label();
      caption.align = 'center';
      caption.valign = 'middle';
      caption.fontSize = 28;
      caption.even = true;
      caption.color = this.colorOff;
      caption.visible = false;
      this._caption = this.add(caption);
      this.onResize();
    }
    return this._caption;
  }

  override get about() {
    return super.about ?? `${this.label} ${this._selected}`;
  }
  override set about(value) {
    super.about = value;
  }

  /** Shown unless it is empty or a single blank. */
  get label(): string {
    return this._caption?.text ?? '';
  }
  set label(value: string | number) {
    if (value === '' && !this._caption) return;
    this.caption.text = value;
    this.caption.visible = value !== '' && value !== ' ';
  }
  get labelSize() {
    return this.caption.fontSize;
  }
  set labelSize(value) {
    this.caption.fontSize = value;
  }
  get labelFont() {
    return this.caption.font;
  }
  set labelFont(value) {
    this.caption.font = value;
  }
  get labelStroke() {
    return this.caption.stroke;
  }
  set labelStroke(value) {
    this.caption.stroke = value;
  }
  get labelStrokeColor() {
    return this.caption.strokeColor;
  }
  set labelStrokeColor(value) {
    this.caption.strokeColor = value;
  }
  /** How far the text stands from the middle. */
  get labelX() {
    return this._labelX;
  }
  set labelX(value) {
    this._labelX = value;
    this.onResize();
  }
  get labelY() {
    return this._labelY;
  }
  set labelY(value) {
    this._labelY = value;
    this.onResize();
  }
  /** How wide the picture's own rim is at each side. */
  get labelMargin() {
    return this._labelMargin;
  }
  set labelMargin(value) {
    this._labelMargin = value;
    this.onResize();
  }
  get labelColor() {
    return this.colorOff;
  }
  set labelColor(value) {
    this.colorOff = value;
    this.dress();
  }
  /** While it is selected; none of its own when empty. */
  get labelColorOn() {
    return this._colorOn;
  }
  set labelColorOn(value) {
    this._colorOn = value;
    this.dress();
  }

  override get skin() {
    return this.skinOff;
  }
  override set skin(value) {
    this.skinOff = value;
    this.dress();
  }
  /** While it is selected; none of its own when empty. */
  get skinOn() {
    return this._skinOn;
  }
  set skinOn(value) {
    this._skinOn = value;
    this.dress();
  }

  get selected() {
    return this._selected;
  }
  set selected(value) {
    if (value === this._selected) return;
    this._selected = value;
    this.dress();
    this.emit('change');
  }

  protected override onResize() {
    super.onResize();
    const { _caption: caption, width, height } = this;
    if (!caption) return;
    const margin = this._labelMargin + MARGIN * Math.min(1, width / SMALL);
    caption.x = margin + this._labelX;
    caption.y = this._labelY;
    caption.width = width - 2 * margin;
    caption.height = height;
  }

  private dress() {
    super.skin = (this._selected && this._skinOn) || this.skinOff;
    if (this._caption) this._caption.color = (this._selected && this._colorOn) || this.colorOff;
  }
}
