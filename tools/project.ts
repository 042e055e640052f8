import { readdirSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The project's folder, with a slash at its end. */
export const root = fileURLToPath(new URL('..', import.meta.url));
export const inProject = (file: string) => relative(root, file).split(sep).join('/');

/** All files under some folders whose names end so, by their full paths, always in the same order. */
export function filesEnding(ending: string, ...folders: string[]): string[] {
  return folders
    .flatMap((folder) =>
      readdirSync(join(root, folder), { recursive: true }).map((file) => join(root, folder, `${file}`)),
    )
    .filter((file) => file.endsWith(ending))
    .sort();
}
