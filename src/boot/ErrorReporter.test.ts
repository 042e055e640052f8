import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startGame } from '../../test/game';
import { until } from '../../test/time';
import { device } from '../engine/device';
import { guard } from '../engine/errors';
import { loader } from '../engine/loader';
import { set } from '../engine/set';
import { resetStores } from '../engine/store';
import { Msg } from '../net/Msg';
import { ErrorReporter } from './ErrorReporter';
import { errorReport } from './errorReport';

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
});

const fail = (text: string) =>
  guard(() => {
    throw set(new Error(text), { stack: text });
  });

async function playing(isDebug: number) {
  const game = await startGame();
  game.failOnPurpose();
  ErrorReporter.setDebug(isDebug);
  game.sent.length = 0;
  return { game, reports: () => game.sent.filter(([name]) => name === 'CG_CLIENT_ERROR').map(([, text]) => text) };
}

test('a report says what happened, where, and on what machine', () => {
  resetStores();
  device.system = 'ios';
  vi.spyOn(loader, 'memory', 'get').mockReturnValue(1_048_575);
  const error = set(new Error('boom'), { stack: 'boom at shop' });
  expect(errorReport({ error, source: 'game.js', line: 7, column: 3 })).toBe(
    'boom at shop,game.js,line=7,col=3,where=onIPhone,cpuMemory=0.99M,gpuMemory=0M,platform=tornveil,pf=',
  );
});

test('no report holds what stands behind the address of the page', () => {
  const page = 'https://game.example/play/?host=https://a.example:8080&account=x&authkey=k%3D';
  const error = set(new Error('?'), {
    stack: `Really? No.\n    at pay (${page}:12:7)\n    at ${page}#top:3:1\nshowShare@${page}:9:2`,
  });
  expect(errorReport({ error, source: page })).toContain(`Really? No.
    at pay (https://game.example/play/:12:7)
    at https://game.example/play/:3:1
showShare@https://game.example/play/:9:2,https://game.example/play/,line=0`);
});

test('reports go out in pieces that fit, never cut inside a character', async () => {
  const { game, reports } = await playing(0);
  ErrorReporter.sendError('a'.repeat(401));
  await game.step(100);
  expect(reports().map((text) => String(text).length)).toEqual([400, 1]);
  game.sent.length = 0;
  const chinese = `${'错误'.repeat(100)}${'😀'.repeat(100)}`;
  ErrorReporter.sendError(chinese);
  await game.step(100);
  expect(reports().join('')).toBe(chinese);
});

test('errors are reported once, and those of the reporter not at all', async () => {
  const { game, reports } = await playing(0);
  for (const frame of ['first', 'second', 'first', 'second']) fail(frame);
  vi.spyOn(Msg, 'CG_CLIENT_ERROR').mockImplementationOnce(() => fail('inside') as never);
  fail('third');
  fail('fourth');
  await game.step(100);
  expect(reports().map((text) => String(text).split(',')[0])).toEqual(['first', 'second', 'fourth']);
});

test('in debug mode errors are shown, and missing files are reported instead', async () => {
  const { game } = await playing(1);
  fail('boom');
  await until('the alert', () => game.text().includes('boom'));
  loader.onMissing('res/gone.png');
  await game.step(100);
  expect(game.sent).toEqual([['CG_CLIENT_LOAD_ERROR', 'res/gone.png']]);
});
