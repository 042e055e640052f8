import { expect, test } from 'vitest';
import { DAY, WEEK } from '../../src/base/durations';
import { eventGroups } from '../../src/data/eventGroups';
import type { Panel } from '../../src/data/Panel';
import { startServer } from '../../test/server';
import { role } from '../role';
import { wasOn } from './frame';
import { isInCity, panelsWithIcons } from './icons';

test('whatever runs can be reached from the city, if not this week, then in its turn', () => {
  const server = startServer();
  const reached = new Set<number>();
  for (let week = 0; week < 12; week++) {
    server.pass(WEEK);
    for (const { icons } of server.all('GC_YUNYING_LIST')) for (const { panelID } of icons) reached.add(panelID);
  }
  const hidden = [...eventGroups.keys()].filter((group) => {
    const { tabs } = server.ask('CG_YUNYING_GROUP_LIST', group).GC_YUNYING_GROUP_LIST!;
    return tabs.length > 0 && !reached.has(group);
  });
  expect(hidden).toEqual([]);
});

/** The panels to which a message leads. */
function panelsIn(value: unknown, key = ''): number[] {
  if (typeof value === 'number') return /panelid$/i.test(key) && value ? [value] : [];
  if (!value || typeof value !== 'object') return [];
  return Object.entries(value).flatMap(([name, one]) => panelsIn(one, name));
}

test('events lead only to those that are on as well', () => {
  const { player, ask, pass } = startServer({ isNewcomer: true });
  role(player).lv = 90;
  const pages = new Set([...panelsWithIcons(), ...[...eventGroups.values()].flat()]);
  const isThere = (page: number) => wasOn(player, page as Panel) || isInCity(player, page);
  const lost = new Set<string>();
  let seen = 0;
  // At the end of a week most of them are on.
  pass(5 * DAY);
  for (let week = 0; week < 4; week++) {
    for (const page of [...pages].filter(isThere)) {
      seen++;
      const led = panelsIn(ask('CG_ABS_ACT_DETAIL_QUERY', 10_000 + page));
      for (const other of led) if (pages.has(other) && !isThere(other)) lost.add(`${page} leads to ${other}`);
    }
    pass(WEEK);
  }
  expect([...lost]).toEqual([]);
  expect(seen).toBeGreaterThan(100);
});
