import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Grid } from '../../gamekit/cells/Grid';
import type { ItemInfo } from '../../net/records';
import { cream } from '../../uikit/kit/colours';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';

const STOLEN = '#ff5a5e';

/** Fills a `basket`. Of what others have taken, nothing is left but the place. */
export const showBasket = (list: ScrollViewRoll<Node & { cell: Grid; txtCnt: Label }>, fish: readonly ItemInfo[]) =>
  list.show(fish, ({ cell, txtCnt }, item) => {
    cell.setItemData(item);
    cell.setCount(0);
    txtCnt.rawText = item.cnt;
    txtCnt.color = item.cnt ? cream : STOLEN;
  });
