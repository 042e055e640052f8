// What can stand on the estate, and what it is good for.
import { DAY, HOUR } from '../../src/base/durations';
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Building, Plot } from '../../src/features/fief/kinds';
import type { Goods } from '../kit';
import { gives } from '../kit';

export interface Works {
  kind: Building;
  name: string;
  on: Plot;
  /** What it yields in a day on its first level, and for how many seconds the store has room. */
  yields?: { item: number; aDay: number; room: number };
  /** What it does for all who fight, in hundredths, for each level. */
  bonus?: { name: string; attribute: number; gain: number; unit: '%' | '' };
  price: Goods;
}

const { ITEM_GOLD, ITEM_HONGNI, ITEM_ZUANSHI, ITEM_YINGHUN } = ItemConst;
const price = (gold: number, mud: number): Goods => ({ [ITEM_GOLD]: gold, [ITEM_HONGNI]: mud });
const hall = (kind: Building, name: string, bonus?: Works['bonus']): Works => ({
  kind,
  name,
  on: Plot.GARDEN_BUILD,
  bonus,
  price: price(8000, 12),
});
const workshop = (kind: Building, name: string, item: number, aDay: number, room: number): Works => ({
  kind,
  name,
  on: Plot.GARDEN_MINE,
  yields: { item, aDay, room },
  price: price(5000, 10),
});

export const OFFICE: Works = {
  kind: Building.GARDEN_CITY,
  name: '府衙',
  on: Plot.GARDEN_CITY,
  price: price(6000, 10),
};

export const works: readonly Works[] = [
  workshop(Building.GARDEN_GOLD_TREE, '铸钱坊', ITEM_GOLD, 96_000, 4 * HOUR),
  workshop(Building.GARDEN_DIAMOND_CIRRUS, '淘金场', ITEM_ZUANSHI, 24, DAY),
  workshop(Building.GARDEN_GLOW_VINE, '英烈祠', ITEM_YINGHUN, 3600, 8 * HOUR),
  hall(Building.GARDEN_ZHUFU_CRYSTAL, '祈福坛', {
    name: '全军血量',
    attribute: AttrId.HP_RATE,
    gain: 100,
    unit: '%',
  }),
  hall(Building.GARDEN_VIOLET_WELL, '驿站'),
  hall(Building.GARDEN_SWORD_TAI, '试剑台', { name: '全军攻击', attribute: AttrId.ATK_RATE, gain: 100, unit: '%' }),
  hall(Building.GARDEN_XUN_YING, '演武营', { name: '全军护甲', attribute: AttrId.DEF_RATE, gain: 150, unit: '%' }),
  hall(Building.GARDEN_FLG_TAN, '帅旗台', { name: '全军速度', attribute: AttrId.SPEED_RATE, gain: 100, unit: '' }),
];
export const worksOf = (kind: number) => works.find((one) => one.kind === kind) ?? OFFICE;

/** So many of each can stand on the estate. */
export const MOST_OF_A_KIND = 2;
export const HIGHEST = 15;

/** From the second level on, and from the fifth, a building is more than it was. */
const gradeAt = (lv: number) => (lv < 2 ? 1 : lv < 5 ? 2 : 3);
export const bodyOf = ({ kind, on }: Works, lv: number) => kind * 1000 + on * 100 + gradeAt(lv);

/** To the next level. */
export const costAt = (one: Works, lv: number): Goods =>
  Object.fromEntries(Object.entries(one.price).map(([item, count]) => [item, Math.round(count * lv ** 1.5)]));

export const aDay = ({ yields }: Works, lv: number) => (yields?.aDay ?? 0) * lv;
export const roomOf = (one: Works, lv: number) => Math.round((aDay(one, lv) * (one.yields?.room ?? 0)) / DAY);

gives(Panel.FIEF, () => works.flatMap(({ yields }) => yields?.item ?? []));
