import { expect, test } from 'vitest';
import { DAY } from '../../src/base/durations';
import { startServer } from '../../test/server';

test('a rod that is left alone catches something, and who comes once a day gets all of it', () => {
  const { player, ask, pass } = startServer();
  expect(ask('CG_HAPPYFISH_QUERY').GC_HAPPYFISH_QUERY!.items).toEqual([]);
  const caught = () =>
    (player.saved.mail as { mails: { title: string; goods: Record<number, number> }[] }).mails
      .filter(({ title }) => title === '今日渔获')
      .map(({ goods }) => Object.values(goods).reduce((sum, count) => sum + count, 0));
  pass(DAY);
  const [evening] = caught();
  expect(evening).toBeGreaterThan(50);
  pass(DAY);
  expect(caught()).toHaveLength(2);
  expect(caught()[0]).toBeGreaterThan(evening);
});
