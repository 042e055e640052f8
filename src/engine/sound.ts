import type { IMediaInstance, Sound } from '@pixi/sound';
import { clock } from './clock';
import { type LoadOptions, loader, onSoundCame } from './loader';
import { stage } from './stage';
import { onReset } from './store';
import { wakeSound } from './wakeSound';

export interface SoundOptions {
  /** From 0 to 1. */
  volume?: number;
  /** 2 is twice as fast, and higher. */
  rate?: number;
}

/** Something that was played: it can be stopped, and asked whether it still plays. */
export interface Channel {
  readonly url: string;
  readonly playing: boolean;
  stop(): void;
}

/** Without an audio device a short sound takes this long. */
const SILENT_MS = 1000;
/** A short sound that had to be fetched first is not played when its moment has passed. */
const TOO_LATE_MS = 500;

const canPlay = typeof document !== 'undefined' && typeof AudioContext !== 'undefined';
/** Music comes when all else is there. */
const MUSIC = 5;
const SHORT = 3;

/** Nothing when it does not come. Played sounds stay loaded. */
const load = (url: string, isMusic: boolean) =>
  new Promise<Sound | undefined>((done) => {
    const when: LoadOptions = isMusic ? { priority: MUSIC, patience: 'always' } : { priority: SHORT };
    loader.load([{ url, type: 'sound' }], { ...when, done: () => done(loader.get(url)) });
  });

async function read(source: ArrayBuffer): Promise<Sound> {
  // The library needs a document, and the login screen is there sooner without it.
  const { Sound, sound: library } = await import('@pixi/sound');
  if (!library.disableAutoPause) {
    library.disableAutoPause = true;
    wakeSound(library.context.audioContext);
  }
  return new Promise((done, fail) => {
    Sound.from({ source, preload: true, loaded: (error, sound) => (sound ? done(sound) : fail(error)) });
  });
}
if (canPlay) onSoundCame(read);

class Played implements Channel {
  readonly volume: number;
  readonly rate: number;
  private readonly start = clock.time;
  private stopped = false;
  private instance?: IMediaInstance;

  constructor(
    readonly url: string,
    readonly loop: boolean,
    { volume = 1, rate = 1 }: SoundOptions,
  ) {
    this.volume = volume;
    this.rate = rate;
    if (canPlay) void this.begin();
  }

  get playing() {
    if (this.stopped) return false;
    return canPlay || this.loop || clock.time - this.start < SILENT_MS / this.rate;
  }

  stop() {
    const { instance } = this;
    this.stopped = true;
    // Nobody waits for music that has not begun.
    if (this.loop && !instance) loader.cancel(this.url);
    // The library gives it to another sound next.
    this.instance = undefined;
    instance?.stop();
  }

  setVolume(volume: number) {
    if (this.instance) this.instance.volume = volume;
  }
  pause(paused: boolean) {
    // Going on with what has not rested would start it a second time.
    if (this.instance && this.instance.paused !== paused) this.instance.paused = paused;
  }

  private async begin() {
    const sound = await load(this.url, this.loop);
    if (!sound || (!this.loop && !this.isTimely(sound))) this.stopped = true;
    if (!sound || this.stopped) return;
    const { loop, rate } = this;
    const volume = loop ? sounds.musicVolume : this.volume;
    this.instance = await sound.play({ loop, speed: rate, volume, complete: () => this.stop() });
    if (this.stopped) this.stop();
    else if (loop) this.pause(!stage.isShown);
  }

  /** Browsers are silent until the first touch, and then play at once all that was begun before. */
  private isTimely({ context }: Sound) {
    return stage.isShown && context.audioContext.state === 'running' && clock.time - this.start <= TOO_LATE_MS;
  }
}

/** One endless piece of music and any number of short sounds. Where nothing can play, it only notes what would. */
class Sounds {
  /** Everything that was played where there is no audio device, for tests. */
  readonly played: { url: string; volume: number; rate: number; loop: boolean }[] = [];
  private music?: Played;
  private _musicVolume = 1;

  constructor() {
    stage.told.on('visibility', this, () => this.music?.pause(!stage.isShown));
  }

  get musicVolume() {
    return this._musicVolume;
  }
  set musicVolume(volume) {
    this._musicVolume = volume;
    this.music?.setVolume(volume);
  }

  /** In place of the music that plays now. It rests while the page is in the background. */
  playMusic(url: string): Channel {
    this.music?.stop();
    this.music = this.note(new Played(url, true, { volume: this._musicVolume }));
    return this.music;
  }

  stopMusic() {
    this.music?.stop();
    this.music = undefined;
  }

  playSound(url: string, options: SoundOptions = {}): Channel {
    return this.note(new Played(url, false, options));
  }

  reset() {
    this.stopMusic();
    this._musicVolume = 1;
    this.played.length = 0;
  }

  private note(channel: Played): Played {
    const { url, volume, rate, loop } = channel;
    if (!canPlay) this.played.push({ url, volume, rate, loop });
    return channel;
  }
}

export const sounds = new Sounds();
onReset(() => sounds.reset());
