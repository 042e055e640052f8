import type { Scene } from '../../../engine/scene';
import { BasePanel, Msg, type ReceivedFields } from '../../../uikit/panel';
import { Cave } from '../scene/Cave';

/** It comes as soon as it is known how the player's heroes are. */
export abstract class PartyDialog<S extends Scene> extends BasePanel<S> {
  protected override query() {
    return Msg.CG_CAVE_HERO_LIST(Cave.mapID);
  }

  GC_CAVE_HERO_LIST({ isEnd }: ReceivedFields['GC_CAVE_HERO_LIST']) {
    if (isEnd) this.answered();
  }
}
