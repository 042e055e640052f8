import { Global } from '../base/Global';
import { gameLoaded } from '../base/moments';
import { PopupQueue } from '../data/PopupQueue';
import { store } from '../engine/store';
import { after, isRunning } from '../engine/timers';
import { Alert } from '../uikit/Alert';
import { CityState } from './cityEntry';

/** Whoever wants to play on is left in peace for so long, whatever else is missing. */
const PEACE = 5 * 60_000;
const LOOK = 1000;

const state = store(
  class {
    load = () => {};
    isGameHere = false;
  },
);
gameLoaded.add(() => {
  state.isGameHere = true;
});

const offer = () => PopupQueue.push(Alert.instance, PopupQueue.SYSTEM, ask);

function ask() {
  // It would take the place of what the player is about to answer.
  if (Alert.instance.isOpened) {
    after(state, 'offer', LOOK, offer);
    return false;
  }
  const answered = (answer: 0 | 1) => {
    if (answer === Alert.CONFIRM) state.load();
  };
  Alert.show('游戏已更新，重新载入后继续', answered, Alert.TWO, false, '', '稍后', '重新载入');
  return true;
}

/** The page has to be loaded again. Before the login nobody minds; whoever plays chooses when. */
export function offerLoad(load: () => void, isFirst: boolean) {
  state.load = load;
  const isPlaying = CityState.isLoaded || (state.isGameHere && Global.SMALL_GAME_ID >= 0);
  if (isFirst && !isPlaying) {
    load();
    return;
  }
  if (isRunning(state, 'peace')) return;
  after(state, 'peace', PEACE, () => {});
  offer();
}
