import { ItemConst } from '../../data/ItemConst';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { after } from '../../engine/timers';
import { EventBus, PanelManager, Toast } from '../../uikit/panel';

// Places where things come from. They are named by the panels that open there.

/** Activities come and go: nothing opens for them. */
const ACTIVITIES = 200;

export const wayName = (way: number) => ItemConst.itemName[way] ?? '';

/** A touch tells whoever shows ways at the moment. */
export const leadsTo = (control: Node, way: number) =>
  control.on('tap', control, () => after(control, 'way', 1, () => EventBus.event('open_tujin', way)));

/** Opens what players choose, until `owner` ends; then tells that the way was taken. */
export const followWays = (owner: Owner, taken: () => void) =>
  EventBus.on('open_tujin', owner, (way) => {
    if (way === ACTIVITIES) return Toast.show('请留意城中的限时活动');
    PanelManager.open(way);
    taken();
  });
