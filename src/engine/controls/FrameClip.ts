import { Image } from '../Image';
import { loader } from '../loader';
import { pictureAt } from '../pictures';
import { set } from '../set';
import { every, stop } from '../timers';

/** What an `.ani` file holds. */
export interface AnimationFile {
  /** Skins of its pictures. */
  frames: string[];
  interval?: number;
  loop?: boolean;
}

/** Shows pictures one after another, as long as it is on the stage. */
export class FrameClip extends Image {
  /** Milliseconds for each picture. */
  interval = 100;
  /** Begins again after the last picture; otherwise it stays there and says 'ended'. */
  loop = true;
  private _frames: readonly string[] = [];
  private _frame = 0;
  private _playing = true;
  private _file = '';

  /** The address of an animation file, which says all of this by itself. Nothing shows until it is there. */
  get file() {
    return this._file;
  }
  set file(url) {
    if (url === this._file) return;
    this._file = url;
    this.frames = [];
    if (url) loader.load(url, { done: () => this.take(url) });
  }

  /** Their skins. */
  get frames() {
    return this._frames;
  }
  set frames(value) {
    this._frames = value;
    this.frame = 0;
    if (this.live) this.start();
  }
  get frame() {
    return this._frame;
  }
  set frame(value) {
    this._frame = value;
    this.skin = this._frames[value] ?? '';
  }

  get playing() {
    return this._playing;
  }
  set playing(value) {
    this._playing = value;
    if (this.live) this.start();
  }

  play(from = 0) {
    this.frame = from;
    this.playing = true;
  }

  protected override onEnable() {
    super.onEnable();
    this.start();
  }
  protected override onDisable() {
    super.onDisable();
    stop(this, 'frames');
  }

  private take(url: string) {
    // Another one may have been asked for in the meantime.
    if (url !== this._file) return;
    const { frames = [], interval = 100, loop = true } = loader.get<Partial<AnimationFile>>(url) ?? {};
    set<FrameClip>(this, { interval, loop, frames });
  }

  private start() {
    if (!this._playing || !this._frames.length) {
      stop(this, 'frames');
      return;
    }
    // All of them now, or each would flicker when it first comes.
    for (const skin of this._frames) pictureAt(skin).want();
    every(this, 'frames', this.interval, this.next);
  }

  private readonly next = () => {
    if (this._frame + 1 < this._frames.length) this.frame++;
    else if (this.loop) this.frame = 0;
    else {
      this.playing = false;
      this.emit('ended');
    }
  };
}
