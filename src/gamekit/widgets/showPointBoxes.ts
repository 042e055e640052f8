import type { ProgressBar } from '../../engine/controls/ProgressBar';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import type { BasePanel } from '../../uikit/BasePanel';
import { once } from '../../uikit/Consent';
import { isWaiting } from '../../uikit/waiting';
import { RewardPanel } from '../dialogs/RewardPanel';
import { showChest } from './showChest';
import { filledPart } from './stages';

export interface PointBox {
  /** So many points open it. */
  need: number;
  items: readonly ItemInfo[];
  /** 0 while points are missing, 1 when it can be opened, 2 when it is empty. */
  state: number;
}

type Box = Node & { light: Node; chest: Image; txtNeed: Label; dot: Node };
type Boxes = { txtPoints: Label; bar: ProgressBar; boxes: readonly Box[] };

/**
 * Fills `pointBoxes`. A tap on a box opens it, which `open` asks the server for, or tells what it will hold:
 * `showPointBoxes(this, ui.activity, points, boxes, (i) => Msg.CG_...(boxes[i].id))`. With `isTold` it also tells what was in
 * those that are empty.
 */
export function showPointBoxes(
  panel: BasePanel,
  { txtPoints, bar, boxes: views }: Boxes,
  points: number,
  boxes: readonly PointBox[],
  open: (i: number) => boolean,
  isTold = false,
) {
  const needs = boxes.map(({ need }) => need);
  txtPoints.rawText = points;
  bar.value = filledPart(needs, points);
  views.forEach((view, i) => {
    const box = boxes[i];
    view.visible = !!box;
    if (!box) return;
    const { need, items, state } = box;
    showChest(view, view.chest, state !== 2);
    view.dot.visible = view.light.visible = state === 1;
    view.txtNeed.rawText = need;
    view.on('tap', view, () => {
      if (state === 0 || (isTold && state === 2)) RewardPanel.instance.show(items);
      else if (state === 1 && !isWaiting(panel)) once(() => open(i));
    });
  });
}
