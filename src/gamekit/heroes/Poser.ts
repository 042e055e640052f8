import { ActionName } from '../../data/ActionName';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';

/** Strikes a pose, and then stands at ease: `poser({ name: 'guard' })`, `ui.guard.greet(hero.body)`. */
export class Poser extends SkeletonSprite {
  constructor() {
    super();
    this.showShadow();
  }

  /** Somebody new shows what he can. Whoever stands there already goes on with what he does. */
  greet(body: string | number) {
    if (String(body) === this.bodyID) return;
    this.play(ActionName.ATTACT1, false);
    this.body = body;
  }

  protected override onEndEvent() {
    this.play(ActionName.IDLE);
  }
}
