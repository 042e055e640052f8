// Any file can fail for half a minute: nothing shows it afterwards.
import { beforeAll, expect, test } from 'vitest';
import { isMissing, LONGEST, none, play, without } from './firstMinutes';

let usual: Awaited<ReturnType<typeof play>>;
beforeAll(async () => {
  usual = await play(none);
}, LONGEST);

test('all that is seen in the first minutes is whole', () => {
  const faults = Object.values(usual.screens).flat();
  expect(faults.filter(isMissing)).toEqual([]);
});

/** Files that fail together are far from each other. With `ROUNDS=400 npm test -- files` each fails alone. */
const GROUPS = Number(process.env.ROUNDS ?? 6);

test.each(Array.from({ length: GROUPS }, (_, group) => group))(
  'any file can fail for half a minute, and nothing shows it afterwards (group %i)',
  async (group) => {
    const files = usual.asked.filter((_, i) => i % GROUPS === group);
    const { screens } = await play(without(files));
    expect(screens, files.join(', ')).toEqual(usual.screens);
  },
  LONGEST,
);
