import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { campaign } from '../practice/campaign';
import { changedPlayers } from '../practice/frame';
import { heroAt, heroBag } from '../practice/heroes';
import { role } from '../practice/role';
import { DAY, HOUR } from '../src/base/durations';
import { Combat } from '../src/data/Combat';
import { openPlayers } from '../tools/server/players';
import { type Server, startServer } from './server';

const EVENING = new Date(2024, 4, 15, 20).getTime();
/** All players are read when a server starts. */
const LARGEST = 150_000;

function play({ player, ask, fight }: Server) {
  ask('CG_BATTLE_HANG_GET');
  ask('CG_MAIL_ALL_GET');
  ask('CG_DRAWCARD_OP', 2, 1);
  for (const hero of heroBag(player).lineup.map((index) => heroAt(player, index)!)) {
    ask('CG_HERO_LEVEL_UP', hero.id, hero.index);
  }
  for (let i = 0; i < 5; i++) fight(Combat.CAMPAIGN);
  for (const { roleBase } of ask('CG_JJC_TARGET_FIND').GC_JJC_TARGET_FIND!.targets.slice(0, 3)) {
    fight(Combat.LEAGUE, roleBase.uuid);
  }
}

/** What somebody has built up, and would miss. */
function belongings({ player, ask }: Server) {
  const { lv, items, gold, diamonds } = role(player);
  return {
    kept: { lv, stage: campaign(player).stage, heroes: structuredClone(heroBag(player)) },
    purse: { ...items, gold, diamonds } as Record<string, number>,
    records: ask('CG_JJC_RECORD_QUERY').GC_JJC_RECORD_QUERY!.records.map(({ identity }) => identity),
  };
}

test.each([
  ['has just begun', true],
  ['has played for long', false],
])('whoever %s finds everything again, an evening a day, however the server has ended', (_, isNewcomer) => {
  const folder = mkdtempSync(join(tmpdir(), 'evenings-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, 'players.json');
  let before: ReturnType<typeof belongings> | undefined;
  for (let evening = 0; evening < 14; evening++) {
    const players = openPlayers(file);
    const begins = EVENING + 1000 * DAY * evening;
    const server = startServer({ isNewcomer, saved: players.players, begins });
    const now = belongings(server);
    if (before) {
      expect(now.kept).toEqual(before.kept);
      const lost = Object.entries(before.purse).filter(([item, count]) => !(now.purse[item] >= count));
      expect(lost).toEqual([]);
      // A week's season of the league ends on Sunday.
      if (now.records.length) expect(now.records).toEqual(before.records);
    }
    play(server);
    server.pass(HOUR);
    before = belongings(server);
    players.write(changedPlayers());
    // Now and then the machine is switched off instead.
    if (evening % 3) players.close();
  }
  expect(before!.kept.stage).toBeGreaterThan(5);
  expect(statSync(file).size).toBeLessThan(LARGEST);
});
