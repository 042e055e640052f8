import { Lang } from '../../../base/Lang';
import { ItemConst } from '../../../data/ItemConst';
import type { ViewOf } from '../../../engine/scene';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import type { BattleExtraRewardInfo } from '../../../net/records';
import { itemPicture } from '../../../uikit/pictures';
import { BagUsePanel } from '../../bag/item/BagUsePanel';
import { HeroBookPanel } from '../../heroes/book/HeroBookPanel';
import type { ZhengZhanPanelScene } from './ZhengZhanPanel.scene';

type View = ViewOf<typeof ZhengZhanPanelScene>;

/** The next thing that is promised for stages, and how far the player is with so many of them cleared. */
export function showPromise(ui: View, promise: BattleExtraRewardInfo | undefined, cleared: number) {
  ui.boxExtra.visible = !!promise;
  if (!promise) return;
  const { state, needBattleID, extraItem, extraHero } = promise;
  const [item] = extraItem;
  const [hero] = extraHero;
  ui.btnGet.visible = state !== 0;
  ui.boxBar.visible = !state;
  ui.txtBar.rawText = `${cleared}/${needBattleID}`;
  ui.bar.value = needBattleID > 0 ? cleared / needBattleID : 0;
  ui.rewardDes.text = Lang.getLangArg('{1}关送{2}', [needBattleID, (item ?? hero)?.name ?? '']);
  ui.boxHero.visible = !item;
  ui.imgIcon.visible = ui.txtCnt.visible = !!item;
  if (!item) return;
  ui.imgIcon.skin = itemPicture(item.icon);
  ui.txtCnt.rawText = item.mainType === ItemConst.MAINTYPE_EQUIP ? '' : item.cnt;
}

/** What it is, in full. */
export function explainPromise({ extraItem: [item], extraHero: [hero] }: BattleExtraRewardInfo) {
  if (item) BagUsePanel.instance.show(GridDataFactory.getGridData(item));
  else if (hero) HeroBookPanel.instance.show(GridDataFactory.getGridData(hero));
}
