/*
 * Checks the catalogue against the shops: what an item names as its source must really be sold
 * there, and every source must have a name.
 */
import { expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
import { Shop } from '../../src/data/Shop';
import { wayName } from '../../src/gamekit/tips/getWays';
import { startServer } from '../../test/server';
import { catalogue } from '../items/catalogue';

test.each([
  [Panel.HERO_SOUL_SHOP, Shop.HERO_SOULS],
  [Panel.WISHING_SHOP, Shop.WISHING],
  [Panel.ARENA_SHOP, Shop.ARENA],
  [Panel.DRILL_SHOP, Shop.DRILL],
  [Panel.EXCHANGE_SHOP, Shop.DISCOUNT],
  [Panel.DRAGON_LAIR_SHOP, Shop.DRAGON_LAIR],
])('whatever is said to come from shop %i is sold there', (panel, shop) => {
  const { goods } = startServer().ask('CG_SHOP_QUERY', shop).GC_SHOP_QUERY!;
  const sold = new Set(goods.map(({ itemData }) => itemData?.id));
  // This holds only where a shop shows all its wares at once; GROCERY, which shows 9 of its 22,
  // could not join the table above.
  const missing = [...catalogue.values()].filter(({ id, getway }) => getway?.includes(panel) && !sold.has(id));
  expect(missing.map(({ name }) => name)).toEqual([]);
});

test('every source has a name', () => {
  // Items without a getway pass.
  const unnamed = [...catalogue.values()].filter(({ getway = [] }) => getway.some((way) => !wayName(way)));
  expect(unnamed.map(({ name, getway }) => `${name} ${getway}`)).toEqual([]);
});
