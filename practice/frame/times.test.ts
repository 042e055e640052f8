import { expect, test } from 'vitest';
import { ArenaKind } from '../../src/data/ArenaKind';
import { Panel } from '../../src/data/Panel';
import { type Server, startServer } from '../../test/server';
import { join } from '../guild/membership';

/** Seconds that are left; nothing where it tells none at this moment. */
type Tell = (server: Server) => number | undefined;

const RUNNING = 1;
const contest =
  (panel: Panel, isAlways = false): Tell =>
  ({ ask }) => {
    const door = ask('CG_JJC_ACT_LIST').GC_JJC_ACT_LIST!.doors.find(({ panelID }) => panelID === panel)!;
    return isAlways || door.state === RUNNING ? door.leftTime : undefined;
  };
const dungeon =
  (panel: Panel): Tell =>
  ({ ask }) =>
    ask('CG_COPY_LIST_QUERY').GC_COPY_LIST_QUERY!.doors.find(({ panelID }) => panelID === panel)!.startLefTime;

const places: Record<string, readonly Tell[]> = {
  'the trial of the lords': [
    contest(Panel.LORD_TRIAL),
    ({ ask }) => ask('CG_JJC_CROSS_QUERY', ArenaKind.SINGLE, 0).GC_JJC_CROSS_QUERY!.leftTime || undefined,
  ],
  'the arena of teams': [
    contest(Panel.TEAM_ARENA),
    ({ ask }) => ask('CG_JJC_CROSS_QUERY', ArenaKind.TEAM, 0).GC_JJC_CROSS_QUERY_TEAM!.leftTime || undefined,
  ],
  'the ladder': [
    contest(Panel.KING_WAR, true),
    ({ ask }) => ask('CG_KINGBATTLE_QUERY').GC_KINGBATTLE_QUERY!.info.leftTime,
    ({ ask }) => ask('CG_KINGBATTLE_WARORDER_QUERY').GC_KINGBATTLE_WARORDER_QUERY!.order.leftTime,
  ],
  'the tournament': [
    ({ ask }) => ask('CG_KINGWAR_GOD_MYMATCH_QUERY').GC_KINGWAR_GOD_MYMATCH_QUERY!.leftTime,
    ({ ask }) => ask('CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY', 1).GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY!.leftTime,
    ({ ask }) => ask('CG_KINGWAR_GOD_JINGCAI').GC_KINGWAR_GOD_JINGCAI!.leftTime,
    ({ ask }) => {
      const { phase } = ask('CG_KINGWAR_GOD_JINGCAI').GC_KINGWAR_GOD_JINGCAI!;
      // The page before it tells of whole stages.
      return phase ? undefined : ask('CG_KINGWAR_GOD_DOOR_QUERY').GC_KINGWAR_GOD_DOOR_QUERY!.season.stateLeftTS;
    },
  ],
  'the great war': [dungeon(Panel.WORLD_WAR), ({ ask }) => ask('CG_WORLDWAR_QUERY').GC_WORLDWAR_QUERY!.info.leftTime],
  'the drill': [dungeon(Panel.DRILL), ({ ask }) => ask('CG_DRILL_SEC').GC_DRILL_SEC!.leftTime],
  'the prison': [dungeon(Panel.PRISON), ({ ask }) => ask('CG_DILAO_QUERY').GC_DILAO_QUERY!.leftTime],
  'the palaces': [
    dungeon(Panel.WEEKLY_DUNGEON),
    ({ ask }) => {
      ask('CG_WEEKACT_POSUI_DIFF_CHOOSE', 1);
      return ask('CG_WEEKACT_POSUI_QUERY', 0).GC_WEEKACT_POSUI_QUERY!.leftTime;
    },
  ],
};

const TWO_WEEKS = 14 * 86_400;

test.each(Object.entries(places))('all that tells how long it lasts tells the same: %s', (_, tells) => {
  const server = startServer();
  join(server.player, 'guild2');
  let compared = 0;
  // From phase to phase.
  for (let passed = 0; passed < TWO_WEEKS; ) {
    const times = tells.flatMap((tell) => tell(server) ?? []);
    expect(times).toEqual(times.map(() => times[0]));
    if (times.length > 1) compared++;
    const next = times.length ? times[0] + 1 : 3600;
    expect(next).toBeGreaterThan(1);
    server.pass(next);
    passed += next;
  }
  expect(compared).toBeGreaterThan(0);
});

test('what a season of the guilds’ battle has earned comes when its page says', () => {
  const server = startServer();
  join(server.player, 'guild2');
  const { leftTime } = server.ask('CG_UNION_WAR_REWARD_QUERY').GC_UNION_WAR_REWARD_QUERY!;
  const lastMail = () => {
    const [{ uuid }] = server.ask('CG_MAIL_QUERY', 1).GC_MAIL_QUERY!.mails;
    return server.ask('CG_MAIL_READ', uuid).GC_MAIL_READ!.title;
  };
  server.pass(leftTime - 1);
  expect(lastMail()).not.toBe('公会战赛季奖励');
  server.pass(1);
  expect(lastMail()).toBe('公会战赛季奖励');
  expect(server.ask('CG_UNION_WAR_REWARD_QUERY').GC_UNION_WAR_REWARD_QUERY!.leftTime).toBe(7 * 86_400);
});
