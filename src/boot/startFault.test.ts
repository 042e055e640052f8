import { expect, test, vi } from 'vitest';

const page = vi.hoisted(() => {
  const notice = { hidden: true, isConnected: false, firstElementChild: { replaceChildren() {} }, remove() {} };
  vi.stubGlobal('document', {
    getElementById: () => notice,
    createElement: () => ({}),
    body: {
      append() {
        notice.isConnected = true;
      },
    },
  });
  const told: { onerror?: (message: string) => void } = {};
  vi.stubGlobal('window', told);
  return { notice, told };
});

import { loader } from '../engine/loader';
import { setSource } from '../engine/source';
import { followStart } from './startFault';

test('an error of somebody else’s script is no fault of the game that is still loading', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  let arrive = (_: ArrayBuffer) => {};
  const bytes = () =>
    new Promise<ArrayBuffer>((done) => {
      arrive = done;
    });
  setSource({ bytes } as never);
  loader.load('res/first.bin');
  followStart();
  page.told.onerror?.('Script error.');
  vi.advanceTimersByTime(30_000);
  expect(page.notice.hidden).toBe(true);
  arrive(new ArrayBuffer(1));
  await new Promise(setImmediate);
  vi.advanceTimersByTime(2000);
  expect(page.notice.hidden).toBe(false);
});
