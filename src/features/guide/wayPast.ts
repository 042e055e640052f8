import { Global } from '../../base/Global';
import type { Node } from '../../engine/Node';
import { controlOf } from '../../engine/view';
import { Alert } from '../../uikit/Alert';
import { topDialog } from '../../uikit/topDialog';

/** By these the player goes on from a dialog. */
const ways = ['btnGuide', 'btnOK', 'btnClose'];

/** Out of a dialog that has come over what the player is to use, such as a new level or a reward. */
export function wayPast(target: Node | undefined): Node | undefined {
  const top = topDialog();
  if (!top || top.contains(target ?? null)) return undefined;
  return ways.map((name) => controlOf(top, name)).find((control) => control?.visible);
}

/** A question lies above all else. */
export function isAsked() {
  const top = topDialog();
  return !!top && Global.ui2panel.get(top) === Alert.instance;
}
