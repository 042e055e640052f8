import { Rectangle } from 'pixi.js';
import { guard } from './errors';
import { onPictureWanted, pictureAt } from './pictures';
import { NoSuchFile, source } from './source';
import { onReset } from './store';
import { after } from './timers';

/** `bytes` for skeletons and maps; an `atlas` brings all the pictures that lie on its sheet. */
export type ResourceType = 'image' | 'atlas' | 'json' | 'text' | 'bytes' | 'font' | 'sound';
export interface Wanted {
  url: string;
  type?: ResourceType;
}
export interface LoadOptions {
  /** Called once, also when something is missing. */
  done?: () => void;
  /** From 0 to 1. */
  progress?: (share: number) => void;
  /** 0 is fetched first, 4 last. */
  priority?: number;
}

export interface AtlasData {
  /** The sheet, beside the description. */
  image: string;
  /** By the path under the folder of pictures: x, y, width, height, and the margins that keep their shape. */
  frames: Record<string, [number, number, number, number, slice?: string]>;
}

interface Job {
  url: string;
  type: ResourceType;
  priority: number;
  tries: number;
  cancelled: boolean;
  waiting: (() => void)[];
}

const AT_ONCE = 6;

class Loader {
  /** Stands before every relative address. */
  basePath = '';
  retries = 3;
  retryDelay = 2000;
  /** Told of what could not be loaded after all tries. */
  onMissing: (url: string) => void = () => {};
  /** Told of pictures that are loaded because something shows them, and on no sheet. */
  onLoose: (path: string) => void = () => {};
  private readonly loaded = new Map<string, unknown>();
  private readonly jobs = new Map<string, Job>();
  private readonly queue: Job[] = [];
  private running = 0;

  load(wanted: string | readonly (string | Wanted)[], options: LoadOptions = {}) {
    const all = (typeof wanted === 'string' ? [wanted] : wanted).map((one) =>
      typeof one === 'string' ? { url: one } : one,
    );
    const missing = all.filter(({ url }) => !this.loaded.has(url));
    let left = missing.length;
    if (!left) {
      options.progress?.(1);
      options.done?.();
      return;
    }
    const arrived = () => {
      left--;
      options.progress?.(1 - left / missing.length);
      if (!left) options.done?.();
    };
    for (const { url, type = typeOf(url) } of missing)
      this.jobFor(url, type, options.priority ?? 1).waiting.push(arrived);
    this.next();
  }

  /** What lies at an address, once it is loaded. */
  get<T>(url: string): T | undefined {
    return this.loaded.get(url) as T | undefined;
  }
  has(url: string) {
    return this.loaded.has(url);
  }

  /** Something is still on its way. */
  get busy() {
    return this.jobs.size > 0;
  }

  /** Memory that files take which were loaded as they are, in bytes. */
  get memory() {
    let bytes = 0;
    for (const found of this.loaded.values()) if (found instanceof ArrayBuffer) bytes += found.byteLength;
    return bytes;
  }

  /** Frees the texture and keeps the entry; the picture loads itself again when it is shown. */
  clearTexture(url: string) {
    pictureAt(url).release();
  }

  clear(url: string) {
    this.clearTexture(url);
    this.loaded.delete(url);
  }

  cancel(url: string) {
    const job = this.jobs.get(url);
    if (!job) return;
    job.cancelled = true;
    this.finish(job);
  }

  reset() {
    for (const job of this.jobs.values()) job.cancelled = true;
    this.loaded.clear();
    this.jobs.clear();
    this.queue.length = 0;
  }

  private jobFor(url: string, type: ResourceType, priority: number): Job {
    let job = this.jobs.get(url);
    if (!job) {
      job = { url, type, priority, tries: 0, cancelled: false, waiting: [] };
      this.jobs.set(url, job);
      this.queue.push(job);
    }
    job.priority = Math.min(job.priority, priority);
    this.queue.sort((a, b) => a.priority - b.priority);
    return job;
  }

