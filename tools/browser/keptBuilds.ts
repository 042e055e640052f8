import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import type { ClientFiles } from '../client/client';
import { filesEnding, root } from '../project';
import type { BuiltFile } from '../server/files';

/** Changes with every file that has a say in the client. */
function stateOfFiles() {
  const files = ['.ts', '.json'].flatMap((ending) => filesEnding(ending, 'src', 'practice', 'test', 'art', 'tools'));
  const all = [...files, join(root, 'index.html'), join(root, 'package-lock.json')];
  return `${all.length} ${Math.max(...all.map((file) => statSync(file).ctimeMs))}`;
}

/** Builds only when something has changed since the last time. */
async function kept(name: string, build: () => Promise<ClientFiles>): Promise<readonly BuiltFile[]> {
  const file = join(root, `.cache/builds/${name}.json`);
  const state = stateOfFiles();
  const last = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  if (last.state === state) return last.files;
  const files = (await build()).map(
    (file): BuiltFile =>
      file.type === 'chunk'
        ? { type: 'chunk', fileName: file.fileName, code: file.code }
        : { type: 'asset', fileName: file.fileName, source: String(file.source) },
  );
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, JSON.stringify({ state, files }));
  renameSync(`${file}.${process.pid}`, file);
  return files;
}

/** The client for pictures. */
export const shotClient = () => kept('shots', async () => (await import('../client/client')).buildForShots());
/** The client as players get it, whose publisher has a script of his own. Its resources are asked for by their names. */
export const playedClient = () =>
  kept('played', async () => {
    const [{ buildClient }, { unlisted }, { OWN_SCRIPT }] = await Promise.all([
      import('../client/client'),
      import('../client/listedFiles'),
      import('../client/publisher'),
    ]);
    const lists = { cn: 'client/files.json', en: 'client/files.json' };
    return buildClient(undefined, { ...unlisted, lists, has: (path) => path === OWN_SCRIPT });
  });

/** Before tests that want them at the same time. */
export async function setup() {
  await Promise.all([shotClient(), playedClient()]);
}
