import { heroes } from '../../art/people';
import { GridPreset, GridType } from '../data/GridPreset';
import { ItemBag } from '../gamekit/bags/ItemBag';
import type { Grid } from '../gamekit/cells/Grid';
import { BasePanel, HeroBriefInfo, ItemInfo, only, set } from '../uikit/panel';
import { GalleryCellsScene } from './GalleryCells.scene';

/** As the practice server gives it. */
const item = (id: number, cnt = 1) =>
  Object.assign(new ItemInfo(), ItemBag.getGridDataByID(id)?.source ?? { id, icon: id, rare: 3 }, { cnt });
const hero = (n: number, more: Partial<HeroBriefInfo>) => {
  const { body, camp, job, name } = heroes[n % heroes.length];
  return set(new HeroBriefInfo(), { id: body, icon: body, camp, job, name, lv: 36, ...more });
};

const { ITEM1, ITEM2, HERO1, HERO2 } = GridPreset;
const { GRID_TYPE4, GRID_TYPE5, GRID_TYPE6, GRID_TYPE7, GRID_TYPE9, GRID_TYPE10, GRID_TYPE11 } = GridType;
const ranked = HERO2 | GRID_TYPE4 | GRID_TYPE11 | GRID_TYPE7 | GRID_TYPE10;

/** A thing, what is shown of it, and what the panel does with the cell. */
type Example = [thing: ItemInfo | HeroBriefInfo | undefined, type: number, mark?: (cell: Grid) => void];

const examples = (): Example[] => [
  ...[101, 112, 118, 102, 174].map((id, i): Example => [item(id, 10 ** (i + 2)), ITEM1]),
  [undefined, ITEM2],
  ...[21025, 22029, 21043, 24054].map((id): Example => [item(id), ITEM1]),
  ...[201001, 101002, 301004, 801005, 1201001].map((id): Example => [item(id, 27), ITEM1 | GRID_TYPE5]),
  ...[3, 5, 7, 10, 13].map((star, i): Example => [hero(i * 9, { star }), HERO1]),
  ...[14, 15, 6].map(
    (star, i): Example => [hero(i * 7 + 3, { star, weightLv: 1 + i, isGongMing: 1, hp: 60 * i, hpMax: 100 }), ranked],
  ),
  [hero(20, { star: 5 }), HERO2 | GRID_TYPE6],
  [item(26037), ITEM2 | GRID_TYPE6],
  [item(102, 50), ITEM2, (cell) => cell.setChoose(true)],
  [hero(40, { star: 5 }), HERO2, (cell) => cell.setChoose(true)],
  [item(50012, 3), ITEM2, (cell) => cell.setLock(true)],
  [item(60004, 3), ITEM2, (cell) => cell.setGray(true)],
  [hero(41, { star: 4 }), HERO2, (cell) => cell.setLock(true)],
  [item(118, 3), ITEM2, (cell) => cell.setNeedNum(50)],
  [item(111, 3), ITEM2, (cell) => cell.setNeedNum(5)],
  [item(30024), ITEM2, (cell) => cell.setSelect(true)],
  [item(60003, 3), ITEM2, (cell) => cell.showRedPoint(true)],
  [item(60003, 3), ITEM2, (cell) => cell.setGet(true)],
  [item(70013), ITEM2 | GRID_TYPE9, (cell) => cell.setLeftCorner('超值')],
  [undefined, ITEM2, (cell) => cell.setCenter(true, 'grid/cm_icon_jia.png')],
  [item(63003, 3), ITEM2, (cell) => cell.setTeamName('超值')],
  [item(500, 3), ITEM2, (cell) => cell.setClick(() => cell.PlayGetAni())],
];

/** Cells in all their states. */
export class GalleryCells extends BasePanel<typeof GalleryCellsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryCellsScene;

  override onShow() {
    this.ui.cells.show(examples(), ({ cell }, [thing, type, mark]) => {
      cell.setType(type);
      cell.setSelect(false);
      cell.setGray(false);
      cell.setItemData(thing);
      mark?.(cell);
    });
  }
}
