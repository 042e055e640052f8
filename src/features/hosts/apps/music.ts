import { Global } from '../../../base/Global';
import { offered } from '../../../base/offered';
import type { HostMusic } from '../../../base/SoundManager';
import { guard } from '../../../engine/errors';
import { store } from '../../../engine/store';

/** An app's own player. */
interface Player {
  src: string;
  volume: number;
  loop: boolean;
  play(): void;
  stop(): void;
}

const state = store(
  class {
    player?: Player;
    tune = '';
  },
);

const make = (object: string) => offered(`${object}.createInnerAudioContext`)?.() as Player | undefined;

function begin(player: Player, tune: string, volume: number) {
  state.tune = tune;
  Object.assign(player, { src: `${Global.GLOBAL_RESOURCE_HOST}res/sound/${tune}.mp3`, volume, loop: true });
  player.play();
}

/** One player for all tunes. Asked for the one that it plays, it goes on. */
export const onePlayer =
  (object: string): HostMusic =>
  (name, volume, off) => {
    state.player ??= make(object);
    const tune = off ? '' : name;
    if (!state.player || tune === state.tune) return;
    state.player.stop();
    state.player.src = '';
    state.tune = '';
    if (tune) begin(state.player, tune, volume);
  };

/** The player is back: apps end all music while he is away. */
export function resumeMusic() {
  const { player, tune } = state;
  if (player && tune) guard(() => player.play());
}
