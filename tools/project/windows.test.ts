// The tools find the same files where the system writes paths with drives and backslashes.
import type fs from 'node:fs';
import { win32 } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test, vi } from 'vitest';

const HERE = fileURLToPath(new URL('../..', import.meta.url));
const THERE = 'C:\\Games\\三国 client\\';
const asThere = (path: string) => THERE + path.slice(HERE.length).replaceAll('/', '\\');
const asHere = (path: string) => HERE + path.replaceAll('/', '\\').slice(THERE.length).replaceAll('\\', '/');

/** What the build goes by. */
async function found() {
  vi.resetModules();
  const { filesEnding, inProject, root } = await import('.');
  const { codeUntil, textsOf } = await import('../client/stages');
  const { englishTexts } = await import('../client/languages');
  const { picturesInCode } = await import('../checks/picturesInCode');
  const scenes = filesEnding('.scene.ts', 'src');
  return {
    root,
    scene: scenes[0],
    files: [scenes, [...codeUntil('rest').keys()]].map((files) => files.map(inProject)),
    texts: textsOf('more').length,
    english: englishTexts(),
    pictures: picturesInCode(),
  };
}

test('a build on Windows finds all scenes, code, texts and pictures', async () => {
  const { root: _, scene: here, ...all } = await found();
  vi.doMock('node:path', () => ({ ...win32, default: win32 }));
  vi.doMock('node:url', async (actual) => ({
    ...(await actual<object>()),
    fileURLToPath: (url: URL) => asThere(fileURLToPath(url)),
  }));
  vi.doMock('node:fs', async (actual) => {
    const { existsSync, readdirSync, readFileSync, statSync, ...others } = await actual<typeof fs>();
    return {
      ...others,
      existsSync: (path: string) => existsSync(asHere(path)),
      readFileSync: (path: string, how: 'utf8') => readFileSync(asHere(path), how),
      statSync: (path: string, how: object) => statSync(asHere(path), how),
      readdirSync: (path: string, how?: { withFileTypes: true }) =>
        how
          ? readdirSync(asHere(path), how).map((one) => Object.assign(one, { parentPath: asThere(one.parentPath) }))
          : readdirSync(asHere(path)),
    };
  });
  const { root, scene, ...there } = await found();
  expect(there).toEqual(all);
  // As modules are named, with which they are compared.
  expect([root, scene]).toEqual(['C:/Games/三国 client/', `C:/Games/三国 client/${here.slice(HERE.length)}`]);
});
