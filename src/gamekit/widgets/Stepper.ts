import type { Button } from '../../engine/controls/Button';
import { whileHeld } from '../../engine/controls/gestures';
import type { Scene } from '../../engine/scene';
import { SceneWidget } from '../../uikit/SceneWidget';

type Buttons = { btnAdd: Button; btnReduce: Button };

/** How long the buttons are held until they go on by themselves. */
const WAIT = { add: 500, reduce: 350 };

/** Lets the player choose a number. Its owner sets the bounds and hears of every number through `change`. */
export abstract class Stepper<S extends Scene<Buttons> = Scene<Buttons>> extends SceneWidget<S> {
  change?: (count: number) => void;
  protected min = 1;
  protected max = 0;
  protected now = 0;

  constructor(scene: S) {
    super(scene);
    this.setChangeSpeed(100);
  }

  /** Shows a number and tells it; it may lie outside of the bounds. */
  abstract setCount(count: number): void;

  /** Chooses the most, too. */
  setMaxCount(max: number) {
    this.max = max;
    this.setCount(max);
  }
  /** Set it before the most. */
  setMinCount(min: number) {
    this.min = this.now = min;
  }
  getCount() {
    return this.now;
  }
  getMaxCount() {
    return this.max;
  }

  /** In milliseconds, from step to step while a button is held. */
  setChangeSpeed(pause: number) {
    const { btnAdd, btnReduce } = this.ui as Buttons;
    whileHeld(btnAdd, () => this.setCount(Math.min(this.now + 1, this.max)), { wait: WAIT.add + pause, pause });
    whileHeld(btnReduce, () => this.setCount(Math.max(this.now - 1, this.min)), { wait: WAIT.reduce + pause, pause });
  }

  /** What was typed, as far as it can be had; what is no number changes nothing. */
  protected typed(text: string) {
    const count = Number.parseInt(text, 10);
    return Number.isNaN(count) ? this.now : Math.max(1, Math.min(count, this.max));
  }
}
