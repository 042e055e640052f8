import { expect, test } from 'vitest';
import { Combat } from '../../src/data/Combat';
import { startServer } from '../../test/server';

test('the power that a level asks for is that of its guards', () => {
  const { ask } = startServer();
  const { challenges } = ask('CG_COPY_CHALLENGE_QUERY', 1).GC_COPY_CHALLENGE_QUERY!;
  for (const { id, zhandouliNeed } of challenges) {
    const { lineups } = ask('CG_COMBAT_POS_QUERY', String(id), Combat.DAILY_DUNGEON).GC_COMBAT_POS_DEFEND_QUERY!;
    expect(zhandouliNeed).toBe(lineups[0].zhandouli);
  }
});
