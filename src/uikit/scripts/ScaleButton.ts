import { SoundManager } from '../../base/SoundManager';
import { Component } from '../../engine/Component';
import { Image } from '../../engine/Image';
import { end } from '../../engine/owner';
import { after, isRunning } from '../../engine/timers';
import { tween } from '../../engine/tweens';

/** Buttons that sound by what they are, whatever the scene says. */
const SOUNDS = [
  [/common\/btn_(back|close|fanhui|close2)\.png$/, 'back'],
  [/common\/btn_(help|info|wenhao|gantanhao)\.png$/, 'tip'],
] as const;

/** Lets a control swell under the finger and make a sound. */
export class ScaleButton extends Component {
  play = true;
  sound = 'click';
  downscale = 1.1;
  /** False: presses that follow each other within half a second are one. */
  quickClick = true;

  override onAwake() {
    const { node } = this;
    if (!this.play || !(node instanceof Image)) return;
    this.sound = SOUNDS.find(([skins]) => skins.test(node.skin))?.[1] ?? this.sound;
  }

  override onEnable() {
    this.node.on('press', this, () => this.press());
    this.node.on('leave', this, () => this.mouseUp());
    this.node.on('release', this, () => this.mouseUp());
  }

  override onDisable() {
    end(this);
    this.node.swell = 1;
  }

  protected press() {
    if (!this.quickClick && isRunning(this, 'pressed')) return;
    after(this, 'pressed', 500, () => {});
    tween(this, this.node, { swell: this.downscale }, 80);
    if (this.play) SoundManager.playUISound(this.sound);
  }

  protected mouseUp() {
    tween(this, this.node, { swell: 1 }, 160, { ease: 'backOut' });
  }
}
