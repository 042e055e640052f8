// What the game has played, by the names under the folder of sounds.
import { clock } from '../../src/engine/clock';
import { type Channel, sounds } from '../../src/engine/sound';

export interface Heard {
  name: string;
  /** Milliseconds of the game's time. */
  at: number;
  loop: boolean;
  /** From 0 to 1. */
  volume: number;
  /** When somebody stopped it. */
  stoppedAt?: number;
}

let heard: Heard[] = [];

function note<C extends Channel>(channel: C, loop: boolean, volume: number): C {
  const one: Heard = { name: channel.url.replace(/.*\/sound\/|\.\w+$/g, ''), at: clock.time - begun, loop, volume };
  const stop = channel.stop.bind(channel);
  channel.stop = () => {
    one.stoppedAt ??= clock.time - begun;
    stop();
  };
  heard.push(one);
  return channel;
}

let begun = 0;

export function listen() {
  const { playMusic, playSound } = sounds;
  sounds.playMusic = (url) => note(playMusic.call(sounds, url), true, sounds.musicVolume);
  sounds.playSound = (url, options) => note(playSound.call(sounds, url, options), false, options?.volume ?? 1);
}

/** A new game, a new list. */
export function forget() {
  heard = [];
  begun = clock.time;
}

export const soundsHeard = () => heard;
