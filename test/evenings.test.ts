/*
 * Plays fourteen evenings in a row, with a new server for each that reads the players from the
 * file of the evening before. playEvenings compares what a player owns at the start of an evening
 * with what was there at the end of the last one. Between the two it runs what the test hands in:
 * an ordinary evening, or that of a guild leader whose promised rewards must come by letter.
 */
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { campaign } from '../practice/campaign';
import { changedPlayers } from '../practice/frame';
import { guildOf } from '../practice/guild/guild';
import { heroAt, heroBag } from '../practice/heroes';
import { role } from '../practice/role';
import { DAY, HOUR } from '../src/base/durations';
import { Combat } from '../src/data/Combat';
import type { ItemInfo } from '../src/net/records';
import { openPlayers } from '../tools/server/players';
import { type Server, startServer } from './server';

/**
 * Months count from zero, so 4 is May, and 20 is the local hour. lead() relies on it: one hour
 * later it is nine.
 */
const EVENING = new Date(2024, 4, 15, 20).getTime();
/** All players are read when a server starts. */
const LARGEST = 150_000;
const DAILY = 1;
const REACHED = 1;
const FROM_THE_GAME = 1;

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

/** Founds a guild, lets others in, and does what it wants each day. */
function lead({ player, ask, all, fight, pass }: Server) {
  ask('CG_MAIL_ALL_GET');
  // Needed on the first evening; afterwards the guild should have come back from the file.
  if (!guildOf(player).uuid) ask('CG_UNION_CREATE', '长风会', 1, '');
  for (const { roleBase } of ask('CG_UNION_APPLY_MSG').GC_UNION_APPLY_MSG!.applies) {
    ask('CG_UNION_AGREE_JOIN', roleBase.uuid!, '', 1);
  }
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeDefined();
  ask('CG_UNION_MILL_DONATE', 1);
  for (const { taskId } of ask('CG_UNION_MILL_TASK_GET').GC_UNION_MILL_TASK_GET!.tasks) {
    ask('CG_UNION_TASK_START', taskId);
  }
  ask('CG_UNION_REDBAG_QUERY');
  const envelopes = all('GC_UNION_REDBAG_QUERY').flatMap(({ redbags }) => redbags);
  const grabbed = envelopes.filter(({ state }) => state === 1).map(({ id }) => ask('CG_UNION_REDBAG_CHECK', id));
  // Without this the next loop would pass with nothing to look at.
  expect(grabbed.length).toBeGreaterThan(0);
  for (const { GC_UNION_REDBAG_CHECK: share } of grabbed) expect(share!.counts.getItemCnt).toBeGreaterThan(0);
  fight(Combat.GUILD_DUNGEON);
  ask('CG_UNION_WAR_APPLIED');
  ask('CG_UNION_WAR_RIVAL');
  ask('CG_UNION_WAR_BATTLE');
  ask('CG_UNION_TERR_CHANGE_WAY', 1);
  // At nine the guild goes to war, and he with it.
  pass(HOUR);
  // Asked after the hour has passed, so that what the war adds counts too. A task at 3 of 3 is
  // taken, one at 2 of 3 is not.
  for (const { taskID, finishCnt, maxCnt } of ask('CG_DAILYTASK_QUERY', DAILY).GC_DAILYTASK_QUERY!.tasks) {
    if (finishCnt >= maxCnt) ask('CG_DAILYTASK_GET_REWARD', DAILY, taskID);
  }
}

/**
 * Adds up stacks of the same item: 2 and 3 of item 7 become { 7: 5 }.
 */
const goodsIn = (items: readonly ItemInfo[]) => {
  const goods: Record<number, number> = {};
  for (const { id, cnt } of items) goods[id] = (goods[id] ?? 0) + cnt;
  return goods;
};

/** What pages say that a leader can take, and he leaves there. */
function leftBehind({ ask }: Server) {
  // With an activity of 60, boxes that need 20, 40 or 60 count, and one that needs 80 does not.
  const { boxes, huoyue } = ask('CG_DAILYTASK_QUERY', DAILY).GC_DAILYTASK_QUERY!;
  const { tasks, summary } = ask('CG_UNION_DAILY_TASK_QUERY').GC_UNION_DAILY_TASK_QUERY!;
  // The keys have to be the senders' names of the letters that bring these goods, since letters()
  // files them by sender.
  return {
    每日任务: goodsIn(boxes.flatMap(({ needHuoYue, items }) => (needHuoYue <= huoyue ? items : []))),
    公会任务: goodsIn([...tasks, summary].flatMap(({ state, reward }) => (state === REACHED ? reward : []))),
  };
}

/** New letters of the game, with what they bring. */
function letters({ ask, all }: Server) {
  ask('CG_MAIL_QUERY', FROM_THE_GAME);
  const fresh = all('GC_MAIL_QUERY').flatMap(({ mails }) => mails.filter(({ get }) => !get));
  return Object.fromEntries(
    fresh.map(({ uuid, senderName }) => [senderName, goodsIn(ask('CG_MAIL_READ', uuid).GC_MAIL_READ!.items)]),
  );
}

/** What somebody has built up, and would miss. */
function belongings({ player, ask }: Server) {
  const { lv, items, gold, diamonds } = role(player);
  // The heroes are cloned because the bag goes on changing with the player. What is kept must
  // return exactly; the purse may grow overnight but not shrink.
  return {
    kept: { lv, stage: campaign(player).stage, heroes: structuredClone(heroBag(player)) },
    purse: { ...items, gold, diamonds } as Record<string, number>,
    records: ask('CG_JJC_RECORD_QUERY').GC_JJC_RECORD_QUERY!.records.map(({ identity }) => identity),
  };
}

/** Fourteen evenings, each with a server that has started anew. Returns what has come of them. */
function playEvenings(isNewcomer: boolean, run: (server: Server) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'evenings-'));
  // Registered before anything can fail, so the folder goes away after a failed test as well.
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
      // Written with "not at least" because an item that has vanished is undefined: undefined < 3
      // would be false and hide the loss. From 5 to 7 is fine, from 5 to 4 is lost.
      const lost = Object.entries(before.purse).filter(([item, count]) => !(now.purse[item] >= count));
      expect(lost).toEqual([]);
      // A week's season of the league ends on Sunday.
      if (now.records.length) expect(now.records).toEqual(before.records);
    }
    run(server);
    server.pass(HOUR);
    before = belongings(server);
    // On evenings 0, 3, 6, 9 and 12 nothing is closed, so this alone must have brought the changes
    // into the file.
    players.write(changedPlayers());
    // Now and then the machine is switched off instead.
    if (evening % 3) players.close();
  }
  expect(statSync(file).size).toBeLessThan(LARGEST);
  return before!.kept;
}

test.each([
  ['has just begun', true],
  ['has played for long', false],
])('whoever %s finds everything again, an evening a day, however the server has ended', (_, isNewcomer) => {
  expect(playEvenings(isNewcomer, play).stage).toBeGreaterThan(5);
});

test('whoever leads a guild gets all that its pages have promised the evening before', () => {
  const heard = new Set<string>();
  // Empty at first, so the first evening expects no letters.
  let promised = {};
  playEvenings(false, (server) => {
    // Has to come before lead(), which collects the mail: letters() passes over those already
    // taken.
    const found = letters(server);
    expect(found).toMatchObject(promised);
    for (const title of Object.keys(found)) heard.add(title);
    lead(server);
    promised = leftBehind(server);
  });
  expect([...heard]).toEqual(expect.arrayContaining(['公会战赛季奖励', '公会副本排名奖励', '公会宝藏']));
});
