import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { checkPublisher } from './publisher';

afterEach(() => {
  vi.unstubAllEnvs();
});

test.each(['{"aproval":{}}', '{"recordLookup":'])('settings that nobody would read end the build: %s', (settings) => {
  vi.stubEnv('VITE_SETTINGS', settings);
  expect(() => checkPublisher()).toThrow();
});

test('the build tells which numbers the login screen lacks, and of a page that it would write over', () => {
  const folder = mkdtempSync(join(tmpdir(), 'publisher-'));
  const approval = { owner: 'a', operator: 'b', publisher: 'c', number: 'd', isbn: 'e', software: 'f' };
  vi.stubEnv('VITE_SETTINGS', JSON.stringify({ approval }));
  expect(checkPublisher(folder)).toEqual([expect.stringMatching(/lacks: site$/)]);
  vi.stubEnv('VITE_SETTINGS', JSON.stringify({ approval: { ...approval, site: 'g' } }));
  expect(checkPublisher(folder)).toEqual([]);
  writeFileSync(join(folder, 'index.html'), '');
  expect(() => checkPublisher(folder)).toThrow('index.html');
  rmSync(folder, { recursive: true });
});
