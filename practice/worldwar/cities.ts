// Everything that can be taken in the war, and what it brings. Where it stands is drawn on the land.
import { ItemConst } from '../../src/data/ItemConst';
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { Field } from '../fight/fields';
import type { Goods } from '../kit';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_WORLDMARKET, ITEM_JINJIEGUO, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;

/** Pictures of buildings. */
const TOWN = 1;
const CITY = 2;
const PASS = 3;
const PAVILION = 4;
const FORTRESS = 5;
const PORT = 6;
const VAULT = 7;
const MARKET = 8;
const LAIR = 9;
const PALACE = 10;

export interface City {
  name: string;
  type: number;
  source: number;
  /** From the edge of the land to the palace: guards get stronger, and rewards larger. */
  ring: number;
  /** What has to be done by all until it falls; 0 for what never does. */
  most: number;
  field: Field;
  /** Heroes that may fight there at once. */
  limit?: number;
  /** What taking it adds to the strength of the player's heroes in this war, in ten-thousandths. */
  buff?: { isAttack: boolean; value: number };
}

const siege = (name: string, ring: number, source: number, field: Field, more: Partial<City> = {}): City => ({
  name,
  type: BuildType.MONSTER,
  source,
  ring,
  most: 400 + 100 * ring,
  field,
  ...more,
});
const stronghold = (name: string, ring: number, field: Field, more: Partial<City> = {}) =>
  siege(name, ring, FORTRESS, field, { type: BuildType.BOSS, most: 800 + 200 * ring, ...more });

const attack = (value: number) => ({ buff: { isAttack: true, value } });
const life = (value: number) => ({ buff: { isAttack: false, value } });

export const cities: Readonly<Record<number, City>> = {
  1: siege('桂阳', 1, TOWN, Field.GREEN_WOOD),
  2: siege('长沙', 1, CITY, Field.TOWN, attack(500)),
  3: siege('武陵', 1, PASS, Field.HILLS),
  4: siege('零陵', 1, TOWN, Field.GREEN_WOOD, life(500)),
  5: siege('文心阁', 1, PAVILION, Field.TOWN, { type: BuildType.QA, most: 3 }),
  6: siege('集市', 1, MARKET, Field.TOWN, { type: BuildType.SHOP, most: 0 }),
  7: siege('柴桑', 2, PORT, Field.NIGHT_LAKE, { limit: 5 }),
  8: siege('宝库', 1, VAULT, Field.HILLS, { type: BuildType.BAOKU, most: 0 }),
  9: siege('襄阳', 2, CITY, Field.TOWN, attack(800)),
  10: siege('江陵', 2, CITY, Field.NIGHT_LAKE),
  11: stronghold('成都', 2, Field.AUTUMN_TOWN, life(1000)),
  12: siege('庐江', 2, TOWN, Field.AUTUMN_WOOD),
  13: stronghold('建业', 2, Field.NIGHT_LAKE, attack(1000)),
  14: siege('许昌', 3, CITY, Field.AUTUMN_TOWN),
  15: siege('宛城', 3, TOWN, Field.BURNT_LAND, { limit: 4 }),
  16: siege('汉中', 3, PASS, Field.HILLS),
  17: siege('徐州', 3, CITY, Field.AUTUMN_WOOD, life(1200)),
  19: siege('黄巾大营', 1, LAIR, Field.ENEMY_CAMP, { type: BuildType.SHUAGUAI, most: 0 }),
  20: siege('东莱', 3, PORT, Field.NIGHT_LAKE),
  21: stronghold('长安', 4, Field.TOWN, attack(1500)),
  22: siege('天水', 3, PASS, Field.BURNT_LAND),
  23: stronghold('邺城', 4, Field.WINTER_HILLS, life(1500)),
  24: siege('北平', 4, PASS, Field.SNOW),
  25: siege('晋阳', 4, TOWN, Field.SNOW),
  26: siege('蓟城', 4, CITY, Field.WINTER_HILLS, { limit: 5 }),
  27: siege('皇城', 5, PALACE, Field.ENEMY_CAMP, { type: BuildType.FINALBOSS, most: 2000 }),
};

export const PALACE_ID = 27;
export const LAIR_ID = 19;
export const cityIds = Object.keys(cities).map(Number);

/** What the one who fights there gets each time. */
export const spoilsOf = ({ ring, type }: City): Goods => ({
  [ITEM_WORLDMARKET]: 20 * ring + (type === BuildType.SHUAGUAI ? 20 : 0),
  [ITEM_GOLD]: 8000 * ring,
});

/** What cities of a kind give besides, and all others. */
const treasures: Readonly<Record<number, (ring: number) => Goods>> = {
  [BuildType.BOSS]: (ring) => ({ [ITEM_ZHAOJINLIN]: ring }),
  [BuildType.QA]: () => ({ [ITEM_JINJIEGUO]: 100 }),
};
const souls = (ring: number): Goods => ({ [ITEM_YINGHUN]: 1000 * ring });

/** What everybody gets once it has fallen. */
export const prizeOf = ({ ring, type }: City): Goods =>
  type === BuildType.FINALBOSS
    ? { [ITEM_ZUANSHI]: 1000, [ITEM_ZHAOJINLIN]: 20, [ITEM_WORLDMARKET]: 800 }
    : { [ITEM_WORLDMARKET]: 60 * ring, [ITEM_ZUANSHI]: 20 * ring, ...(treasures[type] ?? souls)(ring) };
