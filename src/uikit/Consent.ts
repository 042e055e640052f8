import type { Node } from '../engine/Node';
import { stage } from '../engine/stage';
import { Heartbeat } from '../net/Heartbeat';
import { lock } from './waiting';

/** What has led to the answer that is being dealt with: another question may follow. */
let leading: Node | undefined;

/**
 * Belongs to a dialog that asks the player before something happens, from the moment that it is shown. The control that has
 * led to it can't be pressed again until the server has dealt with what he has agreed to.
 */
export class Consent {
  private readonly control = leading ?? stage.pointer.tapped;

  /** Does what the player has answered. */
  act(run: () => void) {
    const { control } = this;
    const { asked } = Heartbeat;
    const before = leading;
    leading = control;
    try {
      run();
    } finally {
      leading = before;
    }
    if (control && Heartbeat.asked > asked) lock(control);
  }
}

/** Does what a control was tapped for. It can't be pressed again until the server has dealt with what that has asked. */
export const once = (run: () => void) => new Consent().act(run);
