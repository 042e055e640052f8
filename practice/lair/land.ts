// The dragon's land: what its cities are called, what they yield, and what that is worth.
import { ItemConst } from '../../src/data/ItemConst';
import { MARK, places } from '../../src/features/lair/map/veins';
import type { Goods } from '../kit';

const { ITEM_LONGMAI, ITEM_GOLD, ITEM_YINGHUN } = ItemConst;

/**
 * Matched with `places` by position alone: a vein added or moved there needs its name at the same
 * position here.
 */
const names = [
  '伏龙镇',
  '望鳞镇',
  '听息镇',
  '龙尾滩',
  '寒鳞坡',
  '碧水湾',
  '青藤谷',
  '紫烟崖',
  '落星坪',
  '幽兰涧',
  '赤焰岭',
  '金鳞渊',
  '龙珠皇宫',
];

export const SEATS = 9;
export const ZONES = 3;
/**
 * These are also the keys of `outputs`; the types between them are the ordinary veins.
 */
export const Type = { TOWN: 1, PALACE: 5 } as const;

export interface City {
  id: number;
  type: number;
  name: string;
  x: number;
  y: number;
}
/**
 * Positions are stored relative to `MARK`.
 */
export const cities: readonly City[] = places.map(({ id, type, x, y }, i) => ({
  id,
  type,
  name: names[i],
  x: x - MARK.x,
  y: y - MARK.y,
}));
export const cityAt = (id: number) => cities.find((city) => city.id === id);

/** There is one palace. */
export const citiesOf = (zone: number) => cities.filter(({ type }) => type !== Type.PALACE || zone === 1);
/**
 * Checks what clients send. The palace's id is refused in zones 2 and 3, although `cityAt` finds
 * it without asking for the zone.
 */
export const isThere = (zone: number, id: number) =>
  zone >= 1 && zone <= ZONES && citiesOf(zone).some((city) => city.id === id);
/**
 * The palace counts as a vein. Towns do not, yet `outputs` has gold for them.
 */
export const isVein = ({ type }: City) => type !== Type.TOWN;

/**
 * A rate, which `yieldOf` scales and rounds down: 250 seconds at one per 100 are 2.5, so 2 are
 * paid.
 */
interface Output {
  item: number;
  count: number;
  /** Seconds that it takes. */
  sec: number;
}
const output = (item: number, count: number, sec: number): Output => ({ item, count, sec });
/** By type. */
export const outputs: Readonly<Record<number, readonly Output[]>> = {
  1: [output(ITEM_GOLD, 100, 60)],
  2: [output(ITEM_LONGMAI, 1, 100), output(ITEM_GOLD, 300, 60)],
  3: [output(ITEM_LONGMAI, 1, 60), output(ITEM_GOLD, 500, 60)],
  4: [output(ITEM_LONGMAI, 1, 40), output(ITEM_GOLD, 800, 60), output(ITEM_YINGHUN, 20, 60)],
  5: [output(ITEM_LONGMAI, 1, 20), output(ITEM_GOLD, 1500, 60), output(ITEM_YINGHUN, 50, 60)],
};

/** What a time is worth there. */
export const yieldOf = (type: number, seconds: number, bonus = 0): Goods =>
  Object.fromEntries(
    outputs[type]
      .map(({ item, count, sec }) => [item, Math.floor((seconds / sec) * count * (1 + bonus))] as const)
      .filter(([, count]) => count > 0),
  );
