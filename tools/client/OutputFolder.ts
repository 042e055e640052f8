import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { root, withSlashes } from '../project';

const MADE = join(root, '.cache/made');

/**
 * A folder for what a build makes. Whatever else lies there is somebody else's and stays: so what has been made is written
 * down, elsewhere, since the folder goes to others as it is.
 */
export class OutputFolder {
  private readonly written = new Set<string>();
  private readonly listFile: string;

  constructor(
    protected readonly folder: string,
    lists = MADE,
  ) {
    this.listFile = join(lists, `${createHash('sha1').update(folder).digest('hex')}.json`);
  }

  /** What lies there already is not written again. */
  write(path: string, content: string | Uint8Array) {
    const file = join(this.folder, path);
    const bytes = Buffer.from(content);
    this.written.add(path);
    if (statSync(file, { throwIfNoEntry: false })?.size === bytes.length && readFileSync(file).equals(bytes)) return;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, bytes);
  }

  /** Takes away what is left of earlier builds. `others` were made by this one as well. */
  tidy(...others: string[]) {
    const made = new Set([...this.written, ...others]);
    const before: string[] = existsSync(this.listFile) ? JSON.parse(readFileSync(this.listFile, 'utf8')) : [];
    for (const path of before) if (!made.has(path)) this.remove(path);
    mkdirSync(dirname(this.listFile), { recursive: true });
    writeFileSync(this.listFile, JSON.stringify([...made]));
  }

  /** With the folders that are empty then. */
  private remove(path: string) {
    rmSync(join(this.folder, path), { force: true });
    for (let folder = dirname(path); folder !== '.'; folder = dirname(folder)) {
      const place = join(this.folder, folder);
      if (!existsSync(place)) continue;
      if (readdirSync(place).length) return;
      rmdirSync(place);
    }
  }
}

/** All files in a folder, by their paths in it. */
export const filesBelow = (folder: string) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .map(withSlashes)
        .filter((path) => statSync(join(folder, path)).isFile())
    : [];
