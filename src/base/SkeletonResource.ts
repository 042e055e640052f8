import type { Patience, Wanted } from '../engine/loader';
import { pictureAt } from '../engine/pictures';
import { SkeletonTemplate } from '../engine/Skeleton';
import { after } from '../engine/timers';
import { Global } from './Global';
import { ResLoader } from './ResLoader';

/** What a skeleton consists of: `skeletonFiles('res/spine/hero/201001')` */
export const skeletonFiles = (path: string): Wanted[] => [{ url: `${path}.sk`, type: 'bytes' }, { url: `${path}.png` }];

const PAUSE = 5000;

/** A body's skeleton, shared by all that show it. It comes when it is wanted and goes when nobody has used it for long. */
export class SkeletonResource {
  lastUseTime = Global.now;
  /** It was asked for, and there is no such file. */
  isMissing = false;
  private templet?: SkeletonTemplate;
  private loading = false;
  private released = false;

  constructor(readonly path: string) {}

  /** The picture beside the skeleton: the sheet with its parts. */
  get sheetPath() {
    return this.path.replace(/\.sk$/, '.png');
  }

  get isReady() {
    return this.templet !== undefined;
  }

  /** Nothing until it is ready. */
  getTemplet() {
    return this.templet;
  }

  /** Loads it unless it is there. */
  loadAni() {
    if (this.templet || this.loading) return;
    this.loading = true;
    this.released = false;
    this.fetch();
  }

  private fetch(patience?: Patience) {
    const { path, sheetPath } = this;
    ResLoader.load([{ url: path, type: 'bytes' }, sheetPath], {
      patience,
      done: () => {
        const bytes = ResLoader.getRes<ArrayBuffer>(path);
        if (bytes) this.templet = SkeletonTemplate.read(bytes, pictureAt(sheetPath));
        this.isMissing = !this.templet;
        // Who waits for it goes on, and sees it when the network is back.
        if (ResLoader.isComing(path)) this.fetch('always');
        else if (bytes && !this.templet) this.fetchAgain();
        else this.loading = false;
      },
    });
  }

  /** It came damaged. The next one may be whole. */
  private fetchAgain() {
    ResLoader.clearRes(this.path);
    after(this, 'again', PAUSE, () => this.fetch('always'));
  }

  /** To be called every frame by whoever shows it: it stays, or comes back. */
  update() {
    this.lastUseTime = Global.now;
    if (this.released) this.loadAni();
  }

  dispose() {
    this.templet = undefined;
    this.released = true;
    ResLoader.clearRes(this.path);
    ResLoader.clearRes(this.sheetPath);
  }
}
