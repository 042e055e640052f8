import { Lang } from '../../../base/Lang';
import { PlatformManager } from '../../../boot/PlatformManager';
import { Panel } from '../../../data/Panel';
import type { ViewOf } from '../../../engine/scene';
import { DataEquip, DataSkill, type GridData } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { castSkill, detailsOf, type ItemDetails } from '../../../gamekit/itemInfo/itemDetails';
import { findSpirits, heroSkill } from '../../../gamekit/itemInfo/itemEntries';
import { HEAD } from '../../../gamekit/itemInfo/itemInfoSizes';
import { showDescription, showLines, showRows, showTitle } from '../../../gamekit/itemInfo/showDetails';
import type { FuwenSkillInfo, SkillInfo } from '../../../net/records';
import { centerRow } from '../../../uikit/places';
import type { ItemInfoPanelScene } from './ItemInfoPanel.scene';

type View = ViewOf<typeof ItemInfoPanelScene>;

/** A place for a weapon spirit that is not open yet. */
export const LOCKED = -1;

/**
 * Everything there is to read about an item. `held` is how many the player has, where that matters; `worn` the pieces of
 * its suit on the hero who wears it.
 */
export function showItem(view: View, item: GridData, held?: number, worn?: number) {
  const details = detailsOf(item, worn);
  const { itemDescBox, equipInfoBox, suit } = view;
  showHead(view, item, details, held);
  showDescription(itemDescBox, details.description);
  showLines(equipInfoBox, details.attributes);
  showLines(suit, details.bonus);
  showSkills(view, item, details, worn !== undefined);
  showSockets(view, item);
}

function showHead(view: View, item: GridData, { power, level }: ItemDetails, held?: number) {
  showOnCard(view, item, held);
  if (held === undefined) view.grid.setCount(0);
  if (level) view.grid.setTopText(`+${level}`);
  view.power.visible = !!power;
  view.power.txtZdl.rawText = Lang.getLangArg('战力 {1}', [power]);
}

/** Those of a rune, or the one that a hero's soul casting has made stronger. */
function showSkills({ boxskill }: View, item: GridData, { skills }: ItemDetails, isWorn: boolean) {
  const cast = castSkill(item);
  const stronger = isWorn && cast ? heroSkill(cast) : undefined;
  const shown: readonly (SkillInfo | FuwenSkillInfo)[] = stronger ? [stronger] : skills;
  showRows(boxskill, stronger ? '铸魂效果' : '兵符技能', boxskill.skills, shown, (row, skill) => {
    row.skill.setSource(skill);
    const { name, desc1 } = new DataSkill(skill);
    row.txtName.text = name;
    row.txtDesc.text = desc1;
  });
}

/** The places for weapon spirits of a piece of equipment: one, or three of a supreme one. */
export function socketsOf(item: GridData): readonly number[] {
  if (!(item instanceof DataEquip) || PlatformManager.isInCloseList(Panel.WEAPON_SPIRITS)) return [];
  return item.qilings.slice(0, item.zhizun.length ? 3 : 1);
}

function showSockets({ boxXiangqian, grid }: View, item: GridData) {
  const cells = boxXiangqian.sockets;
  const sockets = socketsOf(item);
  boxXiangqian.visible = sockets.length > 0;
  showTitle(boxXiangqian, '器灵镶嵌');
  boxXiangqian.height = HEAD + 114;
  cells.forEach((cell, i) => {
    cell.visible = i in sockets;
    cell.setData();
    cell.setGridBg('grid/image_gridBgGray.png');
    cell.setCenter(true, `grid/${sockets[i] === LOCKED ? 'image_lock1' : 'cm_icon_jia'}.png`);
  });
  centerRow(cells, boxXiangqian.width, 36);
  const ids = sockets.filter((id) => id > 0);
  if (!ids.length) return;
  findSpirits(ids, (spirits) => {
    // They come later, when it may be about something else.
    if (grid.getData() !== item) return;
    cells.forEach((cell, i) => {
      const spirit = spirits.get(sockets[i]);
      if (!spirit) return;
      cell.setItemData(spirit);
      cell.setTopText(`+${spirit.lv}`);
    });
  });
}
