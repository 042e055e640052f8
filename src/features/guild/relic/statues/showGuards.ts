/*
 * Fills the parts that `guards` and `spoils` put into a dialog: the first hero as the leader, the
 * life of all heroes together, and the rewards.
 */
import type { ProgressBar } from '../../../../engine/controls/ProgressBar';
import type { Node } from '../../../../engine/Node';
import type { Label } from '../../../../engine/text/Label';
import type { Grid } from '../../../../gamekit/cells/Grid';
import type { LineGrids } from '../../../../gamekit/widgets/LineGrids';
import type { HeroBriefInfo, ItemInfo } from '../../../../net/records';
import { lifeOf, lifeText } from './life';

/**
 * Names just the parts that are needed, so the `ui` of any dialog with parts of these names and
 * types will do. A part renamed in the scene has to be renamed here too.
 */
interface View {
  box: Node;
  gridTarget: Grid;
  jindu: ProgressBar;
  txtJindu: Label;
  rewards: LineGrids;
}

/** Fills `guards` and `spoils`. */
export function showGuards(view: View, heros: readonly HeroBriefInfo[], rewards: readonly ItemInfo[]) {
  const share = lifeOf(heros);
  view.gridTarget.visible = heros.length > 0;
  // An empty list has no leader, so the grid is hidden and left unfilled, while the bar goes to 0
  // and the text to 0%.
  if (heros.length) view.gridTarget.setItemData(heros[0]);
  // The bar gets the exact share and the text a rounded one: with 1 of 300 left the bar stands at
  // about 0.003 and the text says 1%.
  view.jindu.value = share;
  view.txtJindu.rawText = lifeText(share);
  view.rewards.setCenterX(view.box.width / 2);
  view.rewards.setDatas(rewards);
}
