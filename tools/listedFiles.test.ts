import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { versioned } from '../src/engine/fileList';
import { listFiles } from './listedFiles';

test('a file that has changed gets another address, all others keep theirs, and unknown ones have no version', () => {
  const folder = mkdtempSync(join(tmpdir(), 'dist-'));
  const files = ['a.json', 'b.json', 'c.json'];
  for (const file of files) writeFileSync(join(folder, file), file);
  const before = files.map(listFiles(folder).addressOf);
  writeFileSync(join(folder, 'b.json'), 'new');
  const { lists, addressOf } = listFiles(folder);
  const after = files.map(addressOf);
  expect(after.map((address, i) => address === before[i])).toEqual([true, false, true]);
  expect(after[1]).toMatch(/^b\.json\?v=[\w-]{4}$/);
  const read = JSON.parse(readFileSync(join(folder, lists!.cn), 'utf8'));
  expect([...files, 'own.json'].map((path) => versioned(read, path))).toEqual([...after, 'own.json']);
});
