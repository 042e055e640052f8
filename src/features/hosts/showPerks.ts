import type { Button } from '../../engine/controls/Button';
import type { LineGrids } from '../../gamekit/widgets/LineGrids';
import type { ItemInfo } from '../../net/records';

/** In the middle of a `perkDialog`. */
const MIDDLE = 310;

/** Fills the row of `perkDialog`. */
export function showPerks(ui: { rewards: LineGrids; taken: Button }, items: readonly ItemInfo[], isTaken: boolean) {
  ui.rewards.setCenterX(MIDDLE);
  ui.rewards.setDatas(items);
  ui.taken.visible = isTaken;
}
