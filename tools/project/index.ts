import { readdirSync } from 'node:fs';
// biome-ignore lint/style/noRestrictedImports: it asks how the system writes them.
import { relative, sep } from 'node:path';
import { join } from 'node:path/posix';
import { fileURLToPath } from 'node:url';

/** All paths have slashes here, on Windows as well: so do those of modules, with which they are compared. */
export const withSlashes = (path: string) => path.replaceAll(sep, '/');
/** Where a file lies that is named from another one: `fileAt('.', import.meta.url)` is the folder in which that one stands. */
export const fileAt = (path: string, from: string) => withSlashes(fileURLToPath(new URL(path, from)));

/** The project's folder, with a slash at its end. */
export const root = fileAt('../..', import.meta.url);
export const inProject = (file: string) => withSlashes(relative(root, file));

const found = new Set<Map<string, unknown>>();

/**
 * What is found out about the project's files, once for each question. Whoever runs while they change says so with
 * `forgetFiles`.
 */
export function remembered<Q extends (string | undefined)[], A>(find: (...question: Q) => A): (...question: Q) => A {
  const answers = new Map<string, A>();
  found.add(answers);
  return (...question) => {
    const key = question.join('\n');
    if (!answers.has(key)) answers.set(key, find(...question));
    return answers.get(key)!;
  };
}
export function forgetFiles() {
  for (const answers of found) answers.clear();
}

const filesIn = remembered((folder: string): readonly string[] =>
  readdirSync(join(root, folder), { recursive: true, withFileTypes: true })
    .filter((one) => one.isFile())
    .map(({ parentPath, name }) => join(withSlashes(parentPath), name))
    .sort(),
);

/** All files under some folders whose names end so, by their full paths, always in the same order. */
export const filesEnding = (ending: string, ...folders: string[]): string[] =>
  folders
    .flatMap(filesIn)
    .filter((file) => file.endsWith(ending))
    .sort();
