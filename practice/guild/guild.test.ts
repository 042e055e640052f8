import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/base/durations';
import { startServer } from '../../test/server';
import { join, leave } from './membership';

test('orders that are done are paid before new ones come, and those under way go on', () => {
  const { player, ask, pass } = startServer();
  join(player, 'guild2');
  const fetch = () => {
    const { GC_UNION_MILL_TASK_GET: batch, GC_UNION_MILL_SUBMIT: paid } = ask('CG_UNION_MILL_TASK_GET');
    return { left: batch!.tasks.map((task) => [task.taskId, task.taskLeftTime]), paid: paid?.items.length ?? 0 };
  };
  const fresh = [1, 2, 3, 4].map((id) => [id, 70_000]);
  expect(fetch()).toEqual({ left: fresh, paid: 0 });
  ask('CG_UNION_TASK_START', 1);
  pass(11 * HOUR);
  ask('CG_UNION_TASK_START', 2);
  pass(HOUR);
  expect(fetch()).toEqual({ left: [[2, 3 * HOUR], ...[1, 3, 4, 5].map((id) => [id, 70_000])], paid: 2 });
});

test('nobody signs in twice on a day by leaving his guild, and everybody can again on the next', () => {
  const { player, ask, pass } = startServer();
  join(player, 'guild2');
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeDefined();
  leave(player);
  join(player, 'guild2');
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeUndefined();
  pass(14 * HOUR);
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeDefined();
});

test('weeks later the members still come by, send envelopes and fight the boss', () => {
  const { player, ask, pass } = startServer();
  join(player, 'guild2');
  ask('CG_UNION_REDBAG_QUERY');
  ask('CG_UNION_COPY_QUERY');
  pass(20 * DAY);
  const { members } = ask('CG_UNION_QUERY').GC_UNION_QUERY!;
  expect(Math.max(...members.map(({ lastLogoutTime }) => lastLogoutTime))).toBeLessThan(DAY);
  const { curHp } = ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!;
  pass(DAY);
  expect(ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!.curHp).toBeLessThan(curHp);
  ask('CG_UNION_REDBAG_QUERY');
  const { envelopes } = player.saved as { envelopes: { all: unknown[] } };
  expect(envelopes.all.length).toBeGreaterThan(4);
});
