/**
 * Files that browsers may keep for ever, by their folders: the names, and a version for each. The version is part of the
 * address, so a file that has changed is another one.
 */
export type FileList = Readonly<Record<string, readonly [names: string, versions: string]>>;

/** So many characters stand for a file's content. */
export const VERSION_LENGTH = 4;

export function versioned(list: FileList, path: string): string {
  const folder = path.slice(0, path.lastIndexOf('/') + 1);
  const [names, versions] = list[folder] ?? ['', ''];
  const place = names.split(',').indexOf(path.slice(folder.length));
  if (place < 0 || !versions) return path;
  return `${path}?v=${versions.slice(place * VERSION_LENGTH, (place + 1) * VERSION_LENGTH)}`;
}
