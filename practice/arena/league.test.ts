import { expect, test } from 'vitest';
import { DAY } from '../../src/base/durations';
import { startServer } from '../../test/server';
import { league } from './league';

/** From a Wednesday morning on; the season ends on Sunday. */
test.each([
  ['has looked every day', [1, 1, 1, 1, 1], 5],
  ['comes back in the same season', [3], 3],
  ['comes back in the next one', [5], 5],
  ['comes back much later', [30], 5],
])('the league pays for each evening on which somebody stood in it, also when he %s', (_, absences, evenings) => {
  const { player, pass, ask, all } = startServer();
  Object.assign(league.stateOf(player), { isRanked: true });
  for (const days of absences) pass(days * DAY);
  ask('CG_MAIL_QUERY', 1);
  const letters = all('GC_MAIL_QUERY').flatMap(({ mails }) => mails);
  expect(letters.filter(({ senderName }) => senderName === '群英联赛每日奖励')).toHaveLength(evenings);
});
