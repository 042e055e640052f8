/*
 * Runs `listFiles` on small temporary folders with real files, since versions come from contents
 * and the lists are written to disk. One test follows a picture with an AVIF beside it after
 * another was laid over it, the other follows addresses after a change.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { versioned } from '../src/engine/fileList';
import { layOver } from './dist';
import { listFiles } from './listedFiles';

const folderWith = (files: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'dist-'));
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  return folder;
};

test("a publisher's own pictures are seen by everybody, also by browsers that read AVIF", () => {
  const folder = folderWith({ 'a.jpg': 'drawn', 'a.jpg.avif': 'drawn', 'b.jpg': 'drawn', 'b.jpg.avif': 'drawn' });
  layOver(folder, folderWith({ 'a.jpg': 'own' }));
  const { tightAddressOf } = listFiles(folder);
  // The part after `?` depends on the contents and is cut off. `a.jpg` must no longer lead to the
  // AVIF of the old drawing, while `b.jpg` still has its own.
  expect(['a.jpg', 'b.jpg'].map((path) => tightAddressOf(path).split('?')[0])).toEqual(['a.jpg', 'b.jpg.avif']);
  expect(readFileSync(join(folder, 'a.jpg'), 'utf8')).toBe('own');
});

test('a file that has changed gets another address, all others keep theirs, and unknown ones have no version', () => {
  const files = ['a.json', 'b.json', 'c.json'];
  const folder = folderWith(Object.fromEntries(files.map((file) => [file, file])));
  const before = files.map(listFiles(folder).addressOf);
  writeFileSync(join(folder, 'b.json'), 'new');
  const { lists, addressOf } = listFiles(folder);
  const after = files.map(addressOf);
  expect(after.map((address, i) => address === before[i])).toEqual([true, false, true]);
  expect(after[1]).toMatch(/^b\.json\?v=[\w-]{4}$/);
  // A page knows only the written list, so reading it back must give the same addresses as
  // `addressOf`. `own.json` is not in it and stays as it is.
  const read = JSON.parse(readFileSync(join(folder, lists!.cn), 'utf8'));
  expect([...files, 'own.json'].map((path) => versioned(read, path))).toEqual([...after, 'own.json']);
});
