// The five kinds of grain ships: what they cost, how long they sail, and what they carry.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { CaoyunShipConfInfo } from '../../src/net/records';
import { filled } from '../items/template';
import type { Given, Goods } from '../kit';
import { gives } from '../kit';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YUSHI, ITEM_YINGHUN } = ItemConst;

/** Bags of grain: what the river is all about. */
export const GRAIN = ItemConst.ITEM_YUSHI;

interface Kind {
  quality: number;
  name: string;
  hours: number;
  cost: Goods;
  load: Goods;
}
const kind = (quality: number, name: string, hours: number, cost: Goods, load: Goods): Kind => ({
  quality,
  name,
  hours,
  cost,
  load,
});

export const kinds = [
  kind(1, '商船', 1, { [ITEM_GOLD]: 5000 }, { [ITEM_YUSHI]: 12, [ITEM_GOLD]: 12_000 }),
  kind(2, '走舸', 2, { [ITEM_GOLD]: 20_000 }, { [ITEM_YUSHI]: 20, [ITEM_GOLD]: 40_000 }),
  kind(3, '楼船', 3, { [ITEM_ZUANSHI]: 20 }, { [ITEM_YUSHI]: 34, [ITEM_GOLD]: 60_000, [ITEM_YINGHUN]: 400 }),
  kind(4, '门舰', 4, { [ITEM_ZUANSHI]: 50 }, { [ITEM_YUSHI]: 56, [ITEM_GOLD]: 90_000, [ITEM_YINGHUN]: 900 }),
  kind(5, '龙舰', 6, { [ITEM_ZUANSHI]: 100 }, { [ITEM_YUSHI]: 100, [ITEM_GOLD]: 160_000, [ITEM_YINGHUN]: 2000 }),
] as const;

export const kindOf = (quality: number) => kinds.find((one) => one.quality === quality);
export const sailTimeOf = (quality: number) => (kindOf(quality)?.hours ?? 1) * HOUR;

const partOf = (goods: Goods, share: number): Goods =>
  Object.fromEntries(Object.entries(goods).map(([id, count]) => [id, Math.max(1, Math.round(count * share))]));

const ROBBED = 0.6;
const LOOT = 0.3;
const SCRAPS = 0.06;

/** What a ship brings its owner; `more` is 0.2 for a fifth more. */
export const loadOf = (quality: number, isRobbed: boolean, more = 0) =>
  partOf(kindOf(quality)?.load ?? {}, isRobbed ? ROBBED : 1 + more);
/** What others take from it: whoever is driven off still grabs a sack. */
export const lootOf = (quality: number, isWon = true, more = 0) =>
  partOf(kindOf(quality)?.load ?? {}, (isWon ? LOOT : SCRAPS) * (1 + more));
/** What floats around a wreck. */
export const flotsam = (quality: number): Goods => ({ [GRAIN]: quality });

export const shipTypes = (): Given<CaoyunShipConfInfo>[] =>
  kinds.map(({ quality, name, cost, load }) => ({
    quality,
    body: quality,
    name,
    sailTime: sailTimeOf(quality),
    yunshuCost: listOf(cost),
    yunshuItems: listOf(load),
    lanjieItems: listOf(lootOf(quality)),
  }));

const lists = ['{1}×{2}', '{1}×{2}、{3}×{4}', '{1}×{2}、{3}×{4}、{5}×{6}'];
/** "漕粮×12、银两×12000": a ship carries no more than three kinds of goods. */
export function told(goods: Goods) {
  const named = listOf(goods);
  return filled(lists[named.length - 1], ...named.flatMap(({ name = '', cnt = 0 }) => [name, cnt]));
}

gives(Panel.GRAIN_TRANSPORT, () => kinds.map(({ load }) => load));
