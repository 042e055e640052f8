import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuiltFile } from './files';
import { filesEnding, root } from './project';

const KEPT = join(root, '.cache/shots/client.json');

/** Changes with every file that has a say in the client. */
function stateOfFiles() {
  const files = ['.ts', '.json'].flatMap((ending) => filesEnding(ending, 'src', 'practice', 'test', 'art', 'tools'));
  const all = [...files, join(root, 'index.html'), join(root, 'package-lock.json')];
  return `${all.length} ${Math.max(...all.map((file) => statSync(file).ctimeMs))}`;
}

/** The client for pictures, built only when something has changed since the last time. */
export async function shotClient(): Promise<readonly BuiltFile[]> {
  const state = stateOfFiles();
  const kept = existsSync(KEPT) ? JSON.parse(readFileSync(KEPT, 'utf8')) : {};
  if (kept.state === state) return kept.files;
  const { buildForShots } = await import('./client');
  const files = (await buildForShots()).map(
    (file): BuiltFile =>
      file.type === 'chunk'
        ? { type: 'chunk', fileName: file.fileName, code: file.code }
        : { type: 'asset', fileName: file.fileName, source: String(file.source) },
  );
  mkdirSync(join(KEPT, '..'), { recursive: true });
  writeFileSync(`${KEPT}.${process.pid}`, JSON.stringify({ state, files }));
  renameSync(`${KEPT}.${process.pid}`, KEPT);
  return files;
}
