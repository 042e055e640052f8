import type { HostAdapter } from '../../../boot/platform/hooks';
import { hostTold } from '../../../boot/platform/hostTold';
import { store } from '../../../engine/store';
import { after } from '../../../engine/timers';
import { Msg } from '../../../net/Msg';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';
import { sdk, service } from '../sdk';

const isFromSidebar = sdk('mini_sdk.isFromSidebar');
/** How apps number the ways into a game: from the player's desktop. */
const DESKTOP = ['021020', '101020', '10002'];
const BREATH = 500;

const state = store(
  class {
    isInCity = false;
    /** How the player has come, as long as nobody has looked at it. */
    way: unknown;
  },
);

/** Whoever comes from the app's side bar or from his desktop is rewarded. */
function greet() {
  after(state, 'greet', BREATH, async () => {
    // The line is often lost while the game is in the background. With the next one the player enters the city again.
    if (!Msg.isConnect) return;
    const { way } = state;
    state.way = undefined;
    if (DESKTOP.includes(String(fieldsOf(way).scene))) hostTold.fromDesktop.come();
    if (fieldsOf(fieldsOf(await isFromSidebar()).data).flag === true) Msg.CG_DOUYIN_SDK_OK();
  });
}

/** For apps with a side bar, on which the player's latest games stand. */
export const sideBar: HostAdapter = {
  showGameRecommend: service('mini_sdk.showSidebar'),
  onShow(way) {
    state.way = way;
    if (state.isInCity) greet();
  },
  enterCity() {
    if (!state.isInCity && !fieldsOf(state.way).scene) state.way = inApp('getLaunchOptionsSync')?.();
    state.isInCity = true;
    greet();
  },
};
