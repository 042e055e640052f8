import { afterEach, expect, test } from 'vitest';
import { type HttpRequest, http } from './http';
import { stage } from './stage';
import { resetStores } from './store';

afterEach(resetStores);

/** Answers one request after another; an error is a lost connection, nothing is silence. */
function answers(...replies: (number | Error | undefined)[]) {
  const sent: HttpRequest[] = [];
  http.transport = (request) => {
    const reply = replies[sent.push(request) - 1];
    if (reply instanceof Error) return Promise.reject(reply);
    return reply ? Promise.resolve({ status: reply, text: `text ${reply}` }) : new Promise(() => {});
  };
  return sent;
}

async function pass(ms: number) {
  for (let i = 0; i < 5; i++) await Promise.resolve();
  stage.tick(ms, 0);
  for (let i = 0; i < 5; i++) await Promise.resolve();
}

test('what nobody waits for is asked again after silence, a lost connection or a fault of the server', async () => {
  const sent = answers(undefined, new Error('lost'), 200);
  const result = http.get('/login', { timeout: 500, retries: 2 });
  await pass(500);
  await pass(1000);
  await pass(1000);
  expect(await result).toEqual({ ok: true, text: 'text 200' });
  expect(sent).toHaveLength(3);
});

test('what the server refuses is not asked again', async () => {
  const sent = answers(404, 200);
  expect(await http.get('/nothing')).toEqual({ ok: false, error: 'Status 404', status: 404 });
  expect(sent).toHaveLength(1);
});

test('whoever waits, or pays, knows after one attempt how it ended', async () => {
  const sent = answers(undefined, undefined, 200);
  const results = [http.get('/comments'), http.post('/pay', '{"gold":1}')];
  await pass(10_000);
  expect(await Promise.all(results)).toEqual(Array(2).fill({ ok: false, error: 'No answer in 10000 ms' }));
  expect(sent).toEqual([
    { url: '/comments', method: 'GET' },
    { url: '/pay', method: 'POST', body: '{"gold":1}', type: 'application/json' },
  ]);
});
