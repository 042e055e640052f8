import { Component } from '../../engine/Component';
import { Image } from '../../engine/Image';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { every } from '../../engine/timers';
import { tween } from '../../engine/tweens';

const EVERY_MS = 4500;
const LASTS_MS = 900;
/** Above and below the light, as a share of the button's height: its face ends there. */
const [TOP, BOTTOM] = [0.1, 0.25];

/** From time to time light passes over a button that wants to be pressed. */
export class Gleam extends Component {
  private light?: Image;

  override onEnable() {
    every(this, 'gleam', EVERY_MS, () => this.pass());
  }
  override onDisable() {
    end(this);
    if (this.light) this.light.alpha = 0;
  }

  private pass() {
    const { node } = this;
    if (node.disabled || node.grey || !node.visible) return;
    this.light ??= node.add(set(new Image(), { skin: 'common/gleam.png', ghost: true, alpha: 0 }));
    const { light } = this;
    const { width, height } = node;
    set(light, { x: height * 0.2, y: height * TOP, height: height * (1 - TOP - BOTTOM) });
    tween(this, light, { x: width - light.width - height * 0.2 }, LASTS_MS, {
      ease: 'sineInOut',
      step: (progress) => {
        // At the round ends there is none.
        light.alpha = Math.sin(progress * Math.PI);
      },
    });
  }
}
