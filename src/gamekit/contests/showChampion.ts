import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { type ItemInfo, Lang, type Written } from '../../uikit/panel';
import type { Head } from '../cells/Head';
import type { LineGrids } from '../widgets/LineGrids';

interface Best {
  name: Written;
  head: number;
  headFrame: number;
  lv: number;
}

/** Fills a `champion`; its place may be empty. Whoever has bowed does not bow again. */
export function showChampion(
  { seat, head, txtName, btnGood }: { seat: Node; head: Head; txtName: Label; btnGood: Button },
  best: Best | undefined,
  hasBowed: boolean,
) {
  seat.visible = !best;
  head.visible = btnGood.visible = !!best;
  btnGood.disabled = hasBowed;
  txtName.rawText = best?.name ?? Lang.getLang('虚位以待');
  if (!best) return;
  head.setHead(best.head);
  head.setHeadBg(best.headFrame);
  head.setTopLeftLv1(best.lv);
}

/** Fills a `grandPrize`. */
export function showGrandPrize(
  { width, grids, txtRewardDes, taken }: Node & { grids: LineGrids; txtRewardDes: Node; taken: Node },
  items: readonly ItemInfo[],
  isTaken: boolean,
) {
  grids.setCenterX(width / 2);
  grids.setDatas(items);
  grids.setGray(isTaken);
  taken.visible = isTaken;
  txtRewardDes.visible = !isTaken;
}
