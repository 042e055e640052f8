import { machine } from './machine';

const SHELF = 'practice phone';
/** Where the game may keep files. */
export const HOME = 'device://usr';

/** The files on the phone: what was downloaded lasts until the game ends, unless the game keeps it. */
export class PhoneFiles {
  private readonly files = new Map<string, ArrayBuffer>();
  private downloads = 0;

  /** What is left of earlier visits. */
  async wake() {
    const shelf = await machine.caches.open(SHELF);
    for (const { url } of await shelf.keys()) {
      const file = await shelf.match(url);
      if (file) this.files.set(pathOf(url), await file.arrayBuffer());
    }
  }

  add(file: ArrayBuffer): string {
    const path = `device://tmp/${++this.downloads}`;
    this.files.set(path, file);
    return path;
  }

  write(path: string, file: ArrayBuffer) {
    this.files.set(path, file);
  }

  get = (path: string) => this.files.get(path);

  namesIn = (folder: string) =>
    [...this.files.keys()].filter((path) => path.startsWith(`${folder}/`)).map((path) => path.slice(folder.length + 1));

  async keep(from: string, to: string) {
    const file = this.files.get(from);
    if (!file) throw new Error(`There is no ${from}`);
    this.files.delete(from);
    this.files.set(to, file);
    const shelf = await machine.caches.open(SHELF);
    await shelf.put(addressOf(to), new machine.Response(file));
  }

  async remove(path: string) {
    if (!this.files.delete(path)) throw new Error(`There is no ${path}`);
    await (await machine.caches.open(SHELF)).delete(addressOf(path));
  }
}

const addressOf = (path: string) => `/phone/${encodeURIComponent(path)}`;
const pathOf = (url: string) => decodeURIComponent(url.slice(url.lastIndexOf('/') + 1));
