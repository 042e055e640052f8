// The whole network can be gone for half a minute: nothing shows it afterwards.
import { beforeAll, expect, test } from 'vitest';
import { connection as practice } from '../practice/frame/server';
import { clock } from '../src/engine/clock';
import { Unreachable } from '../src/engine/source';
import { after } from '../src/engine/timers';
import { begin, FAILING, isInCity, LONGEST, none, play, press, RECOVERY, screen, steps } from './firstMinutes';
import { step } from './time';

/** How long after somebody has set out for the next screen. */
const moments = [20, 300, 2000];

let city: string[];
beforeAll(async () => {
  city = (await play(none)).screens.city;
}, LONGEST);

test.each(Object.keys(steps).flatMap((name) => moments.map((ms) => [name, ms] as const)))(
  'the network can be gone for half a minute on the way to the %s (after %i ms)',
  async (target, ms) => {
    let from = Number.POSITIVE_INFINITY;
    const isAway = () => clock.time >= from && clock.time < from + FAILING;
    begin({ fault: (url) => (isAway() ? new Unreachable(url) : undefined), end: 0 });
    for (const [name, go] of Object.entries(steps)) {
      if (name !== target) {
        await go();
        continue;
      }
      from = clock.time + ms;
      after(steps, 'cut', ms, () => practice.cut());
      // A fight that was cut off has no result.
      await go().catch(() => {});
      break;
    }
    await step(Math.max(0, from + FAILING + RECOVERY - clock.time));
    await press(isInCity, 'btnEnter', 'btnOK', 'btnClose');
    await step(1000);
    expect(screen()).toEqual(city);
  },
  LONGEST,
);
