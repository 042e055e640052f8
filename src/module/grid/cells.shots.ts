import { heroes } from '../../../art/people';
import { Global } from '../../boot/base/global';
import { GridPreset, GridType } from '../../data/gridPreset';
import { Rect } from '../../engine/controls/shapes';
import { HeroBriefInfo, ItemInfo } from '../../net/records';
import { shots } from '../../uikit/shots';
import { ItemBag } from '../bag/ItemBag';
import { Grid } from './Grid';

/** As the practice server gives it. */
const item = (id: number, cnt = 1) =>
  Object.assign(new ItemInfo(), ItemBag.getGridDataByID(id)?.source ?? { id, icon: id, rare: 3 }, { cnt });
const hero = (n: number, more: Partial<HeroBriefInfo>) => {
  const { body, camp, job, name } = heroes[n % heroes.length];
  return Object.assign(new HeroBriefInfo(), { id: body, icon: body, camp, job, name, lv: 36, ...more });
};

const { ITEM2, HERO2 } = GridPreset;
const { GRID_TYPE4, GRID_TYPE5, GRID_TYPE6, GRID_TYPE7, GRID_TYPE10, GRID_TYPE11 } = GridType;

shots({
  cells() {
    const layer = Global.topuiLayer;
    layer.add(Object.assign(new Rect(), { width: 720, height: 1560, fill: '#f7ead0' }));
    let count = 0;
    const put = (thing: ItemInfo | HeroBriefInfo | undefined, type: number, more?: (cell: Grid) => void) => {
      const cell = layer.add(new Grid());
      cell.setType(type);
      cell.x = 20 + (count % 5) * 140;
      cell.y = 20 + Math.floor(count / 5) * 155;
      count++;
      cell.setItemData(thing);
      more?.(cell);
    };
    for (const [i, id] of [101, 112, 118, 102, 174].entries()) put(item(id, 10 ** (i + 2)), ITEM2);
    put(undefined, ITEM2);
    for (const id of [21025, 22029, 21043, 24054]) put(item(id), ITEM2);
    for (const id of [201001, 101002, 301004, 801005, 1201001]) put(item(id, 27), ITEM2 | GRID_TYPE5);
    for (const [i, star] of [3, 5, 7, 10, 13].entries()) put(hero(i * 9, { star }), HERO2);
    for (const [i, star] of [14, 15, 6].entries()) {
      put(
        hero(i * 7 + 3, { star, weightLv: 1 + i, isGongMing: 1, hp: 60 * i, hpMax: 100 }),
        HERO2 | GRID_TYPE4 | GRID_TYPE11 | GRID_TYPE7 | GRID_TYPE10,
      );
    }
    put(hero(20, { star: 5 }), HERO2 | GRID_TYPE6);
    put(item(26037), ITEM2 | GRID_TYPE6);
    put(item(102, 50), ITEM2, (cell) => cell.setChoose(true));
    put(hero(40, { star: 5 }), HERO2, (cell) => cell.setChoose(true));
    put(item(50012, 3), ITEM2, (cell) => cell.setLock(true));
    put(item(60004, 3), ITEM2, (cell) => cell.setGray(true));
    put(hero(41, { star: 4 }), HERO2, (cell) => cell.setLock(true));
    put(item(118, 3), ITEM2, (cell) => cell.setNeedNum(5));
    put(item(111, 3), ITEM2, (cell) => cell.setNeedNum(5));
    put(item(30024), ITEM2, (cell) => cell.setSelect(true));
    put(item(60003, 3), ITEM2, (cell) => cell.showRedPoint(true));
    put(item(60003, 3), ITEM2, (cell) => cell.setGet(true));
    put(item(70015), ITEM2 | GridType.GRID_TYPE9, (cell) => cell.setLeftCorner('超值'));
    put(undefined, ITEM2, (cell) => cell.setCenter(true, 'res/image/com/grid/cm_icon_jia.png'));
    put(item(63003, 3), ITEM2, (cell) => cell.setTeamName('已上阵'));
    put(item(500, 3), ITEM2);
  },
});
