import type { BringTune, Playing } from '../sound';
import type { App, Player } from './App';
import type { Files } from './files';

/** Phones play no more at once. */
const MOST = 10;
const SILENCE: Playing = { volume: 0, paused: true, stop() {} };

/** Each sound has one of the app's players for as long as it lasts. */
export function tunesOf(app: App, files: Files): BringTune {
  const resting: Player[] = [];
  /** Who hears that a player has come to its end. */
  const busy = new Map<Player, () => void>();

  function make(): Player | undefined {
    const player = busy.size < MOST ? app.createInnerAudioContext?.() : undefined;
    for (const over of ['onEnded', 'onError'] as const) player?.[over]?.(() => busy.get(player)?.());
    return player;
  }

  function begin(player: Player, ended: () => void): Playing {
    let paused = false;
    busy.set(player, ended);
    player.play();
    return {
      get volume() {
        return player.volume;
      },
      set volume(volume) {
        player.volume = volume;
      },
      get paused() {
        return paused;
      },
      set paused(value) {
        paused = value;
        if (paused) player.pause();
        else player.play();
      },
      stop() {
        // By now it may play something else.
        if (busy.get(player) !== ended) return;
        busy.delete(player);
        player.stop();
        resting.push(player);
      },
    };
  }

  const tuneAt = async (src: string) => ({
    isHeard: true,
    play({ loop, speed, volume, complete }: Parameters<Awaited<ReturnType<BringTune>>['play']>[0]) {
      const player = resting.pop() ?? make();
      if (!player) {
        complete();
        return SILENCE;
      }
      return begin(Object.assign(player, { src, loop, volume, playbackRate: speed }), () => complete());
    },
  });
  return (url, signal) => files.read(url, tuneAt, signal);
}
