import { expect, test } from 'vitest';
import { WEEK } from '../../src/base/durations';
import { eventGroups } from '../../src/data/eventGroups';
import { startServer } from '../../test/server';

test('whatever runs can be reached from the city, if not this week, then in its turn', () => {
  const server = startServer();
  const icons = new Set<number>();
  for (let week = 0; week < 12; week++) {
    server.pass(WEEK);
    for (const [name, fields] of server.told) {
      if (name === 'GC_YUNYING_LIST')
        for (const { panelID } of (fields as { icons: { panelID: number }[] }).icons) icons.add(panelID);
    }
  }
  const hidden = [...eventGroups.keys()].filter((group) => {
    const { tabs } = server.ask('CG_YUNYING_GROUP_LIST', group).GC_YUNYING_GROUP_LIST!;
    return tabs.length > 0 && !icons.has(group);
  });
  expect(hidden).toEqual([]);
});
