import { Global } from '../../../base/Global';
import type { HostMusic } from '../../../base/SoundManager';
import { guard } from '../../../engine/errors';
import { store } from '../../../engine/store';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';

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
    /** What is heard as soon as it is downloaded. */
    wanted = '';
    isAway = false;
  },
);

const addressOf = (tune: string) => `${Global.GLOBAL_RESOURCE_HOST}res/sound/${tune}.mp3`;

function end(isKept: boolean) {
  state.tune = '';
  state.player?.stop();
  if (isKept) return;
  state.player?.destroy?.();
  state.player = undefined;
}

function begin(tune: string, src: string, volume: number) {
  state.player ??= inApp('createInnerAudioContext')?.() as Player | undefined;
  if (!state.player) return;
  state.tune = tune;
  Object.assign(state.player, { src, volume, loop: true });
  if (!state.isAway) state.player.play();
}

/** Asked for the tune that plays, it goes on. */
const playedBy =
  (isKept: () => boolean): HostMusic =>
  (name, volume, off) => {
    const tune = off ? '' : name;
    if (tune === state.tune) return;
    end(isKept());
    if (tune) begin(tune, addressOf(tune), volume);
  };

/** One player for all tunes ... */
export const onePlayer = playedBy(() => true);
/** ... or a new one for each, but where it has to be the same ... */
export const newPlayers = (isKept: () => boolean) => playedBy(isKept);

/** ... or one that plays only files which the app has downloaded. What was wanted last is heard, however late it comes. */
export const downloaded: HostMusic = (name, volume, off) => {
  const tune = off ? '' : name;
  if (tune === state.wanted) return;
  state.wanted = tune;
  if (!tune) {
    end(false);
    return;
  }
  // What plays goes on until it is ended. Whoever asks for the new tune again may have more luck.
  const fail = () => {
    if (state.wanted === tune) state.wanted = state.tune;
  };
  inApp('downloadFile')?.({
    url: addressOf(tune),
    success(file: unknown) {
      const { statusCode, tempFilePath } = fieldsOf(file);
      if (statusCode !== 200) fail();
      else if (state.wanted === tune && state.tune !== tune) {
        guard(() => {
          end(true);
          begin(tune, String(tempFilePath), volume);
        });
      }
    },
    fail,
  });
};

/** Most apps end all music while the player is away; in the others it has to be done for them. */
export function pauseMusic() {
  state.isAway = true;
  state.player?.stop();
}

/** The player is back. */
export function resumeMusic() {
  state.isAway = false;
  const { player, tune } = state;
  if (player && tune) guard(() => player.play());
}
