import { clock } from './clock';
import { type LoadOptions, loader } from './loader';
import { stage } from './stage';
import { onReset } from './store';
import { surroundings } from './surroundings';

interface SoundOptions {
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

/** A sound that has come: it can be played again and again. */
export interface Tune {
  /** Browsers are silent until the first touch, and then play at once all that was begun before. */
  readonly isHeard: boolean;
  play(how: { loop: boolean; speed: number; volume: number; complete(): void }): Playing | Promise<Playing>;
}
export interface Playing {
  volume: number;
  paused: boolean;
  stop(): void;
}
export type BringTune = (url: string, signal: AbortSignal) => Promise<Tune>;

/** Without an audio device a short sound takes this long. */
const SILENT_MS = 1000;
/** A short sound that had to be fetched first is not played when its moment has passed. */
const TOO_LATE_MS = 500;

/** Music comes when all else is there, unless its moment would have passed by then. */
const MUSIC = 5;
const SHORT = 3;

const canPlay = () => !!surroundings.bringTune;

/** Nothing when it does not come. Played sounds stay loaded. */
const load = (url: string, isMusic: boolean, isBrief: boolean) =>
  new Promise<Tune | undefined>((done) => {
    const when: LoadOptions = {
      priority: isMusic && !isBrief ? MUSIC : SHORT,
      patience: isMusic ? 'always' : undefined,
    };
    loader.load([{ url, type: 'sound' }], { ...when, done: () => done(loader.get(url)) });
  });

class Played implements Channel {
  readonly volume: number;
  readonly rate: number;
  private readonly start = clock.time;
  private stopped = false;
  private instance?: Playing;

  constructor(
    readonly url: string,
    readonly loop: boolean,
    { volume = 1, rate = 1 }: SoundOptions,
    private readonly isBrief = false,
  ) {
    this.volume = volume;
    this.rate = rate;
    if (canPlay()) void this.begin();
  }

  get playing() {
    if (this.stopped) return false;
    return canPlay() || this.loop || clock.time - this.start < SILENT_MS / this.rate;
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
    const sound = await load(this.url, this.loop, this.isBrief);
    if (!sound || (!this.loop && !this.isTimely(sound))) this.stopped = true;
    if (!sound || this.stopped) return;
    const { loop, rate } = this;
    const volume = loop ? sounds.musicVolume : this.volume;
    this.instance = await sound.play({ loop, speed: rate, volume, complete: () => this.stop() });
    if (this.stopped) this.stop();
    else if (loop) this.pause(!stage.isShown);
  }

  private isTimely({ isHeard }: Tune) {
    return stage.isShown && isHeard && clock.time - this.start <= TOO_LATE_MS;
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

  /** In place of the music that plays now. It rests while the page is in the background. A brief one is soon over. */
  playMusic(url: string, isBrief = false): Channel {
    this.music?.stop();
    this.music = this.note(new Played(url, true, { volume: this._musicVolume }, isBrief));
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
    if (!canPlay()) this.played.push({ url, volume, rate, loop });
    return channel;
  }
}

export const sounds = new Sounds();
onReset(() => sounds.reset());
