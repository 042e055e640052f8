import { expect, test } from 'vitest';
import { heroes } from '../../art/people';
import { startServer } from '../../test/server';
import { addHero, heroBag } from '.';

test('a hero who is gone has left his head to the player, and his spirits to the statue', () => {
  const { player, ask } = startServer({ isNewcomer: true });
  const known = heroBag(player).owned.map(({ id }) => id);
  const { body: id } = heroes.find((one) => !known.includes(one.body))!;
  const [hero, ...others] = [4, 4, 4].map((star) => addHero(player, id, star));
  const indexes = others.map(({ index }) => index);
  const raised = ask('CG_HERO_JUEXING_DO', id, hero.index, [id, id], indexes);
  const spirits = raised.GC_VALHALLA_SHENGXIANG_ITEM_GET!.item.cnt;
  ask('CG_FENJIE', 2, [id], [hero.index]);
  expect(heroBag(player).owned.some((one) => one.id === id)).toBe(false);

  ask('CG_ROLE_HEAD_SET', id);
  expect(ask('CG_ROLE_HEAD_QUERY', 1).GC_ROLE_HEAD_QUERY!.currentId).toBe(id);
  const next = [4, 4, 4].map((star) => addHero(player, id, star).index);
  const told = ask('CG_HERO_JUEXING_DO', id, next[0], [id, id], next.slice(1)).GC_VALHALLA_SHENGXIANG_ITEM_GET!;
  expect([told.heros.length, told.item.cnt]).toEqual([2, 2 * spirits]);
});
