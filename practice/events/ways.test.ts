import { expect, test } from 'vitest';
import { WEEK } from '../../src/base/durations';
import { eventGroups } from '../../src/data/eventGroups';
import { startServer } from '../../test/server';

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
