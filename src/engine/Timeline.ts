import { Component } from './Component';
import type { EaseName } from './ease';
import type { Node } from './Node';
import { end } from './owner';
import { set } from './set';
import { type Moves, tween } from './tweens';

/** A movement that a scene gives to one of its parts and that code plays. It ends when the part leaves the stage. */
export class Timeline extends Component {
  /** What the part goes through, from the first to the last. */
  steps: readonly Moves<Node>[] = [];
  /** From each step to the next. */
  ms = 100;
  ease: EaseName = 'linear';

  /** From the beginning, once or for ever. */
  play(loop = false, done?: () => void) {
    this.stop(0);
    this.moveTo(1, loop, done);
  }

  /** Where it is now, or at one of its steps. */
  stop(step?: number) {
    end(this);
    if (step !== undefined) set(this.node, this.steps[step]);
  }

  override onDisable() {
    this.stop();
  }

  private moveTo(step: number, loop: boolean, done?: () => void) {
    const { node, steps, ms, ease } = this;
    if (step < steps.length)
      tween(this, node, steps[step], ms, { ease, done: () => this.moveTo(step + 1, loop, done) });
    else if (loop && steps.length > 1) this.play(true);
    else done?.();
  }
}
