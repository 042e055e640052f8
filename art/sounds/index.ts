import { brought } from '../features';
import { cached } from '../render';
import { shortSound } from './effects';
import { music } from './music';

export interface SoundResource {
  type: string;
  bytes(): Promise<Uint8Array>;
}

/** Any sound or piece of music under `res/sound/`. Whatever the ending says, it is a WAV file. */
export function soundResource(path: string): SoundResource | undefined {
  const [, name] = /^res\/sound\/(.+)\.(?:mp3|wav)$/.exec(path) ?? [];
  if (!name) return undefined;
  const own = brought.sounds.get(name);
  const [, tune] = /bgm\/?(\w*)$/.exec(name) ?? [];
  const make = () => (tune === undefined ? shortSound(name) : music(tune));
  return { type: 'audio/wav', bytes: async () => (own ? shortSound(name, own) : cached(path, make, 'sounds')) };
}
