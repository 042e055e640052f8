import type { Scene } from '../../../engine/scene';
import { BasePanel } from '../../../uikit/panel';
import { RuneWatch } from '../RuneWatch';
import type { RunePlace } from '../runePlace';

/**
 * A page of the rune window. What the server has `told` is about the rune that is shown, or there is nothing yet; and
 * buttons do nothing without it.
 */
export abstract class RunePage<Told, S extends Scene> extends BasePanel<S> {
  protected override readonly showsAtOnce = true;
  private known?: { place: RunePlace; told: Told };

  protected get told() {
    return this.known?.place === RuneWatch.place ? this.known?.told : undefined;
  }

  protected learn(place: RunePlace, told: Told) {
    this.known = { place, told };
    this.answered();
  }

  /** Does something to the rune. */
  protected deed(send: (place: RunePlace, told: Told) => boolean) {
    const { place } = RuneWatch;
    const { told } = this;
    if (!told) this.askForRest();
    return !!place && !!told && send(place, told);
  }
}
