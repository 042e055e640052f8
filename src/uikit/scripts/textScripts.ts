import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { Component } from '../../engine/Component';
import { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { TextNode } from '../../engine/text/TextNode';
import { FontManager } from '../FontManager';

/** The text on a control: its own, or the caption of a button. */
const textOf = (node: Node) => (node instanceof Button ? node.caption : node instanceof TextNode ? node : undefined);

/** The font of a text, and its size and width in languages whose words are longer. */
export class TTFComponent extends Component {
  /** A style of the fonts, or 0 for the default one. */
  customType = 0;
  fontSize_vi = 0;
  fontSize_en = 0;
  width_vi = 0;
  width_en = 0;
  /** 1 is off, more is on, 0 leaves it. */
  wordWrap_vi = 0;
  wordWrap_en = 0;

  override onAwake() {
    if (this.customType) FontManager.setCustomTTF(this.customType, (font) => this.setLabelFont(font));
    else this.setLabelFont(Global.font);
  }

  setLabelFont(font: string) {
    const text = textOf(this.node);
    if (!text) return;
    text.font = font;
    if (text.stroke) text.stroke += 2;
    if (Lang.checkVI()) this.fit(text, this.fontSize_vi, this.width_vi, this.wordWrap_vi);
    if (Lang.checkEN()) this.fit(text, this.fontSize_en, this.width_en, this.wordWrap_en);
  }

  private fit(text: TextNode, size: number, width: number, wrap: number) {
    if (size > 0) text.fontSize = size;
    if (width > 0) this.node.width = width;
    if (wrap > 0) text.wrap = wrap !== 1;
  }
}

/** The look of a button's caption or of a label, in one place. */
export class BButtonLabel extends TTFComponent {
  /** Shown when the control has no text of its own. */
  label = '';
  color = '';
  labelSize = 20;
  labelColor = '';
  labelBold = false;
  labelStroke = 0;
  labelStrokeColor = '';
  /** Room around a caption, "top,right,bottom,left". */
  labelPadding = '';
  /** Places the text in its height. */
  openCenterY = true;
  /** How far a label stands from the middle. */
  centerY = -2;

  override onAwake() {
    const { node } = this;
    if (node instanceof Button) this.dressButton(node);
    else if (node instanceof Label) this.dressLabel(node);
    super.onAwake();
  }

  private dressButton(button: Button) {
    button.label ||= this.label;
    if (this.labelColor) button.labelColor = this.labelColor;
    if (this.openCenterY && this.labelPadding) {
      const [top = 0, right = 0, bottom = 0, left = 0] = this.labelPadding.split(',').map(Number);
      button.labelX = (left - right) / 2;
      button.labelY = (top - bottom) / 2;
    }
    this.dress(button.caption);
  }

  private dressLabel(label: Label) {
    label.text ||= this.label;
    if (this.color) label.color = this.color;
    if (this.openCenterY) label.centerY = this.centerY;
    this.dress(label);
  }

  private dress(text: Label) {
    if (this.labelSize >= 0) text.fontSize = this.labelSize;
    text.bold = this.labelBold;
    if (this.labelStroke <= 0) return;
    text.stroke = this.labelStroke;
    text.strokeColor = this.labelStrokeColor || text.strokeColor;
  }
}

/** The look of a rich text. */
export class HtmlElement extends Component<RichText> {
  /** Its box, unless the text has one of its own. */
  width = 100;
  height = 100;
  color = '#ffffff';
  fontSize = 20;
  leading = 0;
  align: RichText['align'] = 'left';
  valign: RichText['valign'] = 'top';
  bold = false;
  /** The system's plain font. */
  defaultFont = false;

  override onAwake() {
    const { node, color, fontSize, align, valign, bold } = this;
    if (!node.hasOwnWidth || node.width === 100) node.width = this.width;
    if (!node.hasOwnHeight || node.height === 100) node.height = this.height;
    set(node, { color, fontSize, align, valign, bold });
    if (this.leading) node.leading = this.leading;
    node.font = this.defaultFont ? 'Arial' : Global.font;
  }
}

/** Chinese captions of two characters stand a little apart: 确 定. */
export class LetterSpace extends Component {
  isButtonType = false;

  override onEnable() {
    const text = textOf(this.node);
    if (!this.isButtonType || !(text instanceof Label)) return;
    text.on('change', this, () => this.setButtonTextSpace(text));
    this.setButtonTextSpace(text);
  }

  private setButtonTextSpace(text: Label) {
    text.letterSpacing = /^[\u4e00-\uffff]{2}$/.test(text.text) ? text.fontSize / 4 : 0;
  }
}
