import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/base/durations';
import { type Server, startServer } from '../../test/server';
import { offersFor } from '../purchases';
import { ladder } from './ladder';

/** What the titles of his letters are. */
function letters({ ask, all }: Server) {
  ask('CG_MAIL_QUERY', 1);
  return all('GC_MAIL_QUERY').flatMap(({ mails }) => mails.map(({ senderName }) => senderName));
}
const climb = ({ player }: Server) => Object.assign(ladder.stateOf(player), { isRanked: true, jifen: 2000 });

test('the best fight in the tournament as the ladder closed, even if they were away until it was over', () => {
  const server = startServer();
  // Somebody was curious who would come.
  server.ask('CG_KINGWAR_ZHUWEI_QUERY');
  climb(server);
  const { line } = server.player;
  server.player.line = undefined;
  server.pass(5 * DAY + 2 * HOUR);
  server.player.line = line;
  server.ask('CG_KINGBATTLE_QUERY');
  expect(letters(server)).toEqual(expect.arrayContaining(['巅峰之战赛季奖励', '巅峰决赛奖励']));
});

test('a war order that was paid for brings its first level, also to whoever has not fought', () => {
  const server = startServer();
  offersFor(server.player).get(2011)!.bought();
  server.pass(5 * DAY);
  expect(letters(server)).toContain('巅峰之战');
});
