import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { LineGrids } from '../../gamekit/widgets/LineGrids';
import type { ItemInfo } from '../../net/records';

/** Fills the row of `perkDialog`. */
export function showPerks(
  ui: { box: Node; rewards: LineGrids; taken: Button },
  items: readonly ItemInfo[],
  isTaken: boolean,
) {
  ui.rewards.setCenterX(ui.box.width / 2);
  ui.rewards.setDatas(items);
  ui.taken.visible = isTaken;
}
