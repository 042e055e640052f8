import { expect, test } from 'vitest';
import { heroNamed } from '../../art/people';
import { startServer } from '../../test/server';
import { role } from '../role';
import { addHero } from '.';

const ZHAO_YUN = heroNamed('赵云').body;

test('a costume is worn by one copy of its hero, and taken off on the page of any', () => {
  const { player, ask } = startServer();
  const [first, second] = [5, 6].map((star) => addHero(player, ZHAO_YUN, star));
  const wearers = () =>
    [first, second].map(({ id, index }) => {
      const { dynamic } = ask('CG_HERO_BAG_DYNAMIC', id, index).GC_HERO_BAG_DYNAMIC!;
      return dynamic.skin.length;
    });
  ask('CG_SKIN_ON', 1, first.index);
  expect(wearers()).toEqual([1, 0]);
  ask('CG_SKIN_ON', 1, second.index);
  expect(wearers()).toEqual([0, 1]);
  ask('CG_SKIN_ON', 0, first.index);
  expect(wearers()).toEqual([0, 0]);
});

test('who shares the level of the best is strengthened as far as it goes', () => {
  const { player, ask } = startServer();
  Object.assign(role(player), { gold: 1e9 });
  const hero = addHero(player, ZHAO_YUN, 5);
  ask('CG_VALHALLA_GONGMING_PUTON_HERO', hero.id, hero.index, 1);
  for (let i = 0; i < 10; i++) ask('CG_EQUIP_STRENGTHEN_DO', hero.id, hero.index, 0, 1, 0);
  expect(hero.strengthened).toEqual({ 1: 10 });
});
