import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { languages } from '../art/rules/rule';
import { type FileList, tightOf, tightVersion, VERSION_LENGTH, versioned, WITH_TIGHT } from '../src/engine/fileList';

/** The files that a page knows by their versions. */
export interface ListedFiles {
  /** Where the lists lie, by the language of the pictures. */
  lists?: Readonly<Record<string, string>>;
  has(path: string): boolean;
  addressOf(path: string): string;
  /** Where pictures are asked for by browsers that can read AVIF. */
  tightAddressOf(path: string): string;
}

/** Before anything is built, files are asked for by their names alone. */
export const unlisted: ListedFiles = { has: () => false, addressOf: (path) => path, tightAddressOf: (path) => path };

const hashOf = (content: string | Uint8Array) => createHash('sha256').update(content).digest('base64url');

/** Lists all resources in a folder, and writes the lists beside the client's code. */
export function listFiles(folder: string): ListedFiles {
  const paths = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((path) => path.replaceAll('\\', '/'))
    .filter((path) => statSync(join(folder, path)).isFile())
    .sort();
  const known = new Set(paths);
  const tight = new Set(paths.map(tightOf).filter((path) => known.has(path)));
  const versions = paths
    .filter((path) => !tight.has(path))
    .map((path) => {
      const hasTight = tight.has(tightOf(path));
      const files = hasTight ? [path, tightOf(path)] : [path];
      const version = hashOf(Buffer.concat(files.map((file) => readFileSync(join(folder, file)))));
      return [hasTight ? path + WITH_TIGHT : path, version.slice(0, VERSION_LENGTH)] as const;
    });
  const all = listOf(versions);
  const lists = languages.map((language) => {
    const others = languages.filter((one) => one !== language).map((one) => `res/image/${one}/`);
    const text = JSON.stringify(listOf(versions.filter(([path]) => !others.some((other) => path.startsWith(other)))));
    const file = `client/files.${language}-${hashOf(text).slice(0, 8)}.json`;
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), text);
    // Apps are older than what lies here, and ask anew with each start.
    writeFileSync(join(folder, `files.${language}.json`), text);
    return [language, file] as const;
  });
  return {
    lists: Object.fromEntries(lists),
    has: (path) => known.has(path),
    addressOf: (path) => versioned(all, path),
    tightAddressOf: (path) => tightVersion(all, path) || versioned(all, path),
  };
}

function listOf(versions: readonly (readonly [path: string, version: string])[]): FileList {
  const list: Record<string, [string, string]> = {};
  for (const [path, version] of versions) {
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const name = path.slice(folder.length);
    const [names, known] = list[folder] ?? ['', ''];
    list[folder] = [names ? `${names},${name}` : name, known + version];
  }
  return list;
}