  private next() {
    while (this.running < AT_ONCE && this.queue.length) void this.run(this.queue.shift()!);
  }

  private async run(job: Job) {
    if (job.cancelled) return;
    this.running++;
    try {
      const found = await this.fetch(job.url, job.type);
      if (!job.cancelled) this.loaded.set(job.url, found);
      this.finish(job);
    } catch (error) {
      if (!job.cancelled) this.failed(job, error);
    } finally {
      this.running--;
      this.next();
    }
  }

  private failed(job: Job, error: unknown) {
    const isGone = error instanceof NoSuchFile;
    if (!isGone && job.tries++ < this.retries) {
      after(job, 'retry', this.retryDelay, () => {
        this.queue.push(job);
        this.next();
      });
      return;
    }
    // Others are asked for again when they are next shown: the network may be back.
    if (isGone && job.type === 'image') pictureAt(job.url).missing = true;
    guard(this.onMissing, job.url);
    this.finish(job);
  }

  private finish(job: Job) {
    if (this.jobs.get(job.url) !== job) return;
    this.jobs.delete(job.url);
    for (const arrived of job.waiting) guard(arrived);
  }

  private async fetch(url: string, type: ResourceType): Promise<unknown> {
    const full = this.resolve(url);
    switch (type) {
      case 'image': {
        const data = await source().picture(full);
        pictureAt(url).fill(data);
        return pictureAt(url);
      }
      case 'atlas':
        return this.fetchAtlas(url);
      case 'json':
        return JSON.parse(decode(await source().bytes(full)));
      case 'text':
        return decode(await source().bytes(full));
      case 'font':
        return source().font(full, fileName(url));
      case 'bytes':
        return source().bytes(full);
      case 'sound':
        return loadSound(url);
    }
  }

  private async fetchAtlas(url: string) {
    const atlas = JSON.parse(decode(await source().bytes(this.resolve(url)))) as AtlasData;
    const image = url.slice(0, url.lastIndexOf('/') + 1) + atlas.image;
    const sheet = pictureAt(image);
    sheet.fill(await source().picture(this.resolve(image)));
    const folder = url.slice(0, url.indexOf('/', 'res/image/'.length) + 1);
    for (const [path, [x, y, width, height, slice = '']] of Object.entries(atlas.frames)) {
      const picture = pictureAt(folder + path);
      picture.slice = slice;
      picture.cutFrom(sheet, new Rectangle(x, y, width, height));
    }
    return atlas;
  }

  private resolve(url: string) {
    return this.basePath && !url.includes('://') ? this.basePath + url : url;
  }
}

const decode = (bytes: ArrayBuffer) => new TextDecoder().decode(bytes);
const fileName = (url: string) => url.slice(url.lastIndexOf('/') + 1).replace(/\.[^.]*$/, '');

function typeOf(url: string): ResourceType {
  const ending = url.slice(url.lastIndexOf('.') + 1).toLowerCase();
  if (ending === 'png' || ending === 'jpg') return 'image';
  if (ending === 'atlas' || ending === 'json') return ending;
  if (ending === 'ani') return 'json';
  if (ending === 'mp3' || ending === 'wav') return 'sound';
  if (ending === 'ttf' || ending === 'woff2') return 'font';
  if (ending === 'txt' || ending === 'xml') return 'text';
  return 'bytes';
}

let loadSound: (url: string) => Promise<unknown> = async () => true;
/** Whoever plays sounds also keeps them. */
export const onSoundWanted = (load: typeof loadSound) => {
  loadSound = load;
};

export const loader = new Loader();
onReset(() => loader.reset());

onPictureWanted((path) => {
  loader.onLoose(path);
  // A released picture is still listed as loaded.
  if (loader.has(path)) loader.clear(path);
  loader.load([{ url: path, type: 'image' }], { priority: 2 });
});
