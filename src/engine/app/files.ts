import { fileAt } from '../fileList';
import { loader } from '../loader';
import type { Answers, App, FileSystem } from './App';
import { bytesFrom, download } from './network';

/** Apps refuse more downloads at once. */
const AT_ONCE = 8;
/** The device says by then how it went, or never. */
const PATIENCE = 5000;
/** Lies in the package, and nowhere else. */
const ALWAYS_PACKED = 'images/';
/** Stands in for the slash in the names of kept files, and behind their version. Some phones take few other signs. */
const SIGN = '.';
/** Stands for no version: a name that begins with a dot is hidden. */
const NONE = '0';

function told<T>(call: (answers: Required<Answers<T>>) => void): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const answer = new Promise<T>((success, fail) => {
    timer = setTimeout(fail, PATIENCE, new Error('The device says nothing'));
    call({ success, fail });
  });
  return answer.finally(() => clearTimeout(timer));
}

/**
 * The publisher's files. Those that have come stay on the device, each in its latest version, and some lie in the package.
 * Where the app keeps nothing, they come anew with each start.
 */
export class Files {
  private readonly disk?: FileSystem;
  private readonly folder: string;
  /** Their versions, by their names there. */
  private readonly kept: Promise<Map<string, string>>;
  /** Since the start. */
  private readonly used = new Set<string>();
  private packed: readonly string[] = [];
  /** Where the files will lie that are on their way, by their addresses. */
  private readonly coming = new Map<string, Promise<string>>();
  private running = 0;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly app: App) {
    const home = app.env?.USER_DATA_PATH;
    this.disk = app.getFileSystemManager?.();
    this.folder = home ? `${home}/game` : '';
    this.kept = this.look();
  }

  /** These come with the package, and are never asked for elsewhere. */
  takeFromPackage(paths: readonly string[]) {
    this.packed = paths;
  }

  /** All that may be outdated by now: a file that has a version is what it was. */
  async forgetAll() {
    for (const [name, version] of await this.kept) if (!version) await this.remove(name);
  }

  async bytes(url: string, signal?: AbortSignal): Promise<ArrayBuffer> {
    const { disk } = this;
    if (!disk || !this.app.downloadFile) return this.inTurn(() => bytesFrom(this.app, url, signal));
    const read = (filePath: string) => told<{ data: ArrayBuffer }>((how) => disk.readFile({ filePath, ...how }));
    return (await this.read(url, read, signal)).data;
  }

  /** Hands over the place of a file on the device. What can't be read there is fetched anew. */
  async read<T>(url: string, take: (path: string) => Promise<T>, signal?: AbortSignal): Promise<T> {
    const { basePath } = loader;
    const [path, version] = fileAt(url.startsWith(basePath) ? url.slice(basePath.length) : url);
    const name = path.replaceAll('/', SIGN);
    const isKept = (await this.kept).get(name) === version;
    this.used.add(name);
    if (path.startsWith(ALWAYS_PACKED) || this.packed.includes(path) || isKept) {
      try {
        return await take(isKept ? this.placeOf(name, version) : (this.app.packed?.(path) ?? path));
      } catch {
        this.packed = this.packed.filter((one) => one !== path);
        if (isKept) await this.remove(name);
      }
    }
    // Pictures and sounds can also be had by their address.
    if (!this.app.downloadFile) return take(url);
    const place = this.coming.get(url) ?? this.fetch(url, name, version, signal);
    return take(await place);
  }

  /** Two may want it at once. */
  private fetch(url: string, name: string, version: string, signal?: AbortSignal): Promise<string> {
    const place = this.inTurn(() => download(this.app, url, signal))
      .then((temporary) => this.keep(name, version, temporary))
      .finally(() => this.coming.delete(url));
    this.coming.set(url, place);
    return place;
  }

  /** Something that was made here, until the game ends. Nothing where the app takes no files. */
  async write(name: string, data: ArrayBuffer): Promise<string | undefined> {
    const { disk, app } = this;
    if (!disk || !this.folder) return undefined;
    const filePath = `${app.env?.USER_DATA_PATH}/${name}`;
    return told((how) => disk.writeFile({ filePath, data, ...how })).then(
      () => filePath,
      () => undefined,
    );
  }

  private placeOf = (name: string, version: string) => `${this.folder}/${version || NONE}${SIGN}${name}`;

  private async look() {
    const { disk, folder: dirPath } = this;
    const kept = new Map<string, string>();
    if (!disk || !dirPath) return kept;
    try {
      await told((how) => disk.mkdir({ dirPath, recursive: true, ...how })).catch(() => {});
      const { files } = await told<{ files: readonly string[] }>((how) => disk.readdir({ dirPath, ...how }));
      for (const file of files) {
        const end = file.indexOf(SIGN);
        const version = file.slice(0, end);
        kept.set(file.slice(end + 1), version === NONE ? '' : version);
      }
    } catch {
      // Then everything is fetched.
    }
    return kept;
  }

  /** Where it lies from now on. */
  private async keep(name: string, version: string, tempFilePath: string): Promise<string> {
    const { disk, folder } = this;
    if (!disk || !folder) return tempFilePath;
    const kept = await this.kept;
    const filePath = this.placeOf(name, version);
    try {
      if (kept.has(name)) await this.remove(name);
      await told((how) => disk.saveFile({ tempFilePath, filePath, ...how }));
      kept.set(name, version);
      return filePath;
    } catch {
      // There is no room left. What nobody has used since the start makes some for the next ones.
      for (const other of kept.keys()) if (!this.used.has(other)) void this.remove(other);
      return tempFilePath;
    }
  }

  private async remove(name: string) {
    const kept = await this.kept;
    const filePath = this.placeOf(name, kept.get(name) ?? '');
    kept.delete(name);
    await told((how) => this.disk?.unlink({ filePath, ...how })).catch(() => {});
  }

  private async inTurn<T>(run: () => Promise<T>): Promise<T> {
    if (this.running >= AT_ONCE) await new Promise<void>((next) => this.waiting.push(next));
    this.running++;
    try {
      return await run();
    } finally {
      this.running--;
      this.waiting.shift()?.();
    }
  }
}
