import { ActionName } from '../../data/ActionName';
import { tween } from '../../engine/tweens';
import { type BasePanel, panelEvents } from '../../uikit/BasePanel';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { RewardCommonPanel } from '../dialogs/RewardCommonPanel';

/** Who invites to an event: he looks around, and waves when the player has taken something. */
export class EventHost extends SkeletonSprite {
  constructor() {
    super(SkeletonSprite.TYPE_MAGIC);
  }

  protected override onEnable() {
    super.onEnable();
    panelEvents.on('hidden', this, (panel: BasePanel) => {
      if (panel instanceof RewardCommonPanel) this.play(ActionName.SUCCEED, false);
    });
  }
  protected override onDisable() {
    super.onDisable();
    panelEvents.off('hidden', this);
  }
  /** On a slow line the place is there before him. */
  protected override onInitSkeleton() {
    this.alpha = 0;
    tween(this, this as SkeletonSprite, { alpha: 1 }, 200);
  }
  protected override onEndEvent() {
    this.play(ActionName.STAND);
  }
}
