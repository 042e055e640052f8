import { readdirSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The project's folder, with a slash at its end. */
export const root = fileURLToPath(new URL('../..', import.meta.url));
export const inProject = (file: string) => relative(root, file).split(sep).join('/');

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
    .map(({ parentPath, name }) => join(parentPath, name))
    .sort(),
);

/** All files under some folders whose names end so, by their full paths, always in the same order. */
export const filesEnding = (ending: string, ...folders: string[]): string[] =>
  folders
    .flatMap(filesIn)
    .filter((file) => file.endsWith(ending))
    .sort();
