import { SoundManager } from '../../base/SoundManager';
import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import { Label } from '../../engine/text/Label';
import { TTFComponent } from './textScripts';

/** A tab with a second skin, and a text "txt0" with colours of its own: for normal, pressed and selected. */
export class TabLabelButton2 extends TTFComponent {
  declare node: Button;
  /** While it is selected. */
  skin = '';
  innerTextColors = '';
  innerTextStrokeColors = '';
  /** How far its texts are moved. */
  textOffX = 0;
  textOffY = 0;
  selectTextOffX = 0;
  selectTextOffY = 0;
  private rest: readonly [Node, number, number][] = [];

  override onAwake() {
    super.onAwake();
    const { node } = this;
    if (this.skin) node.skinOn = this.skin;
    this.rest = [node.caption, node.find('txt0')].flatMap((text) => (text ? [[text, text.x, text.y]] : []));
  }

  override onEnable() {
    this.node.on('change', this, () => this.updateLabel());
    this.node.on('tap', this, () => SoundManager.playUISound('page'));
    this.updateLabel();
  }

  updateLabel() {
    const on = this.node.selected;
    const inner = this.node.find('txt0');
    if (inner instanceof Label) {
      inner.color = colorOf(this.innerTextColors, on) ?? inner.color;
      inner.strokeColor = colorOf(this.innerTextStrokeColors, on) ?? inner.strokeColor;
    }
    for (const [text, x, y] of this.rest) {
      text.x = x + (on ? this.selectTextOffX : this.textOffX);
      text.y = y + (on ? this.selectTextOffY : this.textOffY);
    }
  }
}

/** A short list gives its last colour. */
function colorOf(list: string, on: boolean) {
  const colors = list ? list.split(',') : [];
  return colors[on ? 2 : 0] ?? colors.at(-1);
}
