import { expect, test } from 'vitest';
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { Shop } from '../../src/data/Shop';
import { startServer } from '../../test/server';
import { addHero } from '../heroes';
import { removeHero } from '../heroes/heroes';
import { role, take } from '../role';

const SPIRIT = iconOf('spirit', 0);

test('a weapon spirit that was bought lies among the spirits', () => {
  const server = startServer({ isNewcomer: true });
  const { player, ask } = server;
  Object.assign(role(player).items, { [ItemConst.ITEM_PATH_108]: 1000 });
  const { goods } = ask('CG_SHOP_QUERY', Shop.WISHING).GC_SHOP_QUERY!;
  const ware = goods.find(({ itemData }) => itemData.id === SPIRIT)!;
  const { qiling } = ask('CG_SHOP_BUY', Shop.WISHING, SPIRIT, ware.itemIndex, 2).GC_QILING_BAG_CHANGE!;
  expect([qiling.id, qiling.cnt, role(player).items[SPIRIT]]).toEqual([SPIRIT, 2, undefined]);
});

test('whoever joins and leaves on one evening stays in the book', () => {
  const { player, ask } = startServer({ isNewcomer: true });
  const { id, index } = addHero(player, 401001);
  removeHero(player, index);
  expect(ask('CG_HERO_BOOK_GET_REWARD', id).GC_HERO_BOOK_GET_REWARD).toEqual({ heroId: id });
});

test('a price below nothing pays nobody', () => {
  const { player } = startServer();
  const { gold } = role(player);
  expect(take(player, { [ItemConst.ITEM_GOLD]: -500 })).toBe(false);
  expect(role(player).gold).toBe(gold);
});
