import { Global } from '../../../base/Global';
import type { HostMusic } from '../../../base/SoundManager';
import { guard } from '../../../engine/errors';
import { store } from '../../../engine/store';
import { inApp } from './inApp';

/** An app's own player. */
interface Player {
  src: string;
  volume: number;
  loop: boolean;
  play(): void;
  stop(): void;
  destroy?(): void;
}

const state = store(
  class {
    player?: Player;
    tune = '';
  },
);

/** Asked for the tune that plays, it goes on. */
const playedBy =
  (isKept: () => boolean): HostMusic =>
  (name, volume, off) => {
    const tune = off ? '' : name;
    if (tune === state.tune) return;
    state.tune = '';
    state.player?.stop();
    if (!isKept()) {
      state.player?.destroy?.();
      state.player = undefined;
    }
    if (!tune) return;
    state.player ??= inApp('createInnerAudioContext')?.() as Player | undefined;
    if (!state.player) return;
    state.tune = tune;
    Object.assign(state.player, { src: `${Global.GLOBAL_RESOURCE_HOST}res/sound/${tune}.mp3`, volume, loop: true });
    state.player.play();
  };

/** One player for all tunes ... */
export const onePlayer = playedBy(() => true);
/** ... or a new one for each, but where it has to be the same. */
export const newPlayers = (isKept: () => boolean) => playedBy(isKept);

/** The player is back: apps end all music while he is away. */
export function resumeMusic() {
  const { player, tune } = state;
  if (player && tune) guard(() => player.play());
}
