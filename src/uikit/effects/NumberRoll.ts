import { Component } from '../../engine/Component';
import { easeNamed } from '../../engine/ease';
import { end } from '../../engine/owner';
import { Digits } from '../../engine/text/Digits';
import type { Label } from '../../engine/text/Label';
import { stopTweens, tween } from '../../engine/tweens';

/** Lets the number on a text count up to each new value. Texts that are more than a number are left alone. */
export class NumberRoll extends Component<Label | Digits> {
  duration = 1000;
  ease = 'quadOut';
  private readonly count = { value: 0 };
  private aim = 0;
  private writing = false;

  override onEnable() {
    this.node.on('change', this, () => this.follow());
    this.follow();
  }

  override onDisable() {
    end(this);
    if (this.aim) this.write(this.aim);
    // The next time that it is shown, it counts from the start.
    this.aim = this.count.value = 0;
  }

  /** Counts up to the present value once more. */
  again() {
    if (this.aim) this.write(this.aim);
    this.aim = 0;
    this.follow();
  }

  private follow() {
    if (this.writing) return;
    const text = this.node instanceof Digits ? this.node.value : this.node.text;
    stopTweens(this.count);
    const value = /^\d+$/.test(text) ? Number(text) : 0;
    if (value === this.aim) return;
    this.aim = value;
    if (!value) return;
    this.count.value = 0;
    this.write(0);
    tween(this, this.count, { value }, this.duration, {
      ease: easeNamed(this.ease),
      step: () => this.write(Math.floor(this.count.value)),
    });
  }

  private write(value: number) {
    this.writing = true;
    if (this.node instanceof Digits) this.node.value = value;
    else this.node.rawText = value;
    this.writing = false;
  }
}
