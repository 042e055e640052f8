/*
 * Fills the devouring part of the pet panel from the server's answer. `showMeals` first decides
 * between the full message and the details, then draws gains, level limits, costs and red dots. It
 * keeps no state, so it has to be called again whenever the answer, the bag or the number of
 * chosen materials changes.
 */
import { Attr, type Attribute, valueIn } from '../../../data/Attr';
import type { ViewOf } from '../../../engine/scene';
import type { Label } from '../../../engine/text/Label';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { owns } from '../../../gamekit/bags/owns';
import type { AttrItem } from '../../../gamekit/widgets/AttrItem';
import { gain, ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import type { ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import type { PetMainPanelScene } from '../PetMainPanel.scene';

type MealView = ViewOf<typeof PetMainPanelScene>['boxTunshi'];
type MealsTold = ReceivedFields['GC_PET_SWALLOW_QUERY'];

/** What the next meal brings. */
const gainsOf = (now: readonly Attribute[], next: readonly Attribute[]): Attribute[] =>
  next.map(({ key, value }) => ({ key, value: value - valueIn(now, key) }));

function showGain(row: AttrItem, gained: Attribute | undefined) {
  row.visible = !!gained;
  // A missing gain hides its row, and the rest must not run without data.
  if (!gained) return;
  row.setData(gained);
  row.ui.txtValue.rawText = `+ ${Attr.getAttrValue(gained)}`;
  row.ui.txtValue.color = gain;
}

function showCount(label: Label, count: number, needed: number) {
  label.rawText = `${numberFix(count)}/${numberFix(needed)}`;
  // Exactly enough counts as enough: 5 of 5 gets the colour `gain`, 4 of 5 gets `lack`.
  label.color = count >= needed ? gain : lack;
}

/** `chosen` is how many materials the player has chosen. */
export function showMeals(view: MealView, told: MealsTold, chosen: number, isLastLevel: boolean) {
  const { attrs, nextAttrs, costs, materialCnt, materialIcon, materialFrame, isRed, maxLv, nextMaxLv } = told;
  const { spTunshi, imgTsFull } = view;
  // Both lists have to be empty. With only `attrs` empty there is still a next step to show.
  const isFull = !attrs.length && !nextAttrs.length;
  spTunshi.visible = !isFull;
  imgTsFull.visible = isFull;
  imgTsFull.txtTunshiMax.text = isLastLevel ? '等级已达上限' : '提升神仙等级，可以继续吞噬！';
  if (isFull) return;

  // These are differences, not totals: 120 now and 150 next gives 30. They follow the order of
  // `nextAttrs`, and the two rows take the first two.
  const gains = gainsOf(attrs, nextAttrs);
  showGain(spTunshi.attrTs1, gains[0]);
  showGain(spTunshi.attrTs2, gains[1]);
  spTunshi.txtTsLv1.rawText = maxLv;
  spTunshi.txtTsLv2.rawText = nextMaxLv;

  // The costs are told apart by position: the item first, the money second. Either may be missing,
  // which hides its picture and text.
  const [item, money] = costs;
  const { cost, material } = spTunshi.boxNeedNode;
  cost.visible = spTunshi.txtTsCnt1.visible = !!item;
  if (item) {
    cost.setItemData(item);
    // The cell shows no count of its own, because `txtTsCnt1` shows held against needed.
    cost.setCount(0);
    showCount(spTunshi.txtTsCnt1, ItemBag.getCountByID(item.id), item.cnt);
  }
  spTunshi.iconTsCost.visible = spTunshi.txtTsCost3.visible = !!money;
  if (money) {
    spTunshi.iconTsCost.skin = itemPicture(money.icon);
    spTunshi.txtTsCost3.rawText = numberFix(money.cnt);
    spTunshi.txtTsCost3.color = owns(money.id, money.cnt) ? ink : lack;
  }
  // An icon of 0 means that no material is to be shown.
  material.visible = spTunshi.txtTsCnt2.visible = materialIcon !== 0;
  material.setGridBg(`grid/image_gridBg${materialFrame}.png`);
  material.setIcon(itemPicture(materialIcon));
  // Counts what the player has chosen, not what is in the bag, unlike the item's count above.
  showCount(spTunshi.txtTsCnt2, chosen, materialCnt);
  spTunshi.redTsGrid.visible = spTunshi.redBtnTunshi.visible = isRed !== 0;
}
