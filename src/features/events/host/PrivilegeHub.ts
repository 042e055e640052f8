import type { ViewOf } from '../../../engine/scene';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { SLIDE } from '../../../uikit/openEffects';
import { EventHost } from './EventHost';
import { PrivilegeHubScene } from './EventHost.scene';
import { nameOf } from './groups';

const DARK = 0.8;

/** A group in a dialog: privileges can be had wherever the player is. */
export class PrivilegeHub extends EventHost {
  override readonly scene = PrivilegeHubScene;
  declare ui: ViewOf<typeof PrivilegeHubScene>;

  protected override beSeen() {
    this.setDialog(true, DARK, SLIDE);
  }

  protected override onTurned(event: EventTab) {
    this.ui.txtTitle.text = nameOf(event);
    super.onTurned(event);
  }
}
